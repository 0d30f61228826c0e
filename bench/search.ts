/*
 * Times keystrokes in the search page and in a bare copy of it. A first browser copies the page
 * before and after one typed letter, together with its requests. The bare page gets that copy to
 * draw, and both sides use it to tell when they are complete, before compare has them typed into.
 */
import { setTimeout } from 'node:timers/promises'
import { compare, median } from './compare'
import { copyScreen } from './copyScreen'
import { finished } from './open'
import { onPhone, type Phone, shopPage } from './phone'

const search = shopPage('Search', { searchQuery: 'chicken', forceAutoFocus: true })

/** Milliseconds from a keystroke to the frame that shows it, with 100 results on the screen. */
export async function searchType(origin: string) {
  const copiedPage = await onPhone(origin, (phone) =>
    phone.visit(search, async (opened) => {
      const parts = await copyScreen(opened)
      const requests = await phone.contentRequests()
      await opened.page.keyboard.type('s')
      return {
        parts,
        requests,
        partsAfterTyping: await opened.page.evaluate(() => (window as any).bench.copyScreen()),
      }
    }),
  )
  const type = (phone: Phone, path: string) => () =>
    phone.visit(
      path,
      async (opened) => {
        const { page } = opened
        await finished(opened, 'isComplete')
        await page.locator('input').focus()
        const times: number[] = []
        while (times.length < 4) {
          await setTimeout(500)
          // This comes back as soon as the page listens for the key. The time itself waits in
          // bench.watched and is fetched after typing.
          await page.evaluate(() => (window as any).bench.watch('timeKeystroke'))
          await page.keyboard.type('s')
          times.push(await page.evaluate((): Promise<number> => (window as any).bench.watched))
          await page.keyboard.press('Backspace')
          // The next round starts from the page without the letter.
          await finished(opened, 'isComplete')
        }
        return { 'until the frame that shows it': median(times) }
      },
      { copiedPage },
    )
  return compare(origin, (phone) => ({ ours: type(phone, search), bare: type(phone, '/bare') }))
}

import { setTimeout } from 'node:timers/promises'
import { compare } from './compare'
import { finished } from './open'
import { listings, type Phone } from './phone'

const PRODUCT = 'Chicken Soup Bones'

/** Milliseconds from a tap on "Add" until the button changes, and until the count stands still in it. */
export function tapOnAdd(origin: string) {
  const tap = (phone: Phone, path: string) => () =>
    phone.visit(path, async (opened) => {
      const { page, devtools } = opened
      await finished(opened, 'isListed')
      // What is often bought with it comes after the count.
      await phone.steer('next', { path: '/products/fbt', delayMs: 5000 })
      const card = page.getByTestId('productCard').filter({ hasText: PRODUCT })
      await card.scrollIntoViewIfNeeded()
      await setTimeout(1500)
      // What opening the page has left behind is no work of the tap.
      await devtools.send('HeapProfiler.collectGarbage')

      const { x, y } = (await card.getByTestId('addToCart').boundingBox())!
      await card.evaluate((element) => (window as any).bench.watch('timeTap', element))
      await page.touchscreen.tap(x + 15, y + 15)
      const { change, count }: Record<'change' | 'count', number> = await page.evaluate(
        () => (window as any).bench.watched,
      )
      return { 'until the button changes': change, 'until the count stands in it': count }
    })
  const { ours, bare } = listings(20)
  return compare(origin, (phone) => ({ ours: tap(phone, ours), bare: tap(phone, bare) }))
}

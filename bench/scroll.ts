import { setTimeout } from 'node:timers/promises'
import { compare } from './compare'
import { finished } from './open'
import { listings, type OpenPage, type Phone } from './phone'

/** A finger's quick move up the screen. The times that it carries make the list run equally far on any machine. */
async function fling({ devtools }: OpenPage) {
  const start = Date.now()
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', after: number, y?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      timestamp: (start + after) / 1000,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    })
  void touch('touchStart', 0, 700)
  for (let after = 10; after <= 100; after += 10) {
    await setTimeout(10)
    void touch('touchMove', after, 700 - after * 3)
  }
  await touch('touchEnd', 100)
}

/** How much of the list shows products while the customer flings through 500 of them, and how far it runs. */
export function listingScroll(origin: string) {
  const flings = (phone: Phone, path: string) => () =>
    phone.visit(path, async (opened) => {
      await finished(opened, 'isListed')
      await setTimeout(1000)
      const watched = opened.page.evaluate(() => (window as any).bench.watchFling(3600))
      await fling(opened)
      await setTimeout(1700)
      await fling(opened)
      return watched as Promise<{ shown: number; distance: number }>
    })
  const { ours, bare } = listings(500)
  return compare(origin, (phone) => ({ ours: flings(phone, ours), bare: flings(phone, bare) }))
}

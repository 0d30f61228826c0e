import { setTimeout } from 'node:timers/promises'
import { measureInTurn } from './compare'
import { bareListing, type OpenPage, type Phone, screenFilled, shopListing } from './phone'

/**
 * Lets the browser keep a page's scripts compiled, as the apps have theirs. It does so at the second visit, and only
 * with what the same tab has run at the first.
 */
const compileAhead = (phone: Phone, path: string) =>
  phone.visit(path, async (opened) => {
    for (let visits = 1; visits <= 3; visits++) {
      await screenFilled(opened)
      await opened.page.goto(opened.page.url())
    }
  })

/** Milliseconds from the start of the navigation to the first full screen of products. */
export async function listingOpen(phone: Phone) {
  const sides = {
    ours: () => phone.visit(shopListing(20), screenFilled),
    bare: () => phone.visit(bareListing(20), screenFilled),
  }
  await compileAhead(phone, shopListing(20))
  await compileAhead(phone, bareListing(20))
  return measureInTurn(sides)
}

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

async function longFramesOfFlings(opened: OpenPage) {
  await opened.page.bringToFront()
  const share = opened.page.evaluate((): Promise<number> => (window as any).bench.longFrameShare(3600))
  await fling(opened)
  await setTimeout(1700)
  await fling(opened)
  return share
}

/** The share of the time that long frames take while the customer flings through 500 products, five at a time. */
export const listingScroll = (phone: Phone) =>
  phone.visit(shopListing(500), (shop) =>
    phone.visit(bareListing(500), async (bare) => {
      await Promise.all([shop, bare].map(screenFilled))
      await setTimeout(2000)
      return measureInTurn({
        ours: () => longFramesOfFlings(shop),
        bare: () => longFramesOfFlings(bare),
      })
    }),
  )

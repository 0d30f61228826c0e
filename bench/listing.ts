import { setTimeout } from 'node:timers/promises'
import { measureInTurn } from './compare'
import { bareListing, type OpenPage, type Phone, shopListing } from './phone'

const screenFilled = ({ page }: OpenPage) =>
  page.evaluate((): Promise<number> => (window as any).bench.screenFilled)

/** Milliseconds from the start of the navigation to the first full screen of products. */
export const listingOpen = (phone: Phone) =>
  measureInTurn({
    ours: () => phone.visit(shopListing(20), screenFilled),
    bare: () => phone.visit(bareListing(20), screenFilled),
  })

async function fling({ devtools }: OpenPage) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    })
  void touch('touchStart', 700)
  for (let y = 640; y >= 280; y -= 60) {
    void touch('touchMove', y)
    await setTimeout(8)
  }
  void touch('touchEnd')
  await setTimeout(500)
}

async function longFramesWhileFlinging(opened: OpenPage) {
  await screenFilled(opened)
  await setTimeout(1000)
  const start = await opened.page.evaluate(() => performance.now())
  for (let times = 0; times < 6; times++) await fling(opened)
  return opened.page.evaluate((since): number => (window as any).bench.longFrameShare(since), start)
}

/** The share of the time that long frames take while the customer flings through 500 products. */
export const listingScroll = (phone: Phone) =>
  measureInTurn({
    ours: () => phone.visit(shopListing(500), longFramesWhileFlinging),
    bare: () => phone.visit(bareListing(500), longFramesWhileFlinging),
  })

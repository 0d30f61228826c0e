import { setTimeout } from 'node:timers/promises'
import { measureInTurn } from './compare'
import { bareListing, type OpenPage, type Phone, screenFilled, shopListing } from './phone'

type TraceEvent = { name: string; pid: number; tid: number; ts: number; dur: number; tdur: number }

/** Milliseconds that the main thread worked between the two marks. Waits, and the work of other programs, are out. */
function busyTime(events: TraceEvent[]) {
  const markAt = (name: string) => events.find((event) => event.name === name)!
  const tap = markAt('tap')
  const count = markAt('count')
  const shareBetweenMarks = ({ ts, dur }: TraceEvent) =>
    Math.max(0, Math.min(ts + dur, count.ts) - Math.max(ts, tap.ts)) / dur
  return events
    .filter(({ name, pid, tid, dur }) => name === 'RunTask' && pid === tap.pid && tid === tap.tid && dur > 0)
    .reduce((sum, task) => sum + (shareBetweenMarks(task) * task.tdur) / 1000, 0)
}

const PRODUCT = 'Chicken Curry Cut With Skin'

/** Taps a product's button and waits for the count in it. Only the finger acts meanwhile: no script of ours runs. */
async function tapAdd({ page }: OpenPage) {
  const card = page.getByTestId('productCard').filter({ hasText: PRODUCT })
  const { x, y } = (await card.getByTestId('addToCart').boundingBox())!
  const counted = card.evaluate((element) => (window as any).bench.markTapAndCount(element))
  await setTimeout(200)
  await page.touchscreen.tap(x + 10, y + 10)
  await counted
}

/** Opens a list at the product, with the page come to rest. */
const atProduct =
  <Result>(phone: Phone, measure: (opened: OpenPage) => Promise<Result>) =>
  async (opened: OpenPage) => {
    await screenFilled(opened)
    // What is often bought with it comes after the count.
    await phone.steer('next', { path: '/products/fbt', delayMs: 5000 })
    await opened.page.getByText(PRODUCT).scrollIntoViewIfNeeded()
    await setTimeout(2000)
    // What opening the page has left behind is no work of the tap.
    await opened.devtools.send('HeapProfiler.collectGarbage')
    await setTimeout(200)
    return measure(opened)
  }

async function timeOfTap(opened: OpenPage) {
  const { devtools } = opened
  const events: TraceEvent[] = []
  devtools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])))
  const ended = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve))
  await devtools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['disabled-by-default-devtools.timeline', 'blink.user_timing'],
      excludedCategories: ['*'],
    },
  })
  await tapAdd(opened)
  await devtools.send('Tracing.end')
  await ended
  return busyTime(events)
}

/** Main-thread milliseconds of one tap on "Add": with 20 and with 500 products loaded, and on the bare list. */
export const addToCart = (phone: Phone) =>
  measureInTurn({
    ours: () => phone.visit(shopListing(20), atProduct(phone, timeOfTap)),
    ours500: () => phone.visit(shopListing(500), atProduct(phone, timeOfTap)),
    bare: () => phone.visit(bareListing(20), atProduct(phone, timeOfTap)),
  })

/** How many product cards draw again when one product is added. */
export const cardsDrawnOnAdd = (phone: Phone) =>
  phone.visit(
    shopListing(20),
    atProduct(phone, async (opened) => {
      await opened.page.evaluate(() => (window as any).cardsDrawn.clear())
      await tapAdd(opened)
      await setTimeout(1000)
      return opened.page.evaluate((): number => (window as any).cardsDrawn.size)
    }),
    'countDraws.js',
  )

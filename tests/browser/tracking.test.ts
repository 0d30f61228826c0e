/*
 * Scrolls, hides and taps a page of tracked rows and compares the events that reach the event bus
 * with exact lists. `readEvents` turns each recorded event into a line of text and hands out only
 * those that are new since its last call, so a test reads once after each move. `untilSeen` has to
 * come before such a read, because events are sent some time after a row comes into sight. Lists
 * are sorted where the order of arrival does not matter.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openShop } from './shop'

const shop = openShop()

/**
 * Without a position the result is undefined, which the line of the event then leaves out.
 */
const position = (given?: { horizontalPosition: number; verticalPosition: number }) =>
  given && `${given.horizontalPosition},${given.verticalPosition}`

/** What arrived at the event bus since the last call, each event in one line. */
function readEvents() {
  // Each reader keeps its own count, so a new one starts with the first event of the test. With 9
  // records read and 14 there, the next call gives the last 5.
  let read = 0
  return async () => {
    const records = (await shop.grocer.requests()).filter(({ service }) => service === 'EventBus')
    const fresh = records.slice(read)
    read = records.length
    return fresh.map(({ body }) =>
      [
        body.eventName,
        body.viewType ?? body.impressionType ?? body.interactionName,
        body.path?.replace(/type:\w+-id:/g, '').replace('||', ' in '),
        position(body.primaryPosition),
        position(body.secondaryPosition),
      ]
        .filter(Boolean)
        .join(' '),
    )
  }
}

/** Long enough for what is in sight to count as seen, and for the news of it to have arrived. */
async function untilSeen(page: Page) {
  await page.getByTestId('rows').waitFor()
  await page.waitForTimeout(1400)
  let received = -1
  // Waits until two counts of the requests, 400 ms apart, are the same. Starting from -1 makes
  // sure of at least one such wait.
  for (let now = 0; now !== received; now = (await shop.grocer.requests()).length) {
    received = now
    await page.waitForTimeout(400)
  }
}

async function scroll(page: Page, { x = 0, y = 0 }, from = '[data-testid=rows]') {
  // The wheel moves what lies under the mouse, so the mouse goes there first.
  await page.locator(from).hover({ position: { x: 20, y: 20 } })
  await page.mouse.wheel(x, y)
}

/**
 * The events that come again when the customer scrolls back to the top. The first visit brings
 * these and others, such as `singleImpression`, which are reported once.
 */
const firstRows = [
  'IMPRESSIONS Impression rail -1,0 -1,-1',
  'PRODUCT_IMPRESSIONS Impression defaultImpression -1,1 -1,-1',
  'PRODUCT_IMPRESSIONS Impression rail-0 in rail 0,-1 -1,0',
]

test('scrolling, hiding the host screen and a tap report exactly what happened', async () => {
  const events = readEvents()
  const page = await shop.open('Tracking')
  await untilSeen(page)
  // The slices of `firstRows` are set between the other lines so that the whole list is in sorted
  // order.
  assert.deepEqual((await events()).sort(), [
    ...firstRows.slice(0, 1),
    'IMPRESSIONS View 1 -1,-1 -1,-1',
    'PAGE_VIEWED',
    ...firstRows.slice(1, 2),
    'PRODUCT_IMPRESSIONS Impression immediateImpression -1,5 -1,-1',
    ...firstRows.slice(2),
    'PRODUCT_IMPRESSIONS Impression rail-1 in rail 1,-1 -1,0',
    'PRODUCT_IMPRESSIONS Impression singleImpression -1,2 -1,-1',
    'SCREEN_VIEWED visit',
  ])

  await scroll(page, { y: 600 })
  await untilSeen(page)
  // Seven places come before the cards, so card-0 is reported at 7 and card-4 at 11.
  assert.deepEqual(
    (await events()).sort(),
    [0, 1, 2, 3, 4].map((card) => `PRODUCT_IMPRESSIONS Impression card-${card} -1,${card + 7} -1,-1`),
  )

  await scroll(page, { y: -600 })
  await untilSeen(page)
  assert.deepEqual((await events()).sort(), firstRows)

  await scroll(page, { x: 800 }, '[data-testid=rail-cards]')
  await untilSeen(page)
  assert.deepEqual(await events(), ['PRODUCT_IMPRESSIONS Impression rail-6 in rail 6,-1 -1,0'])

  await page.evaluate(() => (window as any).host.lifecycle('onDisappear'))
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
  await page.getByTestId('singleImpression').click()
  await page.waitForTimeout(100)
  // Compared unsorted: the return to the screen has to be reported before the tap.
  assert.deepEqual(await events(), [
    'SCREEN_VIEWED revisit',
    'PRODUCT_INTERACTIONS Open singleImpression -1,2 -1,-1',
  ])

  const records = (await shop.grocer.requests()).filter(({ service }) => service === 'EventBus')
  // The set holds each id once. All events of the visit share a single id of twelve digits, so
  // nothing is left for `others`.
  const [transactionId, ...others] = new Set(records.map(({ body }) => body.transactionId))
  assert.match(transactionId, /^\d{12}$/)
  assert.deepEqual(others, [])
})

test('rows that fly past are not reported', async () => {
  const events = readEvents()
  const page = await shop.open('Tracking')
  await untilSeen(page)
  await events()
  await page.getByTestId('rows').hover({ position: { x: 20, y: 20 } })
  // Fifty turns of the wheel, 20 ms apart, go 6250 pixels down and the same way back, so no row
  // stays in sight for long and the page ends where it began.
  for (const y of [...Array(25).fill(250), ...Array(25).fill(-250)]) {
    await page.mouse.wheel(0, y)
    await page.waitForTimeout(20)
  }
  assert.deepEqual(await events(), [])
})

test('an event service that fails is asked once for each event, and the page goes on', async () => {
  await shop.grocer.next({ service: 'EventBus', status: 503, body: 'down', times: 50 })
  const page = await shop.open('Tracking')
  await untilSeen(page)
  const sent = await readEvents()()
  // An event sent a second time after the failure would give the same line twice, and the set
  // would be smaller than the list.
  assert.equal(new Set(sent).size, sent.length)
  await page.getByTestId('view').click()
})

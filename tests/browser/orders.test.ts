/*
 * Exercises the order history: paging through past orders, repeating an order, and opening the
 * host's pages for one. The helpers read the grocer's log of requests, which goes on across all
 * pages opened within a test, so expected lists grow from step to step. Prepared answers delay or
 * fail single requests, which lets a test act while one is still under way.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, hostSigns, openShop } from './shop'

const shop = openShop()

/**
 * What the caller passes comes last and wins over the default size. The wait for the first heading
 * means that every test starts with orders on the screen.
 */
const openHistory = async (opening: Parameters<typeof shop.open>[1] = {}) => {
  const page = await shop.open('OrderHistory', { width: 360, height: 780, ...opening })
  await page.getByText('Ongoing orders').waitFor()
  return page
}

/**
 * Matches the beginning of the path, so a query string or a customer id after it does no harm.
 */
const asked = async (method: string, path: string) =>
  (await shop.grocer.requests()).filter((one) => one.method === method && one.path.startsWith(path))

const HISTORY = '/bff/api/v1/orders/shipments/history/'

/** Scrolls on until the text is in sight. */
async function scrollTo(page: Page, text: string) {
  await page.mouse.move(180, 500)
  // Looks before it scrolls, so a text already in view costs no movement. The limit of 250 turns
  // of 500 pixels ends the search with a clear message where the text never comes.
  for (let turn = 0; turn < 250; turn += 1) {
    if (await page.getByText(text, { exact: true }).isVisible()) return
    await page.mouse.wheel(0, 500)
    await page.waitForTimeout(50)
  }
  assert.fail(`${text} did not come into sight`)
}

const card = (page: Page, shipmentId: string) =>
  page.getByTestId('orderStatusCard').filter({ hasText: `Shipment ID: ${shipmentId}` })

/**
 * Reads of the cart are left out, so the result is the order in which the cart was changed.
 */
const cartChanges = async () =>
  (await shop.grocer.requests())
    .filter(({ service, method }) => service === 'Cart' && method !== 'GET')
    .map(({ method }) => method)

test('the history goes on to the end of two hundred past orders', async () => {
  const page = await openHistory()
  await scrollTo(page, 'Past orders')
  await scrollTo(page, 'Shipment ID: 7101-1')
  const pages = (await asked('GET', HISTORY)).filter(({ path }) => path.includes('shipmentType=Past'))
  // Each page of past orders is asked for once and in order, even though the scrolling goes on
  // past each page's end.
  assert.deepEqual(
    pages.map(({ path }) => /page=(\d)/.exec(path)![1]),
    ['0', '1', '2'],
  )
})

test('who comes back as somebody else asks for no orders of the customer before', async () => {
  const page = await openHistory()
  await hostSigns(page, '')
  await page.getByText(/^No orders to display/).waitFor()
  // The two requests from the opening are all there may be. A third would mean that the change of
  // customer had asked again under the old name.
  assert.equal((await asked('GET', `${HISTORY}customer-1`)).length, 2)
})

for (const platform of ['android', 'ios'] as const) {
  test(`a past order goes into an empty cart at once, and into a full one with consent, on ${platform}`, async () => {
    const repeat = async () => {
      // Not every host says that the customer is signed in: who has orders is not asked to.
      const props = { isUserLoggedIn: false, data: { isUserLoggedIn: false } }
      const page = await openHistory({ platform, props })
      await scrollTo(page, 'Shipment ID: 7300-1')
      await card(page, '7300-1').getByText('Repeat').click()
      return page
    }
    const historyLeft = (page: Page) => page.getByText('Order History').waitFor({ state: 'hidden' })

    await historyLeft(await repeat())
    // The first repeat fills the cart, and the second one below depends on that.
    assert.deepEqual(await cartChanges(), ['POST'])

    const page = await repeat()
    await page.getByText('Items already added in cart').waitFor()
    assert.deepEqual(await cartChanges(), ['POST'])
    // The cards behind the question can have buttons of the same name, so the last one in the
    // document is taken.
    await page.getByRole('button', { name: 'Repeat', exact: true }).last().click()
    await historyLeft(page)
    // The old content has to go before the order is added. The other way round, the clearing would
    // take the repeated items with it.
    assert.deepEqual(await cartChanges(), ['POST', 'DELETE', 'POST'])
    const taps = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as Record<string, unknown>)
    const consent = taps.find(({ clickName }) => clickName === 'RepeatOrder')
    assert.deepEqual([consent?.primaryIndex, consent?.sourceInfo], [2, undefined])
    assert.deepEqual(await hostCalls(page, 'goToLogin'), [])
  })
}

test('a cart that can not be read is not cleared without asking', async () => {
  // Twenty failures in a row, so that asking again doesn't get through to a readable cart.
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', status: 500, times: 20 })
  const page = await openHistory()
  await scrollTo(page, 'Shipment ID: 7300-1')
  await card(page, '7300-1').getByText('Repeat').click()
  await page.getByText('Items already added in cart').waitFor()
  assert.deepEqual(await cartChanges(), [])
})

test('a cart that was filled in the host app is not added to without asking', async () => {
  const page = await openHistory()
  await scrollTo(page, 'Shipment ID: 7300-1')
  // The cart is changed while the screen is away, and the page can learn of it only by reading the
  // cart again on return.
  await page.evaluate(() => (window as any).host.lifecycle('onDisappear'))
  await page.evaluate(() => {
    const body = JSON.stringify({ customer_key: 'customer-1', product_id: '101110', quantity: 1 })
    // The empty callback keeps the response object from being handed back out of the browser.
    return fetch('/grocer/Cart/v1/update-cart/', { method: 'PUT', body }).then(() => {})
  })
  // Holds that new reading back for a second, so the tap on Repeat comes while the page still
  // knows only the old, empty cart.
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', delayMs: 1000 })
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
  await card(page, '7300-1').getByText('Repeat').click()
  await page.getByText('Items already added in cart').waitFor()
  assert.deepEqual(await cartChanges(), ['PUT'])
})

test('a repeated order opens no cart over another screen that the customer has gone to', async () => {
  // The delay keeps the repeat under way long enough for the customer to leave in the middle of
  // it.
  await shop.grocer.next({ service: 'Cart', path: '/checkout/v2/reorder', delayMs: 1000 })
  const page = await openHistory({ config: { enable_rn_cart: false } })
  await scrollTo(page, 'Shipment ID: 7300-1')
  await card(page, '7300-1').getByText('Repeat').click()
  await page.getByLabel('Loading').waitFor()
  await page.evaluate(() => (window as any).host.lifecycle('onDisappear'))
  // Counted after leaving and compared once the repeat has ended, so only a screen opened by the
  // late answer would make a difference.
  const opened = (await hostCalls(page, 'openActivity')).length
  await page.getByLabel('Loading').waitFor({ state: 'detached' })
  await page.waitForTimeout(300)
  assert.equal((await hostCalls(page, 'openActivity')).length, opened)
})

test('an order that could not be repeated is still in sight', async () => {
  const page = await openHistory()
  await scrollTo(page, 'Shipment ID: 7300-1')
  const repeat = card(page, '7300-1').getByText('Repeat')
  // Hovering scrolls the button into view first. Without it the click itself could move the list
  // and spoil the comparison of positions.
  await repeat.hover()
  const before = await card(page, '7300-1').boundingBox()
  await shop.grocer.next({
    service: 'Cart',
    path: '/checkout/v2/reorder',
    status: 500,
    body: {},
    delayMs: 500,
  })
  await repeat.click()
  await page.getByLabel('Loading').waitFor()
  await page.getByText('Failed to reorder your items').waitFor()
  await page.getByLabel('Loading').waitFor({ state: 'detached' })
  assert.deepEqual(await card(page, '7300-1').boundingBox(), before)
})

test('a card opens the host pages for its order, and reports what was seen and tapped', async () => {
  const queries = {
    'Track order': 'type=order_status&shipment_id=7303-1&order_id=7303',
    'Facing issues?': 'type=help&shipmentId=7303-1&orderId=7303',
  }
  // In the same order as the queries above: tapping them one after the other on Android must give
  // exactly this list.
  const screens = [
    [
      'ORDER_TRACKING',
      {
        parentOrderId: '7303',
        shipmentId: '7303-1',
        paymentStatus: 'CREATED_WITH_SUCCESS',
        previousPageSource: 'orderhistory',
        previousPageSourceInfo: '7303-1',
      },
    ],
    ['HELP_ACTIVITY', { orderParentId: '7303', orderShipmentId: '7303-1', previousPage: 'orderhistory' }],
  ]
  // Each link gets a fresh page on iOS, so the first call in the log belongs to it. There the
  // target is a query string instead of a screen name with parameters.
  for (const [text, query] of Object.entries(queries)) {
    const ios = await openHistory({ platform: 'ios' })
    await card(ios, '7303-1').getByText(text).click()
    const [opened] = await hostCalls(ios, 'goToPage')
    assert.ok(String(opened?.args[0]).startsWith(query), JSON.stringify(opened))
  }
  const page = await openHistory()
  for (const text of Object.keys(queries)) await card(page, '7303-1').getByText(text).click()
  assert.deepEqual(
    (await hostCalls(page, 'openActivity')).map(({ args }) => args),
    screens,
  )

  // Impressions need time in view, so the events are read only after a pause.
  await page.waitForTimeout(1500)
  const events = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as Record<string, unknown>)
  const of = (type: string) => events.filter(({ eventType }) => eventType === type)
  assert.equal(of('PAGE_VIEWED').length, 1)
  assert.deepEqual(
    of('CLICKED').map(({ clickName, primaryIndex, sourceInfo }) => [clickName, primaryIndex, sourceInfo]),
    [
      ['TrackOrder', 1, '7303-1'],
      ['GetHelp', 1, '7303-1'],
    ],
  )
  const [first] = of('WIDGET_VIEWED')
  assert.equal(first?.primaryIndex, 1)
  // The context is a string within the event and has to be parsed before a field can be checked.
  assert.equal(JSON.parse(String(first?.context)).isTrackCtaShown, true)
})

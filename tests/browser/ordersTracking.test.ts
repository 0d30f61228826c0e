/*
 * Checks the tracking page of a single shipment in its various states, and how it holds up when
 * services fail, the customer changes or the host screen goes and comes back. Most tests open an
 * order by its number and wait for texts to be visible. Others prepare the next answers of a
 * service and count the requests that follow. The log of requests lasts for the whole test, while
 * the log of host calls belongs to one page, so counts of the two are read differently.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { hostCalls, hostSigns, type Opening, openShop } from './shop'

const shop = openShop()
const platforms = ['android', 'ios'] as const

/**
 * The platform, size and props set here win over anything in opening, which serves only for extras
 * such as ownClock. The shipment is always the first of its order: 7306 gives 7306-1.
 */
const track = (id: string, platform: HostPlatform = 'android', opening: Opening = {}) =>
  shop.open('OrderTracking', {
    ...opening,
    platform,
    width: 360,
    height: 1700,
    props: {
      orderParentId: id,
      orderShipmentId: `${id}-1`,
      refundConfigEnabled: true,
      cancellationConfigEnable: true,
    },
  })

/** Waits until every text can be seen. */
const see = (page: Page, ...texts: (string | RegExp)[]) =>
  Promise.all(texts.map((text) => page.getByText(text).filter({ visible: true }).first().waitFor()))

/**
 * Sends a request from within the page. The function runs in the browser and can't see variables
 * of the test, so all it needs is passed as one argument.
 */
const ask = (page: Page, method: string, path: string, body: object) =>
  page.evaluate(
    async (request) => {
      const { method, path, body } = request
      return (await fetch(`/grocer/${path}`, { method, body: JSON.stringify(body) })).json()
    },
    { method, path, body },
  )

/**
 * Counts by the beginning of the path and over every page opened so far in the test.
 */
const askedFor = async (path: string) =>
  (await shop.grocer.requests()).filter((request) => request.path.startsWith(path)).length

/**
 * Each row holds a name for messages, the order number, the texts that must show and those that
 * must not.
 */
const states: [string, string, (string | RegExp)[], (string | RegExp)[]][] = [
  ['on its way', '7306', [/^18 $/, /On time/, 'OTP for Delivery', /Ramesh is bringing/], ['Rate']],
  ['coming late', '7305', [/Delayed/, 'We are sorry for the wait', /first in line/], []],
  ['overdue', '7304', ['Delayed', /being cut and packed/], [/mins/]],
  ['scheduled and to be paid', '7307', ['Pay now', /Time left 1\d:\d\d/, 'Know why', /recommend/], []],
  ['coming again', '7302', ['We could not reach you', 'Change'], [/Fully vaccinated/]],
  ['delivered', '7300', [/^Delivered at/, 'How was your order?', 'Download Invoice'], [/recommend/]],
  ['refunded in part', '7299', ['3 Items from the order were cancelled!', 'Processing'], []],
  ['cancelled', '7298', ['Your order was cancelled', 'Refunded'], [/You can cancel/, 'Rate']],
]

for (const platform of platforms) {
  test(`an order shows the state that it is in, on ${platform}`, async () => {
    for (const [state, id, present, absent] of states) {
      const page = await track(id, platform)
      // Puts the state into the message, since a bare timeout wouldn't tell which of the eight
      // orders failed.
      await see(page, ...present).catch((error) => assert.fail(`${state}: ${error.message}`))
      for (const text of absent) {
        // Plain texts are compared whole, so a forbidden 'Rate' isn't found inside a longer
        // sentence. Patterns still match in part.
        const seen = await page.getByText(text, { exact: true }).filter({ visible: true }).count()
        assert.equal(seen, 0, `an order that is ${state} shows ${text}`)
      }
      await page.close()
    }
  })
}

test('an order from the cart appears in the history and moves on with time', async () => {
  const page = await shop.open('OrderHistory', { width: 360 })
  // Starts from an empty cart, so that the three pieces put in next are the whole order.
  await ask(page, 'DELETE', 'Cart/external/v2/cart/clear?customer_key=customer-1', {})
  const wanted = { customer_key: 'customer-1', product_id: '101110', quantity: 3 }
  await ask(page, 'PUT', 'Cart/v1/update-cart/', wanted)
  const { data } = await ask(page, 'POST', 'Cart/checkout/v3/merge', wanted)
  // The total is the amount from the merge just before, so the steps can't be reordered.
  const order = await ask(page, 'POST', 'L2/api/order/create/v4', { ...wanted, total: data.amount })
  const id = String(order.order_id)

  // Loads the history anew each time, so the answer is how the order stands now and not what an
  // earlier load showed.
  const standing = async () => {
    await page.reload()
    const card = page.getByTestId('orderStatusCard').filter({ hasText: `Shipment ID: ${id}-1` })
    return card.getByTestId('orderStatus').innerText()
  }
  assert.equal(await standing(), 'Order received')
  await shop.grocer.wait(20)
  assert.equal(await standing(), 'On the way')

  const tracking = await track(id)
  await see(tracking, /Ramesh is bringing/)
  // Comes on top of the 20 waited before. The page was opened in between, so the reload is needed
  // to fetch the new state.
  await shop.grocer.wait(10)
  await tracking.reload()
  await see(tracking, 'Your order was delivered')
  await page.reload()
  await page.getByText('Ongoing orders').waitFor()
  assert.equal(await page.getByText(`Shipment ID: ${id}-1`).count(), 0)
})

test('the countdown beside the banners ends with a look at how the order stands, alone it only goes', async () => {
  const SOON = 40_000
  // Builds a shipment that was ordered a minute ago and is due 40 seconds from now, counted from
  // the moment of the call.
  const soon = (status: string) => ({
    data: {
      shipmentId: '7306-1',
      shipmentStatus: status,
      featureFlagCountdownTimer: { '30minsSLA': true },
      orderStatusDetails: {
        orderStatus: 'Order is on the way',
        orderCreatedAt: new Date(Date.now() - 60_000).toISOString(),
        orderDeliveryAt: new Date(Date.now() + SOON).toISOString(),
      },
      deliveryDetails: { shipmentStatusMessage: { text: `It is ${status}` } },
    },
  })
  const path = '/bff/api/v3/orders/shipments/'
  await shop.grocer.next({ service: 'PostOrderBFF', path, body: soon('Dispatched') })
  // Two answers are lined up: the first serves the opening, the second the look that the end of
  // the countdown sets off.
  await shop.grocer.next({ service: 'PostOrderBFF', path, body: soon('Delivered') })
  const page = await track('7306', 'android', { ownClock: true })
  await see(page, 'It is Dispatched', 'min')
  // Jumps the page's own clock to the due time, so the test doesn't have to wait out 40 seconds.
  await page.clock.fastForward(SOON)
  await see(page, 'It is Delivered')
  assert.equal(await askedFor(path), 2)

  // An empty answer from this service leaves the page without banners, which is the second case.
  await shop.grocer.next({ service: 'Duskward', body: {} })
  await shop.grocer.next({ service: 'PostOrderBFF', path, body: soon('Dispatched') })
  const alone = await track('7306', 'android', { ownClock: true })
  await alone.getByTestId('deliveryCountdown').waitFor()
  await alone.clock.fastForward(SOON)
  await alone.getByTestId('deliveryCountdown').waitFor({ state: 'detached' })
  await see(alone, 'It is Dispatched')
  // Two requests came from the first page and one from opening this one. A fourth would mean that
  // the countdown had asked again.
  assert.equal(await askedFor(path), 3)
})

for (const platform of platforms) {
  test(`a hanging payment begins anew only once its cancelling was confirmed, on ${platform}`, async () => {
    const page = await track('7303', platform)
    // The first attempt to cancel is refused, and no payment may be opened after it.
    await shop.grocer.next({ service: 'PostOrderBFF', path: '/bff/api/v1/cancel', status: 500 })
    await page.getByText('Cancel and retry').click()
    await see(page, 'Something went wrong')
    // Searches all host calls whatever their case, because the platforms write the name
    // differently. Without a match the result is undefined, not 0.
    const payments = async () => JSON.stringify(await hostCalls(page)).match(/payment_webview/gi)?.length
    assert.equal(await payments(), undefined)

    await see(page, 'Cancel and retry')
    await page.evaluate(() => {
      const links = [...document.querySelectorAll<HTMLElement>('[role=button]')]
      const retry = links.find(({ innerText }) => innerText.includes('Cancel and retry'))!
      // Both clicks fall into the same turn of the browser, before the page can draw anything new.
      // Only one payment may come of them.
      retry.click()
      retry.click()
    })
    await page.waitForFunction(() => /payment_webview/i.test(JSON.stringify((window as any).host.calls)))
    assert.equal(await payments(), 1)
    await see(page, 'Pay now')
    // One request was refused and one was confirmed, so the second of the two clicks sent none.
    assert.equal(await askedFor('/bff/api/v1/cancel'), 2)
  })
}

// Each second entry is a piece of script that is completed with window.host further down.
for (const [where, leave] of [
  ['has left', `open('BrenmarWallet')`],
  ['looks at a screen of the host app', `lifecycle('onDisappear')`],
] as const) {
  test(`a payment that was cancelled for a customer who ${where} opens no new one`, async () => {
    const page = await track('7303')
    await see(page, 'Cancel and retry')
    // The half second leaves room to go away before the cancelling is confirmed. The wait of a
    // second below outlasts it.
    await shop.grocer.next({ service: 'PostOrderBFF', path: '/bff/api/v1/cancel', delayMs: 500 })
    await page.getByText('Cancel and retry').click()
    // The void throws the result away, so nothing has to be handed back from the browser.
    await page.evaluate(`void window.host.${leave}`)
    await page.waitForTimeout(1000)
    assert.equal((await hostCalls(page, 'openActivity')).length, 0)
  })
}

test('a record that is not as agreed leaves out its own row alone', async () => {
  const deliveryDetails = { deliveryAddress: '14, 3rd Cross' }
  // The items come as an object where a list would be expected. Only the summary row may suffer
  // from that, while the address and the help row stay.
  const body = { data: { shipmentId: '7306-1', shipmentItems: {}, deliveryDetails } }
  await shop.grocer.next({ service: 'PostOrderBFF', path: '/bff/api/v3/orders/shipments/', body })
  const page = await track('7306')
  await see(page, '14, 3rd Cross', 'Help')
  assert.equal(await page.getByText('Your Order Summary').count(), 0)
})

test('each record that is refused, slow or missing leaves the rest of the page as it is', async () => {
  const side = [
    ['ReviewService', 'How was your order?'],
    ['Duskward', ''],
    ['NPS', ''],
  ] as const
  // Three services with three kinds of trouble make nine pages. A text is checked for absence only
  // where the row names one. For the others it is enough that the main parts appear.
  for (const [service, missing] of side) {
    for (const trouble of [{ status: 500 }, { body: '<h1>Sorry</h1>' }, { delayMs: 30_000 }]) {
      await shop.grocer.next({ service, ...trouble })
      const page = await track('7300')
      await see(page, /^Delivered at/, 'Your Order Summary')
      if (missing) assert.equal(await page.getByText(missing).count(), 0)
      await page.close()
    }
  }
})

test('a shipment that can not be told of can be asked for again', async () => {
  const path = '/bff/api/v3/orders/shipments/'
  // Covers an answer that isn't JSON, a failed status, a body without data and data without a
  // shipment id. Each is prepared for one request, so the retry gets the ordinary answer.
  for (const trouble of [
    { body: '<h1>Sorry</h1>' },
    { status: 503 },
    { body: { message: 'No such order' } },
    { body: { data: { shipmentId: null, deliveryDetails: {} } } },
  ]) {
    await shop.grocer.next({ service: 'PostOrderBFF', path, ...trouble })
    const page = await track('7306')
    await see(page, 'Oops! Something went wrong.', 'Order ID: 7306', 'Help')
    await page.getByTestId('retry').click()
    await see(page, 'OTP for Delivery')
    await page.close()
  }
})

for (const platform of platforms) {
  test(`an order left open is nobody's but the customer's whose it is, on ${platform}`, async () => {
    const page = await track('7306', platform)
    await see(page, 'OTP for Delivery')
    // The page moves straight from one identity to the next, neither of them the owner. Even a tap
    // on retry may send no request for the order then.
    for (const next of ['', 'customer-2']) {
      const before = await askedFor('/bff/api/v3')
      await hostSigns(page, next)
      await see(page, 'Oops! Something went wrong.')
      await page.getByTestId('retry').click()
      await page.waitForTimeout(300)
      assert.equal(await page.getByText(/OTP for Delivery|Order ID/).count(), 0)
      assert.equal(await askedFor('/bff/api/v3'), before)
    }
    // Once the owner is back, the same page must show the order again without being opened anew.
    await hostSigns(page, 'customer-1')
    await see(page, 'OTP for Delivery')
  })
}

test('coming back to the host screen loads everything again, the first look does not', async () => {
  const page = await track('7306')
  await see(page, 'OTP for Delivery')
  const lifecycle = (state: string) => page.evaluate((name) => (window as any).host.lifecycle(name), state)
  const counts = () =>
    Promise.all(['/bff/api/v3', '/bff/api/v1', '/reviews', '/v2/page', '/api/v1/surveys'].map(askedFor))
  const before = await counts()
  // This appearance has no disappearance before it, so it belongs to the opening and may load
  // nothing.
  await lifecycle('onAppear')
  await page.waitForTimeout(300)
  assert.deepEqual(await counts(), before)

  await lifecycle('onDisappear')
  await lifecycle('onAppear')
  await page.waitForTimeout(500)
  await see(page, 'OTP for Delivery')
  // Each of the five kinds of request has to rise by exactly one: none left out and none sent
  // twice.
  assert.deepEqual(
    await counts(),
    before.map((count) => count + 1),
  )
})

for (const platform of platforms) {
  test(`a banner in view opens its page, and no event carries what is the customer's alone, on ${platform}`, async () => {
    const page = await track('7306', platform)
    await page.getByRole('link', { name: 'Chicken' }).click()
    await page.getByRole('button', { name: 'Call Ramesh' }).click()
    // Long enough for impressions as well as clicks to be sent, so the search for private details
    // below covers both.
    await page.waitForTimeout(1500)
    const opened = await hostCalls(page, platform === 'ios' ? 'goToPage' : 'openScreenFromDeeplink')
    assert.equal(opened[0]?.args[0], 'type=category&category_id=10')

    const events = JSON.stringify(await hostCalls(page, 'sendEvent'))
    assert.match(events, /promotinalBannerClicked/)
    assert.match(events, /callDE/)
    // Searches every event as one text, so it makes no difference which field or nested context
    // such a detail would turn up in.
    assert.doesNotMatch(events, /4826|918012345678|3rd Cross/)
  })
}

test('banners count as seen one by one, and not while the status covers them', async () => {
  const page = await track('7306')
  // Keeps only impressions that carry a banner id, as other parts of the page report the same
  // event type.
  const seen = async () =>
    (await hostCalls(page, 'sendEvent'))
      .map(({ args }) => args[1] as Record<string, unknown>)
      .filter((event) => event.eventType === 'WIDGET_VIEWED' && event.banner_id)
      .map(({ cName }) => cName)
  await page.getByRole('link', { name: 'Chicken' }).waitFor()
  await page.waitForTimeout(2000)
  assert.deepEqual(await seen(), ['Chicken'])

  // After the return the banner is covered, so two more seconds must add nothing. Only the tap on
  // Explore Now uncovers it, and then it counts a second time.
  await page.evaluate(() =>
    ['onDisappear', 'onAppear'].forEach((state) => (window as any).host.lifecycle(state)),
  )
  await see(page, 'Explore Now')
  await page.waitForTimeout(2000)
  assert.deepEqual(await seen(), ['Chicken'])
  await page.getByText('Explore Now').click()
  await page.waitForTimeout(2500)
  assert.deepEqual(await seen(), ['Chicken', 'Chicken'])
})

test('a survey that was waved away is answered for and stays away', async () => {
  const page = await track('7307')
  await page.getByTestId('npsNudge').getByRole('button', { name: 'Close' }).click()
  await page.getByTestId('npsNudge').waitFor({ state: 'detached' })
  await page.reload()
  // The page has to be back on the screen first. Otherwise the nudge would be missing merely
  // because nothing had loaded yet.
  await see(page, 'Pay now')
  const submitted = (await shop.grocer.requests()).filter(({ path }) => path.includes('action=submit'))
  assert.equal(submitted.length, 1)
  // Closing counts as an answer without choices, sent once. The half second that follows would let
  // a nudge that loads late still show up.
  assert.deepEqual(submitted[0]!.body.actionMetaData.selectedOptions, { choices: [], freeText: 'NA' })
  await page.waitForTimeout(500)
  assert.equal(await page.getByTestId('npsNudge').count(), 0)
})

test('the rows of the page lead to the host screens that they name', async () => {
  // The columns are the order, the text to tap, the screen expected on Android and the beginning
  // of the query expected on iOS.
  const doors: [string, string, string, string][] = [
    ['7300', 'Rate', 'RATE_ORDER', 'type=order_rating&shipment_id=7300-1'],
    ['7300', 'Contact us', 'HELP_ACTIVITY', 'type=help&orderId=7300&shipmentId=7300-1'],
    ['7300', 'Join for ₹99', 'ORVANTA_LANDING', 'type=orvanta'],
    ['7300', 'Your Order Summary', 'ORDER_DETAIL_ACTIVITY', 'type=orderDetail&parent_order_id=7300'],
    ['7307', 'Pay now', 'PAYMENT_WEBVIEW', 'type=payment_webview&webUrl='],
    ['7302', 'Change', 'HELP_ACTIVITY', 'type=help&orderId=7302'],
  ]
  for (const platform of platforms) {
    for (const [id, text, screen, query] of doors) {
      const page = await track(id, platform)
      await page.getByText(text, { exact: true }).click()
      const [opened] = await hostCalls(page, platform === 'ios' ? 'goToPage' : 'openActivity')
      const target = String(opened?.args[0])
      // Android must name the screen exactly, while on iOS only the beginning is compared, because
      // more parameters may follow.
      assert.ok(platform === 'ios' ? target.startsWith(query) : target === screen, `${text}: ${target}`)
      await page.close()
    }
  }
})

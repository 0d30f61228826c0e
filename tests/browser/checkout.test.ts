/*
 * Follows an order from the cart, or from the listing before it, to the point where the host app
 * takes over, and through what can stop it on the way. The tests share one shop and open the cart
 * through openCart, while callOnce waits for the host call that ends a successful order. Refusals,
 * delays and failed loads are queued with the grocer before the press that meets them. Where an
 * order must not go through, the recorded requests or host calls are checked for its absence.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { pages } from '../../preview/pages'
import { hostCalls, hostSigns, openShop } from './shop'

const shop = openShop()

type Opening = Parameters<typeof shop.open>[1] & { customer?: string }

/** The cart of a customer who has chosen already what to say to a membership. */
const openCart = ({ customer = 'customer-full', ...opening }: Opening = {}) =>
  shop.open('cartPage', {
    config: { orvantaIntrusivebannerEnabled: false },
    props: { data: { customerKey: customer } },
    ...opening,
  })

const orderButton = (page: Page) => page.getByTestId('checkout-bottom-section-button')
const pressOrderButton = async (page: Page, text: string) => {
  await orderButton(page).getByText(text, { exact: true }).click()
}
/**
 * Waits in the page until the host method has been called, then insists that it was called just
 * once, so an order handed over twice fails. Returns the arguments of that call.
 */
const callOnce = async (page: Page, method: string) => {
  await page.waitForFunction(
    (name) => (window as any).host.calls.some((call: { method: string }) => call.method === name),
    method,
  )
  const calls = await hostCalls(page, method)
  assert.equal(calls.length, 1)
  return calls[0]!.args as any[]
}

for (const platform of ['android', 'ios'] as HostPlatform[]) {
  test(`the cart goes from the listing to the payment on ${platform}`, async () => {
    const page = await shop.open('ProductListing', {
      platform,
      props: { categoryId: 10 },
      config: { orvantaIntrusivebannerEnabled: false },
    })
    await page.getByRole('button', { name: 'Add', exact: true }).first().click()
    await page.getByText('View Cart').click()
    // One piece at 170 with 39 for delivery and 9 for handling makes 218, the amount the host has
    // to receive on both platforms.
    await pressOrderButton(page, 'Pay ₹218')

    if (platform === 'ios') {
      const [{ mergeShipmentData, checkoutData }] = await callOnce(page, 'navigateToPaymentsScreen')
      assert.equal(mergeShipmentData.amount, 218)
      assert.ok(checkoutData.some(({ id }: { id: string }) => id === 'billSummary'))
      return
    }
    // On Android the payment goes through openActivity, which serves other purposes too, so the
    // wait looks for the flow's name in the first argument and not just for the method.
    await page.waitForFunction(() =>
      (window as any).host.calls.some(({ args }: { args: unknown[] }) => args[0] === 'OPEN_PAYMENT_FLOW'),
    )
    const [, context] = (await hostCalls(page, 'openActivity')).at(-1)!.args as any[]
    assert.equal(context.orderCheckoutData.mergeShipmentData.data.amount, 218)
  })
}

// In the second case the update takes 1000 ms and the cart is opened after about 300, so it is
// still under way. The cart must hold the new product in both cases.
for (const [moment, delayMs, waitMs] of [
  ['just before it was opened', 0, 0],
  ['before it was opened, while the service is slow', 1000, 300],
] as const) {
  test(`the cart holds what was added ${moment}`, async () => {
    const data = { customerKey: 'customer-small' }
    const page = await shop.open('ProductListing', { props: { categoryId: 10, data } })
    await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', delayMs })
    await page.getByText('View Cart').waitFor()
    await page.getByRole('button', { name: 'Add', exact: true }).first().click()
    await page.waitForTimeout(waitMs)
    await page.getByText('View Cart').click()
    await page.getByTestId('cartRow').first().waitFor()
    // One row was in this customer's cart already, and the other is the product just added.
    assert.equal(await page.getByTestId('cartRow').count(), 2)
  })
}

test('a customer who may pay at the door does so, and finds an empty cart afterwards', async () => {
  // Borrowed from the preview pages and found by a part of the title, so renaming that preview
  // breaks this test.
  const { props } = pages.Buy!.find(({ title }) => title.includes('at the door'))!
  const page = await openCart({ props, platform: 'ios' })
  await page.getByTestId('checkout-bottom-section').getByText('Amount to be paid').waitFor()
  await page.getByTestId('checkout-bottom-section-button-pod').click()
  const [, isSplit, shipments] = await callOnce(page, 'navigateToOrderStatusPage')
  assert.deepEqual([isSplit, shipments.length], [false, 1])

  // The host signals that the customer is back from the order, and the page has to show the
  // emptied cart and not the one it had before.
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
  await page.getByText('Your cart awaits your next meal').waitFor()
})

test('the next customer finds neither the addresses nor the order of the one before', async () => {
  const { props } = pages.Buy!.find(({ title }) => title.includes('at the door'))!
  const page = await openCart({ props })
  await page.getByTestId('address-container').click()
  await page.getByText('Choose a Delivery Address').waitFor()
  await hostSigns(page, '')
  await page.getByText('Choose a Delivery Address').waitFor({ state: 'detached' })

  await hostSigns(page, 'customer-small')
  // The slow check leaves a second in which the customer changes while the order of the one before
  // is still being checked.
  await shop.grocer.next({ service: 'Cart', path: '/checkout/v3/merge', delayMs: 1000 })
  const checked = page.waitForResponse(/checkout\/v3\/merge/)
  await page.getByTestId('checkout-bottom-section-button-pod').click()
  await hostSigns(page, 'customer-2')
  await checked
  await page.getByText('Your cart awaits your next meal').waitFor()
  // Gives an order that wrongly went on after the check the time to show up among the requests.
  await page.waitForTimeout(300)
  assert.ok(!(await shop.grocer.requests()).some(({ path }) => path.includes('/order/create')))
})

test('a cart that is refused is reviewed, not ordered', async () => {
  const page = await openCart()
  const data = { title: 'Your slot has just gone', description: 'Please choose another one' }
  await shop.grocer.next({
    service: 'Cart',
    path: '/checkout/v3/merge',
    body: { statusMessage: 'error', data },
  })
  await orderButton(page).click()
  await page.getByText(data.description).waitFor()
  await page.getByTestId('confirmButton').click()
  await page.getByText(data.title).waitFor({ state: 'detached' })
  await orderButton(page).waitFor()
  const loads = (await shop.grocer.requests()).filter(({ path }) => path.includes('/v3/load'))
  // The first load belongs to the opening. Confirming the message has to bring one more, marked as
  // a reload, so the customer reviews a cart freshly read.
  assert.deepEqual(
    loads.map(({ path }) => path.includes('reload=true')),
    [false, true],
  )
  assert.deepEqual(await hostCalls(page, 'openActivity'), [])
})

test('the order button says what the order still needs', async () => {
  // Pairs an opening with the button's text for it: an empty cart, one that is sold out, and one
  // without a chosen address.
  const texts: [Opening, string][] = [
    [{ customer: 'customer-new' }, 'Continue shopping'],
    [{ customer: 'customer-sold-out' }, 'Explore Options'],
    [{ host: { deliveryAddressId: 0 } }, 'Add or Choose address'],
  ]
  await Promise.all(
    texts.map(async ([opening, text]) =>
      orderButton(await openCart(opening))
        .getByText(text)
        .waitFor(),
    ),
  )
})

test('a failed load can be tried again, and a lost connection shows until it is back', async () => {
  // Only the first load fails, so the retry gets the ordinary cart.
  await shop.grocer.next({ service: 'Checkout', path: '/checkout-service/checkout', status: 500, body: {} })
  const page = await openCart()
  await page.getByText("We're facing a technical hiccup.").waitFor()
  await page.getByTestId('retry').click()
  await orderButton(page).waitFor()

  await page.context().setOffline(true)
  await page.getByText('You seem to have lost connectivity.').waitFor()
  // The order button has to disappear while offline and come back by itself, without a retry being
  // pressed.
  await orderButton(page).waitFor({ state: 'detached' })
  await page.context().setOffline(false)
  await orderButton(page).waitFor()
})

test('the dock reports itself and what is pressed in it', async () => {
  const page = await openCart()
  await page.getByText('Your items arrive in 2 deliveries').click()
  await page.getByText('Why two deliveries?').waitFor()
  await page.getByTestId('shipmentInformationButton').click()
  await page.getByText('Why two deliveries?').waitFor({ state: 'detached' })
  await orderButton(page).click()

  const records = (await shop.grocer.requests()).filter(({ service }) => service === 'EventBus')
  // Keeps the records whose container is "9", the dock. Their order counts below: it is seen
  // first, then the two presses follow.
  const dock = records.flatMap(({ body }) => (body.targetContainerId === '9' ? [body] : []))
  assert.deepEqual(
    dock.map(({ eventName, interactionName, widget }) => [eventName, interactionName, widget?.widgetName]),
    [
      ['IMPRESSIONS', undefined, 'Cartpage Bottom_with_nudge'],
      ['INTERACTIONS', 'Shipmentinfotooltip', 'Cartpage Bottom_with_nudge'],
      ['INTERACTIONS', 'Checkout', 'Cartpage Bottom_with_nudge'],
    ],
  )
  // The set folds the ids together, so a record with another cart id, or with none, would show up
  // as a second entry.
  assert.deepEqual([...new Set(dock.map(({ screenInfo }) => screenInfo.cartId))], ['cart-customer-full'])
})

test('products count as seen once the customer has come to them, however much is in the cart', async () => {
  // On a screen this small the end of the cart starts out of sight, which the test relies on.
  const page = await openCart({ width: 360, height: 640 })
  // Waits long enough for reports to go out, then gathers the names of the products reported since
  // the start. The list grows from one call to the next.
  const seen = async () => {
    await page.waitForTimeout(2000)
    return (await shop.grocer.requests()).flatMap(({ service, body }) =>
      service === 'EventBus' && body.eventName === 'PRODUCT_IMPRESSIONS' ? [body.productName] : [],
    )
  }
  await orderButton(page).waitFor()
  const first = await seen()
  assert.ok(first.includes('Chicken Biryani Cut'))
  assert.ok(!first.includes('Chicken Thigh Bone-In'))
  const last = page.getByText('Chicken Thigh Bone-In', { exact: true })
  await page.mouse.move(150, 300)
  // Scrolls in small steps, as a customer would, until the last product is well within the window
  // of 640 pixels.
  while ((await last.boundingBox())!.y > 400) {
    await page.mouse.wheel(0, 40)
    await page.waitForTimeout(50)
  }
  assert.ok((await seen()).includes('Chicken Thigh Bone-In'))

  await page.getByTestId('apply-coupon-nudge').click()
  await page.getByText('Offers & Benefits').waitFor()
  await page.waitForTimeout(1000)
  const place = await page.getByText('Offers & Benefits').boundingBox()
  // The nudge has to bring the offers near the top, but not under the first 60 pixels. The check
  // for place comes first because a box can be null.
  assert.ok(place && place.y > 60 && place.y < 300, `the offers stand at ${place?.y}`)
})

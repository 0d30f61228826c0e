/*
 * Checks the cart's rows, its bill and its reports to the event bus against the services behind
 * them. Each test opens the cart of a customer whose content suits the case, presses buttons
 * through row and press, and compares the page with the numbers expected. Prepared answers stand
 * in for the service where a refusal, long texts or an unusual cart is needed. The requests that
 * the grocer has recorded show what was really asked for.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { hostCalls, openShop } from './shop'

const shop = openShop()

const openCart = (customer: string, platform: HostPlatform = 'android', height?: number, width?: number) =>
  shop.open('cartPage', {
    platform,
    height,
    width,
    config: { orvantaIntrusivebannerEnabled: false },
    props: { data: { customerKey: customer } },
  })

/**
 * Matches a part of the text, so one name can find several rows. The press below needs a name that
 * fits exactly one, as Playwright refuses to click on several.
 */
const row = (page: Page, name: string) => page.getByTestId('cartRow').filter({ hasText: name })
const press = (page: Page, product: string, name: string) =>
  row(page, product).getByRole('button', { name, exact: true }).click()

/** What the bill's lines make together, and what it asks for. */
async function readBill(page: Page) {
  // Strips the currency sign and spaces, so "₹ 39" becomes 39. A hyphen is kept, and "-₹50" would
  // count as -50.
  const amount = (text: string) => (text === 'FREE' ? 0 : Number(text.replace(/[₹ ]/g, '')))
  const lines = await page.getByTestId('billValue').allTextContents()
  return {
    sum: lines.reduce((sum, text) => sum + amount(text), 0),
    total: amount((await page.getByTestId('billTotal').textContent())!),
  }
}

/**
 * The total is awaited first, because readBill reads the page just once and could otherwise catch
 * the old numbers. Then three things have to agree: the sum of the lines, the total and the amount
 * on the order button.
 */
async function expectBill(page: Page, total: number) {
  await page.getByTestId('billTotal').getByText(`₹${total}`, { exact: true }).waitFor()
  assert.deepEqual(await readBill(page), { sum: total, total })
  await page.getByTestId('checkout-bottom-section-button').getByText(`Pay ₹${total}`).waitFor()
}

for (const platform of ['android', 'ios'] as HostPlatform[]) {
  test(`every step in the cart is in the bill at once on ${platform}`, async () => {
    const page = await openCart('customer-small', platform)
    // Two pieces at 170, a delivery fee of 39 and a handling fee of 9 make 388. With the third
    // piece the 39 falls away, which leaves 510 + 9 = 519; going back to two brings it in again.
    await expectBill(page, 2 * 170 + 39 + 9)
    await press(page, 'Curry Cut', 'Add one')
    await expectBill(page, 3 * 170 + 9)
    await press(page, 'Curry Cut', 'Remove one')
    await expectBill(page, 2 * 170 + 39 + 9)
    await press(page, 'Curry Cut', 'Remove one')
    await expectBill(page, 170 + 39 + 9)
    await press(page, 'Curry Cut', 'Remove one')
    await page.getByText('Your cart awaits your next meal').waitFor()
  })
}

test('long texts of the services stay whole on a narrow phone', async () => {
  const time = 'Wednesday, 10:30 AM - 12:30 PM'
  const tag = 'A benefit that members have on every day of the week'
  // Takes the customer's ordinary answer and swaps some texts in its JSON, so the rest stays
  // realistic. Each replace changes the first match only, and the pattern relies on JSON.stringify
  // putting no space after the colon.
  const answer = JSON.stringify(await shop.grocer.load('customer-treats'))
    .replace(/"promiseTime":"[^"]*"/, `"promiseTime":"${time}"`)
    .replace('Member benefit', tag)
    .replace('Your free gift', 'A present from all of us for your very first order')
  await shop.grocer.next({ service: 'Checkout', body: JSON.parse(answer) })
  const page = await openCart('customer-treats', 'android', 640, 360)
  const boxOf = async (text: string) => (await page.getByText(text, { exact: true }).boundingBox())!

  const band = page.getByText(time).locator('..')
  await band.waitFor()
  // An element whose content is wider than itself reports a larger scrollWidth than clientWidth,
  // even if the overflow is hidden. That is how a cut-off text is noticed.
  assert.ok(await band.evaluate((words) => words.scrollWidth <= words.clientWidth), 'the time is cut off')
  // A weight broken onto a second line would make its box taller than this.
  assert.ok((await boxOf('240 g')).height < 20, 'the weight is broken')

  const amount = page.getByTestId('billValue').filter({ hasText: 'FREE' })
  const { x, width } = await boxOf(tag)
  assert.ok(x + width <= (await amount.boundingBox())!.x, 'the tag covers the amount')
})

test('a product in two deliveries is counted as a whole', async () => {
  const page = await openCart('customer-full')
  const lines = row(page, 'Curry Cut With Skin')
  await lines.first().waitFor()
  assert.equal(await lines.count(), 2)
  await lines.last().getByRole('button', { name: 'Add one' }).click()
  await lines.last().getByText('3', { exact: true }).waitFor()
  const updates = (await shop.grocer.requests()).filter(({ path }) => path.includes('product/v3/update'))
  // The line pressed shows 3, but the service is sent 9: the quantity counts the product over both
  // deliveries, and the other line holds the remaining 6. One step must also make just one
  // request.
  assert.deepEqual(
    updates.map(({ body }) => [body.product_id, body.quantity, body.product_type]),
    [['101210', 9, 'PRODUCT']],
  )
})

test('a product on two lines of one delivery leaves none of them behind when it goes', async () => {
  const page = await openCart('customer-small')
  // The cart has to be loaded before an answer is queued, or the opening load would take it.
  await row(page, 'Curry Cut').waitFor()
  const answer = await shop.grocer.load('customer-small')
  /** The cart with one line for each name. */
  const cartOf = (...names: string[]) => ({
    data: answer.data.map((section: any) => {
      if (section.id !== 'cartAndShipments') return section
      const { cart } = section.value
      const products = names.map((name) => ({ ...cart.products[0], productId: name, productName: name }))
      return { ...section, value: { ...section.value, cart: { ...cart, products } } }
    }),
  })
  await shop.grocer.next({ service: 'Checkout', body: cartOf('Prawns', 'Prawns', 'Quail', 'Rohu') })
  // Makes the page read the cart again, and so take up the prepared one with the doubled product.
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
  await row(page, 'Prawns').last().waitFor()
  await shop.grocer.next({ service: 'Checkout', body: cartOf('Mutton', 'Quail', 'Rohu') })
  await press(page, 'Rohu', 'Add one')
  await row(page, 'Mutton').waitFor()
  // Mutton, Quail and Rohu make three. A line of Prawns left over from the cart before would push
  // the count higher.
  assert.equal(await page.getByTestId('cartRow').count(), 3)
})

test('part of a combo goes at once where the service has no words for the question', async () => {
  const { data } = await shop.grocer.load('customer-small')
  // Marks the first product as part of a combo but adds no texts for a question. The removal then
  // has to go through without one: 170 + 39 + 9 = 218.
  for (const { id, value } of data) if (id === 'cartAndShipments') value.cart.products[0].isComboChild = true
  await shop.grocer.next({ service: 'Checkout', path: '/checkout-service/checkout', body: { data } })
  const page = await openCart('customer-small')
  await press(page, 'Curry Cut', 'Remove one')
  await expectBill(page, 170 + 39 + 9)
})

test('part of a combo goes only after a question, and a refused step changes nothing', async () => {
  const page = await openCart('customer-full')
  // Counts the recorded requests anew at each call. Backing out of the question must leave it at
  // 0, and confirming must raise it to exactly 1.
  const removals = async () =>
    (await shop.grocer.requests()).filter(({ path }) => path.includes('product/v3/remove')).length
  await press(page, 'Biryani Cut', 'Remove one')
  await page.getByText('Go Back').click()
  await page.getByTestId('actionQuestionSheet').waitFor({ state: 'detached' })
  assert.equal(await removals(), 0)
  await press(page, 'Biryani Cut', 'Remove one')
  await page.getByText('Confirm').click()
  await row(page, 'Biryani Cut').waitFor({ state: 'detached' })
  assert.equal(await removals(), 1)

  const { total } = await readBill(page)
  await shop.grocer.next({ service: 'Checkout', body: { errors: [{ code: 206, message: 'No more' }] } })
  await press(page, 'Small Pieces', 'Add one')
  // The page shows its own words for code 206, not the "No more" from the answer.
  await page.getByText('Currently, this is all we have in stock').waitFor()
  await row(page, 'Small Pieces').getByText('2', { exact: true }).waitFor()
  assert.deepEqual(await readBill(page), { sum: total, total })
})

test('a larger cart brings the gift and unlocks the deal in it', async () => {
  const page = await openCart('customer-treats')
  const gift = row(page, 'Masala Boiled Eggs')
  await gift.getByText('Add items worth ₹129 to get it').waitFor()
  await press(page, 'Rohu Steaks', 'Locked')
  await page.getByTestId('message-toast').waitFor()

  // The piece adds ₹170, more than the missing ₹129, so the gift can be had after this press.
  await press(page, 'Small Pieces', 'Add one')
  await gift.getByText('Remove').waitFor()
  await press(page, 'Small Pieces', 'Add one')
  await row(page, 'Rohu Steaks').getByRole('button', { name: 'Remove one' }).waitFor()
  // 510 + 163 + 99 + 9 = 781. Once the gift and the membership are taken out, 682 remain: only the
  // 99 of the membership fall away, so the gift had cost nothing.
  await expectBill(page, 3 * 170 + 163 + 99 + 9)

  await gift.getByText('Remove').click()
  await gift.waitFor({ state: 'detached' })
  await row(page, 'Brenmar Orvanta').getByText('Remove').click()
  await expectBill(page, 3 * 170 + 163 + 9)
  const changes = await hostCalls(page, 'setOrvantaStatus')
  assert.deepEqual(changes.at(-1)?.args, [false])
})

test('a sold-out product can be asked for, as soon as the service answers', async () => {
  const page = await openCart('customer-sold-out')
  // Only the first request fails. The button has to stay usable after the error, and it may be
  // disabled only when the second one has been answered.
  await shop.grocer.next({ service: 'notifyMe', status: 500, body: {} })
  await press(page, 'Giriraja', 'Notify')
  await page.getByText('Something went wrong').waitFor()
  await press(page, 'Giriraja', 'Notify')
  await row(page, 'Giriraja').locator('[aria-disabled=true]').getByText('Notify').waitFor()
})

test('the bill explains its lines, one at a time', async () => {
  const page = await openCart('customer-small')
  const [delivery, handling] = [page.getByTestId('billInfo').first(), page.getByTestId('billInfo').last()]
  const tooltip = page.getByTestId('tooltip')
  await delivery.click()
  await tooltip.getByText('Cold box').waitFor()
  await handling.click()
  await tooltip.getByText('Pays for cleaning').waitFor()
  // Pressing the same info again closes its explanation; further down, a press elsewhere in the
  // bill has to do the same.
  await handling.click()
  await tooltip.waitFor({ state: 'detached' })
  await handling.click()
  await tooltip.waitFor()
  await page.getByText('Item Total').click()
  await tooltip.waitFor({ state: 'detached' })
})

test('the event bus hears of the cards, their products and each step as it was pressed', async () => {
  // The tall window brings the whole cart into sight, so the impressions are reported without
  // scrolling. The pause below gives them time to go out before the first step.
  const page = await openCart('customer-small', 'android', 2000)
  await row(page, 'Curry Cut').waitFor()
  await page.waitForTimeout(1500)
  await press(page, 'Curry Cut', 'Add one')
  await expectBill(page, 3 * 170 + 9)
  await page.getByText('Delivery Fee').click()
  await page.waitForTimeout(300)

  const events = (await shop.grocer.requests())
    .filter(({ service }) => service === 'EventBus')
    .map(({ body }) => body)
  const seen = events.filter(({ impressionType }) => impressionType === 'Impression')
  const seenOnce = (id: string, place = '') => {
    const found = seen.filter(
      ({ targetContainerId, path }) => targetContainerId === id && path.includes(place),
    )
    // Exactly one: a missing report fails here as well as a doubled one. The id is the message, to
    // tell which container it was.
    assert.equal(found.length, 1, id)
    return found[0]
  }
  assert.equal(seenOnce('1').shipment.shipmentType, 'Singleshipment')
  assert.equal(seenOnce('101110', 'id:2||').productName, 'Chicken Curry Cut (Small Pieces)')
  const card = seenOnce('2')
  assert.deepEqual(
    [card.shipment.shipmentId, card.slotDetails, card.widget.widgetName],
    ['1', { start: '30 mins', end: '30 mins' }, 'ShipmentCard'],
  )
  const bill = seenOnce('10')
  // The amount is 388 although the bill has moved on to 519 by now, because the report tells what
  // stood there when the bill was first seen.
  assert.deepEqual(
    [bill.billDetails.deliveryFee, bill.billDetails.handlingFee, bill.billDetails.amount],
    [39, 9, 388],
  )

  const [step, line] = events.filter(({ eventName }) => eventName.includes('INTERACTIONS'))
  // The quantity is 2, the one before the press, and not the 3 that the cart holds afterwards.
  assert.deepEqual(
    [step.eventName, step.productInteractionType, step.atcSuccess, step.quantity, step.productId],
    ['PRODUCT_INTERACTIONS', 'ATC', true, 2, '101110'],
  )
  assert.deepEqual([line.interactionName, line.targetContainerId], ['Delivery Fee', '10'])
})

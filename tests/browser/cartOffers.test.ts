/*
 * Plays a customer's visits to the cart page in a browser: coupons, wallet, membership, deals,
 * addresses and delivery slots. The tests open the page through openCart on one shared shop, whose
 * grocer takes prepared answers through next and gives back the requests it received. A prepared
 * answer has to be queued before the press that is meant to run into it. What the customer sees is
 * awaited through locators, and what the host app was told is read back with hostCalls.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { hostCalls, openShop } from './shop'

const shop = openShop()

/**
 * Derived from the signature of shop.open, so an option added there can be passed here as well.
 * The customer is the one addition and ends up in the props.
 */
type Opening = Parameters<typeof shop.open>[1] & { customer?: string }

/**
 * The config is merged key by key, so a test can switch the banner on and keep the rest. What else
 * is given is spread last: an opening with its own props replaces the props built here, and the
 * customer key with them.
 */
const openCart = ({ customer = 'customer-small', config, ...opening }: Opening = {}) =>
  shop.open('cartPage', {
    config: { orvantaIntrusivebannerEnabled: false, ...config },
    props: { data: { customerKey: customer } },
    ...opening,
  })

/**
 * Waits for the text, since a total may change a moment after the press; if it never comes, the
 * wait times out and fails the test. Without exact, ₹38 would also be found in ₹388.
 */
const expectTotal = (page: Page, total: number) =>
  page.getByTestId('billTotal').getByText(`₹${total}`, { exact: true }).waitFor()

const orderCard = (page: Page) => page.getByTestId('checkout-bottom-section')

/**
 * Returns a locator, not an element: it is looked up again at each use, which is why a caller can
 * also wait for the tray to be detached.
 */
const openTray = async (page: Page) => {
  await page.getByText('View all coupons').click()
  return page.getByTestId('couponTray')
}

for (const platform of ['android', 'ios'] as HostPlatform[]) {
  test(`a coupon is typed wrong, then right, and taken off again on ${platform}`, async () => {
    const page = await openCart({ platform })
    const tray = await openTray(page)
    const apply = tray.getByText('Apply', { exact: true }).first()
    await page.getByTestId('couponInput').fill('NOPE')
    await apply.click()
    await page.getByTestId('couponRefusal').getByText('does not exist').waitFor()
    await page.getByTestId('couponInput').fill('FRESH50')
    // Typing alone has to clear the refusal. Awaited before the second press, it cannot have been
    // the answer to that press that cleared it.
    await page.getByTestId('couponRefusal').waitFor({ state: 'detached' })
    await apply.click()
    await page.getByTestId('couponSuccess').getByText('You save ₹50').waitFor()
    await page.getByText('YAY!').click()
    await tray.waitFor({ state: 'detached' })
    // The coupon takes 50 off the 388 of this cart, and the removal below has to bring them back.
    await expectTotal(page, 338)

    await page.getByTestId('offersAndBenefitsSection').getByText('Remove').click()
    await expectTotal(page, 388)
  })
}

test('the wallet pays as long as it is switched on, and says when it could not be', async () => {
  const page = await openCart()
  const wallet = page.getByRole('switch')
  await wallet.click()
  // The wallet covers ₹325 of the 388, which leaves ₹63 to pay.
  await expectTotal(page, 388 - 325)
  await wallet.click()
  await expectTotal(page, 388)

  // Set up only now, so the two presses above still reached the service. The abort fails the
  // request like a broken connection, without a status or a body.
  await page.route(/v2\/wallet/, (route) => route.abort())
  await wallet.click()
  await page.getByText('Something went wrong').waitFor()
  // The switch is read once, without waiting, so it has to be off again by the time the message
  // shows.
  assert.equal(await wallet.getAttribute('aria-checked'), 'false')
})

test('a change of the offers without an answer leaves the customer where they were', async () => {
  const page = await openCart({ customer: 'customer-full' })
  const offers = page.getByTestId('offersAndBenefitsSection')
  // Rounded, so that a fraction of a pixel does not break the comparisons below.
  const top = async () => Math.round((await offers.boundingBox())!.y)
  const nextLoad = () => page.waitForResponse(/v3\/load/)
  await offers.waitFor()
  // Wheel events go to what lies under the pointer, so it has to be moved onto the page before
  // scrolling.
  await page.mouse.move(150, 300)
  while ((await top()) > 300) {
    await page.mouse.wheel(0, 100)
    await page.waitForTimeout(50)
  }
  // Playwright scrolls an element into view before it hovers or clicks. Hovering first gets that
  // scrolling done before the position is noted, so the click below does not shift the page by
  // itself.
  await page.getByRole('switch').hover()
  const before = await top()

  // The request is passed on to the service and only its answer is thrown away: the wallet is
  // switched on there, but the page is not told. It still has to show the switch as on.
  await page.route(/v2\/wallet/, async (route) => {
    await route.fetch()
    await route.abort()
  })
  await page.getByRole('switch').click()
  await page.getByRole('switch', { checked: true }).waitFor()
  assert.equal(await top(), before)

  // Unlike the wallet above, this request never gets to the service. The load after it is prepared
  // to fail too, so the page cannot learn how the cart stands.
  await page.route(/v2\/coupon/, (route) => route.abort())
  await shop.grocer.next({ service: 'Checkout', path: '/checkout-service/checkout', status: 500, body: {} })
  // The wait starts before the press, because a response that came in between would be missed.
  const failedLoad = nextLoad()
  await offers.getByText('Apply', { exact: true }).click()
  await failedLoad
  // A failed load leaves nothing on the page to wait for, so a fixed pause gives a late jump the
  // time to happen.
  await page.waitForTimeout(300)
  assert.equal(await top(), before)

  // What the cart holds is unknown now: it is read again before it can be paid for.
  const load = nextLoad()
  await page.getByTestId('checkout-bottom-section-button').click()
  await load
  // The press led to a load, not to the payment: the host was not asked to open anything.
  assert.deepEqual(await hostCalls(page, 'openActivity'), [])
})

test('a membership among the coupons can be taken back at once', async () => {
  const page = await openCart()
  const strip = (await openTray(page)).getByTestId('orvantaStrip')
  await strip.getByText('Add for ₹99').click()
  await strip.getByText('Added').waitFor()
  await page.getByTestId('confetti').waitFor()
  await strip.getByRole('button', { name: 'Remove' }).click()
  await strip.getByText('Add for ₹99').waitFor()
  const statuses = await hostCalls(page, 'setOrvantaStatus')
  // The host has to hear of both steps in this order, added and then taken back. Only the first
  // argument is compared.
  assert.deepEqual(
    statuses.map(({ args }) => args[0]),
    [true, false],
  )
})

test('the membership can be added from each of its places, and taken out again', async () => {
  const page = await openCart({ config: { orvantaIntrusivebannerEnabled: true } })
  // Waits until the row has gone, so the next place starts from a cart without the membership.
  const remove = async () => {
    const plan = page.getByTestId('cartRow').filter({ hasText: 'Brenmar Orvanta' })
    await plan.getByText('Remove').click()
    await plan.waitFor({ state: 'detached' })
  }
  const card = page.getByTestId('orvantaWidget')
  // Without exact, the text would also match longer ones such as "Add to cart", and Playwright
  // refuses a click on more than one match.
  await card.getByText('Add', { exact: true }).click()
  await remove()

  await card.getByText('Know more').click()
  // The last plan is chosen instead of the one offered at first; the row with "12 months" below
  // shows that the choice reached the cart.
  await page.getByRole('radio').last().click()
  await page.getByTestId('orvantaPlans').getByText('Add to cart').click()
  await page.getByTestId('orvantaPlans').waitFor({ state: 'detached' })
  await page.getByTestId('cartRow').getByText('12 months').waitFor()
  await remove()

  await page.getByTestId('orvantaAddCta').click()
  await page.getByTestId('orvantaPlans').getByText('Add to cart').click()
  await remove()

  // With the banner switched on, the order button brings up the upsell. The empty list at the end
  // shows that the press did not open the payment as well.
  await page.getByTestId('checkout-bottom-section-button').click()
  await page.getByTestId('orvantaUpsell').getByText('Add Orvanta').click()
  await page.getByTestId('orvantaUpsell').waitFor({ state: 'detached' })
  await remove()
  assert.deepEqual(await hostCalls(page, 'openActivity'), [])
})

test('plans that could not be loaded are asked for again, and a refused one leaves the choice open', async () => {
  // Queued before the cart opens, so requests made while opening fail too. Both failures have to
  // be used up before "Know more" is pressed the second time, because that press expects the
  // plans.
  await shop.grocer.next({ service: 'DiscoveryBFF', status: 500, body: {}, times: 2 })
  const page = await openCart()
  const card = page.getByTestId('orvantaWidget')
  await card.getByText('Know more').click()
  await page.getByText('Something went wrong').waitFor()
  await card.getByText('Know more').click()
  const plans = page.getByTestId('orvantaPlans')
  await plans.waitFor()

  const message = 'This plan is no longer sold'
  await shop.grocer.next({ service: 'Checkout', body: { errors: [{ code: 404, message }] } })
  await plans.getByText('Add to cart').click()
  await page.getByText(message).waitFor()
  // Read after the message has appeared: the refusal must not have closed the sheet. Only the
  // host's back step below does that.
  assert.equal(await plans.isVisible(), true)
  await page.evaluate(() => (window as any).host.back())
  await plans.waitFor({ state: 'detached' })
})

test('the plans are asked for anew for the next customer', async () => {
  const page = await openCart()
  await page.getByTestId('orvantaWidget').getByText('Know more').click()
  await page.getByTestId('orvantaPlans').waitFor()
  // Starts after the first customer's plans have arrived, so their request cannot satisfy the
  // wait. It takes a new one, made for the second customer.
  const askedAgain = page.waitForRequest(/variant-details\/variants/)
  await page.evaluate(() =>
    (window as any).host.open('cartPage', { data: { customerKey: 'customer-treats' } }),
  )
  await askedAgain
})

test('a membership that the shop has added is told of once', async () => {
  const page = await openCart({ customer: 'customer-welcome' })
  await page.getByTestId('orvantaAutoAdd').getByText('Remove it').click()
  await page.getByTestId('orvantaAutoAdd').waitFor({ state: 'detached' })
  await expectTotal(page, 388)
})

test('a cart that has earned the deals celebrates it once, and counts what it holds on both rails', async () => {
  const page = await openCart()
  const deals = page.getByTestId('liquidationDeals')
  // The missing ₹159 is less than one more piece at ₹170, so a single "Add one" below is enough to
  // unlock the deals.
  await deals.getByText('Add items worth ₹159').waitFor()
  await deals.getByRole('button', { name: 'Locked' }).first().click()
  const toast = page.getByTestId('message-toast')
  await toast.waitFor()
  // It rises from behind the card.
  await page.waitForTimeout(500)
  // Positions are measured from the top of the window, so the message is clear of the dock if its
  // lower edge is not below the dock's upper edge.
  const [words, dock] = [await toast.boundingBox(), await orderCard(page).boundingBox()]
  assert.ok(words!.y + words!.height <= dock!.y, 'the order button covers the message')

  const offered = page.getByTestId('quickAddCard').filter({ hasText: 'Curry Cut (Small' })
  await offered.getByRole('button', { name: 'Add one' }).click()
  await page.getByTestId('dealsUnlocked').waitFor()
  // The first celebration has to be gone before the next step; otherwise the count below could
  // find it and take it for a second one.
  await page.getByTestId('dealsUnlocked').waitFor({ state: 'detached' })
  await offered.getByRole('button', { name: 'Add one' }).click()
  await offered.getByText('4', { exact: true }).waitFor()
  assert.equal(await page.getByTestId('dealsUnlocked').count(), 0)

  await deals.getByRole('button', { name: 'Add', exact: true }).first().click()
  await page.getByTestId('cartRow').filter({ hasText: 'Rohu Curry Cut' }).waitFor()
  const added = (await shop.grocer.requests()).filter(({ path }) => path.includes('product/v3/update'))
  // An update carries the new quantity, not the difference: the cart began with 2 pieces, so the
  // two steps send 3 and 4. The deal goes out under its own product type.
  assert.deepEqual(
    added.map(({ body }) => [body.product_type, body.quantity]),
    [
      ['PRODUCT', 3],
      ['PRODUCT', 4],
      ['liquidation', 1],
    ],
  )
})

for (const platform of ['android', 'ios'] as HostPlatform[]) {
  test(`the order follows the chosen address, where we deliver to it, on ${platform}`, async () => {
    const page = await openCart({ platform })
    const place = page.getByTestId('address-container')
    const address = (name: string) => page.getByTestId('address-item').filter({ hasText: name })
    // The two platforms save an address through different host methods, and with different
    // arguments, as the destructuring below shows.
    const save = platform === 'android' ? 'saveAddressDetails' : 'updateLocationDetails'

    await place.click()
    await address('Farm').click()
    await page.getByText("We don't deliver to Farm yet").waitFor()
    // An address outside the delivery area must not be passed to the host, so the first saved call
    // further down belongs to "Work".
    assert.deepEqual(await hostCalls(page, save), [])
    await address('Work').click()
    await place.getByText('Tower B').waitFor()
    const [saved] = await hostCalls(page, save)
    const [first, second] = saved!.args as any[]
    // Android gets one object with the id inside it; iOS gets the id first and the address as a
    // second argument. The fallback from second to first picks the address in both cases.
    assert.equal(platform === 'android' ? first.addressId : String(first), '502')
    assert.equal((second ?? first).address, 'Tower B, 5th Floor, Residency Road')

    await page.getByTestId('checkout-bottom-section-button').click()
    const merge = (await shop.grocer.requests()).findLast(({ path }) => path.includes('/checkout/v3/merge'))
    assert.equal(merge!.headers.address_id, '502')
  })
}

test('an address is deleted after a question, and one that the host app has added is delivered to', async () => {
  const page = await openCart()
  await page.getByTestId('address-container').click()
  const farm = page.getByTestId('address-item').filter({ hasText: 'Farm' })
  const askToDelete = async () => {
    await farm.getByRole('button', { name: 'Edit or delete' }).click()
    await page.getByRole('menuitem', { name: 'Delete' }).click()
    await page.getByTestId('confirmButton').click()
  }
  // The refusal is in the body, as no error status is set. The page has to read it there, keep the
  // address and leave the host untold.
  await shop.grocer.next({ service: 'L3', body: { status: 'error', message: 'Try again in a minute' } })
  await askToDelete()
  await page.getByText('Try again in a minute').waitFor()
  assert.deepEqual(await hostCalls(page, 'postAddressDelete'), [])
  await askToDelete()
  await farm.waitFor({ state: 'detached' })
  // The refused attempt left no call, so the first one here comes from the second attempt.
  assert.deepEqual((await hostCalls(page, 'postAddressDelete'))[0]!.args, ['503', 3])

  await page.getByTestId('choose-address-add-new-address-button').click()
  assert.equal((await hostCalls(page, 'openActivity')).at(-1)!.args[0], 'OPEN_ADD_ADDRESS_FLOW')
  // Plays the part of the host app: it stores the address with the service, notes its id as the
  // chosen one and only then signals that the page is back. The signal has to come last, because
  // it makes the page look at the other two.
  await page.evaluate(async () => {
    const body = { id: 504, label: 'Lake', type: 'other', lines: ['2, Shore Road', 'Ulsoor'], isServed: true }
    const path = '/grocer/UserProfile/userprofile/external/address/customer-address'
    await fetch(`${path}?customerKey=customer-small`, { method: 'POST', body: JSON.stringify(body) })
    const { host } = window as any
    host.memory.deliveryAddressId = 504
    host.lifecycle('onAppear')
  })
  await page.getByTestId('address-container').getByText('Shore Road').waitFor()
})

test('another slot is taken over, and a refused one is not', async () => {
  const page = await openCart()
  const sheet = page.getByTestId('deliverySlots')
  await page.getByText('Change Slot').click()
  const slot = sheet.getByTestId('slot').last()
  await shop.grocer.next({ service: 'Checkout', body: { errors: [{ message: 'This slot has just gone' }] } })
  await slot.click()
  await page.getByText('This slot has just gone').waitFor()
  // A refused slot stays unchosen, and the sheet stays open: the same slot is pressed again right
  // after.
  assert.equal(await slot.getAttribute('aria-checked'), 'false')
  await slot.click()
  await sheet.waitFor({ state: 'detached' })
  await page.getByTestId('shipmentCard').first().getByText('6 PM - 8 PM').waitFor()
  await page.getByText('Change Slot').click()
  // The locator finds the slot in the newly opened sheet, so this checks that the choice outlived
  // the closing.
  assert.equal(await slot.getAttribute('aria-checked'), 'true')
})

test("a day that costs today's deals is asked about first", async () => {
  const page = await openCart({ customer: 'customer-treats' })
  const row = (name: string) => page.getByTestId('cartRow').filter({ hasText: name })
  // The cart starts with one piece. Each new count is awaited before the next press, so the steps
  // do not run into each other.
  for (const count of [2, 3]) {
    await row('Small Pieces').getByRole('button', { name: 'Add one' }).click()
    await row('Small Pieces').getByText(String(count), { exact: true }).waitFor()
  }
  await page.getByTestId('dealsUnlocked').waitFor({ state: 'detached' })
  await page.getByText('Change Slot').click()
  await page.getByTestId('slot').last().click()
  const question = page.getByTestId('confirmChangeSlot')
  await question.getByText('Rohu Steaks').waitFor()
  // The question lists just what would be lost, which is one product here.
  assert.equal(await question.getByTestId('cartRow').count(), 1)
  await question.getByText('Cancel').click()
  await question.waitFor({ state: 'detached' })
  await row('Rohu Steaks').waitFor()

  await page.getByText('Change Slot').click()
  await page.getByTestId('slot').last().click()
  // Searched for within the question, since the page behind it has a "Change Slot" of its own.
  await question.getByText('Change Slot').click()
  await question.waitFor({ state: 'detached' })
  assert.equal(await row('Rohu Steaks').count(), 0)
})

/*
 * Walks through whole customer journeys, each on Android and on iOS: a guest who signs in and
 * orders, a member who pays online, and customers who follow one another on the same phone. The
 * tests find their way by visible text and compare the screens with the cart that the grocer keeps
 * under each customer key. Screens left behind can stay in the document, so the helpers filter for
 * visible elements before they take one. News from the grocer, such as a payment or the progress
 * of an order, is looked for after `comeBackAfter`.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { pages } from '../../preview/pages'
import { hostSigns, openShop } from './shop'

const shop = openShop()

const platforms: HostPlatform[] = ['android', 'ios']
/**
 * Borrows the experiment details of a preview page. Without a Buy entry that has "at the door" in
 * its title, the destructuring throws before a test is registered.
 */
const { props: payAtTheDoor } = pages.Buy!.find(({ title }) => title.includes('at the door'))!
const guest = {
  isUserLoggedIn: false,
  data: { customerKey: 'NA', isUserLoggedIn: 'false' },
  ab_experiment_details: payAtTheDoor!.ab_experiment_details,
}

/**
 * A string has to match the whole text, but `exact` has no effect on a regular expression, so /^2
 * Items/ needs just the beginning. The filter comes before `first`, since a hidden match on a
 * covered screen would otherwise be picked and waited for in vain.
 */
const see = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor()
const press = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click()

const pressButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click()

/** A host screen takes a moment to close, in which nobody can close the next one. */
async function goBack(page: Page) {
  // Takes the last match, as screens opened later are expected later in the document.
  await page.getByTestId('backButton').filter({ visible: true }).last().click()
  await page.waitForTimeout(350)
}

/** The host app opens a page from its own home page. */
const openFromHome = (page: Page, name: string, props: object = {}) =>
  page.evaluate(([name, props]) => (window as any).host.open(name, props), [name, props] as const)

/** The customer puts the phone aside while that much time passes. */
async function comeBackAfter(page: Page, minutes: number) {
  await page.evaluate(() => (window as any).host.lifecycle('onDisappear'))
  // Time has to pass between the two signals, so that the page finds the new state when it
  // appears. With 0 minutes this is a plain return to the app, as after a payment.
  await shop.grocer.wait(minutes)
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
}

/** Those who asked to be told of a sold-out product, once the last of them has an answer. */
async function askedToBeTold(...customers: string[]) {
  const asked = async () =>
    (await shop.grocer.requests()).flatMap(({ service, body }) =>
      service === 'Loyalty' ? [body.customer_key] : [],
    )
  // Asks up to 20 times, 100 ms apart, so a missing request costs about two seconds before the
  // comparison fails.
  for (let turn = 0; turn < 20 && (await asked()).length < customers.length; turn++) await wait(100)
  // Leaves time for a surplus request to arrive, which the comparison then catches. The list
  // covers the whole test, so a later call has to name the earlier customers again, in order.
  await wait(300)
  assert.deepEqual(await asked(), customers)
}

async function signIn(page: Page, phone: string) {
  await page.getByLabel('Mobile number').fill(phone)
  await page.getByRole('button', { name: 'Get OTP' }).click()
  // The keyboard types into whatever has the focus, so the digits would be lost before the code
  // field has it.
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'One-time password')
  await page.keyboard.type('12345')
  // Sign-in counts as done when the host remembers a customer; callers can check that customer's
  // cart from here on.
  await page.waitForFunction(() => (window as any).host.memory.customerId)
}

for (const platform of platforms) {
  test(`a guest finds, signs in, orders, follows the order and repeats it, on ${platform}`, async () => {
    const page = await shop.open('Search', {
      platform,
      follows: true,
      props: guest,
      host: { deliveryAddressId: 0 },
    })
    // The key belongs to the phone number that is typed at sign-in below, so the two have to
    // change together.
    const customer = 'customer-9123456780'
    await page.getByRole('textbox', { name: 'Search' }).fill('chicken')
    const found = page.getByTestId('searchResult').first()
    await found.getByTestId('atcButton').click()
    await found.getByLabel('Add one').click()
    await see(page, /^2 Items/)
    // Add and Add one make two pieces. After signing in, the same two must be found under the
    // customer's key.
    assert.deepEqual(await shop.grocer.cart('guest-1'), { 101110: 2 })

    await press(page, 'View Cart')
    await signIn(page, '9123456780')
    await see(page, 'Chicken Curry Cut (Small Pieces)')
    assert.deepEqual(await shop.grocer.cart(customer), { 101110: 2 })

    // Android has no address before the customer chooses one, iOS takes over the first.
    await press(page, platform === 'android' ? 'Add or Choose address' : 'Home,')
    await press(page, 'Work')
    await see(page, 'Work,')
    await press(page, 'Change Slot')
    await page.getByTestId('slot').filter({ hasText: '4 PM - 6 PM' }).first().click()
    await see(page, 'Tomorrow, 4 PM - 6 PM')
    await press(page, 'Pay on delivery')

    await see(page, 'We have your order')
    await see(page, 'Tomorrow, 4 PM - 6 PM')
    await see(page, /Tower B, 5th Floor/)
    // An order that has been placed has to leave the cart empty.
    assert.deepEqual(await shop.grocer.cart(customer), {})
    await comeBackAfter(page, 100)
    await see(page, 'Your order is on the way')

    await goBack(page)
    await press(page, 'Continue shopping')
    // `count` does not wait, so the add button must be back before the missing cart bar proves
    // anything.
    await found.getByTestId('atcButton').waitFor()
    assert.equal(await page.getByText('View Cart').filter({ visible: true }).count(), 0)

    await openFromHome(page, 'OrderHistory')
    await see(page, 'On the way')
    // Another 100 minutes, 200 since the order, before it is repeated; the repeat must bring back
    // both pieces.
    await comeBackAfter(page, 100)
    await press(page, 'Repeat')
    await see(page, 'Chicken Curry Cut (Small Pieces)')
    await see(page, 'Pay on delivery')
    assert.deepEqual(await shop.grocer.cart(customer), { 101110: 2 })
  })
}

for (const platform of platforms) {
  test(`a member looks through every kind of listing, uses a coupon and pays online, on ${platform}`, async () => {
    const page = await shop.open('AllCategoriesPage', {
      platform,
      follows: true,
      host: { isMember: true },
      config: { orvantaIntrusivebannerEnabled: false },
    })
    await press(page, 'Chicken')
    await press(page, 'Curry Cuts')
    await see(page, 'Your Price')
    await pressButton(page, 'Add')
    await page.getByTestId('sheetClose').filter({ visible: true }).click()
    // A sheet that is still closing could catch the next press.
    await page.getByTestId('sheetClose').filter({ visible: true }).waitFor({ state: 'detached' })
    await press(page, 'Chicken Curry Cut (Small Pieces)')
    await page.getByRole('heading', { name: 'Chicken Curry Cut (Small Pieces)' }).waitFor()
    await pressButton(page, 'Add one')
    await see(page, /^2 Items/)
    await goBack(page)
    // The total has to hold on the screen underneath as well, which was drawn before the second
    // piece was added.
    await see(page, /^2 Items/)
    await goBack(page)

    await press(page, 'Fish & Seafood')
    await press(page, 'Freshwater Fish')
    await press(page, /^Choose from/)
    await see(page, 'Select Cut')
    await pressButton(page, 'Add')
    await see(page, /^3 Items/)
    await press(page, 'View Cart')

    await see(page, 'Pay ₹551')
    await press(page, 'Apply coupon')
    await press(page, 'Apply')
    await press(page, 'YAY!')
    // The coupon takes 50 off the 551; the 501 left is also what the grocer is paid further down.
    await press(page, 'Pay ₹501')
    const payment = platform === 'ios' ? 'navigateToPaymentsScreen' : 'openActivity'
    // Waits until the page has handed the payment over to the host, by the method of this
    // platform. Calls marked `isShown` do not count.
    await page.waitForFunction(
      (method) => (window as any).host.calls.findLast((call: any) => call.method === method && !call.isShown),
      payment,
    )
    // Coming back without having paid must leave the amount and the cart as they were.
    await comeBackAfter(page, 0)
    await see(page, 'Pay ₹501')
    assert.deepEqual(await shop.grocer.cart('customer-1'), { 101110: 2, 201120: 1 })

    await shop.grocer.pay('customer-1', 501)
    await comeBackAfter(page, 0)
    await press(page, 'Continue shopping')
    await see(page, 'Select Cut')
    await page.getByText('View Cart').filter({ visible: true }).waitFor({ state: 'detached' })
    await openFromHome(page, 'OrderHistory')
    await see(page, 'Rohu Curry Cut, No Head')
  })

  test(`who signs in next finds nothing of the customer before, on ${platform}`, async () => {
    const page = await shop.open('Search', { platform, follows: true, host: { isMember: true } })
    await page.getByRole('textbox', { name: 'Search' }).fill('chicken')
    await page.getByTestId('atcButton').first().click()
    await see(page, /^1 Item/)
    await openFromHome(page, 'OrderHistory')
    await see(page, 'Track order')
    // The order history stays open while the customer changes, so it has to drop the orders
    // without being opened again.
    await hostSigns(page, '')
    await see(page, /^No orders to display/)
    await hostSigns(page, 'customer-1')
    await see(page, 'Track order')
    await openFromHome(page, 'Productpage', { productId: '201110' })
    await press(page, 'Notify')
    await askedToBeTold('customer-1')
    await openFromHome(page, 'ProductListing', { categoryId: 10 })
    await see(page, /^1 Item/)
    await see(page, 'Your Price')

    await hostSigns(page, '')
    // Both the old cart and the member prices must be gone before the next add, which has to go to
    // the guest.
    await page.getByText('View Cart').waitFor({ state: 'detached' })
    await page.getByText('Your Price').first().waitFor({ state: 'detached' })
    await pressButton(page, 'Add')
    await see(page, /^1 Item/)
    // Both carts hold one piece of the same product. An add to the wrong one would show as 2 here
    // and as an empty guest cart below.
    assert.deepEqual(await shop.grocer.cart('customer-1'), { 101110: 1 })
    assert.deepEqual(await shop.grocer.cart('guest-1'), { 101110: 1 })

    await openFromHome(page, 'LoginScreen')
    await signIn(page, '9123456780')
    await openFromHome(page, 'Search')
    await see(page, 'Popular Searches')
    assert.equal(await page.getByTestId('recentSearchTitle').count(), 0)
    await openFromHome(page, 'Productpage', { productId: '201110' })
    await press(page, 'Notify')
    // The first customer's request must not make the product count as already asked for by the
    // second.
    await askedToBeTold('customer-1', 'customer-9123456780')
    await openFromHome(page, 'OrderHistory')
    await see(page, /^No orders to display/)
    await openFromHome(page, 'BrenmarWallet')
    await see(page, '0')
    await openFromHome(page, 'cartPage')
    await see(page, 'Chicken Curry Cut (Small Pieces)')
    // The guest's piece goes along to whoever signs in, while the first customer's cart keeps its
    // own.
    assert.deepEqual(await shop.grocer.cart('customer-9123456780'), { 101110: 1 })
    assert.deepEqual(await shop.grocer.cart('customer-1'), { 101110: 1 })
  })
}

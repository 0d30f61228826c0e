/*
 * Drives the product page in a browser against a shop whose answers a test can replace one at a
 * time. A test queues the odd answer first, then opens the page, acts through the pricing bar or
 * the rail, and reads the result from the screen, from the requests the shop received or from the
 * calls made to the host. The locators are functions of the page because a test may have more than
 * one page open. Waiting for the heading marks the point from which the product is drawn.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, hostSigns, openShop } from './shop'

const shop = openShop()

const rohu = { productId: '201130' }
const soldOut = { productId: '201110' }
const guest = { data: { customerKey: 'NA', isUserLoggedIn: 'false' } }

const bar = (page: Page) => page.getByTestId('pricingBar')
const rail = (page: Page) => page.getByTestId('recommendedRail')
/**
 * The exact name matters: without it, 'Add' would also match the button 'Add one'.
 */
const press = (page: Page, name: string) => bar(page).getByRole('button', { name, exact: true }).click()
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor()

for (const platform of ['android', 'ios'] as const) {
  test(`a product has the same count in the listing and on its page, on ${platform}`, async () => {
    const props = { categoryId: 101, apiParams: { viewType: 'CONDENSED' } }
    const page = await shop.open('ProductListing', { platform, props })
    const tile = page.getByTestId('compactProductTile').nth(3)
    // The name is read from the tile, not written here, so the test holds for whichever chicken
    // product comes fourth.
    const name = await tile
      .getByText(/Chicken/)
      .first()
      .innerText()
    await tile.getByRole('button', { name: 'Add', exact: true }).click()
    await tile.getByText('1', { exact: true }).waitFor()

    await tile.getByText(name).click()
    await heading(page, name)
    await bar(page).getByText('1', { exact: true }).waitFor()
    await press(page, 'Add one')
    await bar(page).getByText('2', { exact: true }).waitFor()

    // Both the listing and the product page can have a back button in the document; the last one
    // belongs to the page opened later.
    await page.getByTestId('backButton').last().click()
    // The locator is looked up anew, so this reads the tile as it stands now: the second add was
    // made on the product page and has to show here too.
    await tile.getByText('2', { exact: true }).waitFor()
  })
}

test('all that the service tells shows, and what it has no picture or no words for leaves the rest whole', async () => {
  const page = await shop.open('Productpage', { props: rohu })
  await heading(page, 'Rohu Steaks')
  for (const text of ['Before cleaning', 'Landed', 'Omega-3', 'You may also like']) {
    await page.getByText(text, { exact: true }).waitFor()
  }

  const pickle = await shop.open('Productpage', { props: { productId: '702130' } })
  await heading(pickle, 'Gongura Chicken Pickle')
  await pickle.getByText(/No colours, no preservatives/).waitFor()
  await rail(pickle).waitFor()
  // Checked after the rail has appeared, since a count doesn't wait and would also be 0 on a page
  // still loading.
  for (const absent of ['sourcingWidget', 'nutritionWidget']) {
    assert.equal(await pickle.getByTestId(absent).count(), 0)
  }
})

/**
 * The numbers belong together: 271 less 27 cashback is 244. The s flag lets the dots run across
 * the line breaks of the bar's text.
 */
const memberPrice = /Your Price.*₹244.*Via ₹27 Cashback.*Regular Price.*₹271/s
const customers = [
  { who: 'a guest', props: guest, host: {}, sees: /^Today in 30 mins\s*Regular Price.*₹271.*MRP ₹271/s },
  { who: 'a customer', props: {}, host: {}, sees: memberPrice },
  { who: 'a member', props: {}, host: { isMember: true }, sees: memberPrice },
]
for (const { who, props, host, sees } of customers) {
  test(`${who} sees the prices that apply`, async () => {
    const page = await shop.open('Productpage', { props: { ...rohu, ...props }, host })
    await heading(page, 'Rohu Steaks')
    const offer = bar(page).getByRole('button', { name: 'About the price for members' })
    // Waiting for the offer to come or be gone also settles the bar before its text is read once,
    // without retries, in the next step.
    await (who === 'a customer' ? offer.waitFor() : offer.waitFor({ state: 'detached' }))
    assert.match(await bar(page).innerText(), sees)

    // Just the customer who hasn't joined has an offer to press; joining has to take it away.
    if (who !== 'a customer') return
    await offer.click()
    await page.getByText('Join for ₹99').click()
    await offer.waitFor({ state: 'detached' })
  })
}

test('the price for members goes with the customer, and comes with the next one', async () => {
  const page = await shop.open('Productpage', { props: rohu })
  const price = bar(page).getByTestId('memberPrice')
  await price.waitFor()
  // The page stays open through both changes of customer, so the price has to follow them without
  // a reload.
  await hostSigns(page, '')
  await price.waitFor({ state: 'detached' })
  await hostSigns(page, 'customer-2')
  await price.waitFor()
})

test('a refused add is told and undone', async () => {
  const page = await shop.open('Productpage', { props: rohu })
  await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', body: { error: 'Not this one' } })
  await press(page, 'Add')
  await page.getByText('Not this one').waitFor()
  // The bare 'Add' comes back when the count returns to none; with a product in the cart the bar
  // offers 'Add one' instead.
  await bar(page).getByRole('button', { name: 'Add', exact: true }).waitFor()
  assert.equal(await page.getByText('View Cart').count(), 0)
})

test('who asks for a sold-out product is told so for the day, unless the service refuses', async () => {
  const page = await shop.open('Productpage', { props: soldOut })
  const notify = bar(page).getByTestId('notifyBtn')
  // Counts requests and not messages, which shows whether a press reached the service at all.
  const asked = async () =>
    (await shop.grocer.requests()).filter(({ service }) => service === 'Loyalty').length
  await bar(page).getByText('Get Notified when available').waitFor()

  await shop.grocer.next({ service: 'Loyalty', status: 500, body: { message: 'Try later' } })
  await notify.click()
  await page.getByText('Try later').waitFor()
  await notify.click()
  await page.waitForTimeout(300)
  await page.reload()
  await notify.click()
  await page.waitForTimeout(300)
  // Three presses, two requests: the first is refused and so may be repeated, the second is
  // accepted, and the third sends nothing although the page was reloaded in between.
  assert.equal(await asked(), 2)
})

test('without an answer the page keeps its bars and a cart to go to, and can be tried again', async () => {
  await shop.grocer.next({ service: 'DiscoveryBFF', path: '/api/v2/product-details', status: 404, body: {} })
  const page = await shop.open('Productpage', { props: rohu })
  // Adding comes before the retry on purpose: the bar has to work while the details of the product
  // are still missing.
  await press(page, 'Add')
  await page.getByText('View Cart').waitFor()
  assert.equal(await page.getByTestId('informationWidget').count(), 0)
  await page.getByTestId('retry').click()
  await heading(page, 'Rohu Steaks')
  await page.getByTestId('backButton').click()
  assert.equal((await hostCalls(page, 'finishReactActivity')).length, 1)
})

test('a promise or icons that can’t be drawn leave the product to be seen and bought', async () => {
  const pricingInfo = { deliveryType: 'EXPRESS', nextAvailableBy: 30, discountedPrice: 271 }
  const widgets = [
    { type: 'header', value: { merchandiseName: 'Odd Fish' } },
    { type: 'pricingInfo', value: pricingInfo },
  ]
  // The pricing has a delivery type and time but no text for the promise, and the icons are empty;
  // name and price are all the page has to go by.
  const body = { data: { widgets, orvantaDetails: { icons: {} } } }
  await shop.grocer.next({ service: 'DiscoveryBFF', path: '/api/v2/product', body })
  const page = await shop.open('Productpage', { props: rohu })
  await heading(page, 'Odd Fish')
  await press(page, 'Add')
  await bar(page).getByText('1', { exact: true }).waitFor()
})

test('the rail opens its products, closes, and comes into sight when it opens again', async () => {
  const page = await shop.open('Productpage', { props: rohu })
  const title = page.getByText('You may also like')
  const card = rail(page).getByTestId('quickAddCard').first()
  await title.scrollIntoViewIfNeeded()
  await title.click()
  await page.waitForTimeout(500)
  // The pause before this lets the folding end, because the box is measured once. Under 80 pixels
  // there is room for the title but not for the cards.
  const closed = (await rail(page).boundingBox())!
  assert.ok(closed.height < 80)

  await title.click()
  await page.waitForTimeout(1000)
  const open = (await rail(page).boundingBox())!
  assert.ok(open.height > 250)
  // Opened again, the whole rail has to lie between the top of the screen area and the upper edge
  // of the pricing bar, not hidden behind the bar.
  assert.ok(open.y >= 47 && open.y + open.height <= (await bar(page).boundingBox())!.y)

  await card.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByText('1 Item').waitFor()
  const name = await card.getByTestId('quickAddName').innerText()
  await card.getByTestId('quickAddName').click()
  await heading(page, name)
  // The one added on the card has to be the count in the bar of the page just opened, which is the
  // last bar in the document.
  await bar(page).last().getByText('1', { exact: true }).waitFor()
})

test('products that these pages are not for open in the host app', async () => {
  const page = await shop.open('Productpage', { props: { productId: '101110' } })
  const card = rail(page).getByTestId('quickAddName').first()
  await card.click()
  const [call] = await hostCalls(page, 'openActivity')
  // The product id is taken out and compared with the source info, so the test needn't know which
  // card comes first.
  const { productId, ...source } = call!.args[1] as Record<string, string>
  assert.deepEqual(source, { previousPageSource: 'Fns_PDP', previousPageSourceInfo: productId })
})

test('a step shows on every card of its product, and on no other', async () => {
  // Places 0 and 1 both give 201120, place 2 gives 201121, and so on: the first two cards are one
  // product, the others are each their own.
  const products = Array.from({ length: 30 }, (_, place) => ({
    variantId: String(201120 + Math.max(0, place - 1)),
    displayName: `Fish ${place}`,
    discountedPrice: 100,
  }))
  const widgets = [{ type: 'recommendedProducts', value: { products } }]
  await shop.grocer.next({ service: 'DiscoveryBFF', path: '/api/v2/product', body: { data: { widgets } } })
  // The answer is held back for five seconds, so the steppers have to appear on the press and not
  // on the reply.
  await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', delayMs: 5000 })
  const page = await shop.open('Productpage', { props: rohu })
  const first = rail(page)
    .getByTestId('quickAddCard')
    .filter({ has: page.getByText('Fish 0', { exact: true }) })
  const steppers = rail(page).getByRole('button', { name: 'Remove one' })
  await first.getByRole('button', { name: 'Add', exact: true }).click()
  await steppers.nth(1).waitFor()
  assert.equal(await steppers.count(), 2)

  await first.hover()
  await page.mouse.wheel(1500, 0)
  await rail(page).getByText('Fish 12', { exact: true }).waitFor()
  await first.waitFor({ state: 'detached' })
  // With the first card gone from the document, a stepper left on a card now in sight would belong
  // to a product that nobody added.
  assert.equal(await steppers.count(), 0)
})

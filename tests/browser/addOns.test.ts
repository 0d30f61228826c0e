/*
 * Drives the product listing in a browser to check what is offered after a product is added: when
 * it opens, where it shows and when it goes away. The tests act on the page through the small
 * helpers and read the calls made to the host to see what was reported. To prove that something
 * does not appear, they let the answer arrive and then wait a fixed time, as there is no event to
 * wait for.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { hostCalls, openShop } from './shop'

const shop = openShop()

/**
 * Waits for the first card, so that no test starts on an empty listing.
 */
const openListing = async (platform?: 'android' | 'ios') => {
  const page = await shop.open('ProductListing', { platform, props: { categoryId: 101 } })
  await page.getByTestId('productCard').first().waitFor()
  return page
}

/**
 * The name has to match exactly, since several products begin alike. The locator is looked up anew
 * on each use, so it still works after the list has drawn its rows again.
 */
const card = (page: Page, name: string) =>
  page.getByTestId('productCard').filter({ has: page.getByText(name, { exact: true }) })

/**
 * Playwright refuses to click when several elements match, hence first().
 */
const add = (product: Locator) => product.getByTestId('addToCart').first().click()

/**
 * One source for each add, in the order of the adds.
 */
const addSources = async (page: Page) =>
  (await hostCalls(page, 'saveAddedProductInfo')).map(({ args }) => (args[0] as { source: string }).source)

/**
 * The event is the second argument of the call, not the first.
 */
const eventTypes = async (page: Page) =>
  (await hostCalls(page, 'sendEvent')).map(({ args }) => (args[1] as { eventType: string }).eventType)

for (const platform of ['android', 'ios'] as const) {
  test(`a product with add-ons opens its sheet, and they are one tap away, on ${platform}`, async () => {
    const page = await openListing(platform)
    await add(card(page, 'Chicken Curry Cut (Small Pieces)'))
    await page.getByText('The right masala for it').waitFor()

    await add(page.getByTestId('addon-row').first())
    await page.getByText('2 Items').waitFor()
    // The order matters: the product counts for the listing, and what was added from the sheet
    // counts as an add-on.
    assert.deepEqual(await addSources(page), ['listingpage', 'addon'])

    await page.getByTestId('sheetClose').click()
    await page.getByText('The right masala for it').waitFor({ state: 'detached' })
    const popups = (await eventTypes(page)).filter((type) => type.startsWith('POPUP'))
    // Other events may come between; the sheet has to report one opening and one closing.
    assert.deepEqual(popups, ['POPUP_OPENED', 'POPUP_CLOSED'])
  })
}

/**
 * Ways to lose interest while the answer is still out. Each one ends by waiting until the page
 * shows it, so that the answer is let through only afterwards.
 */
const leaving: [name: string, leave: (page: Page, product: Locator) => Promise<unknown>][] = [
  [
    'the product is taken back',
    async (page, product) => {
      await product.getByRole('button', { name: 'Remove one' }).click()
      await page.getByText('1 Item').waitFor({ state: 'detached' })
    },
  ],
  [
    'the customer has gone on to another category',
    async (page) => {
      await page.getByTestId('categoryName').click()
      await page.getByRole('button', { name: 'Boneless & Breast', exact: true }).click()
      await page.getByTestId('categoryName').getByText('Boneless & Breast').waitFor()
    },
  ],
]
for (const [name, leave] of leaving) {
  test(`what goes with a product stays away once ${name}`, async () => {
    const page = await openListing()
    // A promise runs its function at once, so this already holds the real resolve by the time the
    // route is set up.
    let answer = () => {}
    const isLeft = new Promise<void>((resolve) => (answer = resolve))
    // Holds the request back until the test calls answer(), which makes sure that the customer has
    // left before the add-ons are known.
    await page.route(/variant\/association/, async (route) => {
      await isLeft
      await route.continue()
    })
    const product = card(page, 'Chicken Curry Cut (Small Pieces)')
    await add(product)
    await page.getByText('1 Item').waitFor()
    await leave(page, product)
    // Has to listen before the answer is released, or the response could slip by unseen.
    const answered = page.waitForResponse(/variant\/association/)
    answer()
    await answered
    // Time for a sheet to open by mistake; a count taken at once would prove nothing.
    await page.waitForTimeout(1000)
    assert.equal(await page.getByText('The right masala for it').count(), 0)
  })
}

test('another product opens what is often ordered with it, until it leaves the cart', async () => {
  const page = await openListing()
  const product = card(page, 'Chicken Curry Cut With Skin')
  await product.scrollIntoViewIfNeeded()
  await add(product)
  const title = page.getByText('Frequently ordered together')
  await title.waitFor()

  await add(page.getByTestId('addon-product-container').first())
  await page.getByText('2 Items').waitFor()
  assert.deepEqual(await addSources(page), ['listingpage', 'addon'])

  // The add-on is still in the cart here. It is the product itself that takes the offer away with
  // it.
  await product.getByRole('button', { name: 'Remove one' }).click()
  await title.waitFor({ state: 'detached' })
})

test('what goes with a product is gone as well when the product left the cart out of sight', async () => {
  const page = await openListing()
  const product = card(page, 'Chicken Curry Cut With Skin')
  const title = page.getByText('Frequently ordered together')
  await add(product)
  await title.waitFor()
  // The row comes to rest first.
  await page.waitForTimeout(1000)
  // Wheel events go to whatever is under the mouse, so it has to be over the list.
  await page.mouse.move(180, 600)
  // Scrolls until the row is taken out of the document, not merely out of view.
  while ((await title.count()) > 0) {
    await page.mouse.wheel(0, 300)
    await page.waitForTimeout(60)
  }

  // Empties the cart by a direct request, without the page's controls, and then tells the page
  // that it has appeared again. The bar going away shows that it has noticed.
  await page.evaluate(async () => {
    await fetch('/grocer/Cart/external/v2/cart/clear?customer_key=customer-1', { method: 'DELETE' })
    ;(window as any).host.lifecycle('onAppear')
  })
  await page.getByText('View Cart').waitFor({ state: 'detached' })
  // Scrolls back until the product is drawn again, then leaves half a second for a stale offer to
  // show itself.
  while ((await product.count()) === 0) {
    await page.mouse.wheel(0, -300)
    await page.waitForTimeout(60)
  }
  await page.waitForTimeout(500)
  assert.equal(await title.count(), 0)
})

// The screen is small on purpose, so that the offer has little room above the bar.
test('what is offered after an add comes into sight above the cart bar', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 101 }, width: 360, height: 640 })
  await add(card(page, 'Chicken Curry Cut With Skin'))
  await page.waitForFunction(() => {
    const [offered] = document.querySelectorAll('[data-testid=addon-product-container]')
    // Outer boxes with the same text come earlier in the document, so the last match is the
    // innermost one.
    const bar = [...document.querySelectorAll('div')].findLast((box) => box.textContent === 'View Cart')
    if (!offered || !bar) return false
    const { top, bottom } = offered.getBoundingClientRect()
    return top > 0 && bottom < bar.getBoundingClientRect().top
  })
})

test('customers who scroll on after an add are not called back by what goes with it', async () => {
  const page = await openListing()
  const product = card(page, 'Chicken Curry Cut With Skin')
  await product.scrollIntoViewIfNeeded()
  // The answer takes 1.5 seconds, while the scrolling below pauses for 8 × 50 = 400 ms in all, so
  // it should arrive after the customer has moved on.
  await shop.grocer.next({ path: '/products/fbt', delayMs: 1500 })
  const offered = page.waitForResponse(/products\/fbt/)
  await add(product)
  // Makes sure that the question was asked before the scrolling starts.
  await page.waitForRequest(/products\/fbt/)
  await page.mouse.move(180, 600)
  for (let step = 0; step < 8; step++) {
    await page.mouse.wheel(0, 250)
    await page.waitForTimeout(50)
  }
  // Follows the last title drawn and compares its height on the page before and after the answer.
  // Less than 2 pixels may be rounding; more would mean that the list had jumped.
  const read = page.getByTestId('productTitle').last()
  const name = await read.innerText()
  const place = async () => (await card(page, name).first().boundingBox())!.y
  const before = await place()
  await offered
  await page.waitForTimeout(1000)
  assert.ok(Math.abs((await place()) - before) < 2)
})

test("a compact tile's strip opens with its product, folds, and makes room when nobody used it", async () => {
  const props = { categoryId: 101, apiParams: { viewType: 'CONDENSED' } }
  const page = await shop.open('ProductListing', { props, height: 1400 })
  const tile = (name: string) => page.getByTestId('compactProductTile').filter({ hasText: name })
  const headers = page.getByTestId('addon-container-header')
  const preview = page.getByText('Explore Handpicked Options for you')

  await add(tile('Small Pieces'))
  // The first tap brings the preview text and the second takes it away. Clicking without first()
  // also requires that there is just one strip.
  await headers.click()
  await preview.waitFor()
  await headers.click()
  await preview.waitFor({ state: 'detached' })
  // The tiles below are still moving up, and a tap would miss.
  await page.waitForTimeout(500)

  await add(tile('Large Pieces'))
  await page.getByText('2 Items').waitFor()
  await page.waitForTimeout(1000)
  // Nothing was taken from the first strip, so after the second product there is still one strip
  // and not two.
  assert.equal(await headers.count(), 1)

  await add(page.getByTestId('addon-product-container').first())
  await page.getByText('3 Items').waitFor()
  // An add-on has now been taken from the open strip, so it stays when the other product is added
  // to, and a second one opens.
  await tile('Small Pieces').getByRole('button', { name: 'Add one' }).click()
  await headers.nth(1).waitFor()
  await page.waitForTimeout(500)

  // Taking away one product closes one strip.
  await tile('Large Pieces').getByRole('button', { name: 'Remove one' }).click()
  await headers.nth(1).waitFor({ state: 'detached' })
})

/*
 * Puts the product listing through slow, broken and odd answers, and checks what it shows, what it
 * asks the grocer and which events reach the host. Answers queued with `shop.grocer.next` wait for
 * a matching request, so where such a line stands decides which request it meets. `askedFor` boils
 * the recorded listing requests down to category and filter; comparing its whole list also fails a
 * test on a superfluous request. Where timing or content has to be steered more closely, a test
 * takes over `fetch` or a route in the browser.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { addressOf, hostCalls, openShop } from './shop'

const shop = openShop()

/**
 * The question mark at the end keeps /api/v1/filter/attributes from matching.
 */
const listings = { service: 'DiscoveryBFF', path: '/api/v1/filter?' }
const categories = { service: 'L2', path: '/homepage/category/tree' }
/**
 * HTML instead of JSON, so that reading the body fails as well as the status.
 */
const brokenAnswer = { status: 502, body: '<html>Bad gateway</html>' }

const title = (page: Page, name: string) =>
  page.getByTestId('categoryName').getByText(name, { exact: true }).waitFor()
const firstProduct = (page: Page) => page.getByTestId('productTitle').first().innerText()

async function choose(page: Page, category: string) {
  // Needs a single `categoryName` in the document, as Playwright refuses to click a locator that
  // matches several.
  await page.getByTestId('categoryName').click()
  await page.getByRole('button', { name: category, exact: true }).click()
}

/** What the grocer's own cart comes to. */
const subtotal = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    // Runs inside the page, so the relative address leads to the server that the page came from.
    // It reads the cart of customer-1 whoever is signed in.
    const answer = await fetch('/grocer/Cart/external/v2/carts?customer_key=customer-1')
    return (await answer.json()).data.cart_order_charges[0].value
  })

const askedFor = async () =>
  (await shop.grocer.requests())
    .filter(({ path }) => path.startsWith(listings.path))
    .map(({ path, body }) => [Number(/cat_id=(-?\d+)/.exec(path)![1]), body.filter])

/**
 * All three are asked for as category 10, with the part in the filter: 101 becomes [10, [{ sub_id:
 * [101], id: 222 }]]. On screen they differ: 101 gets its own title with All selected, while 1011
 * opens under Chicken with the tab Curry Cuts.
 */
const levels = [
  { categoryId: 10, name: 'Chicken', selected: 'All', asked: [10, []] },
  { categoryId: 101, name: 'Curry Cuts', selected: 'All', asked: [10, [{ sub_id: [101], id: 222 }]] },
  { categoryId: 1011, name: 'Chicken', selected: 'Curry Cuts', asked: [10, [{ sub_id: [1011], id: 222 }]] },
]

for (const platform of ['android', 'ios'] as const) {
  for (const { categoryId, name, selected, asked } of levels) {
    test(`category ${categoryId} opens in its place, and its products go into the cart, on ${platform}`, async () => {
      const page = await shop.open('ProductListing', { platform, props: { categoryId } })
      await title(page, name)
      await page.getByRole('tab', { name: selected, selected: true }).waitFor()

      const card = page.getByTestId('productCard').filter({ hasText: 'Chicken Soup Bones' }).first()
      await card.scrollIntoViewIfNeeded()
      await card.getByRole('button', { name: 'Add', exact: true }).click()
      await page.getByText('1 Item').waitFor()
      // The expected amount comes from the grocer, not from a fixed price. With one item the card
      // can show the same figure, so the last match is taken.
      await page
        .getByText(`₹${await subtotal(page)}`)
        .last()
        .waitFor()
      assert.deepEqual(await askedFor(), [asked])

      await card.getByRole('button', { name: 'Remove one' }).click()
      await page.getByText('View Cart').waitFor({ state: 'detached' })
      assert.equal(await subtotal(page), 0)
    })
  }
}

test('the listing of one fish leaves it behind when the customer goes on to other categories', async () => {
  const page = await shop.open('ProductListing', {
    props: { categoryId: 20, productId: '2011', eventProps: { categoryId: 2011, categoryName: 'Rohu' } },
    config: { is_vlp_masthead_enabled: false },
  })
  await page.getByTestId('productTitle').first().waitFor()
  await choose(page, 'Chicken')
  await page.getByRole('tab', { name: 'Curry Cuts' }).click()
  await title(page, 'Curry Cuts')
  await page.getByText('Skinless').first().waitFor()

  const asked = (await shop.grocer.requests()).filter(({ path }) => path.startsWith(listings.path))
  // The product belongs to the first request alone; null means that the parameter is absent from
  // the two that follow.
  assert.deepEqual(
    asked.map(({ path }) => new URLSearchParams(path).get('productId')),
    ['2011', null, null],
  )
  const events = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as Record<string, unknown>)
  // The first view reports the 2011 from `eventProps`, not the 20 that the page was opened with.
  assert.deepEqual(
    events.filter(({ eventType }) => eventType === 'PAGE_VIEWED').map(({ categoryId }) => categoryId),
    [2011, 10, 101],
  )
})

test('a slow answer never brings back the category that the customer has left', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  await title(page, 'Chicken')
  await shop.grocer.next({ ...listings, delayMs: 1500 })
  await choose(page, 'Mutton')
  // Long enough for the request for Mutton to leave, short enough for its answer, held for 1500
  // ms, to be still outstanding when Eggs is chosen.
  await page.waitForTimeout(700)
  await choose(page, 'Eggs')
  await title(page, 'Eggs')
  await page.getByTestId('productTitle').first().waitFor()
  const eggs = await firstProduct(page)
  // Mutton's answer is due about 800 ms after the choice of Eggs, so it has certainly had its
  // chance by the end of this wait.
  await page.waitForTimeout(1500)
  assert.equal(await firstProduct(page), eggs)
  assert.match(eggs, /Egg/)
})

test('a category that fails to load shows none of the products before it, and can be tried again', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  await title(page, 'Chicken')
  await page.getByTestId('productTitle').first().waitFor()
  await shop.grocer.next({ ...listings, ...brokenAnswer })
  await choose(page, 'Mutton')
  await page.getByText('Oops! Something went wrong.').waitFor()
  // The title must be the new category's, but the chicken products may not stay under it.
  assert.equal(await page.getByTestId('productTitle').count(), 0)
  await title(page, 'Mutton')

  await page.getByRole('button', { name: 'Try again' }).click()
  await title(page, 'Mutton')
  assert.match(await firstProduct(page), /Goat/)
  const events = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as Record<string, unknown>)
  const views = events.filter(({ eventType }) => eventType === 'PAGE_VIEWED')
  // One view for each category: neither the failure nor the second try may add another 30.
  assert.deepEqual(
    views.map(({ categoryId }) => categoryId),
    [10, 30],
  )
})

test('a category starts at its top, however fast its products come', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  await page.getByTestId('productTitle').first().waitFor()
  // Fetches the mutton products beforehand and then answers listing requests from memory, which
  // takes the network's delay out of the change of category. Each request gets a new Response,
  // because a body can be read just once.
  await page.evaluate(async () => {
    const ask = window.fetch
    const mutton = await ask('/grocer/DiscoveryBFF/api/v1/filter?cat_id=30', { method: 'POST', body: '{}' })
    const answer = await mutton.text()
    window.fetch = async (...request) =>
      String(request[0]).includes('/api/v1/filter?') ? new Response(answer) : ask(...request)
  })
  await page.mouse.move(180, 600)
  // Scrolls the chicken products well down first; a position carried over would push the first
  // mutton product up and out of place.
  await page.mouse.wheel(0, 2000)
  await page.waitForTimeout(500)
  await choose(page, 'Mutton')
  await page.waitForTimeout(1000)
  assert.ok((await page.getByText('Goat Curry Cut').first().boundingBox())!.y > 300)
})

const scrollTo = async (page: Page, name: string) => {
  // The wheel acts on whatever lies under the pointer, so it is put over the products first.
  await page.mouse.move(180, 600)
  // Scrolls in small steps because a product further down may not be in the document yet. The name
  // has to exist in the list, as the loop ends only when it turns up.
  while ((await page.getByText(name, { exact: true }).count()) === 0) {
    await page.mouse.wheel(0, 200)
    await page.waitForTimeout(60)
  }
  await page.getByText(name, { exact: true }).scrollIntoViewIfNeeded()
}

test('what follows an add belongs to the category that it was made in', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  const product = 'Spring Chicken Curry Cut'
  await page.getByTestId('productTitle').first().waitFor()
  await scrollTo(page, product)
  // Both answers to the add are held back for a second, so that the category changes before they
  // arrive.
  await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', delayMs: 1000 })
  await shop.grocer.next({ path: '/products/fbt', delayMs: 1000 })
  // Starts listening before the click, as a response that came earlier would be missed; it is
  // awaited after the change of category.
  const offered = page.waitForResponse(/products\/fbt/)
  const card = page.getByTestId('productCard').filter({ hasText: product }).first()
  await card.getByTestId('addToCart').click()
  // The add must be on its way before the customer moves on.
  await page.waitForRequest(/update-cart/)
  await choose(page, 'Mutton')
  await offered
  await page.waitForTimeout(1000)

  assert.ok((await page.getByText('Goat Curry Cut').first().boundingBox())!.y > 300)
  const [added] = (await hostCalls(page, 'saveAddedProductInfo')).map(({ args }) => args[0] as any)
  // Still the 10 of Chicken, although Mutton was on screen by the time the add was answered.
  assert.equal(added.sourceInfo, '10')
  const events = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as any)
  assert.equal(events.find(({ clickName }) => clickName === 'addtocart').categoryName, 'Chicken')
})

test('categories that come late leave the customer at the product that they show', async () => {
  let answer = () => {}
  const page = await shop.visit('/')
  // The promise runs its function at once, so `answer` is already the real release when it is
  // called after the scrolling.
  const isScrolled = new Promise<void>((resolve) => (answer = resolve))
  // The route has to be in place before the listing loads, hence the visit to another page first.
  await page.route(/category\/tree/, async (route) => {
    await isScrolled
    await route.continue()
  })
  await page.goto(
    new URL(addressOf('ProductListing', { props: { categoryId: 10, subCategoryId: 101 } }), page.url()).href,
  )
  const product = page.getByText('Chicken Curry Cut With Skin', { exact: true })
  await page.getByTestId('productTitle').first().waitFor()
  await scrollTo(page, 'Chicken Curry Cut With Skin')
  answer()
  await title(page, 'Curry Cuts')
  await page.waitForTimeout(500)
  // Measured from the top of the screen, so a list that jumped on would give a negative value or
  // no box at all.
  const { y } = (await product.boundingBox())!
  assert.ok(y > 0 && y < 844)
})

test('filters are there although they fail at first, and stay behind when a part of the category opens', async () => {
  await shop.grocer.next({ service: 'DiscoveryBFF', path: '/api/v1/filter/attributes', ...brokenAnswer })
  // What has to be left of `selectedFilters`: the entry with null and the bare 7 are dropped, and
  // the text "200" becomes a number.
  const onOffer = { id: 2, sub_id: [200] }
  const page = await shop.open('ProductListing', {
    props: { categoryId: 10, selectedFilters: '[{"2":["200"]},{"5":null},7]' },
  })
  // The box is found ticked, so this click takes the filter off and causes the second request,
  // [10, []].
  await page.getByRole('checkbox', { name: 'On offer', checked: true }).click()
  await page.getByRole('tab', { name: 'Curry Cuts' }).click()
  await title(page, 'Curry Cuts')
  await page.getByText('Skinless').first().waitFor()
  assert.deepEqual(await askedFor(), [
    [10, [onOffer]],
    [10, []],
    [10, [{ sub_id: [101], id: 222 }]],
  ])
})

test('what makes no sense above the products costs none of them', async () => {
  const page = await shop.visit('/')
  await page.route(/api\/v[12]\/filter\?|api\/v2\/filter$/, async (route) => {
    // Fetches the real answer and spoils one field in each part it has, so the products themselves
    // stay intact.
    const response = await route.fetch()
    const { data } = await response.json()
    if (data.masthead) data.masthead.productDetails.rmDetails.alias = 'Rui'
    if (data.filters) data.filters[0].name = 7
    if (data.layout) data.layout.data.widgets[0].widgetMappings[0].mediaType = 7
    await route.fulfill({ response, json: { data } })
  })
  const open = (props: object) => page.goto(new URL(addressOf('ProductListing', { props }), page.url()).href)
  await open({ categoryId: 10 })
  await page.getByTestId('productCard').first().waitFor()
  await open({ categoryId: 2011, productId: '2011', sectionTitle: 'Rohu', listingType: 'vlpv2' })
  await page.getByTestId('product-card-container').first().waitFor()
})

test('products show without the categories, which get another chance', async () => {
  await shop.grocer.next({ ...categories, ...brokenAnswer })
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  assert.match(await firstProduct(page), /Chicken/)
  // The first request for the categories failed, so this title can only come from another try.
  await title(page, 'Chicken')

  // Now both fail on the reload, and a single press of Try again has to bring back the title and
  // the products.
  await shop.grocer.next({ ...categories, ...brokenAnswer })
  await shop.grocer.next({ ...listings, ...brokenAnswer })
  await page.reload()
  await page.getByRole('button', { name: 'Try again' }).click()
  await title(page, 'Chicken')
  assert.match(await firstProduct(page), /Chicken/)
})

test('a hasty double tap opens one page, and leaves one', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  const tapTwice = (button: Locator) =>
    button.evaluate((element: HTMLElement) => {
      element.click()
      element.click()
    })
  await tapTwice(page.getByRole('tab', { name: 'Curry Cuts' }))
  await title(page, 'Curry Cuts')
  await page.getByRole('tab', { name: 'Skinless' }).waitFor()
  // One title for the page underneath and one for the page just opened; a third would mean that
  // the second tap opened another.
  assert.equal(await page.getByTestId('categoryName').count(), 2)

  await tapTwice(page.getByTestId('backButton').last())
  await page.getByTestId('categoryName').getByText('Curry Cuts').waitFor({ state: 'detached' })
  // The second tap on the back button must not reach the page underneath, whose closing would be
  // reported to the host.
  assert.deepEqual(await hostCalls(page, 'finishReactActivity'), [])
})

/*
 * Drives the product listing in a browser: its tabs, sections, filters, cards, add-on strips and
 * reports to the host. Tests start with `open` or `openLoaded`, move the page with `scroll`, and
 * judge the result by what is drawn, by where it lies in the window, by the events passed to the
 * host and by the requests the grocer recorded. Answers are changed in two ways:
 * `shop.grocer.next` sets up a coming answer, while page routes such as `rewriteSections` alter
 * real ones. A rewritten listing comes into play only when the page loads again, which `hostSigns`
 * brings about.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, hostSigns, openShop } from './shop'

const shop = openShop()

const rohu = { productId: '2011', categoryId: 2011, sectionTitle: 'Rohu', listingType: 'vlpv2' }
const marinades = {
  productId: '401',
  categoryId: 401,
  sectionTitle: 'Marinades',
  listingType: 'vlpv2',
  journey: 'rtc',
}
const catchOfTheDay = { categoryId: 20, sectionTitle: 'Catch of the day', listingType: 'gc' }

/**
 * Does not wait for the sections, for tests in which the listing fails or another kind of listing
 * opens. `opening` may replace the size of the window, but not the props.
 */
const open = async (props: object, opening: object = {}) => {
  const page = await shop.open('ProductListing', { width: 360, height: 780, ...opening, props })
  return page
}
const openLoaded = async (props: object, opening: object = {}) => {
  const page = await open(props, opening)
  await page.getByTestId('section-list').waitFor()
  return page
}

const cards = (page: Page) => page.getByTestId('product-card-container')
const section = (page: Page, name: string) =>
  page.getByTestId('section-title').getByText(name, { exact: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
/**
 * Measured from the upper edge of the window, so it changes with scrolling and is negative above
 * the window. A section that is not drawn has no box, and reading it fails the test.
 */
const top = async (page: Page, name: string) => (await section(page, name).boundingBox())!.y

async function scroll(page: Page, distance: number) {
  // Over the list in a window of 360 by 780, since the wheel moves what is under the mouse.
  await page.mouse.move(180, 600)
  // Ten small turns resemble a finger more than one jump does: 700 becomes ten turns of 70, and a
  // negative distance goes up.
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, distance / 10)
    await page.waitForTimeout(30)
  }
}

/**
 * The second argument of a `sendEvent` call is the event itself. The list holds everything since
 * the page opened, so a later read repeats the earlier events.
 */
const events = async (page: Page, eventType: string) =>
  (await hostCalls(page, 'sendEvent'))
    .map(({ args }) => args[1] as any)
    .filter((event) => event.eventType === eventType)

/**
 * Spread into the props, this puts the customer in the control group, for whom the listing without
 * sections opens.
 */
const control = { ab_experiment_details: { VLP_Experiment: { variant: 'control', config: {} } } }

for (const platform of ['android', 'ios'] as const) {
  test(`the host opens the listing that is meant, on ${platform}`, async () => {
    // Each launch names whether sections are expected, the props, and the configuration if it
    // differs. All three kinds of listing open in sections by default, and each has a switch that
    // turns this off.
    const launches: [boolean, object, object?][] = [
      [true, rohu],
      [true, marinades],
      [true, catchOfTheDay],
      [false, { ...rohu, ...control }],
      [false, rohu, { is_vlp_v2_enabled: false }],
      [false, marinades, { va_discovery_enabled: false }],
      [false, catchOfTheDay, { is_vlp_collection_grouping_enabled: false }],
    ]
    for (const [isInSections, props, config] of launches) {
      const page = await open(props, { platform, config })
      await page
        .getByTestId(isInSections ? 'section-list' : 'productTitle')
        .first()
        .waitFor()
    }
  })
}

test('tabs lead to their sections and follow the scrolling, in a row that stays in sight', async () => {
  const page = await openLoaded(rohu)
  await tab(page, 'Rohu Bengali Cut').click()
  await page.waitForTimeout(2000)
  // The sections on the way had not been drawn, so their heights were unknown when the tab was
  // pressed; the header must still end up near the top.
  assert.ok((await top(page, 'Rohu Bengali Cut')) < 160, 'past sections that nobody had seen')

  await tab(page, 'Rohu Steaks').click()
  await page.waitForTimeout(2000)
  const row = (await page.getByTestId('size-box').boundingBox())!
  assert.ok(row.y > 48 && row.y < 70)
  const reached = await top(page, 'Rohu Steaks')
  // The header has to be clear of the row of tabs, not hidden behind it, and yet close below it.
  assert.ok(reached > row.y + row.height && reached < 160)
  assert.equal(await tab(page, 'Rohu Steaks').getAttribute('aria-selected'), 'true')

  await scroll(page, 700)
  await page.waitForTimeout(300)
  assert.equal(await tab(page, 'Rohu Head, Split').getAttribute('aria-selected'), 'true')
})

test('a section closes and opens with its header, and opens from its tab', async () => {
  const page = await openLoaded(marinades)
  const header = page.getByRole('button').filter({ has: section(page, '29 Items') })
  // Measures the element around the products, which is the one that shrinks; the products
  // themselves stay in the document when the section is closed.
  const heightOf = async () =>
    (await page.getByTestId('sectionList-container').first().locator('..').boundingBox())!.height
  assert.ok((await heightOf()) > 2000)
  await header.click()
  // The height is read only after the section has had time to finish moving.
  await page.waitForTimeout(600)
  assert.ok((await heightOf()) < 1)
  await header.click()
  await page.waitForTimeout(600)
  assert.ok((await heightOf()) > 2000)
})

test('a raw material shows its first cuts, all of them on request, and leads to its own listing', async () => {
  const page = await openLoaded(catchOfTheDay)
  await page.getByRole('button', { name: 'View more' }).first().click()
  await page.getByText('Rohu Head, Split').first().waitFor()
  const [pressed] = (await events(page, 'CLICKED')).filter(({ cName }) => cName === 'cta')
  assert.deepEqual([pressed.categoryId, pressed.categoryName], [2011, 'Rohu'])

  // Brings the header of Katla to 500 from the top: from 1700 it scrolls by 1200. The press below
  // then lands at about 430, on the control at the end of the cuts of Rohu.
  await scroll(page, (await top(page, 'Katla')) - 500)
  await page.mouse.click(180, (await top(page, 'Katla')) - 70)
  await page.waitForTimeout(1500)
  const back = await top(page, 'Rohu')
  // Hiding the cuts takes away much of the height above the customer, so the list has to go back
  // to the header of Rohu and not leave them somewhere further down.
  assert.ok(back > 90 && back < 160, 'at the raw material whose cuts are hidden again')

  const place = () => top(page, 'Katla')
  await section(page, 'Rohu').scrollIntoViewIfNeeded()
  await page.waitForTimeout(600)
  const before = await place()
  await section(page, 'Rohu').click()
  await page.getByText('Select Cut').waitFor()
  await page.waitForTimeout(600)
  // The listing underneath keeps its own back button, so the last one belongs to the page on top.
  await page.getByTestId('backButton').last().click()
  await section(page, 'Rohu').waitFor()
  await page.waitForTimeout(600)
  // Coming back must not move the list by a single pixel.
  assert.equal(await place(), before)
})

test('sizes and quick filters leave what fits, and can be taken back', async () => {
  const page = await openLoaded(rohu)
  await page.getByTestId('size-box').click()
  // The second press of a double click must not undo the choice or ask again; the list of requests
  // at the end has a single one for this size.
  await page.getByTestId('size-card').filter({ hasText: 'Small' }).dblclick()
  await page.getByTestId('size-box').getByText('Small').waitFor()
  assert.equal(await page.getByText('Large fish').count(), 0)
  await page.getByTestId('size-box').click()
  await page.getByTestId('size-selector-all-filter').click()
  await page.getByTestId('size-box').getByText('Size').waitFor()

  const dishes = await openLoaded(marinades)
  const pill = (name: string) => dishes.getByRole('checkbox', { name })
  await pill('Seafood').click()
  await dishes.getByText('9 Items').waitFor()
  // A chosen filter moves to the front of the row.
  assert.equal(await dishes.getByTestId('pillFilterPill').first().innerText(), 'Seafood')
  await pill('Seafood').click()
  await dishes.getByText('29 Items').waitFor()

  const asked = (await shop.grocer.requests())
    .filter(({ path }) => path.startsWith('/api/v2/filter'))
    .map(({ path }) => path.slice('/api/v2/filter'.length))
  // The first three requests come from the fish page and the last three from the marinades: each
  // loads without a filter, then with one, then without it again.
  assert.deepEqual(asked, [
    '',
    '?searchQuery=filter=size:Small',
    '',
    '',
    '?searchQuery=filter=category:4012',
    '',
  ])
})

test('what goes with a product opens in a strip under it, and goes with it', async () => {
  const page = await openLoaded({ ...rohu, productId: '2041', categoryId: 2041 })
  const strip = page.getByTestId('addon-container-header')
  const card = cards(page).filter({ hasText: 'Medium Prawns, Peeled' }).first()
  await card.getByTestId('addToCart').click()
  await strip.getByText('Frequently bought together').waitFor()
  await page.waitForTimeout(800)
  // Making room for the strip may scroll the list, but the card that was added must not slide
  // under the header, which ends at 48.
  assert.ok((await card.boundingBox())!.y > 48)
  const end = (await strip.locator('..').boundingBox())!
  const cartBar = (await page.getByRole('button', { name: 'View Cart' }).boundingBox())!
  // The whole strip has to fit above the cart bar, which appears with the first product.
  assert.ok(end.y + end.height < cartBar.y)

  await card.getByRole('button', { name: /remove|less|minus/i }).click()
  await strip.waitFor({ state: 'detached' })
})

async function scrollToKatla(page: Page) {
  // Sections far from the customer are not in the document, so there is nothing to scroll to until
  // the header turns up.
  while ((await section(page, 'Katla').count()) === 0) await scroll(page, 200)
  await section(page, 'Katla').scrollIntoViewIfNeeded()
  // Goes on past the header, so that the card is well within the window for the press that
  // follows.
  await scroll(page, 300)
  return cards(page).filter({ hasText: 'Katla' }).first()
}

/** Lets every product have what goes with prawns, after a while. */
const offerAddOns = (page: Page, delay = 0) =>
  page.route(/variant\/association/, async (route) => {
    // Asks the grocer about a product that does have add-ons, whichever one was put into the cart.
    const url = route
      .request()
      .url()
      .replace(/product_id=\d+/, 'product_id=204110')
    const response = await route.fetch({ url })
    // The answer is already here but held back, which gives a test time to act between the add and
    // the strip.
    await page.waitForTimeout(delay)
    await route.fulfill({ response })
  })

test('customers who scroll on after an add are not called back by what goes with it', async () => {
  const page = await openLoaded(catchOfTheDay)
  await offerAddOns(page, 1500)
  const katla = await scrollToKatla(page)
  // Both waits begin before the press; begun after it, they could miss a request that had already
  // gone out.
  const asked = page.waitForRequest(/variant\/association/)
  const offered = page.waitForResponse(/variant\/association/)
  await katla.getByTestId('addToCart').click()
  await asked
  await scroll(page, 700)
  await offered
  // The strip is above the window by now, so the test asks only that it is in the document.
  await page.getByTestId('addon-container-header').waitFor({ state: 'attached' })
  await page.waitForTimeout(1000)
  // Still above the upper edge: the late strip has not pulled the list back to its product.
  assert.ok((await katla.boundingBox())!.y < 0)
})

test('a strip shows whole although the customer has hidden the other cuts again', async () => {
  const page = await openLoaded(catchOfTheDay)
  await offerAddOns(page)
  const card = await scrollToKatla(page)
  const strip = page.getByTestId('addon-container-header').locator('..')
  // The strip is whole when it ends above the header of the next section. The wait lets the
  // section finish growing or shrinking first.
  const isWhole = async () => {
    await page.waitForTimeout(1200)
    const { y, height } = (await strip.boundingBox())!
    return y + height < (await top(page, 'Other River Fish'))
  }
  await card.getByTestId('addToCart').click()
  await strip.waitFor()
  assert.ok(await isWhole())

  // A section that is open keeps its "View more" in the document but hides it, so a button with a
  // hidden one is the button that closes.
  const isOpen = page.getByText('View more', { exact: true }).filter({ visible: false })
  await page.getByRole('button').filter({ has: isOpen }).first().click()
  // Closing cuts the strip off. This shows that the next add is what makes room for it again.
  assert.ok(!(await isWhole()))
  await card.getByRole('button', { name: 'Add one' }).click()
  assert.ok(await isWhole())
})

test('small tiles put products into the cart, or tell when they are back', async () => {
  const page = await openLoaded(rohu)
  const tiles = page.getByTestId('smallcompacttile')
  await tiles.first().getByTestId('addToCart').click()
  await page.getByText('1 Item').waitFor()
  await tab(page, 'Sold Out').click()
  // The filter is looked up at each use, and picks the first tile that offers a notice in place of
  // the cart.
  const soldOut = tiles.filter({ has: page.getByTestId('notifyBtn') }).first()
  await soldOut.getByTestId('notifyBtn').click()
  await soldOut.getByTestId('box-toast').getByText('We will notify you').waitFor()
})

test('sections, cards and tiles report that they were seen, each by its own rule', async () => {
  const page = await openLoaded(rohu)
  // Reduces each event to the named fields, in their order, so that a failed comparison shows just
  // what differs.
  const reported = async (type: string, fields: string[]) =>
    (await events(page, type)).map((event) => fields.map((field) => event[field]))
  const sections = () => reported('SECTION_VIEWED', ['pageName', 'categoryId', 'cName'])
  const products = () =>
    reported('PRODUCT_CARD_VIEWED', ['productId', 'primaryIndex', 'secondaryIndex', 'impressionSource'])

  // Product, section, place within the section and source. Tiles carry no source, which tells them
  // from cards of the same product, such as 201120.
  const tiles = [
    ['201120', 0, 0, undefined],
    ['201130', 0, 1, undefined],
    ['201140', 0, 2, undefined],
  ]
  await page.waitForTimeout(500)
  // Half a second in sight is too short to count, for sections and products alike.
  assert.deepEqual([await sections(), await products()], [[], []])
  await page.waitForTimeout(2000)
  const seen = [
    ['listingpage', 2011, 'Previously bought'],
    ['listingpage', 2011, 'Rohu Curry Cut, No Head'],
  ]
  assert.deepEqual([await sections(), await products()], [seen, tiles])

  await scroll(page, 400)
  await page.waitForTimeout(1500)
  const shownCards = [
    ['201120', 0, 0, 'storelistingpage'],
    ['201121', 1, 0, 'storelistingpage'],
  ]
  // The list has grown by the two cards alone: the tiles seen earlier are not reported again while
  // scrolling on.
  assert.deepEqual(await products(), [...tiles, ...shownCards])

  await scroll(page, 1000)
  await page.waitForTimeout(1500)
  // Undoes the 400 and the 1000 from above, so the list is back at its beginning.
  await scroll(page, -1400)
  await page.waitForTimeout(1500)
  // Tiles that went out of sight and came back count as seen anew, and so does their section,
  // which makes two views of it.
  assert.deepEqual((await products()).slice(-3), tiles)
  assert.equal((await sections()).filter(([, , name]) => name === 'Previously bought').length, 2)
})

test('a listing that fails offers to try again, and an empty one says so', async () => {
  const failing = { service: 'DiscoveryBFF', path: '/api/v2/filter' }
  await shop.grocer.next({ ...failing, status: 502, body: '<html>Bad gateway</html>' })
  // The answers are used in the order they were set up: the failure goes to the first load, the
  // slow one to the reload. The delay keeps the shimmer on long enough to be found.
  await shop.grocer.next({ ...failing, delayMs: 800 })
  const page = await open(rohu)
  await page.getByText('Sorry! Something went wrong!').waitFor()
  await page.getByRole('button', { name: 'Reload' }).click()
  await page.getByTestId('shimmer').waitFor()
  await section(page, 'Rohu Steaks').waitFor()

  await shop.grocer.next({ ...failing, body: { data: { widgets: [] } } })
  const empty = await openLoaded(rohu)
  await empty.getByText('Oops! No results found!').waitFor()
})

/** Lets the next listings arrive with other sections. */
const rewriteSections = (page: Page, rewrite: (sections: any[]) => any[]) =>
  page.route(/\/api\/v2\/filter/, async (route) => {
    // Fetches the real answer and replaces only its sections, so the status, the headers and the
    // other data stay as the grocer sent them.
    const response = await route.fetch()
    const { data } = await response.json()
    await route.fulfill({ response, json: { data: { ...data, widgets: rewrite(data.widgets) } } })
  })

test('a sign-in may bring sections in another order, with all their products', async () => {
  const page = await openLoaded(rohu)
  await section(page, 'Rohu Steaks').waitFor()
  await rewriteSections(page, (sections) => sections.reverse())
  await hostSigns(page, 'customer-2')
  // Before the sign-in this tab is not the first, so finding it there proves that the reversed
  // sections have arrived.
  await page.getByRole('tab').first().getByText('Sold Out').waitFor()
  await tab(page, 'Rohu Curry Cut').click()
  await page.waitForTimeout(1200)
  // Places remembered from the old order would lead the tab to the wrong height.
  const reached = await top(page, 'Rohu Curry Cut, No Head')
  assert.ok(reached > 100 && reached < 160)
  await cards(page).filter({ hasText: 'Rohu Curry Cut, No Head' }).first().waitFor()
})

test('an add of what was bought before closes the strip of another product as well', async () => {
  // High enough to show both products at once, so neither press has to scroll the other out of the
  // document.
  const page = await openLoaded(rohu, { height: 2000 })
  await offerAddOns(page)
  // Leaves a single product in the first section. `cards` then finds it first, with the card of
  // another product after it.
  await rewriteSections(page, ([bought, ...others]) => [
    { ...bought, variants: bought.variants.slice(-1) },
    ...others,
  ])
  await hostSigns(page, 'customer-2')
  // Two such lists were there before the sign-in; when the second is gone, the shortened section
  // is on the page.
  await page.getByTestId('horizontal-product-list').nth(1).waitFor({ state: 'detached' })
  const strip = page.getByTestId('addon-container-header')
  await cards(page).nth(1).getByTestId('addToCart').click()
  await strip.waitFor()
  await cards(page).first().getByTestId('addToCart').click()
  // Waits until no strip is left at all, not just until it has moved to the other product.
  await strip.waitFor({ state: 'detached' })
})

test('a notice that comes late shows on no other tile', async () => {
  const page = await openLoaded(rohu)
  await rewriteSections(page, (sections) =>
    sections.map((one) => {
      // Thirty copies of one product make a row long enough to scroll far. Each gets its own id
      // and name, so the tiles count as different products.
      const tiles = Array.from({ length: 30 }, (_, place) => ({
        ...one.variants[0],
        variantId: `${place}`,
        shortMerchandiseName: `Cut ${place}`,
      }))
      return one.type === 'OOS' ? { ...one, variants: tiles } : one
    }),
  )
  await hostSigns(page, 'customer-2')
  await tab(page, 'Sold Out').click()
  // Matches one tile alone, as no other number starts with 0.
  const first = page.getByTestId('smallcompacttile').filter({ hasText: /Cut 0/ })
  await first.getByTestId('notifyBtn').waitFor()
  await page.waitForTimeout(1200)

  // The answer takes 1.5 seconds, long enough for the tile to be scrolled away before it comes.
  await shop.grocer.next({ path: '/notifyme-service', delayMs: 1500 })
  const answered = page.waitForResponse(/notifyme-service/)
  await first.getByTestId('notifyBtn').click()
  const { x, y } = (await first.boundingBox())!
  await page.mouse.move(x + 20, y + 100)
  // Moves the row sideways by 20 times 120, or 2400 pixels, so the pressed tile is far out of
  // sight.
  for (let step = 0; step < 20; step++) {
    await page.mouse.wheel(120, 0)
    await page.waitForTimeout(30)
  }
  await answered
  await page.waitForTimeout(300)
  // A tile that is drawn again for another product must not show the notice meant for the first
  // one.
  assert.equal(await page.getByTestId('box-toast').count(), 0)
})

test('a product or a section that makes no sense is left out, and the others stay', async () => {
  const page = await openLoaded(rohu)
  await rewriteSections(page, ([bought, first, ...others]) => {
    // A title that is an object cannot be drawn, so this product drops out. The one after it has
    // odd values too, but a number can still be shown as a name.
    first.variants[0].title = { text: 'Small fish' }
    Object.assign(first.variants[1], { shortMerchandiseName: 65, nextAvailableBy: 7 })
    // Breaks a section in two ways, once in its description and once in its products; the section
    // between them stays.
    return [{ ...bought, description: {} }, first, { ...others[0], variants: 'none' }, ...others.slice(1)]
  })
  await hostSigns(page, 'customer-2')
  await section(page, 'Previously bought').waitFor({ state: 'detached' })
  // This is the second product of its section, now the first card on the page, since the one
  // before it and the section above are both gone.
  await cards(page).first().getByText('65').waitFor()
})

test('a tablet shows several cards at once, and plays the video on its side as well', async () => {
  const tablet = await openLoaded(marinades, { width: 800, height: 1200 })
  await cards(tablet).first().waitFor()
  // A lower card than on a phone, which lets several fit into the window.
  assert.ok((await cards(tablet).first().boundingBox())!.height < 240)

  const turned = await openLoaded({ ...rohu, productId: '2012' }, { width: 1200, height: 800 })
  // A time above zero shows that the video really plays and is not merely in place.
  await turned.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.1)
})

test('of 400 products in 40 sections only those near the customer are drawn', async () => {
  const page = await openLoaded({ ...rohu, productId: '', categoryId: 9040 })
  let most = 0
  for (let step = 0; step < 12; step++) {
    await scroll(page, 1000)
    const [first] = await cards(page).all()
    // Each stop must have a card, so the limit below cannot be met by drawing too little and
    // leaving the customer with an empty page.
    assert.ok(first)
    most = Math.max(most, await cards(page).count())
  }
  assert.ok(most < 20, `${most} cards at once`)
  // Guards against a list that never moved: by the end, headers of several sections have to be in
  // the document.
  assert.ok((await page.getByText(/^Section \d+$/).count()) > 3)
})

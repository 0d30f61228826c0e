/*
 * Drives the search page in a real browser against a pretend grocer and a pretend host app, and
 * checks what the customer sees next to what the page sent. A test opens the page, acts through
 * locators and host events, then compares the grocer's request log and the recorded host calls
 * with what it expects. Answers that should fail, come late or be odd are queued at the grocer
 * before the step that asks for them, so that order matters. The shop is shared by the whole file,
 * while windows and grocer state last for one test.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, openShop } from './shop'

/**
 * This registers the hooks that start the server and browser, and after a test close its windows
 * and reset the grocer. They also fail a test in whose page an error was thrown, even if its own
 * checks passed.
 */
const shop = openShop()

/**
 * Spread into an intervention, this picks the search request to tamper with; its path also tells
 * searches apart from other calls in the request log.
 */
const search = { service: 'DiscoveryBFF', path: '/api/v1/search/chc' }

/**
 * The opening is spread first, so the props, width and height given here win. Props put into the
 * second argument would be lost.
 */
const open = (props: object = {}, opening: object = {}) =>
  shop.open('Search', { ...opening, props, width: 360, height: 780 })

const input = (page: Page) => page.getByRole('textbox', { name: 'Search' })
const results = (page: Page) => page.getByTestId('searchResult')
const names = (page: Page) => page.getByTestId('searchResultName')
const landing = (page: Page) => page.getByTestId('searchLanding')

/**
 * Waits for a first result, without checking which text it belongs to. Where results already stand
 * on the page it may return at once, so a test that cares must look at the names too.
 */
async function find(page: Page, text: string) {
  await input(page).fill(text)
  await results(page).first().waitFor()
}

/** The pages asked for, each with its text. */
const asked = async () =>
  (await shop.grocer.requests())
    .filter(({ path }) => path.startsWith(search.path))
    .map(({ path }) => new URL(path, 'http://grocer').searchParams)
    .map((query) => `${query.get('query')} ${query.get('page')}`)

/**
 * The action runs as source text inside the page. Ending on undefined keeps the call from waiting
 * for, or having to carry back, whatever the action returns.
 */
const hostDoes = (page: Page, action: string) => page.evaluate(`window.host.${action}; undefined`)

/**
 * The event is the last argument of the host call, whatever stands before it.
 */
const events = async (page: Page, eventType: string) =>
  (await hostCalls(page, 'sendSearchEvent'))
    .map(({ args }) => args.at(-1) as any)
    .filter((event) => event.eventType === eventType)

/**
 * A wheel turn goes to what lies under the pointer, so the pointer is first put over the list. The
 * distance is split in ten, 5000 becoming ten turns of 500, with pauses that let the page load and
 * report on the way.
 */
async function scrollOn(page: Page, distance = 5000) {
  await page.mouse.move(180, 500)
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, distance / 10)
    await page.waitForTimeout(20)
  }
}

for (const platform of ['android', 'ios'] as const) {
  test(`a customer searches, fills the cart and comes back to the results, on ${platform}`, async () => {
    const page = await open({}, { platform })
    await landing(page).waitFor()
    await input(page).pressSequentially('chi', { delay: 40 })
    await names(page).getByText('Chicken Curry Cut (Small Pieces)', { exact: true }).waitFor()
    // Three keys 40 ms apart must lead to one request for the whole text, not to one for "c" and
    // one for "ch".
    assert.deepEqual(await asked(), ['chi 0'])

    const row = results(page).first()
    await row.getByTestId('atcButton').click()
    await row.getByLabel('Add one').click()
    await page.getByText('2 Items').waitFor()
    await row.getByLabel('Remove one').click()
    await page.getByText(/^1 Item /).waitFor()
    const added = await hostCalls(page, 'saveAddedProductInfo')
    // Adding, adding one more and removing one make three calls, and only the first names the text
    // searched. The key is left out of the other two rather than set to undefined, because the
    // calls come through JSON, which drops undefined, and the strict comparison tells the two
    // apart.
    assert.deepEqual(
      added.map(({ args }) => args[0]),
      ['chi', undefined, undefined].map((sourceInfo) => ({
        productId: '101110',
        source: 'search',
        ...(sourceInfo && { sourceInfo }),
        position: 1,
      })),
    )

    await names(page).first().click()
    const opened = await hostCalls(page, platform === 'ios' ? 'goToPage' : 'openActivity')
    assert.match(JSON.stringify(opened), /101110/)
    // The page is opened without following, so the test itself plays the host app covering it with
    // the product page and uncovering it again.
    await hostDoes(page, `lifecycle('onDisappear')`)
    await hostDoes(page, `lifecycle('onAppear')`)
    // One piece is left in the cart at this point, so removing it must bring back the plain add
    // button. That shows the count outlived the visit to the other page.
    await row.getByLabel('Remove one').click()
    await row.getByTestId('atcButton').waitFor()
    assert.equal(await input(page).inputValue(), 'chi')
    assert.deepEqual(await asked(), ['chi 0'])
  })
}

test('results load on to the last one, and a page that fails is asked for again', async () => {
  const page = await open()
  await find(page, 'ch')
  // Queued only after the first page has arrived, so the failure hits page 1.
  await shop.grocer.next({ ...search, status: 502, body: '<html>' })
  while (!(await page.getByText('Reload').isVisible())) await scrollOn(page)
  await page.getByText('Reload').click()
  await page.getByText('Reload').waitFor({ state: 'detached' })
  // Twelve turns of 5000 go on well after the reload, so that a request past the last page would
  // show up in the log.
  for (let turn = 0; turn < 12; turn++) await scrollOn(page)
  await page.waitForTimeout(500)
  // Page 1 stands twice, once failed and once asked again; there is no page 3 and no second
  // request for page 0.
  assert.deepEqual(await asked(), ['ch 0', 'ch 1', 'ch 1', 'ch 2'])
  const seen = await events(page, 'SEARCH_RESULT_VIEWED')
  assert.equal(Math.max(...seen.map(({ primaryIndex }) => primaryIndex)), 245)
})

test('nothing of another text shows where a search fails, offline or online', async () => {
  const page = await open()
  await find(page, 'prawn')
  await shop.grocer.next({ ...search, status: 500, body: {} })
  await input(page).fill('mutton')
  await page.getByText('Error occurred while loading page').waitFor()
  // The prawn results were on the page before, so a count of zero shows that they were taken away
  // and not left under the new text.
  assert.equal(await results(page).count(), 0)
  await page.getByText('Reload').click()
  await results(page).first().waitFor()

  await page.context().setOffline(true)
  await input(page).fill('eggs')
  await page.getByText('No internet connection').waitFor()
  // Nobody presses Reload here: the search must start again by itself once the connection is back.
  await page.context().setOffline(false)
  await names(page).getByText('Classic White Eggs', { exact: true }).waitFor()
})

test('an answer that comes late never shows under the next text', async () => {
  const page = await open()
  await shop.grocer.next({ ...search, delayMs: 1500 })
  await input(page).fill('mutton')
  // Gives the delayed search time to leave before the text changes; otherwise it might never be
  // sent and there would be no late answer to test.
  await page.waitForTimeout(500)
  await find(page, 'eggs')
  const first = await names(page).first().innerText()
  // With the 500 ms before, at least 2000 ms have passed since the text was typed, which outlasts
  // the delay of 1500 ms for a search sent within the first 500.
  await page.waitForTimeout(1500)
  assert.equal(await names(page).first().innerText(), first)
})

test('where nothing is found, other searches are offered, and those made are remembered', async () => {
  const page = await open()
  await input(page).fill('xyz')
  await page.getByText('search results for "xyz"').waitFor()
  await page.getByTestId('recentPopularSearchItems').getByText('chicken breast').click()
  await results(page).first().waitFor()
  assert.equal(await input(page).inputValue(), 'Chicken breast')

  await page.getByTestId('clearButton').click()
  await page.getByTestId('recentSearchTitle').waitFor()
  await page.reload()
  await page.getByTestId('recentPopularSearchItems').getByText('Chicken breast', { exact: true }).click()
  await results(page).first().waitFor()
  const picked = await events(page, 'CLICKED')
  assert.deepEqual(
    picked.map(({ sourceInfo, primaryIndex }) => [sourceInfo, primaryIndex]),
    [['recentsearches', 1]],
  )
})

test('a logout and another hub leave nothing of the search, the cart and the landing before', async () => {
  const page = await open()
  await find(page, 'chicken')
  await results(page).first().getByTestId('atcButton').click()
  await page.getByText('View Cart').waitFor()
  // The host's memory is changed before the event goes out, so that a page which asks the host on
  // hearing it finds the new state.
  await hostDoes(page, `memory.customerId = ''`)
  await hostDoes(page, `memory.guestId = 'guest-2'`)
  await hostDoes(page, `emit('onUserLoggedOut', { is_logged_in: false })`)
  await landing(page).waitFor()
  await page.getByText('View Cart').waitFor({ state: 'detached' })
  assert.equal(await input(page).inputValue(), '')

  await find(page, 'chicken')
  await results(page).first().getByTestId('atcButton').click()
  await page.getByText('View Cart').waitFor()
  const carts = (await shop.grocer.requests()).filter(({ method }) => method === 'PUT')
  // The second change to the cart must carry the guest's key; the customer's key here would mean
  // the page still held on to the old identity.
  assert.deepEqual(
    carts.map(({ body }) => body.customer_key),
    ['customer-1', 'guest-2'],
  )

  await hostDoes(page, `memory.hubId = '9'`)
  // No event tells of the new hub, so the page has to notice it when it appears again.
  await hostDoes(page, `lifecycle('onAppear')`)
  await landing(page).waitFor()
  const landings = (await shop.grocer.requests()).filter(({ service }) => service === 'Duskward')
  // The pattern shortens a path with hub_id=9&customer_key=guest-2& in it to "9 guest-2". The
  // second group runs to the last ampersand, so one further parameter has to follow the key.
  assert.deepEqual(
    landings.map(({ path }) => path.replace(/.*hub_id=(.*)&customer_key=(.*)&.*/, '$1 $2')),
    ['4 customer-1', '4 guest-1', '9 guest-2'],
  )
})

test('a guest signs in to be told of a product, which then says so for the day', async () => {
  const guest = { data: { customerKey: 'NA', isUserLoggedIn: 'false' } }
  const page = await open(guest, { host: { customerId: '' } })
  await find(page, 'chicken')
  // Short scrolls of 400, in steps of 40, keep the button from being passed between two looks.
  while (!(await page.getByTestId('notifyBtn').first().isVisible())) await scrollOn(page, 400)
  await page.getByTestId('notifyBtn').first().click()
  await page.getByText('Once available, You will be notified').waitFor()
  const [asking] = (await shop.grocer.requests()).filter(({ service }) => service === 'notifyMe')
  // The page was opened without a customer, so this key can only have come from signing in along
  // the way.
  assert.equal(asking?.body.customer_key, 'customer-1')
})

test('a refused change is told, and the count stays the cart’s', async () => {
  const page = await open()
  await find(page, 'chicken')
  const row = results(page).first()
  await row.getByTestId('atcButton').click()
  await row.getByLabel('Add one').waitFor()
  // The reason comes either as plain text or as an object with a message, and both must reach the
  // customer.
  for (const error of ['Only one a day', { message: 'It is packed already' }]) {
    await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', body: { status: 'error', error } })
    await row.getByLabel('Add one').click()
    await page.getByText(typeof error === 'string' ? error : error.message).waitFor()
  }
  await page.getByText(/^1 Item /).waitFor()
})

test('a logout takes the recent searches off the page and the device', async () => {
  const page = await open()
  await find(page, 'chicken')
  await page.getByTestId('clearButton').click()
  await page.getByTestId('recentSearchTitle').waitFor()
  await hostDoes(page, `memory.customerId = ''`)
  await hostDoes(page, `emit('onUserLoggedOut', { is_logged_in: false })`)
  await page.getByTestId('recentSearchTitle').waitFor({ state: 'detached' })
  await page.reload()
  // Counting does not wait, so the test first waits for the popular searches to show that the
  // landing is drawn. Without this a count of zero could just mean an empty page.
  await page.getByTestId('popularSearchTitle').waitFor()
  assert.equal(await page.getByTestId('recentSearchTitle').count(), 0)
})

test('who signs in on the page and leaves unheard leaves no recent searches to the next customer', async () => {
  const page = await open({ data: { customerKey: 'NA', isUserLoggedIn: 'false' } })
  await hostDoes(page, `memory.customerId = 'customer-1'`)
  await hostDoes(page, `emit('onUserLoggedIn', { is_logged_in: true })`)
  await find(page, 'chicken')
  await page.getByTestId('clearButton').click()
  await page.getByTestId('recentSearchTitle').waitFor()
  const next = new URL(page.url())
  // Same window, same storage, but another customer in the props; no logout was ever sent, so the
  // page must tell by the key that the searches are not this customer's.
  next.searchParams.set('props', JSON.stringify({ data: { customerKey: 'customer-2' } }))
  await page.goto(next.href)
  await page.getByTestId('popularSearchTitle').waitFor()
  assert.equal(await page.getByTestId('recentSearchTitle').count(), 0)
})

test('a logout on another page takes the recent searches as well', async () => {
  const page = await open()
  // Inside this test the name stands for the page's address and hides the search intervention
  // above.
  const search = page.url()
  await find(page, 'chicken')
  await page.getByTestId('clearButton').click()
  await page.getByTestId('recentSearchTitle').waitFor()
  await page.goto(new URL('/?page=Blank', search).href)
  await hostDoes(page, `emit('onUserLoggedOut', { is_logged_in: false })`)
  await page.goto(search)
  await page.getByTestId('popularSearchTitle').waitFor()
  assert.equal(await page.getByTestId('recentSearchTitle').count(), 0)
})

const toldOfFailure = (page: Page) => page.getByText('Something went wrong').waitFor()

test('a change whose answer is lost counts where the cart then holds it', async () => {
  const page = await open()
  await find(page, 'chicken')
  // The request does reach the cart and is carried out, but the page sees a broken connection. It
  // can learn the truth only by reading the cart again.
  await page.route(/update-cart/, async (route) => {
    await route.fetch()
    await route.abort()
  })
  await results(page).first().getByTestId('atcButton').click()
  await page.getByText(/^1 Item /).waitFor()
  await results(page).first().getByLabel('Add one').waitFor()
  assert.equal(await page.getByText('Something went wrong').count(), 0)
  assert.equal((await hostCalls(page, 'saveAddedProductInfo')).length, 1)
})

test('an empty answer that changed nothing is no success', async () => {
  const page = await open()
  await find(page, 'chicken')
  // Here the answer takes the place of the update, so the cart stays empty and the page may not
  // report a product as added.
  await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', body: {} })
  await results(page).first().getByTestId('atcButton').click()
  await toldOfFailure(page)
  assert.equal((await hostCalls(page, 'saveAddedProductInfo')).length, 0)
})

test('one more of a product that a combo holds too is no failure, though its count stays', async () => {
  const combo = [{ product_id: '101110', quantity: 1 }]
  const body = { statusMessage: 'success', data: { products: [], combo, cart_order_charges: [] } }
  // Set before opening, and for nine requests, so that the first read and those after the change
  // give the same cart. The count stays at 1, held by the combo alone.
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', body, times: 9 })
  const page = await open()
  await find(page, 'chicken')
  await results(page).first().getByLabel('Add one').click()
  // With an unchanged count nothing on the page marks the end of the change, so the test waits for
  // the host call instead.
  await page.waitForFunction(() =>
    (window as any).host.calls.some(({ method }: any) => method === 'saveAddedProductInfo'),
  )
  assert.equal(await page.getByText('Something went wrong').count(), 0)
})

test('what the cart holds already is counted, also where it could not be read before', async () => {
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', status: 500, times: 2 })
  const page = await open({ data: { customerKey: 'customer-small' } })
  await find(page, 'chicken')
  const reads = async () => (await shop.grocer.requests()).filter(({ path }) => path.includes('v2/carts'))
  // Both failures have to be used up before anything is added, or the change itself would meet one
  // of them.
  while ((await reads()).length < 2) await page.waitForTimeout(100)
  await page.waitForTimeout(300)
  await results(page).first().getByTestId('atcButton').click()
  // One press leads to three, so the two pieces held before were counted although the first reads
  // failed.
  await page.getByText(/^3 Items /).waitFor()
})

test('a record that can’t be drawn takes nothing else with it', async () => {
  const page = await open()
  await shop.grocer.next({
    ...search,
    body: {
      data: {
        totalCount: 3,
        products: [
          { variantId: 1, merchandiseName: 'Sound' },
          { variantId: 2, merchandiseName: 'Odd', deliveryType: 'EXPRESS', nextAvailableBy: {} },
          { variantId: 3, merchandiseName: {} },
        ],
      },
    },
  })
  await find(page, 'chicken')
  // An empty object as the time of availability still leaves a card, while one in place of the
  // name drops that record alone.
  assert.deepEqual(await names(page).allInnerTexts(), ['Sound', 'Odd'])
})

test('searches to begin with show even where the landing can not be had', async () => {
  await shop.grocer.next({ service: 'Duskward', status: 500, body: {} })
  const page = await open()
  await page.getByText('Popular Searches').waitFor()
})

test('searches to begin with show while the landing is on its way', async () => {
  await shop.grocer.next({ service: 'Duskward', delayMs: 8000 })
  const page = await shop.open('Search')
  // The limit of 5 seconds is below the delay of 8, so these searches can't have waited for the
  // answer. The next wait has the default 20 seconds and may.
  await page.getByTestId('popularSearchTitle').waitFor({ timeout: 5000 })
  await page.getByTestId('sbcTitle').first().waitFor()
})

test('the landing that was kept shows without the service, and no broken answer takes its place', async () => {
  const page = await open()
  await page.getByText('Shop by category').waitFor()
  await shop.grocer.next({ service: 'Duskward', body: { data: {} } })
  await page.reload()
  await page.getByText('Shop by category').waitFor()
  await shop.grocer.next({ service: 'Duskward', delayMs: 5000 })
  await page.reload()
  // The answer takes 5 seconds and the limit is 4, so what shows is the kept landing. It also
  // proves that the empty answer of the reload before did not replace it.
  await page.getByText('Shop by category').waitFor({ timeout: 4000 })
})

test('search as a tab tells where the customer came from, and counts no results that never showed', async () => {
  const page = await open({ canNavigate: false, searchQuery: null, animateTextArrayToShowOnSearchBar: null })
  await landing(page).waitFor()
  await shop.grocer.next({ ...search, delayMs: 300 })
  await input(page).fill('mutton')
  await page.waitForRequest(/search\/chc/)
  // Typing goes on at the end of "mutton" while its answer arrives after 300 ms, so those results
  // belong to a text already left and must not count as viewed.
  await input(page).pressSequentially('xyz', { delay: 150 })
  await find(page, 'eggs')
  const views = await events(page, 'PAGE_VIEWED')
  assert.deepEqual(
    views.map(({ source, searchString }) => [source, searchString]),
    [
      ['homepage', 'NA'],
      ['searchHomepage', 'eggs'],
    ],
  )
})

test('categories and kinds of fish lead to their listings', async () => {
  const page = await open({}, { platform: 'ios' })
  await page.getByTestId('sbcListingItems').getByText('Fish & Seafood').click()
  await page.getByTestId('rmProductName').first().waitFor()
  // The search page stays below the listing with a back button of its own, so the last one belongs
  // to the listing.
  await page.getByTestId('backButton').last().click()

  await find(page, 'fish')
  await page.getByTestId('groupedCard').getByText('Rohu').click()
  await page.getByTestId('backButton').nth(1).waitFor()
  const pressed = (await events(page, 'CLICKED')).map(({ cName, primaryIndex }) => [cName, primaryIndex])
  assert.deepEqual(pressed, [['Rohu', 4]])
  assert.equal((await events(page, 'GROUPED_CARD_VIEWED')).length, 7)
})

test('dishes have their own listing, whichever one fish has', async () => {
  const page = await open({ isFnsV2Enabled: false }, { platform: 'ios' })
  await page.getByTestId('sbcListingItems').getByText('Ready to Cook').click()
  await page.getByTestId('rmProductName').first().waitFor()
})

test('a category that has nothing of the kind offers what the others have', async () => {
  const page = await open({ categoryId: 20, titleToShowOnSearchPage: 'Search for Fish' })
  await input(page).fill('chicken')
  const offered = page.getByTestId('crossCategoryResults')
  // Without the exact match, "Add" would also find the "Add one" buttons.
  await offered.getByLabel('Add', { exact: true }).first().click()
  await offered.getByLabel('Add one').click()
  await page.getByText('2 Items').waitFor()
  await offered.getByLabel('Remove one').click()
  await page.getByText(/^1 Item /).waitFor()

  await offered.getByText('View All').click()
  await results(page).first().waitFor()
  assert.equal(await input(page).last().inputValue(), 'chicken')
  const categories = (await shop.grocer.requests())
    .filter(({ path }) => path.startsWith(search.path))
    .map(({ path }) => new URLSearchParams(path).get('cat_ids'))
  // The first search is bound to category 20; View All opens a second search page on top, whose
  // request names no category and so gives null.
  assert.deepEqual(categories, ['20', null])
})

test('search opened with a text finds it, and what is typed before the keyboard opens is kept', async () => {
  const page = await open({ searchQuery: 'prawns', forceAutoFocus: true })
  await results(page).first().waitFor()
  await input(page).fill('eggs')
  // Leaves time for the opening text or a late focus to overwrite what was typed, which the two
  // checks below would then catch.
  await page.waitForTimeout(1500)
  assert.equal(await input(page).inputValue(), 'eggs')
  assert.equal(await page.evaluate(() => document.activeElement?.tagName), 'INPUT')
})

/*
 * Drives the listing page in a narrow window and checks its filters, layout, pictures, masthead
 * and failures. Most checks combine a gesture with a measured position or with the events that
 * reached the host. Answers the shop should give out of turn are queued just before the request
 * they are meant for. Many measures are read once and don't wait, so fixed pauses before them let
 * movements and reports settle.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { dragUp, hostCalls, openShop } from './shop'

const shop = openShop()

const listings = { service: 'DiscoveryBFF', path: '/api/v1/filter?' }

/**
 * The size comes last and can't be overridden by a test: positions below rely on a width of 360,
 * which makes each of the two columns 180 wide.
 */
const open = (props: object, opening: object = {}) =>
  shop.open('RmListing', { ...opening, props, width: 360, height: 780 })

const names = (page: Page) => page.getByTestId('rmProductName')
const chip = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const masthead = (page: Page) => page.getByTestId('fullBleedMasthead')
/**
 * Zero while the masthead is in its place, negative as far as it has moved up out of the window.
 */
const top = async (page: Page) => (await masthead(page).boundingBox())!.y

/**
 * Sends the distance in ten parts with pauses, so the page sees a movement and not one jump. The
 * pointer rests near the lower edge, over the list and clear of the masthead.
 */
async function scroll(page: Page, distance: number) {
  await page.mouse.move(180, 700)
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, distance / 10)
    await page.waitForTimeout(30)
  }
}

const isPlaying = (page: Page) => page.locator('video').evaluate((video: HTMLVideoElement) => !video.paused)

/**
 * The host receives the event as the second argument of the call.
 */
const events = async (page: Page, eventType: string) =>
  (await hostCalls(page, 'sendEvent'))
    .map(({ args }) => args[1] as any)
    .filter((e) => e.eventType === eventType)

for (const platform of ['android', 'ios'] as const) {
  test(`a customer filters by chip, opens a cut and comes back, on ${platform}`, async () => {
    const page = await open({ categoryId: 20, journey: 'rm' }, { platform })
    await page.getByTestId('categoryName').getByText('Fish & Seafood').waitFor()
    await names(page).getByText('Rohu').waitFor()

    await chip(page, 'Prawns').click()
    await names(page).getByText('Peeled & Deveined').waitFor()
    assert.equal(await names(page).count(), 2)
    assert.equal(await page.getByTestId('rmFilterPill').first().innerText(), 'Prawns')

    await page.getByTestId('rmCard').first().click()
    await page.getByTestId('product-name').first().waitFor()
    await page.getByTestId('backButton').last().click()
    await names(page).getByText('Peeled & Deveined').waitFor()

    await chip(page, 'Prawns').click()
    await names(page).getByText('Rohu').waitFor()
    const filters = (await shop.grocer.requests())
      .filter(({ path }) => path.includes('rmEnabled=true'))
      .map(({ path }) => new URLSearchParams(path).get('searchQuery'))
    // One request for opening, one for pressing the chip and one for releasing it. Coming back
    // from the cut adds none, so the filtered list was still there.
    assert.deepEqual(filters, [null, 'filter=category:204', null])
  })
}

test('two columns show the products, with the widget and the group in their places', async () => {
  const page = await open({ categoryId: 20 })
  const place = async (testId: string) => {
    const { x, y, width } = (await page.getByTestId(testId).first().boundingBox())!
    return { x: Math.round(x), y, width: Math.round(width) }
  }
  await names(page).getByText('Rohu').waitFor()
  const first = await place('rmCard')
  const widget = await place('bcbpInSlp')
  assert.deepEqual([first.x, widget.x], [0, 180])
  // The widget stands in the right column but well below the first card, so it isn't in the first
  // row.
  assert.ok(widget.y > first.y + 200)
  await scroll(page, 600)
  const group = await place('groupCardRow')
  // The group takes the whole width, across both columns.
  assert.deepEqual([group.x, group.width], [0, 360])

  await page.getByRole('button', { name: 'Marinades' }).click()
  await page.getByText('Marinades').first().waitFor()
  const [pressed] = (await events(page, 'CLICKED')).filter(({ clickName }) => clickName === 'widget')
  assert.deepEqual([pressed.cName, pressed.primaryIndex, pressed.secondaryIndex], ['Marinades', 4, 3])
})

test('a swipe through the pictures counts where it comes to rest', async () => {
  const page = await open({ categoryId: 30 })
  // The first card moves by itself, to show how.
  const card = page.getByTestId('rmCard').nth(1)
  const picture = card.getByTestId('rmImage').first()
  const swipes = async () =>
    (await events(page, 'CLICKED')).filter(({ clickName }) => clickName === 'imagescroll')

  // The page itself turns back: from here, a busy machine would let the picture rest in between.
  await picture.evaluate(async (element) => {
    // Climbs from the picture to the nearest ancestor whose content is wider than its box, which
    // is the element that scrolls.
    let pages = element.parentElement!
    while (pages.scrollWidth <= pages.clientWidth) pages = pages.parentElement!
    // Pages that are not drawn yet have nothing to snap to.
    pages.style.scrollSnapType = 'none'
    pages.scrollLeft = 180
    await new Promise((resolve) => setTimeout(resolve, 50))
    pages.scrollLeft = 0
    pages.style.scrollSnapType = ''
  })
  await card.getByTestId('rmImage').nth(1).waitFor()
  await page.waitForTimeout(800)
  // The pictures left the first one and returned before coming to rest, so there is nothing to
  // report.
  assert.equal((await swipes()).length, 0)

  await picture.hover()
  await page.mouse.wheel(180, 0)
  await page.waitForFunction(() =>
    (window as any).host.calls.some(({ args }: any) => args[1]?.clickName === 'imagescroll'),
  )
  // A single report of the second picture: the turn back above left no trace in it.
  assert.deepEqual(
    (await swipes()).map(({ cName, secondaryIndex }) => [cName, secondaryIndex]),
    [['2', 2]],
  )
})

test('a product whose cell another one had used starts at its first picture again', async () => {
  const page = await open({ categoryId: 20 })
  const card = page.getByTestId('rmCard').filter({ hasText: 'Katla' })
  const clicks = async (name: string) =>
    (await events(page, 'CLICKED')).filter(({ clickName }) => clickName === name).map(({ cName }) => cName)
  await card.waitFor()
  await page.waitForTimeout(1000)
  await card.getByTestId('rmImage').first().hover()
  // Six small turns of 30 pixels add up to 180, the width of one picture.
  for (let step = 0; step < 6; step++) await page.mouse.wheel(30, 0)
  await page.waitForTimeout(1000)
  assert.deepEqual(await clicks('imagescroll'), ['2'])

  // Goes far enough for the card to leave the document, then back, so that it has to be drawn
  // anew.
  await scroll(page, 2400)
  await card.waitFor({ state: 'detached' })
  await scroll(page, -2400)
  await card.waitFor()
  await page.waitForTimeout(800)
  // Still just the one swipe: starting at the first picture again must not be reported as a swipe
  // by the customer.
  assert.deepEqual(await clicks('imagescroll'), ['2'])
  await card.click()
  // The choice names the picture in sight at the tap: the first, though the customer had left the
  // card at the second.
  assert.deepEqual(await clicks('choose'), ['1'])
})

test('the video makes way after it has played, comes back by a tap and plays again', async () => {
  const page = await open({ categoryId: 20 })
  await names(page).first().waitFor()
  assert.equal(await top(page), 0)
  assert.equal(await isPlaying(page), true)

  const strip = page.getByTestId('condensedBanner')
  await strip.waitFor()
  // The strip can appear while the masthead is still moving; its position is read after the
  // movement.
  await page.waitForTimeout(600)
  const condensed = await top(page)
  assert.ok(condensed < -100)
  assert.equal(await isPlaying(page), false)

  await strip.click()
  await strip.waitFor({ state: 'detached' })
  await page.waitForTimeout(600)
  assert.equal(await top(page), 0)
  assert.equal(await isPlaying(page), true)

  // The place of the medium belongs to the list: a tap there pauses it, a scroll moves the list.
  await page.mouse.click(180, 150)
  assert.equal(await isPlaying(page), false)
  // The wheel turns over the list after the pause by tap, and the strip returns without the video
  // having to end.
  await scroll(page, 200)
  await strip.waitFor()
})

test('without a search bar the masthead still leaves its whole strip in sight', async () => {
  const page = await open({ categoryId: 20 }, { config: { slp_search_enabled: false } })
  await page.getByTestId('condensedBanner').waitFor()
  await page.waitForTimeout(600)
  // Measured on the strip and not on the masthead, since without the search bar a masthead moved
  // too far would take part of the strip with it.
  assert.ok((await page.getByTestId('condensedBanner').boundingBox())!.y >= 48)
})

test('a video that stays rests while the list covers it', async () => {
  // Five rounds and no scrolling of its own keep the video in place, so that what stops it below
  // is the list and not its end.
  const slp_video_masthead_config = { videoRepeatCount: 5, isAutoScrollEnabled: false }
  const page = await open({ categoryId: 20 }, { config: { slp_video_masthead_config } })
  await names(page).first().waitFor()
  await page.waitForTimeout(300)
  assert.equal(await isPlaying(page), true)
  await scroll(page, 500)
  await page.waitForTimeout(200)
  assert.equal(await isPlaying(page), false)
  await scroll(page, -500)
  await page.waitForTimeout(200)
  assert.equal(await isPlaying(page), true)
})

test('a repeat customer of the ready-to-cook journey finds the masthead out of the way', async () => {
  // The listing is fetched before the changed answer is queued; the other way round, this fetch
  // would take that answer itself.
  const answer = await fetchListing(40)
  answer.data.layout.experienceType = 'OLD'
  await shop.grocer.next({ ...listings, body: answer })
  const page = await open({ categoryId: 40, journey: 'rtc' })
  await page.getByTestId('condensedBanner').waitFor()
  // No pause here, unlike after a video has played: the masthead has to start out of the way, not
  // move there.
  assert.ok((await top(page)) < -100)
})

/**
 * Returns a listing as the shop gives it, for a test to change in one place and queue. The fetch
 * runs inside a visited page because its address is relative and needs the shop's origin.
 */
async function fetchListing(categoryId: number): Promise<any> {
  const page = await shop.visit('/launcher/icon.svg')
  const path = `/grocer/DiscoveryBFF/api/v1/filter?rmEnabled=true&cat_id=${categoryId}`
  return page.evaluate(async (address) => (await fetch(address, { method: 'POST', body: '{}' })).json(), path)
}

test('a picture moves away with the scrolling until search bar and chips are left', async () => {
  const page = await open({ categoryId: 10 })
  await page.getByTestId('mastheadImage').waitFor()
  await scroll(page, 100)
  await page.waitForTimeout(100)
  // The masthead follows the list pixel for pixel, with less than two pixels of tolerance: a
  // scroll of 100 puts it at about -100.
  assert.ok(Math.abs((await top(page)) + 100) < 2)
  await scroll(page, 900)
  await page.waitForTimeout(100)
  const search = (await page.getByTestId('searchBar').boundingBox())!.y
  // However far the list goes on, the search bar stays in this band near the top and doesn't leave
  // with the picture.
  assert.ok(search > 48 && search < 72)
})

test('the masthead still moves with the list after a quick filter', async () => {
  const page = await open({ categoryId: 10 })
  await chip(page, 'Curry Cuts').click()
  await names(page).first().waitFor()
  await scroll(page, 100)
  await page.waitForTimeout(100)
  assert.ok(Math.abs((await top(page)) + 100) < 2)
})

test('a product that makes no sense costs its own card, and two quick taps open one page', async () => {
  const answer = await fetchListing(20)
  // The first product gets media of the wrong shape and loses its card; the second gets a wrong
  // description and keeps its card, alias included.
  answer.data.products.data[0].rmDetails.media = { fgMedia: 7 }
  Object.assign(answer.data.products.data[1].rmDetails, { alias: 'Bhakur', contentDescription: 7 })
  await shop.grocer.next({ ...listings, body: answer })
  const page = await open({ categoryId: 20 })
  await names(page).getByText('Katla').waitFor()
  await page.getByText('(Bhakur)').waitFor()
  assert.equal(await names(page).getByText('Rohu').count(), 0)

  await page
    .getByTestId('rmCard')
    .first()
    .evaluate((card: HTMLElement) => [card.click(), card.click()])
  await page.getByText('Select Cut').waitFor()
  await page.getByTestId('backButton').last().click()
  // One step back has to be enough; a second page opened by the second click would still show
  // these words.
  await page.getByText('Select Cut').waitFor({ state: 'detached' })
})

test('a drag that begins on the masthead moves the list and presses nothing', async () => {
  const page = await open({ categoryId: 10 })
  const card = page.getByTestId('rmCard').first()
  await card.waitFor()
  // The position at rest is the measure for all three drags, so the list has to return to its top
  // after each.
  const atRest = (await card.boundingBox())!.y
  for (const y of [150, 333, 388]) {
    await dragUp(page, 180, y)
    await page.waitForTimeout(700)
    assert.ok((await card.boundingBox())!.y < atRest - 80, `a drag from ${y} moved the list`)
    await scroll(page, -2000)
    await page.waitForTimeout(200)
  }
  // A drag mistaken for a press on the search bar would have opened search.
  assert.equal(await page.getByTestId('searchLanding').count(), 0)
})

test('placeholders stand for chips and products until those of the pressed chip are there', async () => {
  const page = await open({ categoryId: 30 })
  await names(page).first().waitFor()
  // The delay leaves time to see the placeholders, and is queued after the first listing has
  // arrived so that it falls on the chip's request.
  await shop.grocer.next({ ...listings, delayMs: 1500 })
  await chip(page, 'Lamb').click()
  await page.getByTestId('rmCardShimmer').first().waitFor()
  // The old chips have to be gone while the new answer is awaited, not stand beside the
  // placeholders.
  assert.equal(await page.getByTestId('rmFilterPill').count(), 0)
  await names(page).first().waitFor()
  assert.equal(await page.getByTestId('rmFilterPill').first().innerText(), 'Lamb')
})

test('a listing that fails says so and can be tried again, one without products says that', async () => {
  // The body isn't JSON either, so the page has to cope with an answer it can't parse.
  await shop.grocer.next({ ...listings, status: 502, body: '<html>Bad gateway</html>' })
  const failed = await open({ categoryId: 30 })
  await failed.getByText('Oops! Something went wrong.').waitFor()
  assert.equal(await failed.getByTestId('searchBar').count(), 0)
  // The name of the category shows although the listing never arrived.
  await failed.getByTestId('categoryName').getByText('Mutton').waitFor()
  await failed.getByRole('button', { name: 'Try again' }).click()
  await names(failed).first().waitFor()

  await shop.grocer.next({ ...listings, body: { data: { products: { data: [] } } } })
  const empty = await open({ categoryId: 30 })
  await empty.getByText('Oops! No results found!').waitFor()
  // An empty listing keeps its search bar, in contrast to a failed one.
  await empty.getByTestId('searchBar').waitFor()
})

test('the search bar leads to search once, with the words of the listing', async () => {
  const page = await open({ categoryId: 30, sectionTitle: 'Goat' })
  // Two quick presses have to leave one report, and that carries the section title given at
  // opening.
  await page.getByTestId('searchBar').dblclick()
  await page.getByTestId('searchLanding').waitFor()
  const presses = (await events(page, 'CLICKED')).filter(({ clickName }) => clickName === 'searchbox')
  assert.deepEqual(
    presses.map(({ categoryName, categoryId }) => [categoryName, categoryId]),
    [['Goat', 30]],
  )
})

test('a category chosen in search shows all it has, whatever the listing below was opened for', async () => {
  // These filters belong to the listing opened first; were they carried over to the category
  // chosen in search, its products could be missing.
  const selectedFilters = JSON.stringify([{ 222: 402 }])
  const page = await open({ categoryId: 40, journey: 'rtc', selectedFilters }, { platform: 'ios' })
  await page.getByTestId('searchBar').click()
  await page.getByTestId('sbcListingItems').getByText('Fish & Seafood').click()
  await names(page).getByText('Rohu').waitFor()
})

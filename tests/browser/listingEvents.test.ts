/*
 * Drives the listing and category pages in a browser and compares the events they send to the host
 * app, field by field, with tables of what each use should report. Each row of a journey acts on
 * the page, waits, and then compares only the events that have come in since the row before, so
 * rows rely on the screen their predecessors left. Raw calls are first reduced to the fields that
 * differ from a shared set, which keeps the tables short. The remaining tests cover what hangs on
 * scrolling and time: when a product counts as seen, when it counts again, and which category an
 * add belongs to.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { version } from '../../package.json'
import { hostCalls, openShop } from './shop'

const shop = openShop()

type Fields = Record<string, unknown>

/** What every event carries of the launch. The table leaves it out where an event doesn't change it. */
const common: Fields = {
  pageInfo: '',
  experimentName: '',
  variantName: '',
  locationType: '',
  experimentation: '',
  source: 'homepage',
  sourceInfo: 'NA',
  serviceable: true,
  cartId: 'cart-1',
  stateName: 'Karnataka',
  locality: 'Indiranagar',
  attr3: version,
}

/**
 * Turns one host call into a row that can be compared with the tables. The name passed beside the
 * payload must equal the eventName inside it, the time is dropped because it differs on each run,
 * and fields that hold the common value are left out. A source of 'homepage' thus disappears,
 * while 'listingpage' stays and has to be listed.
 */
function ownFields([name, { eventTime: _, eventName, context, ...record }]: [string, Fields]) {
  assert.equal(name, eventName)
  // The context travels as a JSON string. Its transaction id is checked here and removed, so a
  // context with nothing else in it leaves no context field in the row at all.
  const { sharedTransactionId, ...details } = JSON.parse(String(context))
  assert.equal(sharedTransactionId, 'NA')
  const own = Object.entries(record).filter(([field, value]) => common[field] !== value)
  return {
    eventName,
    ...Object.fromEntries(own),
    ...(Object.keys(details).length > 0 && { context: details }),
  }
}

/**
 * Reads the whole log of the page again on every call, so callers that want only the new events
 * have to slice it themselves.
 */
async function events(page: Page): Promise<Fields[]> {
  const calls = await hostCalls(page, 'sendEvent')
  return calls.map(({ args }) => ownFields(args as [string, Fields]))
}

const listing = { pageName: 'listingpage', bucketId: 'plp| RN' }
const chicken = { categoryId: 10, categoryName: 'Chicken' }
const fromChicken = { source: 'listingpage', sourceInfo: '10' }
/**
 * The comparison is strict in both directions: a field missing from the table fails just like a
 * wrong value. That is why spellings that differ only in case, such as clickname and clickName,
 * are both listed where the event carries both.
 */
const click = { eventType: 'CLICKED', ...listing, secondaryIndex: 0 }
const filterClick = { ...click, ...fromChicken, ...chicken, sourceType: 'click', clickType: 'button' }
const applied = { ...filterClick, clickname: 'filter applied', clickName: 'filter applied' }
const viewed = {
  ...listing,
  eventType: 'PAGE_VIEWED',
  sourceType: 'click',
  clickName: 'L1cat',
  clickType: 'widget',
}
const curryCut = { productId: '101110', productName: 'Chicken Curry Cut (Small Pieces)' }
const price = { regular_price: 170, price_id: 'price-101110', price_label: 'NA', price_subtext: 'NA' }
/**
 * The applied filters are keyed by the filter's id, and each entry repeats that id beside the
 * chosen sub-ids: here filter 2 with its choice 200.
 */
const onOffer = { 2: { id: 2, sub_id: [200] } }

/**
 * The name becomes the assertion message, and the reported events must match in number and order
 * as well as in content.
 */
type Step = [name: string, act: (page: Page) => Promise<unknown>, reported: Fields[]]

/**
 * The order of these steps matters. The click that applies a filter still reports the filters from
 * before it, so the chip shows an empty filterapplied and only the sheet opened next shows
 * onOffer. Clearing reports onOffer for the same reason: it names what was in force when it was
 * tapped.
 */
const inListing: Step[] = [
  [
    'the page opens',
    (page) => page.getByTestId('productCard').first().waitFor(),
    [{ ...viewed, ...chicken, productId: '10', productName: 'Chicken', subCategoryId: '-1' }],
  ],
  [
    'search',
    (page) => page.getByTestId('searchIcon').click(),
    [
      {
        ...click,
        ...chicken,
        clickName: 'searchIcon',
        clickType: 'button',
        clicktype: 'Widget',
        source: 'listingpage',
      },
    ],
  ],
  [
    'a filter chip',
    (page) => page.getByText('On offer').click(),
    [
      { ...applied, cName: 'On offer', context: { filterapplied: {} } },
      { ...applied, productId: '10', productName: 'Chicken', context: { filterapplied: {} } },
    ],
  ],
  [
    'the filter sheet',
    (page) => page.getByTestId('filter').click(),
    [{ ...filterClick, clickname: 'filter', clickName: 'filter', context: { filterapplied: onOffer } }],
  ],
  [
    'clear filters',
    (page) => page.getByText('Clear filters').click(),
    [{ ...applied, productId: '10', productName: 'Chicken', context: { filterapplied: onOffer } }],
  ],
  [
    'add, and the sheet of add-ons',
    (page) => page.getByTestId('addToCart').first().click(),
    [
      {
        ...click,
        ...chicken,
        ...curryCut,
        ...fromChicken,
        clickType: 'clicked',
        clickName: 'addtocart',
        variantName: curryCut.productName,
        itemQuantity: 1,
        context: price,
      },
      {
        ...listing,
        ...chicken,
        ...curryCut,
        ...fromChicken,
        eventType: 'POPUP_OPENED',
        clickName: 'addon',
      },
    ],
  ],
  [
    'closing the sheet',
    (page) => page.getByTestId('sheetClose').click(),
    [
      {
        ...listing,
        ...chicken,
        ...curryCut,
        ...fromChicken,
        eventType: 'POPUP_CLOSED',
        clickName: 'addon',
        secondaryIndex: 0,
      },
    ],
  ],
  [
    'a sub-category with parts of its own',
    (page) => page.getByText('Curry Cuts').click(),
    [
      {
        ...click,
        clickname: 'Curry Cuts',
        categoryName: 'Curry Cuts',
        clicktype: 'Widget',
        categoryid: 101,
        categoryId: 101,
        clickName: 'L1cat',
        subCategory: { name: 'Curry Cuts', image: '/grocer/-/pictures/chunks/category-101.svg', id: 101 },
        isSelected: false,
        isL1Category: false,
      },
      {
        ...viewed,
        categoryId: 101,
        categoryName: 'Curry Cuts',
        productId: '101',
        productName: 'Curry Cuts',
        subCategoryId: '-1',
      },
    ],
  ],
]

const fish = { categoryId: 20, categoryName: 'Fish & Seafood' }
const rohu = { productId: '201110', productName: 'Rohu Bengali Cut' }

/**
 * The campaign handed in through eventProps has to appear on the page view and on the click, but
 * not on the masthead event, which also sets its own source, an empty sourceInfo and a categoryId
 * of -1.
 */
const inMastheadListing: Step[] = [
  [
    'the page opens',
    (page) => page.getByTestId('vlpHeaderImage').waitFor(),
    [
      {
        ...viewed,
        ...fish,
        productId: '20',
        productName: 'Fish & Seafood',
        subCategoryId: '-1',
        campaign: 'monsoon',
      },
      {
        eventType: 'MASTHEAD_VIEWED',
        pageName: 'listingpage',
        source: 'listingpage',
        sourceType: 'impression',
        pageInfo: 'Rohu',
        categoryId: -1,
        categoryName: '',
        primaryIndex: 0,
        SecondaryIndex: 1,
        sourceInfo: '',
        context: {
          copy1: 'Rohu',
          copy2: 'Rui/Kannadi Kendai/Rahu',
          copy3: 'Starting at ₹421 /kg',
          imagecount: 1,
        },
      },
    ],
  ],
  [
    'notify me',
    (page) => page.getByText('Notify').first().click(),
    [{ ...click, ...fish, ...rohu, clickName: 'notifyme', clickType: 'button', campaign: 'monsoon' }],
  ],
]

const categoriesPage = { pageName: 'allcategoriespage' }

/**
 * Neither of these events carries a bucketId, so the expectations build on the page name alone and
 * not on the listing's shared fields.
 */
const inCategories: Step[] = [
  [
    'the page opens',
    (page) => page.getByText('Chicken').first().waitFor(),
    [{ ...categoriesPage, eventType: 'PAGE_VIEWED' }],
  ],
  [
    'a category',
    (page) => page.getByText('Chicken').first().click(),
    [
      {
        ...categoriesPage,
        ...chicken,
        eventType: 'CLICKED',
        source: 'allcategoriespage',
        clickName: 'widget',
        sourceInfo: '10',
        pageInfo: 'Chicken',
        primaryIndex: 0,
      },
    ],
  ],
]

const journeys: [page: string, props: object, steps: Step[]][] = [
  ['ProductListing', { categoryId: 10, eventProps: null }, inListing],
  [
    'ProductListing',
    { categoryId: 20, productId: '2011', eventProps: { campaign: 'monsoon' } },
    inMastheadListing,
  ],
  ['AllCategoriesPage', {}, inCategories],
]

/** These depend on how much fits on the screen and have a test of their own. */
const impressions = ['PRODUCT_CARD_VIEWED', 'WIDGET_VIEWED']

// Two platforms times three journeys make six tests, each with a page of its own.
for (const platform of ['android', 'ios'] as const) {
  for (const [pageName, props, journey] of journeys) {
    test(`${pageName} ${JSON.stringify(props)} reports each use once and with its fields on ${platform}`, async () => {
      const page = await shop.open(pageName, { platform, props })
      // The platform is part of the event name: 'ios' gives CLICK_STREAM_USER_EVENTS_IOS.
      // Impressions of products go out under another name.
      const eventName = `CLICK_STREAM_USER_EVENTS_${platform.toUpperCase()}`
      // Counts the events that earlier steps have already compared. If the page view was one
      // event, the next step starts its comparison at index 1.
      let read = 0
      for (const [use, act, reported] of journey) {
        await act(page)
        // Leaves time for a late or doubled event to arrive. Without the pause a second report of
        // the same tap would be blamed on the next step.
        await page.waitForTimeout(900)
        // Impressions are removed before slicing, so that the index in read counts the same kind
        // of events every time, however many cards happened to be seen.
        const sent = (await events(page)).filter(({ eventType }) => !impressions.includes(String(eventType)))
        assert.deepEqual(
          sent.slice(read),
          reported.map((fields) => ({ eventName, ...fields })),
          use,
        )
        read = sent.length
      }
    })
  }
}

test('a product is reported each time it has been in view for a second', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10, eventProps: null } })
  const seen = async () => (await events(page)).filter(({ productId }) => productId === curryCut.productId)
  await page.getByTestId('productCard').first().waitFor()
  await page.waitForTimeout(1500)

  const [first, ...others] = await seen()
  // The context lists all the filters on offer, so that list is taken out and compared by name
  // only, while the rest must equal the price fields exactly.
  const { filterapplied, ...context } = first?.context as { filterapplied: { name: string }[] }
  // After a second and a half in view there is a single report: staying in view doesn't count
  // again.
  assert.deepEqual(others, [])
  assert.deepEqual(
    { ...first, context },
    {
      eventName: 'PRODUCT_IMPRESSION_MADE_ANDROID',
      eventType: 'PRODUCT_CARD_VIEWED',
      ...listing,
      ...chicken,
      ...curryCut,
      secondaryIndex: 0,
      primaryIndex: 0,
      impressionSource: 'listingpage',
      impressionSourceInfo: '10',
      deliverySlot: 'Today in 30 mins',
      context: price,
    },
  )
  assert.deepEqual(
    filterapplied.map(({ name }) => name),
    ['Price', 'Offers', 'Delivery', 'Pack size', 'Cut'],
  )

  // Wheel events go to whatever lies under the pointer, so it has to rest on the list before
  // scrolling.
  await page.mouse.move(180, 600)
  await page.mouse.wheel(0, 1500)
  await page.waitForTimeout(300)
  await page.mouse.wheel(0, -1500)
  // Half a second after coming back is too short to count, so the number stays at 1. The further
  // 800 ms bring the time in view to about 1.3 seconds, and the second report is due.
  await page.waitForTimeout(500)
  assert.equal((await seen()).length, 1)
  await page.waitForTimeout(800)
  assert.equal((await seen()).length, 2)
})

test('the products of a group are reported once the group itself is in view', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10, eventProps: null } })
  const seen = async () => (await events(page)).filter(({ productId }) => productId === '101130')
  await page.getByTestId('itemGroupTitle').first().waitFor()
  await page.waitForTimeout(1500)
  // The group lies further down, so none of its products may be reported, however long the page
  // has been open.
  assert.deepEqual(await seen(), [])

  await page.getByTestId('itemGroupTitle').first().scrollIntoViewIfNeeded()
  await page.mouse.move(180, 600)
  // Bringing the title into view can leave the products below the edge, so the list is moved
  // another 400 pixels.
  await page.mouse.wheel(0, 400)
  await page.waitForTimeout(1500)
  // The same product is reported at two positions, 0 and 2. Sorting makes the check independent of
  // which report came first.
  assert.deepEqual((await seen()).map(({ primaryIndex }) => primaryIndex).sort(), [0, 2])
})

test('the products of a strip are not reported again before it comes back into view', async () => {
  const page = await shop.open('ProductListing', {
    props: { categoryId: 101, apiParams: { viewType: 'CONDENSED' }, eventProps: null },
  })
  const seen = async () =>
    (await events(page)).filter(({ productName }) => /Masala/.test(String(productName)))
  await page.getByTestId('compactProductTile').first().getByTestId('addToCart').click()
  await page.getByTestId('addon-product-container').first().waitFor()
  await page.waitForTimeout(1500)
  // How many products of the strip fit on the screen isn't fixed, so the number is taken as a base
  // and later expected to double.
  const first = (await seen()).length
  assert.ok(first > 0)

  const scroll = async (distance: number) => {
    await page.mouse.wheel(0, distance)
    await page.waitForTimeout(300)
  }
  await page.mouse.move(180, 600)
  // Moves 4800 pixels down in four turns, far enough for the strip to leave the screen.
  for (let step = 0; step < 4; step += 1) await scroll(1200)
  const strip = page.getByTestId('addon-container-header')
  // Goes back in small steps and stops as soon as the strip's header is in the document again.
  // Being rendered is not yet being in view, and this is the state in which nothing may be
  // reported.
  while ((await strip.count()) === 0) await scroll(-200)
  await page.waitForTimeout(1300)
  assert.equal((await seen()).length, first)

  await strip.scrollIntoViewIfNeeded()
  await page.waitForTimeout(1500)
  assert.equal((await seen()).length, 2 * first)
})

test('an add counts for its own category again after a look at another one by way of search', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 }, follows: true })
  // Looks only at visible elements, because a screen further back can still be in the document
  // with the same test ids.
  const inSight = (testId: string) => page.getByTestId(testId).filter({ visible: true })
  const goBack = async () => {
    await inSight('backButton').last().click()
    await page.waitForTimeout(500)
  }
  await page.getByTestId('searchIcon').click()
  await inSight('sbcListingItems').filter({ hasText: 'Mutton' }).first().click()
  await inSight('productTitle').filter({ hasText: 'Goat' }).first().waitFor()
  await goBack()
  // The first step back leaves Mutton for the search, the second leaves the search for the Chicken
  // listing where the customer began.
  await goBack()
  await inSight('addToCart').first().click()
  await page.getByText('1 Item').filter({ visible: true }).waitFor()
  // Takes the payloads as they were sent, since only the category of the add matters here and not
  // the reduced row.
  const sent = (await hostCalls(page, 'sendEvent')).map(({ args }) => args[1] as Fields)
  assert.equal(sent.find(({ clickName }) => clickName === 'addtocart')?.categoryName, 'Chicken')
})

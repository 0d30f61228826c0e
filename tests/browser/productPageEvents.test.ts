/*
 * Checks the events that the product page sends to the event service. The helpers build the
 * expected records, and a table lists the steps of one visit with the events each should cause.
 * The main test runs the steps in order on a single page and compares just the events that are new
 * since the step before, so the steps depend on each other and on their order. Before comparing,
 * the received records lose their shared fields and the values that stand for none.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openShop } from './shop'

const shop = openShop()

type Fields = Record<string, any>

/** What every event has, of the page or of the host. The table leaves it out. */
const common = [
  ...['pageName', 'screenName', 'screenInfo', 'transactionId', 'eventType', 'eventTime', 'scmVersion'],
  ...['app', 'device', 'location', 'user', 'backTransformationMetadata'],
]

/**
 * Zero counts as said, so { quantity: 0, rfcSuccess: false } keeps its quantity and loses the
 * flag.
 */
const isSaid = (value: unknown) => !['NA', -1, false].includes(value as string) && !Array.isArray(value)

/** The record without the values that stand for none. */
const saidIn = (record: Fields): Fields =>
  Object.fromEntries(
    Object.entries(record)
      .map(([name, value]) => [name, value && typeof value === 'object' ? saidIn(value) : value])
      .filter(([name, value]) => {
        // The shared names are left out at every depth, not just at the top of the record.
        if (common.includes(name)) return false
        return typeof value === 'object' ? Object.keys(value).length > 0 : isSaid(value)
      }),
  )

/**
 * Returns all events so far in the order received, and on the way checks the shared fields that
 * the comparison leaves out.
 */
async function events(): Promise<Fields[]> {
  const records = (await shop.grocer.requests()).filter(({ service }) => service === 'EventBus')
  return records.map(({ body }) => {
    assert.equal(body.pageName, 'Productpage')
    // The view of the page itself is exempt from the check of screen and product.
    if (body.eventName !== 'PAGE_VIEWED') {
      assert.deepEqual([body.screenName, body.screenInfo.productId], ['Fns_PDP', '201130'])
    }
    return saidIn(body)
  })
}

const rohu = { productId: '201130', productName: 'Rohu Steaks' }
const delivery = { availability: 'Today in 30 mins', deliveryType: 'EXPRESS' }
const rohuPriced = { ...rohu, price: 271, discountedPrice: 271, ...delivery }
const curryCut = {
  productId: '201120',
  productName: 'Rohu Curry Cut, No Head',
  price: 202,
  discountedPrice: 202,
  ...delivery,
}

const widgetSeen = (widgetId: string, widgetName: string, verticalPosition: number, product?: Fields) => ({
  eventName: 'IMPRESSIONS',
  impressionType: 'Impression',
  path: `type:widget-id:${widgetId}||type:NA-id:NA`,
  targetContainerType: 'widget',
  targetContainerId: widgetId,
  primaryPosition: { verticalPosition },
  widget: { widgetName, widgetId },
  ...(product && { product }),
})

/**
 * The product goes in last and flat, next to the event's own fields, and its id appears in the
 * path too. Position 4 and widget 15 are those of the rail, as in its own impression.
 */
const onCard = (horizontalPosition: number, product: Fields) => ({
  path: `type:product_card-id:${product.productId}||type:widget-id:15||type:NA-id:NA`,
  targetContainerType: 'product_card',
  targetContainerId: product.productId,
  primaryPosition: { horizontalPosition },
  secondaryPosition: { verticalPosition: 4 },
  ...product,
})
const cardSeen = { eventName: 'PRODUCT_IMPRESSIONS', impressionType: 'Impression' }
const cardStep = { eventName: 'PRODUCT_INTERACTIONS', interactionType: 'click' }

/** Each step in the bar is told twice, in the words of widgets and in those of products. */
const barStep = (interactionName: string, step: Fields) => {
  const told = {
    interactionName,
    interactionType: 'click',
    path: 'type:widget-id:NA||type:NA-id:NA||type:NA-id:NA',
    targetContainerType: 'widget',
  }
  const product = { ...rohuPriced, productInteractionType: interactionName, ...step }
  return [
    { eventName: 'INTERACTIONS', ...told, product },
    { eventName: 'PRODUCT_INTERACTIONS', ...told, ...product },
  ]
}

const pressIn = (testID: string, name: string) => (page: Page) =>
  page.getByTestId(testID).getByRole('button', { name, exact: true }).first().click()

/**
 * Queues the refusal at the moment of the press and not when the table is built; otherwise an
 * earlier step would use it up.
 */
const refused = (press: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', body: { error: 'Not this one' } })
  await press(page)
}

async function scroll(page: Page, distance: number) {
  await page.getByTestId('recommendedRail').waitFor()
  // The wheel acts on what lies under the pointer, so the pointer first goes to a spot over the
  // page.
  await page.mouse.move(100, 300)
  await page.mouse.wheel(0, distance)
}

/**
 * The quantities follow from the order. The add gives 1; the refused add reports 2, the count
 * asked for, without a success flag, and falls back to 1; the add without an answer reports
 * nothing; so the removal reports 0. Moving or dropping a step changes what the later ones report.
 */
const steps: [name: string, act: (page: Page) => Promise<unknown>, reported: Fields[]][] = [
  [
    'the page opens',
    (page) => page.getByTestId('pricingBar').waitFor(),
    [
      { eventName: 'PAGE_VIEWED' },
      {
        eventName: 'SCREEN_VIEWED',
        viewType: 'visit',
        referrerScreenName: 'homepage',
        product: { ...rohuPriced, variantName: 'Rohu Steaks, 480 g', productInteractionType: 'ATC' },
      },
      widgetSeen('11', 'FnsPdpMasthead', 0, { ...rohu, productInteractionType: 'ATC' }),
      widgetSeen('12', 'InfoSection', 1, rohu),
    ],
  ],
  [
    'the middle comes into sight',
    (page) => scroll(page, 250),
    [widgetSeen('13', 'SourceSection', 2, rohu), widgetSeen('14', 'NutriValueSection', 3, rohu)],
  ],
  [
    'the end comes into sight',
    (page) => scroll(page, 3000),
    [
      widgetSeen('15', 'Youmayalsolike', 4),
      { ...cardSeen, ...onCard(0, curryCut) },
      {
        ...cardSeen,
        ...onCard(1, {
          ...curryCut,
          productId: '201230',
          productName: 'Katla Belly Pieces',
          price: 242,
          discountedPrice: 242,
        }),
      },
    ],
  ],
  ['add', pressIn('pricingBar', 'Add'), barStep('ATC', { atcSuccess: true, quantity: 1 })],
  ['a refused add', refused(pressIn('pricingBar', 'Add one')), barStep('ATC', { quantity: 2 })],
  [
    'an add without an answer',
    async (page) => {
      // Cuts off a single request, so the removal in the next step gets through again.
      await page.route(/update-cart/, (route) => route.abort(), { times: 1 })
      await pressIn('pricingBar', 'Add one')(page)
    },
    [],
  ],
  ['remove', pressIn('pricingBar', 'Remove one'), barStep('RFC', { rfcSuccess: true, quantity: 0 })],
  [
    'add on a card',
    pressIn('recommendedRail', 'Add'),
    [
      {
        ...cardStep,
        ...onCard(0, curryCut),
        interactionName: 'ATC',
        productInteractionType: 'ATC',
        atcSuccess: true,
        quantity: 1,
      },
    ],
  ],
  [
    'a refused add on a card',
    refused(pressIn('recommendedRail', 'Add one')),
    [{ ...cardStep, ...onCard(0, curryCut), interactionName: 'ATC', productInteractionType: 'ATC' }],
  ],
  [
    'remove on a card',
    pressIn('recommendedRail', 'Remove one'),
    [
      {
        ...cardStep,
        ...onCard(0, curryCut),
        interactionName: 'RFC',
        productInteractionType: 'RFC',
        quantity: 0,
      },
    ],
  ],
]

test('the page reports what happens on it, each event with exactly its fields', async () => {
  // The low window keeps the lower widgets out of sight at first, so that they are reported by the
  // scrolling steps.
  const page = await shop.open('Productpage', { props: { productId: '201130' }, height: 700 })
  let reported = 0
  for (const [name, act, expected] of steps) {
    await act(page)
    // Long enough for what is in sight to count as seen.
    await page.waitForTimeout(1500)
    const all = await events()
    // The comparison covers order, number and fields; an event that comes late or twice fails here
    // under the name of its step.
    assert.deepEqual(all.slice(reported), expected, name)
    reported = all.length
  }
})

test('cards that the customer has folded away are not seen', async () => {
  const page = await shop.open('Productpage', { props: { productId: '201130' }, height: 700 })
  // Each call counts from the start of the visit, so the numbers below are totals.
  const cardsSeen = async () =>
    (await events()).filter(({ eventName }) => eventName === cardSeen.eventName).length
  const title = page.getByText('You may also like')
  await scroll(page, 3000)
  await page.waitForTimeout(1500)
  assert.equal(await cardsSeen(), 2)

  await title.click()
  // Leaves the rail and returns to it while it is folded, which would report its cards again if
  // they still counted as in sight.
  for (const distance of [-3000, 3000]) {
    await scroll(page, distance)
    await page.waitForTimeout(1500)
  }
  assert.equal(await cardsSeen(), 2)
  await title.click()
  await page.waitForTimeout(1500)
  // Unfolding shows the same two cards once more: 2 and 2 make 4.
  assert.equal(await cardsSeen(), 4)
})

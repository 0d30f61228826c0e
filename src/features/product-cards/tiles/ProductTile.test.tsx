import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { PLPAnalyticsData } from '@/core/analytics/listingEvents'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { pretendHost } from '../../../../tests/setup/host'
import { AddonProvider } from '../add-ons/AddonProvider'
import type { ListingItem, ListingVariant } from '../data/records'
import { ProductTile } from './ProductTile'

const curryCut: ListingVariant = {
  variantId: '100101',
  merchandiseName: 'Chicken Curry Cut',
  weightAndPieces: { netWeight: '500', unit: 'g', pieces: '12-16', serves: '3' },
  deliveryType: 'EXPRESS',
  nextAvailableBy: 'Today in 30 mins',
  basePrice: 200,
  discountedPrice: '159.5',
  discountPercentage: 20,
  pricingId: 'price-1',
  primaryTag: { imageUrl: 'tag.png' },
}

const asked = jest.fn()
let answers: Record<string, object>

beforeEach(() => {
  jest.useFakeTimers()
  answers = {}
  asked.mockReset()
  getPlatformValues().setValue({ env: 'QA', hubId: '4', customerKey: 'c1', isUserLoggedIn: true })
  PLPAnalyticsData.data = { categoryId: 10, subCategoryId: 101, categoryName: 'Chicken' }
  global.fetch = jest.fn(async (url, { method, body }) => {
    const { pathname } = new URL(url)
    asked(method, pathname, body && JSON.parse(body))
    return { status: 200, ok: true, json: async () => answers[pathname] ?? {} }
  }) as jest.Mock
})

const show = (item: ListingItem) =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } })}>
      <AddonProvider addOnRef={createRef()}>
        <ProductTile item={item} index={2} selectedCategoryId={10} />
      </AddonProvider>
    </QueryClientProvider>,
  )

const showProduct = (fields: ListingVariant) =>
  show({ type: 'variant', products: [{ ...curryCut, ...fields }] })

async function tap(testID: string) {
  fireEvent.press(screen.getByTestId(testID))
  await act(() => jest.advanceTimersByTimeAsync(1000))
}

const calls = (name: string) =>
  pretendHost.calls.filter(({ method }) => method === name).map(({ args }) => args)

const eventOf = (sent: unknown[][]) => sent.map(([, record]) => record as Record<string, any>).at(-1)

const message = { label: 'For you', price: '139', mrp: 200, priceDiscount: 30 }
const comparison = { ...message, comparisonEnabled: true, regularPrice: 159.6, regularPriceDiscount: 20 }

test.each<[string, ListingVariant, shown: string[], hidden: (string | RegExp)[]]>([
  ['a discount', {}, ['₹160', '₹200', '20% off', 'Add'], ['Choose more', 'Notify']],
  ['no percentage', { discountPercentage: undefined }, ['₹200'], ['₹160', /% off/]],
  ['add-ons', { hasAddOns: true }, ['Add', 'Choose more'], []],
  ['sold out', { deliveryType: 'OOS', hasAddOns: true }, ['Out of Stock', 'Notify'], ['Add', 'Choose more']],
  [
    'no slots left',
    { deliveryType: 'All_SLOTS_FULL', hasAddOns: true },
    ['Slots Unavailable', 'Notify', 'Choose more'],
    ['Add'],
  ],
  [
    'a price message',
    { pricingMessaging: true, pricingMessagingData: message },
    ['For you', '₹139', '₹200', '30% off'],
    ['₹160', 'Regular Price'],
  ],
  [
    'a comparison without its list price',
    { pricingMessaging: true, pricingMessagingData: { ...comparison, mrp: undefined } },
    ['For you', '₹139', 'Regular Price', '₹160', '20% off'],
    ['₹0'],
  ],
  ['a price message without a price', { pricingMessaging: true, pricingMessagingData: {} }, ['₹160'], ['₹']],
])('a card with %s', (_, fields, shown, hidden) => {
  showProduct(fields)
  shown.forEach((words) => screen.getByText(words))
  hidden.forEach((words) => expect(screen.queryByText(words)).toBeNull())
  expect(screen.queryByTestId('productTag') !== null).toBe(fields.deliveryType !== 'OOS')
})

test.each<[ListingItem]>([
  [{ type: 'variant', products: [{}] }],
  [{ type: 'variant', products: [] }],
  [{ type: 'group' }],
  [{ type: 'condensed', products: [{ variantId: '1' }] }],
  [{}],
])('a row of which little is known: %j', (item) => {
  show(item)
  expect(screen.queryByText(/undefined|null|NaN/)).toBeNull()
})

test('an add that the cart takes is told to the host and reported', async () => {
  showProduct({ hasAddOns: false })
  await tap('addToCart')

  expect(asked).toHaveBeenCalledWith('PUT', '/v1/update-cart/', expect.objectContaining({ quantity: 1 }))
  expect(calls('saveAddedProductInfo')).toEqual([
    [
      {
        productId: '100101',
        source: 'listingpage',
        sourceInfo: '101',
        position: 3,
        hasAddon: false,
        isGroupedProduct: false,
      },
    ],
  ])
  expect(eventOf(calls('sendEvent'))).toMatchObject({
    eventType: 'CLICKED',
    clickName: 'addtocart',
    itemQuantity: 1,
    categoryId: 10,
    context: '{"regular_price":200,"price_id":"price-1","price_label":"NA","price_subtext":"NA"}',
  })
})

test('an add that the cart refuses is not reported', async () => {
  answers['/v1/update-cart/'] = { error: 'Only 3 left' }
  showProduct({})
  await tap('addToCart')
  expect(calls('saveAddedProductInfo')).toEqual([])
  expect(calls('sendEvent')).toEqual([])
})

test('a member of a group is added from its place in there', async () => {
  show({ type: 'group', id: 'g1', merchandiseName: 'Curry cuts', products: [curryCut] })
  await tap('addToCart')
  expect(calls('saveAddedProductInfo')).toMatchObject([
    [{ position: 3, secondaryPosition: 1, isGroupedProduct: true, groupId: 'g1', groupName: 'Curry cuts' }],
  ])
})

test("a tap beside the controls opens the host's product page", async () => {
  showProduct({})
  await tap('productCard')
  expect(calls('openActivity')).toEqual([
    ['PDP', { productId: '100101', previousPageSource: 'listingpage', previousPageSourceInfo: 10 }],
  ])
})

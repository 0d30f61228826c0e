import { screen } from '@testing-library/react-native'
import { hostCalls, sentEvents } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { asked, curryCut, openListing, showRow, tap } from '@tests/setup/productCards'
import type { ListingItem, ListingVariant } from '@/shop/product/records'

beforeEach(() => openListing())

const showProduct = (fields: ListingVariant) =>
  showRow({ item: { type: 'variant', products: [{ ...curryCut, ...fields }] } })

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
  [
    'no price at all',
    { basePrice: undefined, discountedPrice: undefined, hasAddOns: true },
    ['Chicken Curry Cut'],
    [/₹/, 'Add', 'Choose more'],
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
  showRow({ item })
  expect(screen.queryByText(/undefined|null|NaN/)).toBeNull()
})

test('an add that the cart takes is told to the host and reported', async () => {
  showProduct({ hasAddOns: false })
  await tap('addToCart')

  expect(asked).toHaveBeenCalledWith('PUT', '/v1/update-cart/', expect.objectContaining({ quantity: 1 }))
  expect(hostCalls('saveAddedProductInfo')).toEqual([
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
  expect(sentEvents().at(-1)).toMatchObject({
    eventType: 'CLICKED',
    clickName: 'addtocart',
    itemQuantity: 1,
    categoryId: 10,
    context: '{"regular_price":200,"price_id":"price-1","price_label":"NA","price_subtext":"NA"}',
  })
})

test('an add that the cart refuses is not reported', async () => {
  openListing({ '/v1/update-cart/': { error: 'Only 3 left' } })
  showProduct({})
  await tap('addToCart')
  expect(hostCalls('saveAddedProductInfo')).toEqual([])
  expect(sentEvents()).toEqual([])
})

test('the offer of add-ons is reported whatever the service says of them', async () => {
  openListing({ '/api/v2/variant/association': { status: 'error', message: 'None' } })
  showProduct({ hasAddOns: true })
  await tap('addToCart')
  expect(sentEvents().at(-1)).toMatchObject({ eventType: 'POPUP_OPENED', productId: '100101' })
})

test('an add to what the card could not see is reported with all that the cart holds now', async () => {
  const answers: Record<string, object> = { '/external/v2/carts': { error: 'Busy' } }
  openListing(answers)
  showProduct({})
  await pass(5000)
  answers['/external/v2/carts'] = { data: { products: [{ product_id: 100101, quantity: 3 }] } }
  await tap('addToCart')
  expect(sentEvents().at(-1)).toMatchObject({ clickName: 'addtocart', itemQuantity: 4 })
})

test('a member of a group is added from its place in there', async () => {
  showRow({ item: { type: 'group', id: 'g1', merchandiseName: 'Curry cuts', products: [curryCut] } })
  await tap('addToCart')
  expect(hostCalls('saveAddedProductInfo')).toMatchObject([
    [{ position: 3, secondaryPosition: 1, isGroupedProduct: true, groupId: 'g1', groupName: 'Curry cuts' }],
  ])
})

test("a tap beside the controls opens the host's product page", async () => {
  showProduct({})
  await tap('productCard')
  expect(hostCalls('openActivity')).toEqual([
    ['PDP', { productId: '100101', previousPageSource: 'listingpage', previousPageSourceInfo: 10 }],
  ])
})

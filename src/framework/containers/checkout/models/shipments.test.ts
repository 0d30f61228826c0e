/*
 * Checks how `createShipmentGroup` spreads a cart over cards: their order and numbers, the order
 * of products within them, and the marks, totals, slots and labels that it adds. `line` makes a
 * cart line with a quantity of 1, and `cards` boils the result down to shipment id, type and
 * product ids, so that most of the order can be read from short rows.
 */
import type { Product } from '@/shop/product/cartProduct'
import { type CartValue, createShipmentGroup } from './shipments'

const line = (productId: string, shipmentId?: number, more: Product = {}): Product => ({
  productId,
  shipmentId,
  quantity: 1,
  ...more,
})

const cards = (cart: CartValue, shipments = [{ id: 1 }, { id: 2 }]) =>
  createShipmentGroup(cart, shipments).map(({ shipmentId, shipmentType, products }) => [
    shipmentId,
    shipmentType,
    products.map(({ productId }) => productId).join(' '),
  ])

// Line 'a' has only a `productType`, which is overwritten because its `productClass` is missing,
// so it sorts by id among the plain products. 'c' is listed first, yet its card comes second,
// since the shipment numbers order the cards.
test('puts lines into the cards of their shipments, gifts first and free extras last', () => {
  const products = [
    line('c', 2),
    line('extra', 1, { productClass: 'COMPLEMENTARY' }),
    line('deal', 1, { productClass: 'liquidation' }),
    line('b', 1),
    line('a', 1, { productType: 'SAMPLING' }),
    line('gift', 1, { productClass: 'SAMPLING' }),
  ]
  expect(cards({ products })).toEqual([
    [1, 'INSTOCK', 'gift a b deal extra'],
    [2, 'INSTOCK', 'c'],
  ])
})

// Shipments 1 and 3 make two cards, so the search for a free number starts at 3, finds it taken
// and gives 4 to the sold-out line. The next two cards get 5 and 6 in the same way.
test('shows what can not come behind what can, however the shipments are numbered', () => {
  const cart = {
    products: [line('a', 1), line('b', 3)],
    ossProducts: [line('sold out')],
    ooslotProducts: [line('no slot')],
    loyaltyItem: [{ subprogramId: 'plan' }],
  }
  expect(cards(cart)).toEqual([
    [1, 'INSTOCK', 'a'],
    [3, 'INSTOCK', 'b'],
    [4, 'OOS', 'sold out'],
    [5, 'OOSLOT', 'no slot'],
    [6, 'ORVANTA', 'plan'],
  ])
  expect(createShipmentGroup({ ...cart, oostockMessages: { title: 'Gone' } })[2]).toMatchObject({
    deliveryType: 'OOS',
    shipmentLabelMeta: { message: 'Gone', ctaText: '1 Item(s)' },
    products: [{ deliveryType: 'OOS', productType: 'PRODUCT' }],
  })
})

// The gifts are joined as first, second, sold out, too little, and then reversed as a whole.
test('puts the newest gift on top of the first card, and shows none without a card', () => {
  const gifts = {
    addOn: [line('first'), line('second')],
    promotionOosProducts: [line('sold out')],
    promotionMcvErrorProducts: [line('too little')],
  }
  expect(cards({ ...gifts, products: [line('a', 1)] })).toEqual([
    [1, 'INSTOCK', 'too little sold out second first a'],
  ])
  expect(cards({ ...gifts, products: [] })).toEqual([])
})

// The texts '100' and '0' don't make a line free, because both fields are compared strictly with
// numbers.
test('locks what can not be ordered as it is, and marks what is free', () => {
  const [group] = createShipmentGroup({
    products: [
      line('free', 1, { finalDiscountedPercentage: 100, finalPrice: 0 }),
      line('paid', 1, { finalDiscountedPercentage: '100', finalPrice: '0' }),
    ],
    disabledProducts: [line('shut', 1, { nudgeMessage: 'Add ₹50 more' })],
  })
  expect(group?.products).toMatchObject([
    { productId: 'free', isFreeProduct: true },
    { productId: 'paid', isFreeProduct: false },
    { productId: 'shut', locked: true, orvantaBenefit: 'Add ₹50 more' },
  ])
})

// The plain 'a' counts 2 + 3 = 5 on both cards, while the gift 'a' counts its own 1 and stands
// first on card 1. 'told' brings a total of 7, which goes before its quantity of 1.
test('counts a product that comes in two shipments as a whole, but not the gift of the same kind', () => {
  const products = [
    line('a', 1, { quantity: '2' }),
    line('a', 2, { quantity: 3 }),
    line('a', 1, { productClass: 'SAMPLING' }),
    line('told', 1, { totalQuantity: '7' as never }),
  ]
  const totals = createShipmentGroup({ products }).flatMap((group) =>
    group.products.map(({ productId, totalQuantity }) => [productId, totalQuantity]),
  )
  expect(totals).toEqual([
    ['a', 1],
    ['a', 5],
    ['told', 7],
    ['a', 5],
  ])
})

test('gives a shipment its slots and its label, which tells the fastest delivery', () => {
  const shipment = {
    id: 1,
    deliveryType: 'EXPRESS',
    shipmentLabelMeta: { message: 'Arrives in', promiseTime: '30 mins' },
    slots: [{ date: '05-01-2026', slots: [{ slotTime: '6 AM' }] }, { slots: [{ slotTime: '8 AM' }] }],
  }
  const [group] = createShipmentGroup({ products: [line('a', 1)] }, [shipment])
  expect(group).toMatchObject({
    deliveryType: 'SUPER_EXPRESS',
    shipmentLabelMeta: shipment.shipmentLabelMeta,
  })
  // The second day has no date to build an id from, so its slot stays without one.
  expect(group?.slots.map(({ slots }) => slots?.[0]?.id)).toEqual(['05-01-2026 + 6 AM', undefined])
  // Ids go onto copies; the slots that were passed in must stay as they were.
  expect(shipment.slots[0]?.slots[0]).toEqual({ slotTime: '6 AM' })
})

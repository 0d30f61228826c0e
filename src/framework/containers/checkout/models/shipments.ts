/*
 * Sorts the lines of a cart into the cards shown to the customer. `createShipmentGroup` marks and
 * counts the lines, collects them by shipment id, adds the details of the matching shipment and
 * sorts each card. After that come the gifts on the first card, then separate cards for sold-out
 * lines, lines without a slot and memberships. These steps share one record, `groups`, whose keys
 * decide the order of the cards. Lines, shipments and the cart are copied where they change, not
 * altered in place.
 */
import { type Product, ProductDeliveryType, ProductType } from '@/shop/product/cartProduct'
import type { Amount } from '@/shop/product/records'
import { quantityOf } from './quantities'
import { type Slots, withSlotIds } from './slots'

/** What stands over a shipment's products. */
export type ShipmentLabelMeta = {
  message?: string
  promiseTime?: string
  iconUrl?: string
  ctaText?: string
  ctaIcon?: string
}

export const ShipmentType = {
  inStock: 'INSTOCK',
  OOS: 'OOS',
  ooslot: 'OOSLOT',
  Orvanta: 'ORVANTA',
} as const
export type ShipmentType = (typeof ShipmentType)[keyof typeof ShipmentType]

type Id = number | string

/** One card of the cart: the products that come together, or that can't come for the same reason. */
export type ShipmentGroup = {
  shipmentId?: Id
  shipmentType: ShipmentType
  /** One of `ProductDeliveryType`, or empty. */
  deliveryType: string
  shipmentLabelMeta: ShipmentLabelMeta
  slots: Slots[]
  products: Product[]
}

export type ShipmentSummaryValue = {
  id?: Id
  deliveryType?: string
  shipmentLabelMeta?: ShipmentLabelMeta
  products?: Product[]
  slots?: Slots[]
}

type MembershipItem = {
  subprogramId?: string
  programName?: string
  price?: Amount
  discountedPrice?: Amount
  imageUrl?: string
  programSubtext?: string
  subprogramName?: string
  benefitsMessage?: string
}

/** The cart as the service keeps it: one list for each reason why a line is in it or can't be ordered. */
export type CartValue = {
  cartId?: string
  products?: Product[]
  disabledProducts?: Product[]
  addOn?: Product[]
  promotionOosProducts?: Product[]
  promotionMcvErrorProducts?: Product[]
  ossProducts?: Product[]
  ooslotProducts?: Product[]
  loyaltyItem?: MembershipItem[]
  oostockMessages?: { title?: string }
}

const { SAMPLING, LIQUIDATION, COMPLEMENTARY, PRODUCT, DIGITAL } = ProductType
const { EXPRESS, OOS, MCV_ERROR, ALL_SLOTS_FULL, SCHEDULED, SUPER_EXPRESS } = ProductDeliveryType

/**
 * Plain products aren't listed and get rank 1, which puts them between gifts at 0 and deals at 2.
 */
const ranks: Record<string, number | undefined> = { [SAMPLING]: 0, [LIQUIDATION]: 2, [COMPLEMENTARY]: 3 }
const rankOf = ({ productType = '' }: Product) => ranks[productType] ?? 1

/**
 * Goes by rank first, then by id as text, so '10' stands before '9'. Lines with the same rank and
 * id keep the order in which they came, as the sort is stable.
 */
const inDisplayOrder = (one: Product, other: Product) => {
  const [id = '', otherId = ''] = [one.productId, other.productId].map((value) => value && String(value))
  return rankOf(one) - rankOf(other) || (id < otherId ? -1 : Number(id > otherId))
}

/**
 * Made for `map`, whose third argument gives it all the lines to count from. The kind comes from
 * `productClass` alone and replaces any `productType` that was sent; `rankOf` depends on this.
 */
const withKind = (line: Product, _: number, lines: Product[]): Product => ({
  ...line,
  productType: line.productClass || PRODUCT,
  isFreeProduct: line.finalDiscountedPercentage === 100 && line.finalPrice === 0,
  totalQuantity: quantityOf(line, lines),
})

/**
 * The nudge takes the place of the line's own `orvantaBenefit`, even where there is no nudge.
 */
const locked = (line: Product): Product => ({ ...line, locked: true, orvantaBenefit: line.nudgeMessage })

const as = (productType: string, deliveryType: string) => (line: Product) => ({
  ...line,
  productType,
  deliveryType,
})

/** Sorts what is in the cart into the cards that the customer sees. */
export function createShipmentGroup(
  cart: CartValue,
  shipments: ShipmentSummaryValue[] = [],
): ShipmentGroup[] {
  // A record lists numbers in their order first, then all other keys as they came: just how the cards stand.
  const groups: Record<string, ShipmentGroup> = {}
  // Both lists are joined before `withKind` runs, so that a product's total also counts its
  // disabled lines.
  for (const line of [...(cart.products ?? []), ...(cart.disabledProducts ?? []).map(locked)].map(withKind)) {
    // The default matters: an undefined `deliveryType` would overwrite the empty text in
    // `emptyGroup`.
    const { shipmentId, deliveryType = '' } = line
    const group = groups[String(shipmentId)]
    groups[String(shipmentId)] = {
      ...(group ?? emptyGroup({ shipmentId, deliveryType })),
      products: [...(group?.products ?? []), line],
    }
  }
  for (const [key, group] of Object.entries(groups)) {
    // Keys are text while ids may be numbers, hence `String`. If two shipments share an id the
    // last one counts, and a card without a shipment keeps its defaults.
    const shipment = shipments.findLast(({ id }) => String(id) === key)
    groups[key] = { ...group, ...detailsOf(shipment), products: [...group.products].sort(inDisplayOrder) }
  }

  // Gifts go in after the sorting, which would otherwise undo their order. Without a card there is
  // nowhere to put them, and they are left out.
  const [first] = Object.entries(groups)
  if (first) {
    const [key, group] = first
    groups[key] = { ...group, products: [...giftsOf(cart), ...group.products] }
  }

  // Gives a card the first free number from the count of cards upwards. With cards 1 and 3 it
  // tries 3, then takes 4; without the loop the new card would replace card 3. A card without
  // products is not added.
  const add = (group: Partial<ShipmentGroup>) => {
    let shipmentId = Object.keys(groups).length + 1
    while (shipmentId in groups) shipmentId += 1
    if (group.products?.length) groups[shipmentId] = emptyGroup({ ...group, shipmentId })
  }
  // Counts lines, not quantities: one line of three pieces still reads '1 Item(s)'.
  const label = (products: Product[] = []) => ({
    message: cart.oostockMessages?.title,
    ctaText: `${products.length} Item(s)`,
  })
  add({
    shipmentType: 'OOS',
    deliveryType: OOS,
    shipmentLabelMeta: label(cart.ossProducts),
    products: cart.ossProducts?.map(as(PRODUCT, OOS)),
  })
  add({
    shipmentType: 'OOSLOT',
    deliveryType: ALL_SLOTS_FULL,
    shipmentLabelMeta: label(cart.ooslotProducts),
    products: cart.ooslotProducts?.map(as(PRODUCT, ALL_SLOTS_FULL)),
  })
  add({ shipmentType: 'ORVANTA', products: cart.loyaltyItem?.map(membershipLine) })
  return Object.values(groups)
}

const emptyGroup = (known: Partial<ShipmentGroup>): ShipmentGroup => ({
  shipmentType: 'INSTOCK',
  deliveryType: '',
  shipmentLabelMeta: {},
  slots: [],
  products: [],
  ...known,
})

/**
 * A shipment that is found replaces the delivery type taken from the line, even if it has none
 * itself. The promise must read exactly '30 mins' to make the card super express.
 */
function detailsOf(shipment?: ShipmentSummaryValue): Partial<ShipmentGroup> {
  if (!shipment) return {}
  const { deliveryType = '', shipmentLabelMeta = {}, slots = [] } = shipment
  return {
    deliveryType: shipmentLabelMeta.promiseTime === '30 mins' ? SUPER_EXPRESS : deliveryType,
    shipmentLabelMeta,
    slots: slots.map(withSlotIds),
  }
}

/**
 * Swaps an icon but doesn't add one: a scheduled shipment that was sent without an icon comes back
 * as it is. If `iconUrl` is undefined, the sent icon is dropped.
 */
export function withScheduledIcon(shipment: ShipmentSummaryValue, iconUrl?: string): ShipmentSummaryValue {
  const { deliveryType, shipmentLabelMeta } = shipment
  const hasIcon = deliveryType === SCHEDULED && shipmentLabelMeta?.iconUrl
  return hasIcon ? { ...shipment, shipmentLabelMeta: { ...shipmentLabelMeta, iconUrl } } : shipment
}

/** The customer's newest gift comes first, and what keeps a gift back before those that are on their way. */
const giftsOf = ({ addOn = [], promotionOosProducts = [], promotionMcvErrorProducts = [] }: CartValue) =>
  [
    ...addOn.map(as(SAMPLING, EXPRESS)),
    ...promotionOosProducts.map(as(SAMPLING, OOS)),
    ...promotionMcvErrorProducts.map(as(SAMPLING, MCV_ERROR)),
  ].reverse()

/**
 * Keeps a missing amount apart from 0, as `Number(undefined)` would give NaN.
 */
const asNumber = (amount?: Amount) => (amount === undefined ? undefined : Number(amount))

/**
 * The names shift here: the item's `price` becomes `priceWithDiscount`, and its `discountedPrice`
 * becomes `finalPrice`.
 */
const membershipLine = (item: MembershipItem): Product => ({
  productId: item.subprogramId,
  productName: item.programName,
  priceWithDiscount: asNumber(item.price),
  finalPrice: asNumber(item.discountedPrice),
  image: item.imageUrl,
  orvantaBenefit: item.programSubtext,
  subprogramName: item.subprogramName,
  productType: DIGITAL,
  benefitsMessage: item.benefitsMessage,
})

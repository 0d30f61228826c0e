import { type Product, ProductType } from '@/shop/product/cartProduct'
import { quantityOf } from './quantities'
import {
  type CheckoutResponseData,
  type RawSection,
  readSections,
  sectionIn,
  type SectionLooks,
  valueIn,
} from './sections'

/** The whole page: its sections, and what the page's own parts take out of them. */
export type CheckoutApiResponse = ReturnType<typeof readCheckout>

export function readCheckout(raw: RawSection[], looks?: SectionLooks) {
  const data = readSections(raw, looks)
  const { cart, shipmentGroup = [] } = valueIn(data, 'cartAndShipments') ?? {}
  const offers = valueIn(data, 'offersAndBenefits')
  const cartNudge = valueIn(data, 'cartNudge')
  const hasMembership = Boolean(cart?.loyaltyItem?.length)
  return {
    data,
    hasCart: Boolean(cart),
    isEmpty: shipmentGroup.length === 0 && !hasMembership,
    cartId: cart?.cartId,
    defaultAddress: valueIn(data, 'defaultAddress'),
    savedAddressList: valueIn(data, 'address') ?? [],
    amountToPay: valueIn(data, 'billSummary')?.billAmount?.value,
    /** The cart holds nothing that can be ordered. */
    checkProductOOS: cart?.products?.length === 0,
    coupon: offers?.coupon,
    trayOrvantaWidget: offers?.trayOrvantaWidget,
    advancedPod: Boolean(valueIn(data, 'paymentCta')?.advancedPod),
    cartNudge: cartNudge?.nudgeMessage
      ? { ...cartNudge, iconUrl: cartNudge.icons?.[0]?.iconUrl ?? '' }
      : undefined,
    hasMembership,
    /** Tells of a membership that the shop has added, for as long as the cart holds it. */
    orvantaAutoAdd: hasMembership ? valueIn(data, 'orvantaAutoAddWidget') : undefined,
    deals: sectionIn(data, 'liquidationDeals')?.meta,
    productMap: productMap(data),
  }
}

const apart: (string | undefined)[] = [
  ProductType.SAMPLING,
  ProductType.COMPLEMENTARY,
  ProductType.LIQUIDATION,
]

/** How many of each product the customer buys at its usual price, on all lines. */
function productMap(data: CheckoutResponseData[]): Record<string, number | undefined> {
  const shipments = valueIn(data, 'cartAndShipments')?.shipments ?? []
  const lines = shipments.flatMap(({ products = [] }) => products)
  return Object.fromEntries(
    lines
      .filter(({ productClass }) => !apart.includes(productClass))
      .map((line) => [line.productId, quantityOf(line, lines)]),
  )
}

/** How many of a product the cart holds, be it as a deal or at its usual price. */
export function quantityIn(page?: CheckoutApiResponse, productId = '', productType?: string) {
  const kindOf = (type?: string) => apart.includes(type) && type
  const cart = page && valueIn(page.data, 'cartAndShipments')
  const lines = cart?.shipmentGroup.flatMap(({ products }) => products) ?? []
  const same = lines.filter(
    (line) =>
      String(line.productId) === String(productId) && kindOf(line.productType) === kindOf(productType),
  )
  return Math.max(0, ...same.map(({ totalQuantity = 0 }) => totalQuantity))
}

export const hasLiquidationProduct = (products: Product[]) =>
  products.some(({ productType }) => productType === ProductType.LIQUIDATION)

/*
 * Turns a packed basket into the records that the checkout shows, and lists the products offered
 * beside the cart. cartAndShipments makes a record for each shipment, gathers their lines into the
 * cart, and puts lines that can't come now into lists of their own. crossSell and liquidationDeals
 * read the shop's cart directly and need no basket. None of this changes the cart or the choices.
 */
import { deals, products } from '../../catalogue/products'
import { deliveryOf } from '../../catalogue/records'
import type { Product } from '../../catalogue/types'
import { planIn } from '../../membership'
import { pictureUrl, signUrl } from '../../pictures/picture'
import type { Shop } from '../../shop'
import {
  type Basket,
  canComeToday,
  comboSaving,
  dealsFrom,
  giftFrom,
  isDeal,
  isInCombo,
  type Line,
  type Shipment,
} from './basket'
import { slotDays, slotText } from './slots'

/** So many of a product can be ordered at once. */
export function mostOf(product: Product) {
  // Has to come before the deal check, which would allow two of a free deal.
  if (product.price === 0) return 1
  return isDeal(product) ? 2 : 10
}

const weight = ({ grams }: Product) => ({ value: grams, unit: 'g', uom: 'G' })

/**
 * finalPrice is what the line costs and priceWithDiscount what it would cost without offers. Lines
 * outside the shipments come without one and are given shipment 1 and express.
 */
function cartLine(basket: Basket, line: Line, shipment?: Shipment) {
  const { product, quantity, price, priceBefore } = line
  // Counts the product over all shipments, since the limit holds for it as a whole. With eight
  // split into six and two, the first line may go up to 10 - 2 = 8 and the second up to 10 - 6 =
  // 4.
  const total = basket.shipments
    .flatMap(({ lines }) => lines)
    .reduce((sum, other) => sum + (other.product === product ? other.quantity : 0), 0)
  return {
    productId: product.id,
    productName: product.name,
    image: pictureUrl(product.drawing, product.id),
    quantity,
    surplusAvailable: mostOf(product) - (total - quantity),
    shipmentId: shipment?.id ?? 1,
    deliveryType: shipment?.slot ? 'SCHEDULED' : 'EXPRESS',
    productClass: isDeal(product) ? 'liquidation' : 'PRODUCT',
    finalPrice: price,
    finalDiscountedPercentage: product.discountPercentage,
    priceWithDiscount: priceBefore,
    weightAndPieceDetails: weight(product),
    ...(isInCombo(basket, line) && {
      isComboChild: true,
      comboPopUpMessages: {
        title: 'Remove from the combo?',
        description: `The two cost ₹${comboSaving} less together. That offer goes with this product.`,
        alertMessage: '',
      },
    }),
  }
}

/** Free with a large order, whether the customer asks for it or not. */
const lemons = {
  productId: 'lemons',
  productName: 'Lemons and Coriander',
  quantity: 1,
  shipmentId: 1,
  deliveryType: 'EXPRESS',
  productClass: 'COMPLEMENTARY',
  finalPrice: 0,
  finalDiscountedPercentage: 100,
  priceWithDiscount: 25,
  weightAndPieceDetails: { value: 100, unit: 'g' },
  image: pictureUrl('spices', 'lemons'),
}
/**
 * Compared with the item total, so fees and a membership don't help to reach it. The lemons cost 0
 * and leave the sums unchanged.
 */
const lemonsFrom = 999

/**
 * A gift is shown at 0 beside its base price. It is not a line of the basket and so stays out of
 * itemTotal.
 */
const giftLine = (product: Product) => ({
  productId: product.id,
  productName: product.name,
  image: pictureUrl(product.drawing, product.id),
  quantity: 1,
  finalPrice: 0,
  priceWithDiscount: product.basePrice,
  statusLabel: 'FREE',
  guidanceMessage: 'Your free gift',
  weightAndPieceDetails: weight(product),
  cta: { action: 'REMOVE', text: 'Remove' },
})

function shipmentRecord(basket: Basket, shipment: Shipment) {
  const { id, lines, slot } = shipment
  // The days depend on this shipment alone: a single product that is cut tomorrow rules out today
  // for the whole of it.
  const days = slotDays({ canComeToday: canComeToday(lines) })
  // A missing slot means express and sets type, texts and icons together. A time counts as
  // selected only if its day matches as well.
  return {
    id,
    deliveryType: slot ? 'SCHEDULED' : 'EXPRESS',
    deliveryTime: slot ? slotText(slot) : 'Today in 30 mins',
    isSuperExpress: !slot,
    shipmentLabelMeta: {
      message: slot ? 'Arriving' : 'Arriving in',
      promiseTime: slot ? slotText(slot) : '30 mins',
      iconUrl: signUrl(slot ? 'clock' : 'express'),
      ctaText: 'Change Slot',
      ctaIcon: signUrl('slotChange'),
    },
    products: lines.map((line) => cartLine(basket, line, shipment)),
    slots: days.map(({ slots, ...day }) => ({
      ...day,
      slots: slots.map((time) => ({
        slotTime: time,
        time,
        selected: slot?.date === day.date && slot.time === time,
      })),
    })),
  }
}

export function cartAndShipments(basket: Basket, cartId: string) {
  const { soldOut, withoutSlot, locked, gift, itemTotal, plan } = basket
  const shipments = basket.shipments.map((shipment) => shipmentRecord(basket, shipment))
  // Takes the lines from the finished shipment records, so the cart and the shipments show the
  // same ones.
  const lines = shipments.flatMap(({ products }) => products)
  const gifts = gift ? [giftLine(gift)] : []
  // Decides which of two lists the gift goes into: from ₹299 it is an add-on, while at ₹250 it is
  // held back with a note that ₹49 is missing.
  const isGiftEarned = itemTotal >= giftFrom
  return {
    multiHubDeliveryEnabled: true,
    shipments,
    cart: {
      cartId,
      cartTotal: itemTotal,
      products: itemTotal >= lemonsFrom ? [...lines, lemons] : lines,
      disabledProducts: locked.map((line) => ({
        ...cartLine(basket, line),
        nudgeMessage: `Only with items worth ₹${dealsFrom}`,
      })),
      addOn: isGiftEarned ? gifts : [],
      promotionMcvErrorProducts: isGiftEarned
        ? []
        : gifts.map((line) => ({
            ...line,
            nudgeMessage: `Add items worth ₹${giftFrom - itemTotal} to get it`,
          })),
      promotionOosProducts: [],
      ossProducts: soldOut.map((line) => cartLine(basket, line)),
      ooslotProducts: withoutSlot.map((line) => cartLine(basket, line)),
      oostockMessages: { title: 'Not available right now' },
      loyaltyItem: plan
        ? [
            {
              subprogramId: plan.id,
              programName: 'Brenmar Orvanta',
              subprogramName: plan.length,
              programSubtext: 'Free delivery and 10% cashback',
              price: String(plan.basePrice),
              discountedPrice: String(plan.price),
              imageUrl: signUrl('badge'),
              benefitsMessage: 'You save on this order already',
            },
          ]
        : [],
    },
  }
}

const offered = (product: Product, quantity: number) => {
  // deliveryType goes out as productDeliveryType, so it is taken out of the other delivery fields,
  // which pass through as they are.
  const { deliveryType, ...delivery } = deliveryOf(product)
  return {
    productId: product.id,
    prName: product.name,
    prImage: pictureUrl(product.drawing, product.id),
    basePrice: product.basePrice,
    discountedPrice: product.price,
    discountPercentage: product.discountPercentage,
    productDeliveryType: deliveryType,
    ...delivery,
    weightAndPieceDetails: weight(product),
    noOfPiceces: product.pieces,
    qty: quantity,
  }
}

/**
 * Picked once, when the module loads: the express products at positions 0, 29, 58 and so on, eight
 * at most. The position is counted after the first filter, so sold-out products don't take up a
 * place.
 */
const sidelines = products
  .filter(({ availability }) => availability === 'express')
  .filter((_, index) => index % 29 === 0)
  .slice(0, 8)

/** A little of everything, which stays the same while the customer helps themselves. */
export function crossSell(shop: Shop, customer: string) {
  // Only the quantities and the membership come from the cart. The member price is rounded once
  // and the cashback is the remainder, so both add up to the price: ₹170 gives ₹153 and ₹17.
  const cart = shop.cartOf(customer)
  return {
    products: sidelines.map((product) => ({
      ...offered(product, cart.get(product.id) ?? 0),
      productClass: 'PRODUCT',
      ...(product.isMemberOffer && {
        orvantaProductDetails: {
          effectivePrice: Math.round(product.price * 0.9),
          cashbackAmount: product.price - Math.round(product.price * 0.9),
        },
      }),
    })),
    orvantaDetails: { isAddedToCart: Boolean(planIn(cart)) },
  }
}

/**
 * Lists the deals whether or not the cart has earned them. One at price 0 also gets the gift
 * fields, and its limit is one instead of two.
 */
export const liquidationDeals = (shop: Shop, customer: string) => ({
  products: deals.map((deal) => ({
    ...offered(deal, shop.cartOf(customer).get(deal.id) ?? 0),
    productClass: 'liquidation',
    surplusAvailable: mostOf(deal),
    ...(deal.price === 0 && {
      freeProduct: true,
      statusLabel: 'GIFT',
      freeProductTheme: 'rgba(255, 212, 143, 1)',
      freeProductIcon: signUrl('ribbon'),
    }),
  })),
})

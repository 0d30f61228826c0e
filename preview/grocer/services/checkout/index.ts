/*
 * Serves the checkout: it loads the sections, changes products, coupon, wallet and slots, and
 * finally checks the cart and creates the order. A change is written to the shop's cart or
 * checkout choices first and then answered through update, which builds the sections from the new
 * state. Totals are not kept between requests, so merge and createOrder pack the basket and work
 * out the bill again.
 */
import { productById } from '../../catalogue/products'
import { membership, planIn, plans } from '../../membership'
import { signUrl } from '../../pictures/picture'
import type { GrocerRequest, Routes } from '../../types'
import { placeOrder } from '../orders/placeOrder'
import { addressOf, customerOf } from './asked'
import { isDeal, packBasket } from './basket'
import { billFor, smallestOrder } from './bill'
import { couponFor, refusalOf } from './coupons'
import { mostOf } from './records'
import { sectionsFor } from './sections'
import { slotDays } from './slots'

/**
 * Carries no data; the code goes into the body beside the text for the customer.
 */
const refuse = (message: string, code = 400) => ({ message: 'error', errors: [{ code, message }] })

const load = (request: GrocerRequest) => ({
  message: 'success',
  errors: [],
  data: sectionsFor(request.shop, customerOf(request), addressOf(request)),
})

/** An update brings the sections that can have changed, and all of an empty cart. */
const update = (request: GrocerRequest, ...ids: string[]) => {
  // Reads the shop's present state, so a handler has to make its change before it calls update.
  // The ids only filter the finished sections, and one that isn't among them is passed over
  // silently.
  const answer = load(request)
  return ids.length ? { ...answer, data: answer.data.filter(({ id }) => ids.includes(id)) } : answer
}
/**
 * Sections to send after a change of coupon or wallet; ofProducts adds those that go with the
 * contents of the cart.
 */
const ofMoney = ['promotionNudge', 'offersAndBenefits', 'billSummary', 'paymentCta', 'orvantaAutoAddWidget']
const ofProducts = [
  ...ofMoney,
  'cartAndShipments',
  'orvantaWidget',
  'liquidationDeals',
  'crossSellProductsV3',
  'cartNudge',
]

/** The service's word for a change that the shelves don't allow. */
const OUT_OF_STOCK = 206

function addProduct(request: GrocerRequest) {
  const { product_id, quantity, product_type } = request.body
  const { shop } = request
  const customer = customerOf(request)
  const id = String(product_id)
  if (product_type === 'GIVEAWAY') shop.checkoutOf(customer).gift = id
  else if (plans.some((plan) => plan.id === id)) {
    // Taking out all plans first makes a newly chosen membership replace the present one.
    for (const plan of plans) shop.cartOf(customer).delete(plan.id)
    shop.cartOf(customer).set(id, 1)
  } else {
    const product = productById.get(id)
    if (!product) return refuse('This product is no longer available', 404)
    // The limit is one for a free product, two for a deal and ten otherwise. The quantity sent is
    // the new count, not an increase, so it can be compared directly.
    const most = mostOf(product)
    if (product.availability === 'soldOut' || quantity > most) {
      return refuse(`Only ${most} of this product can be ordered at once`, OUT_OF_STOCK)
    }
    shop.cartOf(customer).set(id, Number(quantity))
  }
  return update(request, ...ofProducts)
}

/** One press takes one away. Gifts and memberships come as one. */
function removeProduct(request: GrocerRequest) {
  const { product_id, product_type } = request.body
  const customer = customerOf(request)
  const cart = request.shop.cartOf(customer)
  const id = String(product_id)
  if (product_type === 'GIVEAWAY') request.shop.checkoutOf(customer).gift = undefined
  else {
    const quantity = cart.get(id)
    if (!quantity) return refuse('This product is not in the cart', 404)
    // Three become two, and the last one takes the entry out, so no zero is left behind.
    if (quantity > 1) cart.set(id, quantity - 1)
    else cart.delete(id)
  }
  return update(request, ...ofProducts)
}

const choose = (request: GrocerRequest, choice: Partial<ReturnType<GrocerRequest['shop']['checkoutOf']>>) => {
  // Object.assign copies undefined values too, which is how passing coupon: undefined clears the
  // coupon.
  Object.assign(request.shop.checkoutOf(customerOf(request)), choice)
  return update(request, ...ofMoney)
}

function applyCoupon(request: GrocerRequest) {
  const code = (request.query.get('couponCode') ?? '').trim().toUpperCase()
  // Only the item total counts here, not fees or a membership. A code is stored once it has
  // passed, and billFor tests it again for each bill.
  const refusal = refusalOf(code, packBasket(request.shop, customerOf(request)).itemTotal)
  return refusal ? refuse(refusal) : choose(request, { coupon: code })
}

function changeSlot(request: GrocerRequest) {
  const customer = customerOf(request)
  // Asked with canComeToday true, so that the first day is the one that deals are tied to.
  const [today] = slotDays({ canComeToday: true })
  // Each round packs the basket again, since deals deleted for one shipment change what the next
  // one holds. Shipment ids are compared as numbers but stored as text, which is how packBasket
  // looks slots up.
  for (const { shipment_id, date, slot } of request.body.shipments ?? []) {
    if (!slot) return refuse('This slot has just been taken')
    // Deals are for today.
    const shipment = packBasket(request.shop, customer).shipments.find(({ id }) => id === Number(shipment_id))
    for (const { product } of shipment?.lines ?? []) {
      if (isDeal(product) && date !== today.date) request.shop.cartOf(customer).delete(product.id)
    }
    request.shop.checkoutOf(customer).slots.set(String(shipment_id), { date, time: slot })
  }
  return update(request, ...ofProducts)
}

export const checkout: Routes = {
  'GET /checkout-service/checkout/v3/load': load,
  'PUT /checkout-service/product/v3/update': addProduct,
  'DELETE /checkout-service/product/v3/remove': removeProduct,
  'POST /checkout-service/v2/coupon': applyCoupon,
  'DELETE /checkout-service/v2/coupon': (request) => choose(request, { coupon: undefined }),
  'POST /checkout-service/v2/wallet': (request) => choose(request, { usesWallet: true }),
  'DELETE /checkout-service/v2/wallet': (request) => choose(request, { usesWallet: false }),
  'POST /checkout-service/slot/v3/update': changeSlot,
  'GET /checkout-service/v1/banner': (request) => ({
    message: 'success',
    data: planIn(request.shop.cartOf(customerOf(request))) ? [] : [upsell],
  }),
}

/**
 * Can stand below the routes that use it, because the banner handler reads it only when a request
 * comes.
 */
const upsell = {
  id: 'orvantaBottomBanner',
  value: {
    showWidget: true,
    widget: {
      logo: signUrl('membership'),
      displayText: 'One more thing before you order',
      benefitsMsg: '<font size="20">Never pay for delivery again</font>',
      persuasionMessage: `₹${membership.price} for three months`,
      secondaryCtaText: 'No, thanks',
      ctaText: 'Add Orvanta',
      variantId: membership.id,
    },
  },
}

/** The last look at a cart before it is paid for. */
function merge(request: GrocerRequest) {
  const customer = customerOf(request)
  const basket = packBasket(request.shop, customer)
  const { amount } = billFor(basket, request.shop.checkoutOf(customer))
  // Fees and a membership don't count towards the minimum: with ₹60 of products, ₹39 is missing.
  const missing = smallestOrder - basket.itemTotal
  if (missing > 0) {
    return {
      statusMessage: 'error',
      data: {
        title: 'Your cart needs a little more',
        description: `We deliver orders from ₹${smallestOrder}. Add items worth ₹${missing}.`,
      },
    }
  }
  return {
    statusMessage: 'success',
    data: { cart_id: `cart-${customer}`, amount, shipments: basket.shipments.map(({ id }) => id) },
  }
}

/** Only the amount that the customer saw is taken. */
function createOrder(request: GrocerRequest) {
  const { shop, body } = request
  const customer = customerOf(request)
  const choices = shop.checkoutOf(customer)
  const basket = packBasket(shop, customer)
  const { amount, wallet } = billFor(basket, choices)
  const refusal = (statusMessage: string) => ({ status: 'FAILED', statusMessage })
  if (basket.shipments.length === 0) return refusal('Your cart is empty')
  // A total that was not sent becomes NaN, which equals nothing, so that order is refused too.
  if (Number(body.total) !== amount) return refusal(`The price has changed to ₹${amount}`)
  if (body.coupon && !couponFor(body.coupon, basket.itemTotal)) return refusal('The coupon has run out')

  const chosen = choices.addresses.find(({ id }) => id === Number(body.address_id))
  const { orderId, shipmentIds } = placeOrder(shop, customer, {
    payment: 'onDelivery',
    address: chosen && { label: chosen.label, text: chosen.lines.join(', ') },
  })
  // Comes after the refusals and placeOrder, so a refused order leaves wallet, coupon and gift as
  // they were. A share of ₹218 takes a balance of ₹325 down to ₹107.
  Object.assign(choices, {
    walletBalance: choices.walletBalance - wallet,
    coupon: undefined,
    gift: undefined,
  })
  return {
    status: 'CREATED_WITH_SUCCESS',
    order_id: orderId,
    orderDetails: { shipment_order_ids: shipmentIds },
  }
}

export const checkoutMerge: Routes = { 'POST /checkout/v3/merge': merge }
export const orderCreation: Routes = { 'POST /order/create/v4': createOrder }

import { RemoteConfig } from '@/core/config/RemoteConfig'
import { host } from '@/core/host/host'
import { NavigationService } from '@/core/navigation/NavigationService'
import { notify } from '@/core/reporting/notify'
import { isConclusive, noAnswer, type Result } from '@/core/requests/requestResult'
import { wait, within } from '@/core/utils/timing'
import type { CustomerKey } from '@/shop/cart/cartService'
import type { CheckoutApiResponse } from '../models/checkout'
import { getButtonState, orderButton } from '../models/orderButton'
import type { OrvantaUpsell } from '../models/sections'
import type { ActionQuestionPayload, OpenSheet } from '../sheets/payloads'
import { CheckoutActions, customerKey, deliveryAddressId, sectionsOf } from './checkoutClient'
import type { Checkout } from './createCheckout'
import { tell } from './tell'

type Payment = 'online' | 'onDelivery'

/** So long the host app may take to cover the page: a second press must not open a second payment. */
const OPENING = 1000

/** An order that has been silent for so long won't arrive any more, and must not keep its customer from ordering. */
const ORDER_LIFE = 5 * 60_000

/** Whose order has left and not ended yet. It outlasts the page that sent it. */
const ordering = new Set<CustomerKey>()

function keepWhileOut(customer: CustomerKey, order: Promise<Result>) {
  ordering.add(customer)
  void within(ORDER_LIFE, order).then(() => ordering.delete(customer))
  return order
}

const tellOfOrder = () => tell('Your order is still being placed. Please check your orders')

const fail = (error: unknown) => {
  notify(error)
  tell()
}

/** The sum alone doesn't tell carts apart that a wallet pays for. The same products may come in another order. */
const orderedIn = ({ amountToPay, productMap }: CheckoutApiResponse) =>
  JSON.stringify([amountToPay, Object.entries(productMap).sort()])

/** The way from the order button to a placed order, or to the host app's payment. */
export function createOrderRoad(checkout: Checkout, openSheet: OpenSheet) {
  let upsell: OrvantaUpsell | undefined
  let isUpsellOffered = false
  let isLeft = false

  const stateOfButton = () => getButtonState(checkout.getState().page, deliveryAddressId())

  /** The page may only be older than the host app's address. Where they still differ, the customer has to say. */
  async function askWhereTo() {
    tell('Please check the delivery address')
    if ((await checkout.reload()) && !checkout.isAddressShown()) openSheet('chooseAddress')
  }

  /** The network sends a request again by itself, and then brings the refusal of an order that has been placed. */
  async function tellRefusal(result: Result, isCartRead: Promise<boolean>) {
    const { status, statusMessage } = result.raw ?? {}
    const reason = statusMessage || (typeof status === 'string' && isConclusive(result) && noAnswer.message)
    const isRefused = reason && (await isCartRead) && !checkout.getState().page?.isEmpty
    tell(isRefused ? reason : 'Your order may have been placed. Please check your orders')
  }

  async function handOver(page: CheckoutApiResponse, merged: { data: unknown }) {
    const sections = checkout.getState().hostSections
    // The host's call may last as long as its payment does.
    host.checkout.openPayment({ merged, sections, isPaid: page.amountToPay === '0' }).catch(fail)
    await wait(OPENING)
  }

  async function createOrder(page: CheckoutApiResponse) {
    const sections = checkout.getState().hostSections
    const payable = { total: page.amountToPay ?? '', coupon: page.coupon?.appliedCoupon?.coupon ?? '' }
    const customer = customerKey()
    const result: Result = await checkout.send(() =>
      keepWhileOut(customer, CheckoutActions.createOrder(payable)),
    )
    // An order is nobody else's business.
    if (customerKey() !== customer) return
    // Placed or not, the cart is another now, and must not be ordered again as it was.
    const isCartRead = checkout.reload()
    const order = result.raw
    if (order?.status !== 'CREATED_WITH_SUCCESS') return void tellRefusal(result, isCartRead)
    const shipmentIds = order.orderDetails?.shipment_order_ids ?? []
    host.checkout.showPlacedOrder({ orderId: order.order_id, shipmentIds, sections })
  }

  /** Resolves to what the customer has to look at first, if the cart can't be ordered as it is. */
  async function walk(
    seen: CheckoutApiResponse,
    payment: Payment,
  ): Promise<ActionQuestionPayload | undefined> {
    const addressId = deliveryAddressId()
    const customer = customerKey()
    const { raw: merged, ...result } = await CheckoutActions.checkoutMerge()
    const isGone = () => isLeft || customerKey() !== customer
    if (isGone()) return
    if (result.status === 'error' || !merged.data) {
      const { title, description } = merged?.data ?? {}
      if (!title) return void tell(result.status === 'error' ? result.message : undefined)
      return { title, description, primaryCtaText: 'Review Cart', onClosePress: checkout.reload }
    }
    const page = await checkout.confirm(seen)
    if (isGone()) return
    if (ordering.has(customer)) return void tellOfOrder()
    if (deliveryAddressId() !== addressId) return void askWhereTo()
    if (!page) return void tell()
    if (orderedIn(page) !== orderedIn(seen)) return void tell('Your cart has changed. Please check it')
    await (payment === 'online' ? handOver(page, merged) : createOrder(page))
  }

  async function placeOrder(payment: Payment) {
    const { page, apiState, underway } = checkout.getState()
    if (!page?.data.length || apiState !== 'success' || underway > 0) return
    if (ordering.has(customerKey())) return void tellOfOrder()
    if (checkout.isInDoubt()) return void checkout.reload()
    if (!checkout.isAddressShown()) return void askWhereTo()
    try {
      const question = await checkout.order(() => walk(page, payment))
      if (question) openSheet('question', question)
    } catch (error) {
      fail(error)
    }
  }

  return {
    /** For as long as the page is there. An order that is still being checked ends with it. */
    attend() {
      isLeft = false
      return () => void (isLeft = true)
    },
    async loadUpsell() {
      const sections = sectionsOf(await CheckoutActions.intrusiveBanner())
      upsell = sections?.find(({ id }) => id === 'orvantaBottomBanner')?.value
    },

    pressButton() {
      const { press } = orderButton[stateOfButton()]
      if (press === 'addAddress') return host.checkout.openAddAddress()
      if (press === 'chooseAddress') return void openSheet('chooseAddress')
      if (press === 'goBack') return NavigationService.goBack()

      const isOffered =
        !isUpsellOffered &&
        !checkout.getState().page?.hasMembership &&
        RemoteConfig.isOn(RemoteConfig.keys.orvantaIntrusivebannerEnabled) &&
        !!upsell?.showWidget &&
        openSheet('orvantaUpsell', upsell)
      isUpsellOffered = true
      if (!isOffered) void placeOrder('online')
    },

    payOnDelivery: () => void placeOrder('onDelivery'),
  }
}

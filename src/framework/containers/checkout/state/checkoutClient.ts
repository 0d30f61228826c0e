import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { requestService, type ServiceRequest } from '@/core/requests/newFetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { noAnswer, type Result, toResult } from '@/core/requests/requestResult'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { LOAD_PATIENCE, within } from '@/core/utils/timing'
import type { RawSection } from '../models/sections'

/** What came back means this, and came as `raw`, for the host app and for merging. */
export type Reply = Result & { raw?: any }

export type SlotChange = {
  date: string
  shipment_id: number | string
  slot: string
  type: 'dynamic_delivery'
}

export const customerKey = () => getPlatformValues().getCutomerKey()
const customer = () => ({ hub_id: getPlatformValues().getValue('hubId'), customer_key: customerKey() })

export const deliveryAddressId = () => host.checkout.getDeliveryAddress() || 0

/** Never fails: no answer is a refusal too. */
async function ask(request: ServiceRequest): Promise<Reply> {
  try {
    const answer = await requestService(request)
    const raw = await answer.json()
    return { ...toResult(raw, answer.ok), raw }
  } catch {
    return noAnswer
  }
}

/** For what changes nothing: an answer that comes too late counts for nothing. */
const inTime = async (reply: Promise<Reply>): Promise<Reply> =>
  (await within(LOAD_PATIENCE, reply)) ?? noAnswer

const askCheckout = (
  method: ServiceRequest['method'],
  path: string,
  { query = {}, body }: { query?: object; body?: object } = {},
) =>
  ask({
    service: 'Checkout',
    method,
    path: `/checkout-service/${path}?${objectToQueryString({ customerKey: customerKey(), ...query })}`,
    options: { address_id: deliveryAddressId() },
    body,
  })

/** The sections that a good answer brings. Only a list that was sent empty means an empty cart. */
export function sectionsOf({ raw, status }: Reply): RawSection[] | undefined {
  if (status === 'error' || !Array.isArray(raw.data)) return undefined
  const sections = raw.data.filter((section: RawSection) => isPlainObject(section) && section.id)
  return sections.length > 0 || raw.data.length === 0 ? sections : undefined
}

type Removal = { product_id?: string; product_type?: string; shipment_id?: number | string; type: string }
type Addition = { product_id?: string; product_type: string; quantity: number; crosssell_id: string }

export const CheckoutActions = {
  load: (isReload: boolean) =>
    inTime(askCheckout('GET', 'checkout/v3/load', { query: { reload: isReload, coupon: '' } })),
  addToCart: (product: Addition) =>
    askCheckout('PUT', 'product/v3/update', { body: { ...product, ...customer() } }),
  removeProduct: (product: Removal) =>
    askCheckout('DELETE', 'product/v3/remove', { body: { ...product, ...customer() } }),
  applyCoupon: (couponCode: string) => askCheckout('POST', 'v2/coupon', { query: { couponCode } }),
  removeCoupon: () => askCheckout('DELETE', 'v2/coupon'),
  toggleWallet: (isUsed: boolean) => askCheckout(isUsed ? 'POST' : 'DELETE', 'v2/wallet'),
  changeSlot: (shipment: SlotChange) =>
    askCheckout('POST', 'slot/v3/update', {
      body: { shipments: [{ customer_key: customerKey(), ...shipment }] },
    }),

  /** The last look at the cart before it is paid for. */
  checkoutMerge: () =>
    inTime(
      ask({
        service: 'Cart',
        method: 'POST',
        path: `/checkout/v3/merge?${objectToQueryString({ customer_key: customerKey(), source: host.platform })}`,
        options: { address_id: deliveryAddressId() },
      }),
    ),

  createOrder: ({ total, coupon }: { total: string; coupon: string }) =>
    ask({
      service: 'L2',
      method: 'POST',
      path: '/order/create/v4',
      body: {
        is_complementory_selected: false,
        ...customer(),
        total,
        coupon,
        payments: [{ amount_to_deduct: total, ...noCard, type: 'cod' }],
        address_id: deliveryAddressId(),
        source: host.platform,
        user_data: {
          developer_identity: customerKey(),
          customer_key: customerKey(),
          referrer: 'NA',
          origin: 'NA',
          ...host.checkout.getDevice(),
          platform: host.platform === 'android' ? 'ANDROID_APP' : 'IOS_APP',
        },
      },
    }),

  /** The membership as it is offered before the first order. */
  intrusiveBanner: () =>
    inTime(
      ask({
        service: 'Checkout',
        path: `/checkout-service/v1/banner?${objectToQueryString({ type: 'orvanta', customerKey: customerKey() })}`,
      }),
    ),
}

/** The service expects these fields of every payment. */
const noCard = Object.fromEntries(
  [
    'bank',
    'bin',
    'method_uid',
    'network',
    'offer_id',
    'pg_mode',
    'payment_method_type',
    'paypal-client-metadata-id',
    'pg_payment_method',
    'redirect_uri',
  ].map((name) => [name, '']),
)

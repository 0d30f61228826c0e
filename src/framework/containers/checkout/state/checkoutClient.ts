import { host } from '@/core/host/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import type { ServiceRequest } from '@/core/requests/newFetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { awaitResult, requestResult, type Result } from '@/core/requests/requestResult'
import { isPlainObject } from '@/core/utils/isPlainObject'
import type { RawSection } from '../models/sections'

export type SlotChange = {
  date: string
  shipment_id: number | string
  slot: string
  type: 'dynamic_delivery'
}

export const customerKey = () => getPlatformValues().getCutomerKey()
const customer = () => ({ hub_id: getPlatformValues().getValue('hubId'), customer_key: customerKey() })

export const deliveryAddressId = () => host.checkout.getDeliveryAddress() || 0

type Details = { query?: object; body?: object }

const toCheckout = (
  method: ServiceRequest['method'],
  path: string,
  { query = {}, body }: Details = {},
): ServiceRequest => ({
  service: 'Checkout',
  method,
  path: `/checkout-service/${path}?${objectToQueryString({ customerKey: customerKey(), ...query })}`,
  options: { address_id: deliveryAddressId() },
  body,
})

const change = (...request: Parameters<typeof toCheckout>) => awaitResult(toCheckout(...request))

/** The sections that a good answer brings. Only a list that was sent empty means an empty cart. */
export function sectionsOf({ raw, status }: Result): RawSection[] | undefined {
  if (status === 'error' || !Array.isArray(raw.data)) return undefined
  const sections = raw.data.filter((section: RawSection) => isPlainObject(section) && section.id)
  return sections.length > 0 || raw.data.length === 0 ? sections : undefined
}

type Removal = { product_id?: string; product_type?: string; shipment_id?: number | string; type: string }
type Addition = { product_id?: string; product_type: string; quantity: number; crosssell_id: string }

export const CheckoutActions = {
  load: (isReload: boolean) =>
    requestResult(toCheckout('GET', 'checkout/v3/load', { query: { reload: isReload, coupon: '' } })),
  addToCart: (product: Addition) =>
    change('PUT', 'product/v3/update', { body: { ...product, ...customer() } }),
  removeProduct: (product: Removal) =>
    change('DELETE', 'product/v3/remove', { body: { ...product, ...customer() } }),
  applyCoupon: (couponCode: string) => change('POST', 'v2/coupon', { query: { couponCode } }),
  removeCoupon: () => change('DELETE', 'v2/coupon'),
  toggleWallet: (isUsed: boolean) => change(isUsed ? 'POST' : 'DELETE', 'v2/wallet'),
  changeSlot: (shipment: SlotChange) =>
    change('POST', 'slot/v3/update', {
      body: { shipments: [{ customer_key: customerKey(), ...shipment }] },
    }),

  /** The last look at the cart before it is paid for. */
  checkoutMerge: () =>
    requestResult({
      service: 'Cart',
      method: 'POST',
      path: `/checkout/v3/merge?${objectToQueryString({ customer_key: customerKey(), source: host.platform })}`,
      options: { address_id: deliveryAddressId() },
    }),

  createOrder: ({ total, coupon }: { total: string; coupon: string }) =>
    awaitResult({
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
    requestResult({
      service: 'Checkout',
      path: `/checkout-service/v1/banner?${objectToQueryString({ type: 'orvanta', customerKey: customerKey() })}`,
    }),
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

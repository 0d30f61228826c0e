import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import type { Amount } from '@/shop/product/records'

export type Plan = {
  id?: string
  /** What goes into the cart. */
  variantId?: string
  productId?: string
  basePrice?: Amount
  discountedPrice?: Amount
  persuasionMsg?: string
  media?: { logo?: string }
  benefits?: { id?: number | string; icon?: string; title?: string }[]
  productDescriptors?: { uspDescription?: string; productShortname?: string }
}

export type SubscriptionInfo = {
  /** "Expired" for whoever was a member before. */
  state?: string
  benefitsMsg?: string
  persuasionMessage?: string
  savings?: {
    savingMessage?: string
    savingsSubText?: string
    savingAmountTag?: string
    icons?: { imageUrl?: string }[]
  }
}

export type Plans = { cta?: string; plans: Plan[]; subscriptionInfo: SubscriptionInfo }

async function fetchPlans(): Promise<Plans> {
  const query = {
    product_class: 'digital',
    product_class_type: 'orvanta',
    page_type: 'checkout_bottomsheet',
    hub_id: getPlatformValues().getValue('hubId'),
  }
  const { data } = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/variant-details/variants?${objectToQueryString(query)}`,
  })
  const plans = (data?.variants ?? []).flatMap(({ productDetails }: any) => productDetails ?? [])
  return { cta: data?.cta, plans, subscriptionInfo: data?.subscriptionInfo ?? {} }
}

/** Asked for once in each visit: what it says of the customer's membership can be another at the next. */
export const plansQuery = () => ({
  queryKey: ['MEMBERSHIP_PLANS', getPlatformValues().getCutomerKey(), getPlatformValues().getValue('hubId')],
  queryFn: fetchPlans,
  staleTime: Infinity,
  gcTime: 0,
})

/** The plan that was asked for, else the first one. */
export const getSelectedVariant = (plans: Plan[], productId?: string) =>
  plans.findLast(({ id }) => id === productId) ?? plans[0]

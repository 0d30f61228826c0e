import { queryOptions, useQuery } from '@tanstack/react-query'
import { host } from '@/core/host/host'
import { useCustomerKey } from '@/core/launch/customer'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { queryClient } from '@/core/requests/queryClient'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import type { CustomerKey } from './cartService'

/** The pages that have a nudge of their own. */
export const PageName = { PLP: 'plp', PDP: 'pdp', Cart: 'cart', Others: 'others' } as const
export type PageName = (typeof PageName)[keyof typeof PageName]

export const NudgeState = {
  NotApplicable: 'COUPON_NOT_APPLICABLE',
  Applicable: 'COUPON_APPLICABLE',
  Loyalty: 'LOYALTY',
  Applied: 'COUPON_APPLIED',
  BenefitsApplicable: 'BENEFITS_APPLICABLE',
} as const

export type CouponNudgeInfo = { nudgeMessage?: string; nudgeState?: string; iconUrl?: string }

type CouponNudges = { data?: Partial<Record<PageName, CouponNudgeInfo>> }

const couponEntry = (customerKey: CustomerKey) =>
  queryOptions<CouponNudges>({
    queryKey: ['GET_COUPON_INFO_QUERY', customerKey],
    queryFn() {
      const hubId = getPlatformValues().getValue('hubId')
      const query = objectToQueryString({ source: host.platform, page: 'plp', hubId, customerKey })
      return fetchAccepted({ service: 'Coupon', path: `/coupon/nudge?${query}` })
    },
  })

export const useCouponsQuery = ({ enabled = true } = {}) =>
  useQuery({ ...couponEntry(useCustomerKey()), enabled, retry: 3 })

/** Asks anew, for every view that shows a nudge. */
export const refreshCoupons = () =>
  void queryClient.fetchQuery(couponEntry(getPlatformValues().getCutomerKey())).catch(() => {})

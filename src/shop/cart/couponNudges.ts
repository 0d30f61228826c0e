import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query'
import { GET_COUPON_INFO_QUERY } from '@/core/requests/queryKeys'
import { readCouponNudges } from './cartService'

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

const couponEntry = queryOptions<CouponNudges>({
  queryKey: [GET_COUPON_INFO_QUERY],
  queryFn: readCouponNudges,
})

export const useCouponsQuery = ({ enabled = true } = {}) => useQuery({ ...couponEntry, enabled })

/** Asks anew, for every view that shows a nudge. */
export const refreshCoupons = (queryClient: QueryClient) =>
  void queryClient.fetchQuery(couponEntry).catch(() => {})

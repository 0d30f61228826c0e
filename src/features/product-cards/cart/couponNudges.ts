import { useQuery } from '@tanstack/react-query'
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

export type CouponNudges = { data?: Partial<Record<PageName, CouponNudgeInfo>> }

export const useCouponsQuery = ({ enabled = true } = {}) =>
  useQuery<CouponNudges>({ queryKey: [GET_COUPON_INFO_QUERY], queryFn: readCouponNudges, enabled })

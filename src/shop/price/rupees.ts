import { AppConstants } from '@/core/utils/CommonConstants'
import type { Amount } from '@/shop/product/records'

export const toNumber = (amount?: Amount | null) => Number(amount) || 0

/** Halves go up. What is missing or no number counts as 0. */
export const wholeRupees = (amount?: Amount | null) => Math.round(toNumber(amount))

export const inRupees = (amount: Amount = 0) => `${AppConstants.rupeesSign}${amount}`

/** With two decimals, and nothing for an amount that is missing. */
export const withPaise = (amount?: Amount) => (amount == null ? '' : Number(amount).toFixed(2))

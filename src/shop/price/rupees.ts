import { AppConstants } from '@/core/utils/CommonConstants'
import type { Amount } from '@/shop/product/records'

export const toNumber = (amount?: Amount | null) => Number(amount) || 0

/** For events, which leave out what is no number. */
export const asNumber = (amount?: Amount) =>
  amount === undefined || amount === '' || isNaN(Number(amount)) ? undefined : Number(amount)

/** Halves go up. What is missing or no number counts as 0. */
export const wholeRupees = (amount?: Amount | null) => Math.round(toNumber(amount))

type Wording = {
  /** What stands between the sign and the amount. */
  gap?: '' | ' '
  /** What stands for an amount of 0, such as "FREE". */
  free?: string
}

/** An amount that is not known reads as nothing, one below 0 as "- ₹50". */
export function inRupees(amount?: Amount, { gap = '', free }: Wording = {}) {
  if (amount === undefined || amount === '') return ''
  if (free && Number(amount) === 0) return free
  const minus = Number(amount) < 0 ? '- ' : ''
  return `${minus}${AppConstants.rupeesSign}${gap}${minus ? String(amount).replace('-', '') : amount}`
}

/** With two decimals, and nothing for an amount that is missing. */
export const withPaise = (amount?: Amount) => (amount == null ? '' : Number(amount).toFixed(2))

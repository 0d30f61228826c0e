/*
 * Answers the coupon nudge from the subtotal of the customer's cart. The same state is returned
 * for all four places that show it.
 */
import { signUrl } from '../pictures/picture'
import type { Routes } from '../types'

const worthwhile = 500

const nudge = (subtotal: number) => {
  if (subtotal === 0) return { nudgeMessage: '', nudgeState: 'COUPON_NOT_APPLICABLE', iconUrl: '' }
  const iconUrl = signUrl('coupon')
  // From 500 on the saving is announced; at 420 the text asks for ₹80 more.
  return subtotal < worthwhile
    ? {
        nudgeMessage: `Add items worth ₹${worthwhile - subtotal} to save ₹50`,
        nudgeState: 'COUPON_NOT_APPLICABLE',
        iconUrl,
      }
    : { nudgeMessage: 'You can save ₹50 with a coupon', nudgeState: 'COUPON_APPLICABLE', iconUrl }
}

export const coupon: Routes = {
  'GET /coupon/nudge': ({ query, shop }) => {
    const state = nudge(shop.subtotalOf(query.get('customerKey') ?? ''))
    return { data: { plp: state, pdp: state, cart: state, others: state } }
  },
}

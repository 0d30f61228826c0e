/*
 * Decides which coupon an item total earns, why a typed code is refused, and what the checkout
 * shows about coupons. Eligibility is worked out from the item total at each call, so a coupon can
 * lapse and return as the cart changes. couponPart compares objects, not codes, and so needs the
 * very object that couponFor returns.
 */
import { signUrl } from '../../pictures/picture'

type CouponOffer = { code: string; saving: number; from: number }

/**
 * Keep the largest saving first: bestCoupon takes the first match, so ₹850 gives SEA100 and ₹400
 * gives FRESH50.
 */
export const coupons: CouponOffer[] = [
  { code: 'SEA100', saving: 100, from: 799 },
  { code: 'FRESH50', saving: 50, from: 299 },
]

/** A coupon counts only while the cart is worth it. */
export const couponFor = (code: string | undefined, itemTotal: number) =>
  coupons.find((coupon) => coupon.code === code && itemTotal >= coupon.from)

export const bestCoupon = (itemTotal: number) => coupons.find(({ from }) => itemTotal >= from)

/** Why a typed code can't be applied. */
export function refusalOf(code: string, itemTotal: number) {
  // An undefined result means that the code can be used. For FRESH50 and ₹170 the text asks for
  // ₹129 more.
  const coupon = coupons.find((one) => one.code === code)
  if (!coupon) return 'This coupon code does not exist'
  if (itemTotal < coupon.from) return `Add items worth ₹${coupon.from - itemTotal} to use ${code}`
}

const looks = { iconPath: signUrl('coupon'), popupIconPath: '' }

export function couponPart(applied: CouponOffer | undefined, itemTotal: number) {
  const best = bestCoupon(itemTotal)
  // The tray lists all coupons, but its count covers only those that the total reaches.
  const available = coupons.filter(({ from }) => itemTotal >= from)
  return {
    appliedCoupon: applied && {
      ...looks,
      coupon: applied.code,
      title: `You save ₹${applied.saving}`,
      subTitle: `${applied.code} applied`,
      availability: true,
    },
    bestCoupon:
      !applied && best
        ? {
            ...looks,
            coupon: best.code,
            description: `Save ₹${best.saving} on this order`,
            title: `You save ₹${best.saving}`,
            subTitle: `${best.code} applied`,
            availability: true,
          }
        : null,
    tray: {
      availableCount: available.length,
      couponList: coupons.map((coupon) => ({
        ...looks,
        coupon: coupon.code,
        description: `Save ₹${coupon.saving}`,
        benefitMessage:
          itemTotal < coupon.from
            ? `Add items worth ₹${coupon.from - itemTotal} more`
            : `on this order of ₹${itemTotal}`,
        availability: available.includes(coupon),
        isApplied: coupon === applied,
        longTnc: [`Valid on orders from ₹${coupon.from}`, 'One coupon for each order', 'Not for memberships'],
      })),
    },
  }
}

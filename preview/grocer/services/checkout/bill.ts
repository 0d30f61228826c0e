/*
 * Works out what a basket costs with the customer's choices and lists it line by line for the
 * checkout. The order of the steps matters: fees depend on the item total, the coupon comes off
 * next, and the wallet pays last from what is left. Nothing is stored here; createOrder takes the
 * wallet's share from the balance.
 */
import { membership } from '../../membership'
import { signUrl } from '../../pictures/picture'
import type { Basket } from './basket'
import type { CheckoutChoices } from './customer'
import { couponFor } from './coupons'

export const smallestOrder = 99
const freeDeliveryFrom = 499
const fees = { rider: 29, coldBox: 10, handling: 9 }

/** What the order costs: each line of the bill counts, and together they are the amount. */
export function billFor(basket: Basket, choices: CheckoutChoices) {
  const { itemTotal, itemTotalBefore, plan } = basket
  // A membership alone is not an empty order: its delivery is free, but handling is charged.
  const isEmpty = basket.shipments.length === 0 && !plan
  const isDeliveryFree = Boolean(plan) || itemTotal >= freeDeliveryFrom || isEmpty
  const delivery = isDeliveryFree ? 0 : fees.rider + fees.coldBox
  const handling = isEmpty ? 0 : fees.handling
  // A chosen coupon that the cart no longer reaches gives undefined and saves nothing, while the
  // choice itself stays.
  const coupon = couponFor(choices.coupon, itemTotal)
  const saving = coupon?.saving ?? 0
  const total = itemTotal + (plan?.price ?? 0) + delivery + handling - saving
  // The wallet pays no more than the total: of 510 + 9 - 50 = ₹469 a balance of ₹325 leaves ₹144,
  // and a total of ₹218 is covered in full.
  const wallet = choices.usesWallet ? Math.min(choices.walletBalance, total) : 0
  const amount = total - wallet

  // Savings and wallet are negative, so the values above the last line add up to it. waivedValue
  // stays out of that sum. Lines that don't apply are false or undefined until the filter drops
  // them.
  const lines = [
    {
      key: 'itemTotal',
      attribute: 'Item Total',
      value: itemTotal,
      waivedValue: itemTotalBefore > itemTotal ? itemTotalBefore : null,
    },
    plan && { key: 'orvanta', attribute: plan.name, value: plan.price },
    {
      key: 'otherCharges',
      attribute: 'Delivery Fee',
      value: delivery,
      waivedValue: isDeliveryFree ? fees.rider + fees.coldBox : null,
      ...(plan
        ? { message: 'Member benefit', iconUrl: signUrl('membership') }
        : { message: `Free from ₹${freeDeliveryFrom}` }),
      ...(delivery > 0 && {
        iconAction: 'tooltip_list',
        infoIconUrl: signUrl('info'),
        details: [
          { attribute: 'Rider', value: fees.rider },
          { attribute: 'Cold box', value: fees.coldBox },
        ],
        widget: {
          type: 'ORVANTA',
          title: 'Free delivery on every order',
          subTitle: `₹${membership.price} for three months`,
          cta: 'Add',
        },
      }),
    },
    {
      key: 'handlingFee',
      attribute: 'Handling Fee',
      value: handling,
      iconAction: 'tooltip',
      iconUrl: signUrl('info'),
      message: 'Pays for cleaning, cutting and packing by hand',
    },
    coupon && {
      key: 'savings',
      attribute: 'Savings',
      value: -saving,
      details: [{ attribute: 'Coupon', message: coupon.code, value: -saving }],
    },
    wallet > 0 && { key: 'brenmarWallet', attribute: 'Brenmar Wallet', value: -wallet },
    { key: 'amountToBePaid', attribute: 'Amount to be paid', value: amount },
  ].filter((line) => !!line)

  return { lines, amount, wallet, coupon, delivery }
}

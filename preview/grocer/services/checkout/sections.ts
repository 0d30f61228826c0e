/*
 * Builds the cart page as a list of sections, each with an id, a rank and a value of its own
 * shape. sectionsFor packs the cart into a basket, has the bill made from that basket and the
 * customer's checkout choices, and hands these to small builders that return plain records. The
 * basket comes first because the bill, the sold-out message and the sum that opens the deals all
 * depend on it. The builders here only read what they are given, except welcome, which clears a
 * flag in the choices, so two calls for an unchanged cart can give different pages.
 */
import { membership } from '../../membership'
import { animationUrl, pictureUrl, signUrl } from '../../pictures/picture'
import type { Shop } from '../../shop'
import { type Basket, dealsFrom, isDeal, packBasket, sumOf } from './basket'
import { billFor } from './bill'
import { bestCoupon, coupons, couponPart } from './coupons'
import type { Address, CheckoutChoices } from './customer'
import { cartAndShipments, crossSell, liquidationDeals } from './records'

type Section = { id: string; title?: string; message?: unknown; rank: number; meta?: unknown; value: unknown }
/**
 * Derived from billFor, so a change to what it returns shows up as type errors in nudge and
 * offers.
 */
type Bill = ReturnType<typeof billFor>

/**
 * Expects the address lines as a pair. The pincode and kmlId are the same for every address,
 * whatever its lines say.
 */
const addressRecord = ({ id, label, lines: [line1, line2] }: Address) => ({
  addressId: id,
  kmlId: 12,
  label,
  line1,
  line2,
  pincode: '560038',
})

/**
 * Gives the first text that fits, so the order of the checks is the priority: a membership hides
 * all coupon texts, and an applied coupon hides the hint about one that could be applied.
 */
function nudge({ itemTotal, plan }: Basket, { coupon }: Bill) {
  const texts = (nudgeState: string, productSavingMessage: string, nudgeMessage: string) => ({
    cart: { nudgeState, productSavingMessage, nudgeMessage, iconUrl: signUrl('coupon') },
  })
  if (plan) return texts('LOYALTY', 'Orvanta benefits are yours', 'Free delivery and 10% cashback')
  if (coupon) return texts('COUPON_APPLIED', `₹${coupon.saving} saved`, `${coupon.code} is applied`)
  const best = bestCoupon(itemTotal)
  if (best) return texts('COUPON_APPLICABLE', `Save ₹${best.saving} more`, `Apply ${best.code} below`)
  // Reached only when no coupon fits the item total, so the last entry of coupons serves as the
  // goal. The text relies on that entry having the lowest threshold: with a from of 500 and a
  // total of 420 it asks for ₹80 more. The list must not be empty.
  const next = coupons.at(-1)!
  return texts(
    'COUPON_NOT_APPLICABLE',
    '',
    `Add items worth ₹${next.from - itemTotal} to save ₹${next.saving}`,
  )
}

function offers(basket: Basket, bill: Bill, { usesWallet, walletBalance }: CheckoutChoices) {
  const { plan, itemTotal } = basket
  // Cashback is a tenth of the item total in whole rupees: 437 gives 43.7, shown as 44. The record
  // is built for every basket but handed out only when there is a plan.
  const benefits = {
    title: 'Applied on this order',
    checkIcon: signUrl('badge'),
    orvantaLogo: signUrl('membership'),
    details: [
      { attribute: 'Delivery', value: 0, waivedValue: 39 },
      { attribute: 'Cashback', value: Math.round(itemTotal / 10), waivedValue: 0 },
    ],
  }
  // The orvanta and trayOrvantaWidget parts are opposites: with a plan the first holds the
  // benefits and the second is empty, without one the second advertises the membership. Both
  // entries stay in the list either way, with {} for the empty one.
  return [
    { id: 'coupon', value: couponPart(bill.coupon, itemTotal) },
    { id: 'orvanta', value: plan ? { orvantaInfo: benefits } : {} },
    {
      id: 'wallet',
      value: {
        isSelected: usesWallet,
        isEditable: walletBalance > 0,
        iconUrl: signUrl('wallet'),
        usable: { total: walletBalance },
        message: bill.wallet > 0 ? `₹${bill.wallet} of it pay for this order` : '',
      },
    },
    {
      id: 'trayOrvantaWidget',
      value: plan
        ? {}
        : {
            showWidget: true,
            widget: {
              displayText: 'Save <font color="#F6E2AA" weight="700">₹39</font> on delivery, every time',
              logo: signUrl('membership'),
              ctaText: `Add for ₹${membership.price}`,
              benefitsMsg: 'Free delivery and 10% cashback for three months',
              variantId: membership.id,
            },
          },
    },
  ]
}

/**
 * Built once when the module loads and shared by every page without a plan, so no request may
 * change it.
 */
const planOffer = {
  showWidget: true,
  widgetType: 'ORVANTA',
  benefitsMessage: `Save <b>₹39</b> on this order with Orvanta`,
  widget: {
    logo: signUrl('membership'),
    tag: 'Know more',
    plan: {
      name: membership.length,
      discountedPrice: String(membership.price),
      basePrice: String(membership.basePrice),
    },
    savings: { savingMessage: 'Members save ₹450 on average', savingsSubText: 'in three months' },
    benefitsMsg: 'Free delivery on <b>every</b> order\n10% cashback on marked products',
    state: 'New',
    variantId: membership.id,
  },
}

/** Tells a customer once that a membership has been put into the cart. */
function welcome(choices: CheckoutChoices) {
  // The flag has to be copied before it is cleared, or the widget would never show.
  const showWidget = choices.isPlanNews
  choices.isPlanNews = false
  return {
    showWidget,
    widget: {
      logo: signUrl('membership'),
      membershipState: { state: 'EXPIRED', message: 'Your last one has' },
      displayText: { text: '<font size="20">Welcome back to free delivery</font>' },
      displaySubText: {
        text: 'Members <font size="12" color="#D11243">save ₹39</font> on this order',
        startIcon: signUrl('badge'),
      },
      actionText: 'Added to your cart',
      planDetails: {
        basePrice: membership.basePrice,
        discountedPrice: membership.price,
        persuasionTag: 'Best value',
        name: membership.length,
        variantId: membership.id,
      },
      primaryCta: { text: 'Keep the membership' },
      secondaryCta: { text: 'Remove it' },
    },
  }
}

/**
 * Here lines is a sum in rupees, not a number of lines. The progress is a percentage capped at
 * 100: with dealsFrom at 400, a sum of 150 gives 37.5, shown as 38. The first message stops at ₹0
 * once the deals are open, while the nudge needs no such limit because it is empty by then.
 */
const dealsMeta = (basket: Basket, lines: number) => {
  const isOpen = lines >= dealsFrom
  return {
    showWidget: true,
    state: isOpen ? 'UNLOCKED' : 'LOCKED',
    isMcvReached: isOpen,
    mcv: dealsFrom,
    mcvProgress: Math.min(100, Math.round((lines / dealsFrom) * 100)),
    message: `Add items worth <strong>₹${Math.max(0, dealsFrom - lines)}</strong> to unlock today's deals`,
    nudgeMessage: isOpen ? '' : `Add items worth ₹${dealsFrom - lines} to unlock the deals`,
    lottieUrl: animationUrl(pictureUrl('steaks', 'cutout-deals')),
  }
}

const soldOutMessage = ({ soldOut, withoutSlot }: Basket) => {
  const names = [...soldOut, ...withoutSlot].map(({ product }) => product.name)
  // null tells sectionsFor that everything can come, which also decides whether the promotion
  // nudge is shown.
  if (names.length === 0) return null
  return {
    title: `${names.length} of your items can't come`,
    subtitle: names.join(', '),
    iconUrl: signUrl('info'),
  }
}

/** The sections of the cart page. A cart with nothing in it has none. */
export function sectionsFor(shop: Shop, customer: string, addressId: number): Section[] {
  const choices = shop.checkoutOf(customer)
  // Leaves before welcome runs, so an empty cart does not use up the one showing of the membership
  // news.
  if (shop.cartOf(customer).size === 0) return []

  const basket = packBasket(shop, customer)
  const bill = billFor(basket, choices)
  const message = soldOutMessage(basket)
  // Deals are left out, so that buying them does not count towards the sum that unlocks them.
  const ordinary = basket.shipments.flatMap(({ lines }) => lines.filter(({ product }) => !isDeal(product)))
  // An unknown id falls back to the first address. A customer without addresses leaves this
  // undefined, and the defaultAddress section then holds {}.
  const address = choices.addresses.find(({ id }) => id === addressId) ?? choices.addresses[0]
  const isSplit = basket.shipments.length > 1

  // The promotion nudge gives way to the sold-out message, so the two never appear together. The
  // array does not follow the ranks: rank 12 stands before 9.
  return [
    ...(message ? [] : [{ id: 'promotionNudge', rank: 1, value: nudge(basket, bill) }]),
    { id: 'cartAndShipments', rank: 2, message, value: cartAndShipments(basket, `cart-${customer}`) },
    { id: 'orvantaWidget', rank: 3, value: basket.plan ? {} : planOffer },
    {
      id: 'liquidationDeals',
      title: "Today's last packs",
      rank: 4,
      meta: dealsMeta(basket, sumOf(ordinary)),
      value: liquidationDeals(shop, customer),
    },
    {
      id: 'crossSellProductsV3',
      title: 'You may want to try',
      rank: 5,
      value: crossSell(shop, customer),
    },
    { id: 'offersAndBenefits', rank: 6, value: offers(basket, bill, choices) },
    { id: 'billSummary', title: 'Bill Summary', rank: 7, value: bill.lines },
    { id: 'address', rank: 8, value: choices.addresses.map(addressRecord) },
    { id: 'orvantaAutoAddWidget', rank: 12, value: welcome(choices) },
    { id: 'defaultAddress', rank: 9, value: address ? addressRecord(address) : {} },
    { id: 'paymentCta', rank: 10, value: { advancedPod: bill.amount <= 1500 } },
    {
      id: 'cartNudge',
      rank: 11,
      value: {
        nudgeMessage: isSplit ? `Your items arrive in ${basket.shipments.length} deliveries` : '',
        cta: 'SLOT_CHANGE_BOTTOM_SHEET',
        icons: [{ iconUrl: signUrl('clock') }],
      },
    },
  ]
}

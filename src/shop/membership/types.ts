import type { Amount } from '@/shop/product/records'

export type OrvantaDetails = { icons?: { id?: number; url?: string }[] }

/** The product whose price for members made the customer ask. */
export type OrvantaSheetData = {
  variantId?: string
  orvaDiscountPrice?: Amount
  orvaEffectivePrice?: Amount
  orvaCashback?: Amount
  orvaImgUrl: string
}

/** What the service says to win a member. The texts hold line breaks and inline tags. */
export type MembershipOffer = {
  displayText?: string
  displaySubText?: string
  icon?: string
  logo?: string
  tag?: string
  benefits?: Benefit[]
  ctaText?: string
  /** The membership, as a product for the cart. */
  variantId?: string
}

export type Benefit = { icon?: string; title?: string; subTitle?: string }

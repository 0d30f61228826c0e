import { refreshCoupons } from '@/shop/cart/couponNudges'
import type { ListingVariant } from '@/shop/product/records'
import { useOrvanta } from './OrvantaProvider'

const iconIds = { lock: 1, badge: 2, chevron: 3 } as const

/** What a member's price on a card needs, whatever it looks like there. */
export function useMembershipTeaser({
  variantId,
  discountedPrice,
  media,
  orvantaProductDetails,
}: ListingVariant) {
  const { isOrvantaMember, orvantaDetails, showOrvantaBottomSheet } = useOrvanta()

  return {
    isOrvantaMember,
    iconOf: (name: keyof typeof iconIds) =>
      orvantaDetails?.icons?.find(({ id }) => id === iconIds[name])?.url,

    /** Offers the membership to those who have none. */
    openOffer() {
      if (isOrvantaMember) return
      refreshCoupons()
      showOrvantaBottomSheet({
        variantId,
        orvaDiscountPrice: discountedPrice,
        orvaEffectivePrice: orvantaProductDetails?.effectivePrice,
        orvaCashback: orvantaProductDetails?.cashbackAmount,
        orvaImgUrl: media?.images?.[0] || media?.thumbnail || '',
      })
    },
  }
}

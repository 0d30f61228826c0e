import type { listingVariant } from '../../preview/grocer/catalogue/records'

type Variant = ReturnType<typeof listingVariant>

/** What a bare cell shows, every text as it stands on the screen. */
export type BareCell = ReturnType<typeof cellOf>

const rupees = (amount: number) => `₹${amount}`
const stockMessages: Record<string, string | undefined> = {
  OOS: 'Out of Stock',
  All_SLOTS_FULL: 'Slots Unavailable',
}

export function cellOf({ weightAndPieces, orvantaProductDetails, discountPercentage, ...variant }: Variant) {
  const { netWeight, pieces, serves } = weightAndPieces
  const isSoldOut = variant.deliveryType === 'OOS'
  return {
    id: variant.variantId,
    picture: variant.media.thumbnail,
    name: variant.merchandiseName,
    text: variant.productDescriptors.uspDescription,
    weight: [`${netWeight} g `, pieces && `${pieces} pieces `, `serves ${serves}`]
      .filter(Boolean)
      .join(' | '),
    availability: isSoldOut ? 'Sold out' : variant.nextAvailableBy,
    availabilityIcon: isSoldOut ? undefined : variant.icon,
    isIconWide: Boolean(variant.expressType),
    /** Over the picture of a product that cannot be ordered now. */
    stock: stockMessages[variant.deliveryType],
    tag: isSoldOut ? undefined : variant.primaryTag?.imageUrl,
    price: rupees(variant.discountedPrice),
    struckPrice: discountPercentage > 0 ? rupees(variant.basePrice) : undefined,
    percentage: discountPercentage > 0 ? `${discountPercentage}% off` : undefined,
    memberPrice:
      orvantaProductDetails && !isSoldOut ? rupees(orvantaProductDetails.effectivePrice) : undefined,
    hint: variant.hasAddOns && !isSoldOut ? 'Choose more' : undefined,
  }
}

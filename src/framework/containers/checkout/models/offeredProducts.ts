import type { Product } from '@/shop/product/cartProduct'

export type CrossSellValue = { products: Product[] }
export type LiquidationDeal = { products: Product[] }

/** How the deals of the day stand with this cart. */
export type LiquidationMeta = {
  state?: string
  /** How much of the unlocking cart value is reached, in percent. */
  mcvProgress?: number
  mcv?: number
  message?: string
  nudgeMessage?: string
  isMcvReached?: boolean
  lottieUrl?: string
  showWidget?: boolean
}

const offered = (raw: any): Product => ({
  productId: raw.productId,
  image: raw.prImage,
  productName: raw.prName,
  basePrice: raw.basePrice,
  finalDiscountedPrice: raw.discountedPrice,
  finalDiscountedPercentage: raw.discountPercentage,
  deliveryType: raw.productDeliveryType,
  deliveryIcon: raw.icon,
  expressType: raw.expressType,
  nextAvailableBy: raw.nextAvailableBy,
  productType: raw.productClass,
  displayWeight: raw.weightAndPieceDetails,
  orvantaPrice: raw.orvantaProductDetails?.effectivePrice,
})

export const readCrossSell = ({ products = [], orvantaDetails }: any): CrossSellValue => ({
  products: products.map((raw: any) => ({
    ...offered(raw),
    orvantaBenefit: raw.orvantaProductDetails?.cashbackAmount,
    pieces: raw.noOfPiceces,
    quantity: raw.qty,
    isOrvantaAdded: orvantaDetails?.isAddedToCart,
  })),
})

export const readDeals = ({ products = [] }: any, { state }: LiquidationMeta = {}): LiquidationDeal => ({
  products: products.map((raw: any) => ({
    ...offered(raw),
    orvantaBenefit: 0,
    pieces: raw.weightAndPieceDetails ? undefined : raw.pieces,
    serves: raw.weightAndPieceDetails ? undefined : raw.serves,
    quantity: raw.qty ?? 0,
    locked: state === 'LOCKED',
    priceMessaging: raw.priceMessaging,
    surplusAvailable: raw.surplusAvailable,
    nudgeMessage: raw.nudgeMessage,
    statusLabel: raw.statusLabel,
    themeColor: raw.freeProductTheme,
    tagImageUrl: raw.freeProductIcon,
    tagSuffixIcon: raw.freeProductSuffixIcon,
    isFreeProduct: raw.freeProduct,
  })),
})

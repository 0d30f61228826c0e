type Id = string | number

export type Theme = {
  name?: string
  /** Markup between two characters that don't belong to it. */
  mainText?: string
  subText?: string
  backgroundImage?: string
}

export type Offer = {
  productId: string
  productTitle?: string
  productImage?: string
  mrp?: Id
  tag?: string
  grammage?: string
  categoryId?: Id
  /** A chef's praise of the product. */
  message?: string
  chefsName?: string
  chefsImage?: string
  priceText?: string | number
  /** Out of stock. */
  oos?: boolean
}

export type Selection = {
  leverId?: Id
  theme?: Theme & { cta?: string; icon?: string; errorMessage?: string }
  benefits?: { products?: Offer[] }
}

export type ChosenGift = Pick<
  Offer,
  'productId' | 'productTitle' | 'productImage' | 'mrp' | 'tag' | 'grammage' | 'categoryId'
> & { price?: Id; position?: number }

export type Confirmation = {
  theme?: Theme & { shoppingCtaText?: string; changeCtaText?: string }
  benefits?: { product?: ChosenGift }
}

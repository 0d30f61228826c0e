import type { ListingItem, ListingVariant } from '@/shop/product/records'
import { products } from '../../../grocer/catalogue/products'
import { listingVariant } from '../../../grocer/catalogue/records'
import type { Availability, Product } from '../../../grocer/catalogue/types'
import { rawMaterials } from './rawMaterials'

const find = (
  availability: Availability,
  matches: (product: Product) => boolean = () => true,
): ListingVariant =>
  listingVariant(products.find((product) => product.availability === availability && matches(product))!)

const discounted = find('express', ({ discountPercentage }) => discountPercentage >= 20)

const message = {
  label: 'Special price for you',
  labelColor: '#D11243',
  subText: 'Lowest in 30 days',
  subTextColor: '#26955D',
  price: '399',
  priceColor: '#2B2B2E',
  priceBackgroundColor: '#CDFAD9',
  regularPrice: 449,
  regularPriceDiscount: 10,
  mrp: 499,
  priceDiscount: 20,
}

const withMessage = (variantId: string, changes?: object): ListingVariant => ({
  ...discounted,
  variantId,
  pricingMessaging: true,
  pricingMessagingData: { ...message, ...changes },
})

const variants: ListingVariant[] = [
  find('express', ({ hasAddOns }) => hasAddOns),
  find('today', ({ discountPercentage }) => discountPercentage === 0),
  discounted,
  find('soldOut'),
  { ...find('slotsFull'), hasAddOns: true, primaryTag: discounted.primaryTag },
  withMessage('message'),
  withMessage('comparison', { comparisonEnabled: true }),
  {
    ...discounted,
    variantId: 'long',
    merchandiseName: 'Chicken Breast Fillet, Thin Sliced, Family Pack of Four',
  },
  { variantId: 'unknown' },
]

const alone: ListingItem[] = variants.map((variant) => ({ type: 'variant', products: [variant] }))

const group: ListingItem = {
  type: 'group',
  id: 'group',
  merchandiseName: 'Chicken for every curry',
  uspDescription: 'Fresh this morning',
  groupImg: discounted.media?.thumbnail,
  products: variants.slice(0, 3),
}

/** A row of each kind that a listing can hold, by the form of its card. */
export const rows: Record<string, ListingItem[]> = {
  full: alone,
  compact: alone,
  group: [group],
  rawMaterial: rawMaterials.map((rmDetails) => ({ type: 'rm', rmDetails })),
}

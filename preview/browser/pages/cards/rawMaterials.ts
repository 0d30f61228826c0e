import type { RMDetails } from '@/shop/product/records'
import { pictureUrl, signUrl } from '../../../grocer/pictures/picture'

const cuts = ['Whole', 'Curry cut', 'Steaks']

const variations = (...soldOut: string[]) =>
  cuts.map((name) => ({
    name,
    value: '500 g',
    deliveryType: soldOut.includes(name) ? 'OOS' : 'EXPRESS',
  }))

const rohu: RMDetails = {
  productId: 'rohu',
  merchandiseName: 'Rohu',
  alias: ['Rui', 'Labeo', 'Kannadi Kendai'],
  shortDescription: 'River fish, sweet and firm',
  media: {
    fgMedia: [
      { url: pictureUrl('wholeFish', 'rohu-2-wide'), displayOrder: 2 },
      { url: pictureUrl('wholeFish', 'rohu-1-wide'), displayOrder: 1 },
    ],
  },
  deliveryType: 'EXPRESS',
  nextAvailableBy: 'Today in 30 mins',
  expressType: 'SUPER_EXPRESS',
  icon: signUrl('express'),
  variations: variations('Curry cut'),
  availableVariations: { infoText: 'Available in', options: '3 cuts' },
  pricingInfo: { infoText: 'Starting at', price: 320, unit: 'kg' },
}

const similar = ['Katla', 'Pomfret', 'Seer'].map((merchandiseName) => ({
  type: 'rm',
  rmDetails: {
    ...rohu,
    productId: merchandiseName,
    merchandiseName,
    alias: undefined,
    media: { fgMedia: [{ url: pictureUrl('wholeFish', `${merchandiseName}-wide`) }] },
  },
}))

export const rawMaterials: RMDetails[] = [
  rohu,
  { ...rohu, productId: 'full', deliveryType: 'All_SLOTS_FULL', variations: variations() },
  {
    ...rohu,
    productId: 'out',
    deliveryType: 'OOS',
    variations: variations(...cuts),
    similarRMs: { title: 'Fresh today', products: similar },
  },
  { productId: 'unknown' },
]

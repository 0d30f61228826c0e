import { setEventBusProperties } from '@/framework/click-stream/postedEvents'
import type { ChosenGift, Offer, Theme } from '../data/records'
import type { GiftLaunch } from '../state/GiftLaunch'

export const selectionPageName = 'giftselectionpage'
export const confirmationPageName = 'giftconfirmationpage'

type Told = { theme?: Theme; product?: Offer | ChosenGift; influencername?: string }

const numberOf = (id: Offer['categoryId']) => (typeof id === 'string' ? Number(id) : id) || 'NA'

/** Sends what the two pages of the gift tell alike, with the fields of one event laid over it. */
export function sendGiftEvent(
  { APP_DATA, eventBusAnalytics }: GiftLaunch,
  { theme, product, influencername }: Told,
  fields: object,
) {
  const { cartValue, latitude, longitude } = APP_DATA
  setEventBusProperties(eventBusAnalytics, {
    eventType: '',
    pageInfo: theme?.name,
    context: JSON.stringify({
      influencername,
      cartvalue: cartValue,
      text1: theme?.mainText,
      text2: theme?.subText,
      location_lat: latitude,
      location_long: longitude,
      isLocationPermissionGiven: Boolean(latitude && longitude),
    }),
    productId: product?.productId,
    productName: product?.productTitle,
    categoryId: product && numberOf(product.categoryId),
    categoryName: 'NA',
    eventTime: Math.floor(Date.now() / 1000) * 1000,
    price: product?.mrp?.toString(),
    itemQuantity: 1,
    ...fields,
  })
}

export const clicked = { eventType: 'CLICKED', sourceType: 'click' } as const

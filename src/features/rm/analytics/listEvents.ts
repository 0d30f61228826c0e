import { EventType } from '@/framework/click-stream/clickStream'
import { RMAnalytics } from '@/framework/click-stream/listingEvents'
import { getAnalyticsJourney } from '@/shop/journeys/journeys'
import { categoryOfCuts } from '@/shop/navigation/openCuts'
import { gridPosition, type ProductEntry, type RMEntry } from '../data/entries'
import type { Listed } from './pageEvents'

type Product = RMEntry<ProductEntry>

/** One picture of a widget: that of a single cell, or a card of the group that stands at `index`. */
export type SeenWidget = { name?: string; index: number; place?: number }

const source = 'storelistingpage'

const widgetPosition = ({ index, place }: SeenWidget) => ({
  ...gridPosition(index),
  ...(place !== undefined && { secondaryIndex: place + 1 }),
})

function productClicked(
  clickName: string,
  { item, index, context }: Product,
  imageIndex: number,
  { categoryId, categoryName = '' }: Listed,
) {
  const { productId, nextAvailableBy } = item.rmDetails ?? {}
  RMAnalytics(EventType.CLICKED, {
    clickName,
    categoryName,
    sourceInfo: String(categoryId),
    ...gridPosition(index),
    clickType: 'card',
    pageInfo: categoryName,
    categoryId: categoryOfCuts(item.rmDetails),
    productName: item.merchandiseName,
    productId,
    deliverySlot: nextAvailableBy,
    availability: nextAvailableBy,
    source,
    sourceType: 'click',
    cName: String(imageIndex + 1),
    context,
  })
}

export const listEvents = {
  productPressed(product: Product, imageIndex: number, isSoldOut: boolean, listed: Listed) {
    productClicked(isSoldOut ? 'explore_oos' : 'choose', product, imageIndex, listed)
  },

  picturesSwiped(product: Product, imageIndex: number, listed: Listed) {
    productClicked('imagescroll', product, imageIndex, listed)
  },

  productSeen({ item, index, key, context }: Product, { categoryId, categoryName }: Listed) {
    RMAnalytics(EventType.IMPRESSION_EVENT_TYPE, {
      categoryId,
      productName: item.merchandiseName,
      productId: key,
      deliverySlot: item.rmDetails?.nextAvailableBy,
      ...gridPosition(index),
      categoryName,
      context,
      impressionSource: source,
      impressionSourceInfo: String(categoryId),
    })
  },

  widgetPressed(widget: SeenWidget, { categoryId, categoryName = '', journey }: Listed) {
    const { name } = widget
    RMAnalytics(EventType.CLICKED, {
      clickName: 'widget',
      clickType: 'redirect',
      sourceType: 'click',
      pageInfo: '',
      cName: name,
      cId: 'NA',
      sourceInfo: name,
      categoryName,
      categoryId,
      source,
      ...widgetPosition(widget),
      productName: name,
      context: JSON.stringify({ journey: getAnalyticsJourney(journey), groupcardtype: name }),
    })
  },

  widgetSeen(widget: SeenWidget, { categoryId, categoryName = '', journey }: Listed) {
    const { name, place } = widget
    RMAnalytics(EventType.WIDGET_VIEWED_EVENT_TYPE, {
      pageInfo: name,
      cId: 'NA',
      sourceInfo: name,
      categoryName,
      categoryId,
      source,
      ...widgetPosition(widget),
      sourceType: 'impression',
      context: JSON.stringify({
        journey: getAnalyticsJourney(journey),
        ...(place !== undefined && { groupcardtype: name }),
      }),
    })
  },
}

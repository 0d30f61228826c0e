import { host } from '@/core/host/host'
import type { Params } from '@/core/host/types'
import { priceContext } from '@/features/product-cards/analytics/cardEvents'
import {
  BaseAnalytics,
  type ClickStreamRecord,
  EventName,
  EventType,
  hostEventName,
  SearchBaseAnalytics,
} from '@/framework/click-stream/clickStream'
import { addToCartEvents, notifyAnalytics } from '@/framework/click-stream/listingEvents'
import { ProductDeliveryType } from '@/shop/vocabulary'
import type { SearchProduct } from '../data/searchResults'

export const searchHomepage = 'searchHomepage'
export const searchResultspage = 'searchResultspage'

/** The two lists of searches to pick from, as events name them. */
export type Suggested = 'recentsearches' | 'popularsearches'

/** What the iOS host expects in every search record. */
const eventObj = (): ClickStreamRecord =>
  host.platform === 'ios' ? { clickName: '', referrer: '', context: 'NA' } : {}

const send = (eventType: EventType, fields: ClickStreamRecord) =>
  SearchBaseAnalytics.sendAnalyticsEvent({ eventType, ...fields })

const noProduct = { isResultExpress: false, resultProductId: '', resultProductName: '' }
const noResult = { ...noProduct, availability: '', searchResultsCount: 0, searchString: '' }

type PageView = { pageName: string; source: unknown; sourceInfo: unknown; sourceType: string } & Params

const pageViewed = (view: PageView, categoryId?: number) =>
  send(EventType.PAGE_VIEWED, {
    searchString: 'NA',
    searchResultsCount: 0,
    ...noProduct,
    primaryIndex: 0,
    availability: 'NA',
    ...view,
    ...eventObj(),
    context: JSON.stringify({ categoryId }),
  })

const suggestions = (sourceInfo: Suggested) => ({
  ...eventObj(),
  pageName: searchHomepage,
  source: searchHomepage,
  sourceInfo,
  ...noResult,
})

const isExpress = ({ deliveryType }: SearchProduct) => deliveryType === ProductDeliveryType.express

/** What search reports. Places count from 0 or from 1, as those who read the events expect them. */
export const searchEvents = {
  homeViewed: (source: unknown, sourceInfo: unknown, categoryId?: number) =>
    pageViewed({ pageName: searchHomepage, source, sourceInfo, sourceType: 'previouspage' }, categoryId),

  resultsViewed: (searchString: string, searchResultsCount: number, categoryId?: number) =>
    pageViewed(
      {
        pageName: searchResultspage,
        searchString,
        searchResultsCount,
        source: searchHomepage,
        sourceInfo: '',
        sourceType: 'previouspage',
        clickName: '',
      },
      categoryId,
    ),

  cleared: (categoryId?: number) =>
    pageViewed(
      {
        pageName: searchHomepage,
        source: searchResultspage,
        sourceInfo: 'previouspage',
        sourceType: 'click',
      },
      categoryId,
    ),

  suggestionsSeen: (suggested: Suggested) =>
    send(EventType.WIDGET_VIEWED_EVENT_TYPE, {
      eventName: hostEventName(EventName.SEARCH_USER),
      ...suggestions(suggested),
      primaryIndex: 0,
      secondaryindex: 0,
      sourceType: 'impression',
    }),

  suggestionPicked: (suggested: Suggested, index: number) =>
    send(EventType.CLICKED, {
      ...suggestions(suggested),
      clickName: 'widget',
      primaryIndex: index + 1,
      secondaryIndex: 0,
      sourceType: 'click',
    }),

  resultPressed: (product: SearchProduct, index: number, searchString: string, totalCount: number) =>
    send(EventType.CLICKED, {
      clickName: 'searchresult',
      pageName: searchResultspage,
      cName: 'resultclicked',
      source: searchResultspage,
      resultProductName: product.name,
      resultProductId: product.productId,
      isResultExpress: isExpress(product),
      searchsuggestion: '',
      primaryIndex: index,
      searchString,
      searchResultsCount: totalCount,
      secondaryIndex: 0,
      availability: product.nextAvailableBy,
      sourceType: 'click',
      sourceInfo: searchResultspage,
      ...eventObj(),
    }),

  /** `startedBy` tells how the customer came to this search. */
  resultSeen(
    product: SearchProduct,
    index: number,
    searchString: string,
    totalCount: number,
    startedBy: string,
  ) {
    const { name, productId, nextAvailableBy: availability, pricingMessagingData: message } = product
    const context = JSON.stringify(priceContext(product))
    const sourceType = startedBy === 'recentsearches' ? 'click' : 'previouspage'
    send(EventType.SEARCH_RESULT_VIEWED, {
      pageName: searchResultspage,
      context,
      searchString,
      searchResultsCount: totalCount,
      resultProductName: name,
      resultProductId: productId,
      primaryIndex: index + 1,
      isResultExpress: isExpress(product),
      availability,
      source: searchHomepage,
      sourceInfo: startedBy,
      sourceType,
      price: message?.regularPrice ?? product.basePrice,
      clickName: '',
      referrer: '',
    })
    BaseAnalytics.sendAnalyticsEvent({
      eventType: EventType.IMPRESSION_EVENT_TYPE,
      eventName: hostEventName(EventName.PRODUCT_IMPRESSION_MADE),
      pageName: searchResultspage,
      productName: name,
      productId,
      context,
      primaryIndex: index + 1,
      secondaryIndex: 0,
      isresultexpress: availability,
      availability,
      source: searchResultspage,
      sourceinfo: startedBy,
      sourcetype: sourceType,
      categoryId: 0,
      categoryName: 'NA',
      deliverySlot: product.deliveryType,
      hasAddOn: false,
      impressionSource: 'search',
      impressionSourceInfo: searchString,
      sellingPrice: String(product.discountedPrice ?? ''),
      strikePrice: String(product.basePrice ?? ''),
      absoluteDiscount: String(message?.priceDiscount ?? product.discountedPrice ?? ''),
    })
  },

  cartChanged: (product: SearchProduct, itemQuantity: number, eventProps: Params) =>
    addToCartEvents({
      ...eventObj(),
      ...eventProps,
      pageName: 'NA',
      productId: product.productId,
      productName: product.name,
      clickName: 'addtocart',
      clicktype: 'button',
      deliverySlot: product.nextAvailableBy,
      variantName: product.name,
      categoryName: '',
      itemQuantity,
      source: 'search',
      sourceInfo: '',
      sourceType: 'cart',
      availability: product.nextAvailableBy,
      categoryId: 0,
      context: JSON.stringify(priceContext(product)),
    }),

  notified: (product: SearchProduct, eventProps: Params) =>
    notifyAnalytics({
      pageName: 'search',
      clickName: 'notifyme',
      clickType: 'button',
      categoryId: '',
      categoryName: '',
      productId: product.productId,
      productName: product.name,
      source: 'search',
      ...eventObj(),
      ...eventProps,
    }),

  groupPressed: (searchString: string, cName: string | undefined, cardIndex?: number) =>
    send(EventType.CLICKED, {
      ...eventObj(),
      ...noResult,
      clickName: cardIndex === undefined ? 'cta' : 'cardclick',
      pageName: searchResultspage,
      source: searchResultspage,
      primaryIndex: cardIndex === undefined ? 0 : cardIndex + 1,
      secondaryIndex: 0,
      sourceInfo: '',
      sourceType: 'click',
      searchString,
      cName,
    }),

  groupCardSeen: (searchString: string, cName: string | undefined, index: number) =>
    send(EventType.GROUPED_CARD_VIEWED, {
      ...eventObj(),
      ...noResult,
      pageName: searchResultspage,
      source: searchHomepage,
      sourceInfo: 'NA',
      primaryIndex: index,
      secondaryindex: 0,
      sourceType: 'impression',
      searchString,
      cName,
    }),
}

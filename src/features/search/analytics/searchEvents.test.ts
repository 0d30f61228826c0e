import type { HostPlatform } from '@/core/host/types'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { hostCalls, sentEvents, startHost } from '@tests/setup/host'
import { toSearchProduct } from '../data/searchResults'
import { searchEvents } from './searchEvents'

const curryCut = toSearchProduct({
  variantId: '101110',
  merchandiseName: 'Curry Cut',
  deliveryType: 'EXPRESS',
  nextAvailableBy: 'Today',
  basePrice: 200,
  discountedPrice: 170,
  pricingId: 'p1',
})

const sent = () =>
  hostCalls('sendSearchEvent').map(([name, type, record]) => {
    const { attr3: _version, eventType: _type, ...fields } = record as Record<string, unknown>
    return [name, type, fields]
  })

beforeEach(() => getPlatformValues().setValue({ env: 'QA' }))

const view = {
  pageName: 'searchResultspage',
  searchString: 'curry',
  searchResultsCount: 12,
  resultProductId: '',
  resultProductName: '',
  primaryIndex: 0,
  isResultExpress: false,
  availability: 'NA',
  source: 'searchHomepage',
  sourceInfo: '',
  sourceType: 'previouspage',
  clickName: '',
  context: '{"categoryId":20}',
}

test.each<[HostPlatform, object]>([
  ['android', {}],
  ['ios', { referrer: '' }],
])('results are a page view of their own on %s', (platform, more) => {
  startHost(platform)
  searchEvents.resultsViewed('curry', 12, 20)
  const name = `SEARCH_USER_EVENTS_${platform.toUpperCase()}`
  expect(sent()).toEqual([[name, 'PAGE_VIEWED', { ...view, ...more }]])
})

test('a result is seen in both streams, with the price that it showed', () => {
  searchEvents.resultSeen(curryCut, 2, 'curry', 12, 'recentsearches')
  const context = '{"regular_price":200,"price_id":"p1","price_label":"NA","price_subtext":"NA"}'
  const common = { context, primaryIndex: 3, availability: 'Today' }
  expect(sent()).toEqual([
    [
      'SEARCH_USER_EVENTS_ANDROID',
      'SEARCH_RESULT_VIEWED',
      {
        ...common,
        pageName: 'searchResultspage',
        searchString: 'curry',
        searchResultsCount: 12,
        resultProductName: 'Curry Cut',
        resultProductId: '101110',
        isResultExpress: true,
        source: 'searchHomepage',
        sourceInfo: 'recentsearches',
        sourceType: 'click',
        price: 200,
        clickName: '',
        referrer: '',
      },
    ],
  ])
  expect(sentEvents()).toMatchObject([
    {
      ...common,
      eventName: 'PRODUCT_IMPRESSION_MADE_ANDROID',
      sourcetype: 'click',
      sellingPrice: '170',
      strikePrice: '200',
      absoluteDiscount: '170',
      isresultexpress: 'Today',
    },
  ])
})

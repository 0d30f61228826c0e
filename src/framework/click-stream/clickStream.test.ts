import { pretendHost, startHost } from '@tests/setup/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { reporter } from '@/core/reporting/reporter'
import { bundleVersion } from '@/core/utils/packageManifest'
import {
  BaseAnalytics,
  EventName,
  EventType,
  hostEventName,
  SearchBaseAnalytics,
  sendEvent,
} from './clickStream'
import { PLPAnalytics } from './listingEvents'

const notify = jest.spyOn(reporter, 'notify')

const eventBus = { sendEvent: jest.fn(), sendSearchEvent: jest.fn() }

const lastRecord = () => eventBus.sendEvent.mock.lastCall[1]

beforeEach(() => {
  jest.clearAllMocks()
  pretendHost.offer({ EventBusModule: eventBus })
  getPlatformValues().setValue({ previousPageSource: 'homepage', cartId: 9, sharedTransactionId: 'NA' })
})

test('an event carries what the host told at launch, under the name it was given', () => {
  BaseAnalytics.sendAnalyticsEvent({
    eventName: hostEventName(EventName.CLICK_STREAM),
    eventType: EventType.CLICKED,
    productId: 7,
  })
  expect(eventBus.sendEvent).toHaveBeenCalledWith(
    'CLICK_STREAM_USER_EVENTS_ANDROID',
    expect.objectContaining({
      eventTime: expect.stringMatching(/^\d{13}$/),
      eventType: 'CLICKED',
      source: 'homepage',
      sourceInfo: 'NA',
      cartId: 9,
      productId: 7,
      attr3: bundleVersion,
    }),
  )

  BaseAnalytics.sendAnalyticsEvent({ source: 'listingpage' })
  expect(lastRecord().source).toBe('listingpage')

  startHost('ios')
  pretendHost.offer({ EventBusModule: eventBus })
  BaseAnalytics.sendAnalyticsEvent({ pageName: 'wallet' })
  expect(lastRecord()).not.toHaveProperty('eventTime')
})

test.each([
  ['NA', '{"offer":1}', '{"sharedTransactionId":"NA","offer":1}'],
  ['12', '{"sharedTransactionId":"own"}', '{"sharedTransactionId":"own"}'],
  ['12', 'not JSON', '{"sharedTransactionId":"12"}'],
  ['12', '[1]', '{"sharedTransactionId":"12"}'],
  [undefined, undefined, 'NA'],
])('the context of transaction %s and of the event, %s, is %s', (sharedTransactionId, context, sent) => {
  getPlatformValues().setValue({ sharedTransactionId })
  BaseAnalytics.sendAnalyticsEvent({ context })
  SearchBaseAnalytics.sendAnalyticsEvent({ context })
  expect(lastRecord().context).toBe(sent)
  expect(eventBus.sendSearchEvent.mock.lastCall[2].context).toBe(sent)
})

test('a search event goes out under its own name and keeps the name in its record', () => {
  SearchBaseAnalytics.sendAnalyticsEvent({ eventName: 'own', eventType: EventType.RESULT_VIEWED })
  expect(eventBus.sendSearchEvent).toHaveBeenCalledWith('SEARCH_USER_EVENTS_ANDROID', 'RESULT_VIEWED', {
    eventName: 'own',
    eventType: 'RESULT_VIEWED',
    context: '{"sharedTransactionId":"NA"}',
    attr3: bundleVersion,
  })
})

test('a host that fails or lacks the event bus is reported, and the page goes on', () => {
  eventBus.sendEvent.mockImplementationOnce(() => {
    throw new Error('full')
  })
  sendEvent({ eventName: 'A' })
  delete pretendHost.bridge.modules.EventBusModule
  SearchBaseAnalytics.sendAnalyticsEvent({ eventName: 'B' })
  expect(notify).toHaveBeenCalledTimes(2)
})

test('a click in a listing names its sub-category, and an event of another kind is not sent', () => {
  PLPAnalytics(EventType.CLICKED, { subCategory: { id: 4, name: 'Prawns' }, categoryId: 2 })
  expect(lastRecord()).toMatchObject({
    eventName: 'CLICK_STREAM_USER_EVENTS_ANDROID',
    pageName: 'listingpage',
    bucketId: 'plp| RN',
    clickname: 'Prawns',
    categoryName: 'Prawns',
    categoryid: 4,
    categoryId: 2,
    clicktype: 'Widget',
  })
  PLPAnalytics(EventType.SIGNEDIN, {})
  expect(eventBus.sendEvent).toHaveBeenCalledTimes(1)
})

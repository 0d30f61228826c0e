import { reporter } from '@/core/reporting/reporter'
import { bundleVersion } from '@/core/utils/packageManifest'
import { connectEventBus, eventBusFetch, sentRecords } from '@tests/setup/eventBus'
import { pretendHost } from '@tests/setup/host'
import { type EventData, mergeEventData } from './records/mergeEventData'
import { sendImpressionEvent, sendInteractionEvent, sendPageViewEventCommon } from './sendEvents'

const notify = jest.spyOn(reporter, 'notify')

const nextTurn = () => new Promise(process.nextTick)

const product = { productId: '7', price: 0, quantity: null }

const hostKnows = (attributes: object | undefined) =>
  pretendHost.offer({ EventCore: { getCommonEventAttributes: () => attributes } })

beforeEach(connectEventBus)

test('a record has exactly the fields of its kind, each with a value', async () => {
  hostKnows({ appBuildName: '8.2', appBuildNumber: '820', locationLat: 12.9, userPhone: '' })
  sendImpressionEvent({ targetContainerType: 'product_card', product, eventTime: 5, ownField: 'stays here' })
  await nextTurn()

  const [url, { headers }] = eventBusFetch.mock.lastCall
  expect(url).toBe('https://eventbus.qa.shop.test/api/ext/v1/e/s')
  expect(headers).toMatchObject({ clientId: '74', 'sec-token': 'preview-event-token' })

  const [record] = sentRecords()
  expect(Object.keys(record!).join(' ')).toBe(
    'eventName eventType pageName transactionId eventTime scmVersion ' +
      'app device experimentation location tracking user widget shipment billDetails slotDetails coupon ' +
      'backTransformationMetadata screenName screenInfo path primaryPosition secondaryPosition ' +
      'targetContainerType targetContainerId productName productId quantity productInteractionType atcSuccess ' +
      'rfcSuccess variantName price discountedPrice availability serviceable deliveryType impressionType',
  )
  expect(record).toMatchObject({
    eventName: 'PRODUCT_IMPRESSIONS',
    eventType: 'IMPRESSIONS',
    scmVersion: 1,
    app: {
      buildName: '8.2',
      buildNumber: 820,
      bundleName: `8.2@${bundleVersion}`,
      bundleNumber: bundleVersion,
    },
    location: { latitude: 12.9, longitude: 'NA', hubId: 0, serviceable: false },
    user: { phone: 'NA' },
    widget: { widgetName: 'NA', widgetId: 'NA', widgetType: 'NA', widgetTitle: 'NA' },
    backTransformationMetadata: {
      legacyEventsContext: '{"selected_lat":12.9,"selected_long":"NA","backTransformedFrameworkEvent":"NA"}',
    },
    primaryPosition: { horizontalPosition: -1, verticalPosition: -1 },
    productId: '7',
    price: 0,
    quantity: -1,
  })
  expect(record!.eventTime).toBeGreaterThan(5)
})

test('products have records of their own, other targets when asked', async () => {
  sendPageViewEventCommon({ pageName: 'cartPage' })
  sendImpressionEvent({ targetContainerType: 'widget', product })
  sendInteractionEvent({ targetContainerType: 'product_card', product })
  sendInteractionEvent({ targetContainerType: 'widget', product })
  sendInteractionEvent({ targetContainerType: 'widget', product }, { forceProductInteractionSchema: true })
  await nextTurn()
  expect(sentRecords().map(({ eventName, product: group }) => [eventName, group?.productId])).toEqual([
    ['PAGE_VIEWED', 'NA'],
    ['IMPRESSIONS', '7'],
    ['PRODUCT_INTERACTIONS', undefined],
    ['INTERACTIONS', '7'],
    ['PRODUCT_INTERACTIONS', undefined],
  ])
})

test.each<[string, EventData[], object]>([
  [
    'groups field by field',
    [{ widget: { widgetId: '1' } }, { widget: { widgetName: 'a' } }],
    { widget: { widgetId: '1', widgetName: 'a' } },
  ],
  ['no group by a text', [{ widget: { widgetId: '1' } }, { widget: 'a' }], { widget: { widgetId: '1' } }],
  [
    'everything else whole',
    [{ primaryPosition: { horizontalPosition: 1 } }, { primaryPosition: { verticalPosition: 2 } }],
    { primaryPosition: { verticalPosition: 2 } },
  ],
])('merging replaces %s', (_, records, merged) => {
  expect(mergeEventData(records)).toEqual(merged)
})

test('a failing event service is asked once, and its caller never learns of it', async () => {
  eventBusFetch.mockRejectedValue(new Error('offline'))
  sendPageViewEventCommon({})
  await nextTurn()
  expect(eventBusFetch).toHaveBeenCalledTimes(1)

  pretendHost.offer({
    EventCore: {
      getCommonEventAttributes: () => {
        throw new Error('not ready')
      },
    },
  })
  expect(() => sendPageViewEventCommon({})).not.toThrow()
  expect(notify).toHaveBeenLastCalledWith(new Error('not ready'))
})

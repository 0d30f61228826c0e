import { startHost } from '@tests/setup/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { deliveryTimer } from './deliveryTimer'
import { convertToMilliseconds, elapsedShare } from './elapsedShare'
import { refundStepsOf } from './refunds'
import { cancelPaymentAndRetry, transformModel } from './trackingServices'

const timed = {
  shipmentStatus: 'Dispatched',
  featureFlagCountdownTimer: { '30minsSLA': false, '45minsSLA': true },
  orderStatusDetails: {
    orderStatus: 'Order is being packed',
    orderCreatedAt: '2026-01-01T10:00:00Z',
    orderDeliveryAt: '2026-01-01T10:30:00Z',
  },
}
const saying = (orderStatus: string) => ({
  ...timed,
  orderStatusDetails: { ...timed.orderStatusDetails, orderStatus },
})
const switches = { '45minsSLA': true }

test.each([
  ['a promise that both sides know', timed, switches, 5, 'countdown'],
  ['one that only the configuration knows', timed, { '30minsSLA': true }, 5, 'off'],
  ['no configuration', timed, undefined, 5, 'off'],
  ['an order around the corner', saying('Reached your locality'), switches, 5, 'off'],
  ['a cancelled order', saying('Order was cancelled'), switches, 0, 'off'],
  ['a delivered order', { ...timed, shipmentStatus: 'DELIVERED' }, switches, 5, 'off'],
  ['an order that is packed too late', timed, switches, 0, 'delayed'],
  ['an order that is late on its way', saying('Order is on the way'), switches, 0, 'over'],
  ['an order without a promised time', { ...timed, orderStatusDetails: {} }, switches, 0, 'over'],
])('the delivery timer for %s', (_, shipment, configuration, minutesLeft, shown) => {
  expect(deliveryTimer(shipment, configuration, minutesLeft)).toBe(shown)
})

test.each([
  [10, 'Minutes', 600_000],
  [2, 'HOURS', 7_200_000],
  [1, 'days', 86_400_000],
  [45, 'mins', 45],
])('%d %s are %d milliseconds', (value, unit, milliseconds) => {
  expect(convertToMilliseconds(value, unit)).toBe(milliseconds)
})

test('a share of time stays between none and all, whatever the clock of the phone says', () => {
  const shares = [90, 100, 140, 250].map((now) => elapsedShare(100, 200, now))
  expect(shares).toEqual([0, 0, 0.4, 1])
  expect(elapsedShare(100, 100, 100)).toBe(1)
})

test('a refund shows the steps of its last way, unless it began with the wallet', () => {
  const way = (instrumentType: string, status: string) => ({
    instrumentType,
    refundModes: [{ stateTransitions: [{ status: 'first' }] }, { stateTransitions: [{ status }] }],
  })
  const steps = (...refundInstruments: ReturnType<typeof way>[]) =>
    refundStepsOf({ accordionDetails: { refundInstruments } })
  expect(steps(way('CARD', 'a'), way('Brenmar_Wallet', 'b'))).toEqual([{ status: 'b' }])
  expect(steps(way('Brenmar_Wallet', 'a'), way('CARD', 'b'))).toEqual([])
  expect(refundStepsOf({})).toEqual([])
})

test('only live banners for the running app are shown, in their order', () => {
  const widget = (key: string, androidEnabled: boolean, iosEnabled: boolean, status = 'ACTIVE') => ({
    androidEnabled,
    iosEnabled,
    status,
    widgetMappings: [{ key }],
  })
  const widgets = [widget('a', true, false), widget('i', false, true), widget('b', true, true)]
  const answer = { data: { widgets: [...widgets, widget('old', true, true, 'EXPIRED')] } }
  const names = () => transformModel(answer).bannerList.map(({ key }) => key)
  expect(names()).toEqual(['a', 'b'])
  startHost('ios')
  expect(names()).toEqual(['i', 'b'])
  expect(transformModel({})).toEqual({ bannerList: [] })
})

test.each([
  ['an empty record', {}, { status: 'success' }],
  ['a record that says so', { data: { status: 'CANCELLED' } }, { status: 'success' }],
  [
    'a refusal inside the record',
    { data: { status: 'FAILED', message: 'Paid already' } },
    { status: 'error', message: 'Paid already' },
  ],
])('cancelling a payment is answered with %s', async (_, body, outcome) => {
  getPlatformValues().setValue({ env: 'QA' })
  global.fetch = jest.fn(async () => new Response(JSON.stringify(body)))
  expect(await cancelPaymentAndRetry('7303')).toMatchObject(outcome)
})

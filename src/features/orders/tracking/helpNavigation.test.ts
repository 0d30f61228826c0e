import { getPlatformValues } from '@/core/launch/PlatformValues'
import { hostCalls } from '@tests/setup/host'
import { HelpNavigation } from './helpNavigation'

const shipment = {
  orderId: 'o1',
  shipmentId: 's/1',
  shipmentStatus: 'Billed',
  deliverySlot: '6 PM - 8 PM',
  shipmentType: 'SCHEDULED',
  isDelayed: true,
}
const short = { orderParentId: 'o1', orderShipmentId: 's/1', previousPage: 'shipmenttrackingpage' }
const full = {
  ...short,
  shipmentStatus: 'Billed',
  deliverySlot: '6 PM - 8 PM',
  shipmentType: 'SCHEDULED',
  slaStatus: 'delayed',
}
const config = { data: { modify_shipment_config: { is_modify_shipment_shown: true } } }

test.each([
  ['nothing more without the flow for slots', {}, config, short, 0],
  ['nothing more in the new guide', { slotShipmentConfig: true, newHelpGuideConfig: true }, config, short, 0],
  [
    'whether it may be changed',
    { slotShipmentConfig: true },
    config,
    { ...full, modifyShipmentConfig: true },
    1,
  ],
  ['nothing more when the service refuses', { slotShipmentConfig: true }, { status: 'error' }, short, 1],
])('help is told of the shipment and %s', async (_, flags, answer, expected, requests) => {
  getPlatformValues().setValue({ env: 'QA' })
  global.fetch = jest.fn(async () => Response.json(answer))
  await HelpNavigation({ ...shipment, ...flags })
  expect(hostCalls('openActivity')).toEqual([['HELP_ACTIVITY', expected]])
  expect(global.fetch).toHaveBeenCalledTimes(requests)
  if (requests) {
    expect(jest.mocked(global.fetch).mock.calls[0]![0]).toMatch(/\/api\/v1\/orders\/v2\/s%2F1\/action-items$/)
  }
})

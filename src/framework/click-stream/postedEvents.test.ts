import { openGrocer } from '@tests/setup/grocer'
import { notify } from '@/core/reporting/notify'
import { setEventBusProperties, setupEvents } from './postedEvents'

jest.mock('@/core/reporting/notify', () => ({ notify: jest.fn() }))

const grocer = openGrocer()

test('an event of the free-gift page goes to the address given at launch, its failure only reported', async () => {
  const events = setupEvents({ source: 'homepage', page: 'selection' })
  events.setEventBusUrl('/grocer/EventBus/api/ext/v1/e/s')
  events.setEventBusCommonHeaders({ clientId: '74', 'sec-token': 'own' })
  await grocer.next({ service: 'EventBus', drop: true })
  setEventBusProperties(events, { page: 'gift' })
  setEventBusProperties(undefined, {})

  while (!jest.mocked(notify).mock.calls.length) await new Promise((next) => setTimeout(next, 10))
  const requests = await grocer.requests()
  expect(requests).toHaveLength(1)
  expect(requests[0].body).toEqual({ source: 'homepage', page: 'gift' })
  expect(requests[0].headers['sec-token']).not.toBe('own')
})

import { pretendHost, startHost } from '@tests/setup/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import { newFetchWrapper, requestService, type ServiceRequest } from './newFetchWrapper'

jest.mock('../reporting/notify', () => ({ notify: jest.fn() }))

const fetch = jest.fn()
const answer = (status: number, text: string) => async () => new Response(text, { status })

beforeEach(() => {
  jest.clearAllMocks()
  global.fetch = fetch.mockImplementation(answer(200, '{"data":1}'))
  getPlatformValues().setValue({ env: 'Production', kmlId: 12 })
})

test.each<[ServiceRequest, string]>([
  [{ service: 'L2', path: '/wallet' }, 'https://l2.shop.test/api/wallet'],
  [{ service: 'EventBus', path: 'ext/v1/e/s' }, 'https://eventbus.shop.test/api/ext/v1/e/s'],
  [{ service: 'notifyMe', path: '/subscribe' }, 'https://notifyme.shop.test//subscribe'],
  [{ service: 'Cart' }, 'https://cart.shop.test'],
])('sends %j to %s', async (request, url) => {
  await newFetchWrapper(request)
  expect(fetch.mock.calls[0]![0]).toBe(url)
})

test("the caller's headers win over the host's and the defaults, the zone over all", async () => {
  startHost('ios')
  pretendHost.offer({
    CommonHeaderModule: { getCommonHeaders: async () => ({ token: 'host', version: '7', source: 'host' }) },
  })
  await newFetchWrapper({ service: 'Cart', options: { token: 'caller', kmlid: 99 }, body: { ignored: true } })
  expect(fetch.mock.calls[0]![1]).toEqual({
    method: 'GET',
    headers: {
      'Content-Type': 'application/json',
      source: 'host',
      token: 'caller',
      version: '7',
      kmlid: '12',
    },
    body: undefined,
  })
})

test('a DELETE carries its body, and an omitted body is an empty record', async () => {
  await newFetchWrapper({ service: 'Cart', method: 'DELETE', body: { product_id: 7 } })
  await newFetchWrapper({ service: 'Cart', method: 'POST' })
  expect(fetch.mock.calls.map(([, { body }]) => body)).toEqual(['{"product_id":7}', '{}'])
})

test('an error status completes with its body, and the status is there for who asks', async () => {
  fetch.mockImplementation(answer(500, '{"error":"busy"}'))
  expect(await newFetchWrapper({ service: 'Cart' })).toEqual({ error: 'busy' })
  expect(await requestService({ service: 'Cart' })).toMatchObject({ status: 500, ok: false })
})

test('an answer that is no JSON fails without a report', async () => {
  fetch.mockImplementation(answer(200, '<html>'))
  await expect(newFetchWrapper({ service: 'Cart' })).rejects.toMatchObject({ name: 'SyntaxError' })
  expect(notify).not.toHaveBeenCalled()
})

test('no network fails with the text of the failure, after a report', async () => {
  fetch.mockRejectedValue(new Error('Network request failed'))
  await expect(newFetchWrapper({ service: 'Cart' })).rejects.toBe('Network request failed')
  fetch.mockRejectedValue(undefined)
  await expect(newFetchWrapper({ service: 'Cart', path: '/x' })).rejects.toBe(
    'Request to https://cart.shop.test/x failed',
  )
  expect(notify).toHaveBeenCalledTimes(2)
})

test.each([undefined, 'Staging', 'constructor'])(
  'the environment %s fails before anything is sent',
  async (env) => {
    getPlatformValues().setValue({ env })
    await expect(newFetchWrapper({ service: 'Cart' })).rejects.toMatch('No address')
    expect(fetch).not.toHaveBeenCalled()
    expect(notify).toHaveBeenCalledTimes(1)
  },
)

import { QueryClient } from '@tanstack/react-query'
import { setEventBusProperties, setupEvents } from '../analytics/legacyEvents'
import { pretendHost, startHost } from '../../../tests/setup/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import {
  addGiveawayProductToCartQuery,
  fetchWrapper,
  getWalletInformationQuery,
  giveawayProductCollectionQuery,
  objectToQueryString,
  onGiveawayProductAddedToCartQuery,
} from './legacy'

jest.mock('../reporting/notify', () => ({ notify: jest.fn() }))

const service = jest.fn()
const answer = (status: number, body: unknown) =>
  service.mockResolvedValueOnce({ status, ok: status < 300, json: async () => body })
const sent = () => {
  const [url, { method, headers, body }] = service.mock.lastCall
  return { url, method, headers, body: body && JSON.parse(body) }
}
const query = <Result>(descriptor: { queryKey: unknown[]; queryFn: () => Promise<Result> }) =>
  new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } }).fetchQuery(descriptor)

beforeEach(() => {
  jest.clearAllMocks()
  global.fetch = service
})

test('the wallet balance is asked for one phone, the headers of the host winning', async () => {
  pretendHost.offer({ CommonHeaderModule: { getCommonHeaders: async () => ({ token: 'host token' }) } })
  answer(200, { balance: 120 })
  await expect(query(getWalletInformationQuery('+91 98', 'token', 'QA'))).resolves.toEqual({
    balance: 120,
  })
  expect(sent()).toEqual({
    url: 'https://l2.qa.shop.test/api/wallet/balance?phone=%2B91%2098',
    method: 'GET',
    headers: { 'Content-Type': 'application/json', source: 'android', token: 'host token' },
    body: undefined,
  })
  expect(getWalletInformationQuery('1', 't', 'QA').queryKey).not.toEqual(
    getWalletInformationQuery('2', 't', 'QA').queryKey,
  )
})

test('what the service refuses or never answers fails its query, and is reported without the phone', async () => {
  answer(400, { message: 'Unknown customer' })
  await expect(query(getWalletInformationQuery('98765', 't', 'QA'))).rejects.toThrow('400')
  expect(String(jest.mocked(notify).mock.lastCall)).not.toContain('98765')

  service.mockRejectedValueOnce(new Error('offline'))
  await expect(query(giveawayProductCollectionQuery('https://p.test/', { hubId: 4 }))).rejects.toThrow(
    'offline',
  )

  answer(500, {})
  const gift = { baseUrl: 'https://c.test/', headers: {}, payload: { product_id: 'g1' } }
  await expect(addGiveawayProductToCartQuery(gift)).rejects.toThrow('500')
  expect(notify).toHaveBeenCalledTimes(3)
})

test('a chosen gift goes into the cart of the checkout in force and is stamped', async () => {
  const gift = { baseUrl: 'https://c.test/', headers: { hubid: 4 }, payload: { product_id: 'g1' } }
  getPlatformValues().setValue({ ABConfig: { new_cartpage_product_card: { variant: 'test' } } })
  answer(200, {})
  await addGiveawayProductToCartQuery(gift)
  expect(sent()).toMatchObject({ url: 'https://c.test/checkout/v3/cart', method: 'PUT', body: gift.payload })

  startHost('android', { config: { android_checkout_v3_enable: false } })
  answer(200, {})
  await addGiveawayProductToCartQuery(gift)
  expect(sent().url).toBe('https://c.test/checkout/v2/cart')

  answer(200, {})
  await onGiveawayProductAddedToCartQuery({ ...gift, query: { leverType: 'giveaway' } })
  expect(sent()).toMatchObject({
    url: 'https://c.test/promotion-bff/v1/selection/stamp?leverType=giveaway',
    method: 'POST',
    body: gift.payload,
  })
})

test('a DELETE carries no body', async () => {
  answer(200, {})
  await fetchWrapper('https://c.test/', {}, 'DELETE', { id: 1 })
  expect(sent().body).toBeUndefined()
})

test('names and values of a query are encoded', () => {
  expect(objectToQueryString({ 'a b': 'fish & chips', n: 1 })).toBe('a%20b=fish%20%26%20chips&n=1')
})

test('an event of the free-gift page is posted to the address given at launch, its failure only reported', async () => {
  const events = setupEvents({ source: 'homepage', page: 'selection' })
  events.setEventBusUrl('https://events.test')
  events.setEventBusCommonHeaders({ clientId: '74', 'sec-token': 'own' })
  service.mockRejectedValueOnce(new Error('offline'))
  setEventBusProperties(events, { page: 'gift' })
  expect(sent()).toMatchObject({ url: 'https://events.test', body: { source: 'homepage', page: 'gift' } })
  expect(sent().headers['sec-token']).not.toBe('own')
  await new Promise(process.nextTick)
  expect(notify).toHaveBeenCalledTimes(1)
  setEventBusProperties(undefined, {})
  expect(service).toHaveBeenCalledTimes(1)
})

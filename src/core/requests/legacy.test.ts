import { QueryClient } from '@tanstack/react-query'
import { openGrocer } from '@tests/setup/grocer'
import { pretendHost, startHost } from '@tests/setup/host'
import { setEventBusProperties, setupEvents } from '../analytics/legacyEvents'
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
jest.mock('./services', () => ({ BASE_URLS: { QA: { L2: '/grocer/L2/api' } } }))

const grocer = openGrocer()
const lastRequest = async () => (await grocer.requests()).at(-1)

const query = <Result>(descriptor: { queryKey: unknown[]; queryFn: () => Promise<Result> }) =>
  new QueryClient({ defaultOptions: { queries: { retry: false } } }).fetchQuery(descriptor)

const gift = {
  baseUrl: '/grocer/Cart/',
  headers: { hubid: 4 },
  payload: { product_id: '701110', quantity: 1 },
}

beforeEach(() => jest.clearAllMocks())

test('the wallet balance is asked for one phone, the headers of the host winning', async () => {
  pretendHost.offer({ CommonHeaderModule: { getCommonHeaders: async () => ({ Token: 'host token' }) } })
  const balance = await query(getWalletInformationQuery('+91 98', 'token', 'QA'))
  expect(balance.wallet.transactional_balance).toBe(250)
  expect(await lastRequest()).toMatchObject({
    path: '/api/wallet/balance?phone=%2B91%2098',
    headers: { source: 'android', token: 'host token' },
  })
  const [one, other] = ['1', '2'].map((phone) => getWalletInformationQuery(phone, 'token', 'QA').queryKey)
  expect(one).not.toEqual(other)
})

test('what is refused or never answered fails, and is reported without the phone', async () => {
  await grocer.next({ service: 'L2', status: 400, body: { message: 'Unknown customer' } })
  await expect(query(getWalletInformationQuery('98765', 'token', 'QA'))).rejects.toThrow('400')
  expect(String(jest.mocked(notify).mock.lastCall)).not.toContain('98765')

  await grocer.next({ service: 'Promotion', drop: true })
  await expect(query(giveawayProductCollectionQuery('/grocer/Promotion/', {}))).rejects.toThrow()

  await grocer.next({ service: 'Cart', status: 500 })
  await expect(addGiveawayProductToCartQuery(gift)).rejects.toThrow('500')
  expect(notify).toHaveBeenCalledTimes(3)
})

test('a gift is picked, put into the cart of the checkout in force, and stamped', async () => {
  const { data } = await query(giveawayProductCollectionQuery('/grocer/Promotion/', { hubId: 4 }))
  const product_id = data.benefits.products[0].productId

  getPlatformValues().setValue({ ABConfig: { new_cartpage_product_card: { variant: 'test' } } })
  await addGiveawayProductToCartQuery({ ...gift, payload: { product_id } })
  expect(await lastRequest()).toMatchObject({
    method: 'PUT',
    path: '/checkout/v3/cart',
    body: { product_id },
  })

  startHost('android', { config: { android_checkout_v3_enable: false } })
  await addGiveawayProductToCartQuery(gift)
  expect((await lastRequest()).path).toBe('/checkout/v2/cart')

  const payload = { identifierId: product_id }

  const stamp = { baseUrl: '/grocer/Promotion/', headers: {}, query: { leverType: 'giveaway' }, payload }
  const answer = await onGiveawayProductAddedToCartQuery(stamp)
  expect(answer.data.benefits.product.productId).toBe(product_id)
})

test('a DELETE carries no body', async () => {
  await fetchWrapper('/grocer/Cart/nowhere', {}, 'DELETE', { id: 1 }).catch(() => {})
  expect(await lastRequest()).not.toHaveProperty('body')
})

test('names and values of a query are encoded', () => {
  expect(objectToQueryString({ 'a b': 'fish & chips', n: 1 })).toBe('a%20b=fish%20%26%20chips&n=1')
})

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

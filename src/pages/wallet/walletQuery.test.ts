import { QueryClient } from '@tanstack/react-query'
import { openGrocer } from '@tests/setup/grocer'
import { pretendHost } from '@tests/setup/host'
import { getWalletInformationQuery } from './walletQuery'

jest.mock('@/core/requests/services', () => ({ BASE_URLS: { QA: { L2: '/grocer/L2/api' } } }))

const grocer = openGrocer()
const lastRequest = async () => (await grocer.requests()).at(-1)

const query = <Result>(descriptor: { queryKey: unknown[]; queryFn: () => Promise<Result> }) =>
  new QueryClient({ defaultOptions: { queries: { retry: false } } }).fetchQuery(descriptor)

test('the wallet balance is asked for one phone, the headers of the host winning', async () => {
  pretendHost.offer({ CommonHeaderModule: { getCommonHeaders: async () => ({ Token: 'host token' }) } })
  const balance = await query(getWalletInformationQuery('+91 98', 'token', 'QA'))
  expect(balance.wallet?.transactional_balance).toBe(250)
  expect(await lastRequest()).toMatchObject({
    path: '/api/wallet/balance?phone=%2B91%2098',
    headers: { source: 'android', token: 'host token' },
  })
  const [one, other] = ['1', '2'].map((phone) => getWalletInformationQuery(phone, 'token', 'QA').queryKey)
  expect(one).not.toEqual(other)
})

import { fetchWrapper, retryUnlessLate } from '@/core/requests/fetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { BASE_URLS, type Environment } from '@/core/requests/services'

type Amount = number | string

export type Wallet = {
  transactional_balance?: Amount
  promotional_balance?: Amount
  /** Explains how the two differ. */
  tovrin_deeplink?: string
}

export const getWalletInformationQuery = (phone: string, token: string, environment: Environment) => ({
  queryKey: ['WALLET_INFO', phone, environment],
  queryFn: (): Promise<{ wallet?: Wallet }> =>
    fetchWrapper(`${BASE_URLS[environment].L2}/wallet/balance?${objectToQueryString({ phone })}`, { token }),
  retry: retryUnlessLate,
})

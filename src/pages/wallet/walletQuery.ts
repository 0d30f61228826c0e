import { fetchWrapper } from '@/core/requests/fetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import { BASE_URLS, type Environment } from '@/core/requests/services'

export const getWalletInformationQuery = (phone: string, token: string, environment: Environment) => ({
  queryKey: ['WALLET_INFO', phone, environment],
  queryFn: () =>
    fetchWrapper(`${BASE_URLS[environment].L2}/wallet/balance?${objectToQueryString({ phone })}`, { token }),
})

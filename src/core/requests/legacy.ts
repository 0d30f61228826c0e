import { getCheckoutV3Status } from '../config/RemoteConfig'
import { host } from '../host/host'
import { notify } from '../reporting/notify'
import { settings } from '../settings'
import { GET_GIVEAWAY_PRODUCT_COLLECTION_KEY, GET_WALLET_INFORMATION_KEY } from './queryKeys'
import { objectToQueryString } from './queryString'
import { type Headers, type RequestMethod, send } from './send'
import { BASE_URLS, type Environment } from './services'

export { newFetchWrapper, RequestMethods } from './newFetchWrapper'
export { objectToQueryString }

type Fields = Record<string, unknown>
type GiveawayRequest = { baseUrl: string; headers: Headers; payload: Fields }

const sentWithBody: RequestMethod[] = ['POST', 'PUT', 'PATCH']

/**
 * Calls a complete address. Unlike `newFetchWrapper` it answers nothing but a success: every failure, a
 * refusal by the service included, is reported and passed on.
 */
export async function fetchWrapper(
  address = '',
  headers: Headers = {},
  method: RequestMethod = 'GET',
  body: Fields = {},
): Promise<any> {
  try {
    const commonHeaders = await host.getCommonHeaders()
    const answer = await send({
      url: address,
      method,
      headers: { 'Content-Type': 'application/json', source: host.platform, ...headers, ...commonHeaders },
      body: sentWithBody.includes(method) ? JSON.stringify(body) : undefined,
    })
    if (!answer.ok) throw new Error(`${method} ${address.split('?')[0]} was refused: ${answer.status}`)
    return await answer.json()
  } catch (error) {
    notify(error)
    throw error
  }
}

export const getWalletInformationQuery = (phone: string, token: string, environment: Environment) => ({
  queryKey: [GET_WALLET_INFORMATION_KEY, phone, environment],
  queryFn: () =>
    fetchWrapper(`${BASE_URLS[environment].L2}/wallet/balance?${objectToQueryString({ phone })}`, { token }),
})

export const giveawayProductCollectionQuery = (baseUrl: string, headers: Headers) => ({
  queryKey: [GET_GIVEAWAY_PRODUCT_COLLECTION_KEY, headers.customerKey, headers.hubId],
  queryFn: () => fetchWrapper(`${baseUrl}promotion-bff/v1/selection/benefits?leverType=giveaway`, headers),
})

export function addGiveawayProductToCartQuery({ baseUrl, headers, payload }: GiveawayRequest) {
  const version = getCheckoutV3Status().isCheckoutV3Enable ? 'v3' : 'v2'
  return fetchWrapper(`${baseUrl}checkout/${version}/cart`, headers, 'PUT', payload)
}

export const onGiveawayProductAddedToCartQuery = ({
  baseUrl,
  headers,
  query,
  payload,
}: GiveawayRequest & { query: Fields }) =>
  fetchWrapper(
    `${baseUrl}promotion-bff/v1/selection/stamp?${objectToQueryString(query)}`,
    headers,
    'POST',
    payload,
  )

/** Posts one event of the free-gift page. A failure is reported and goes no further. */
export async function registerEvent(address: string, headers: Headers | undefined, body: Fields) {
  try {
    const answer = await send({
      url: address,
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers, 'sec-token': settings.legacyEventBusToken },
      body: JSON.stringify(body),
    })
    await answer.json()
  } catch (error) {
    notify(error)
  }
}

import { getCheckoutV3Status } from '@/core/config/RemoteConfig'
import { awaitWrapper, fetchWrapper, retryUnlessLate } from '@/core/requests/fetchWrapper'
import { objectToQueryString } from '@/core/requests/queryString'
import type { Headers } from '@/core/requests/send'
import type { Confirmation, Selection } from './records'

type Fields = Record<string, unknown>
type GiveawayRequest = { baseUrl: string; headers: Headers; payload: Fields }

export const giveawayProductCollectionQuery = (baseUrl: string, headers: Headers) => ({
  queryKey: ['GIVEAWAY_PRODUCT_COLLECTION', baseUrl, headers.customerKey, headers.hubId],
  queryFn: (): Promise<{ data?: Selection }> =>
    fetchWrapper(`${baseUrl}promotion-bff/v1/selection/benefits?leverType=giveaway`, headers),
  retry: retryUnlessLate,
})

export function addGiveawayProductToCartQuery({ baseUrl, headers, payload }: GiveawayRequest) {
  const version = getCheckoutV3Status().isCheckoutV3Enable ? 'v3' : 'v2'
  return awaitWrapper(`${baseUrl}checkout/${version}/cart`, headers, 'PUT', payload)
}

export const onGiveawayProductAddedToCartQuery = ({
  baseUrl,
  headers,
  query,
  payload,
}: GiveawayRequest & { query: Fields }): Promise<{ data?: Confirmation }> =>
  fetchWrapper(
    `${baseUrl}promotion-bff/v1/selection/stamp?${objectToQueryString(query)}`,
    headers,
    'POST',
    payload,
  )

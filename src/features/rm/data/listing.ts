import { fetchAccepted } from '@/core/requests/requestResult'
import { isBlank } from '@/shop/listing/isBlank'
import type { RMListingResponse } from './records'

/** All the raw materials of a category, or those that a quick filter leaves. */
export async function fetchRMs(categoryId: number, filterQuery: string): Promise<RMListingResponse> {
  const query = new URLSearchParams({
    include: 'layout',
    size: '10',
    groupEnabled: 'false',
    cat_id: String(categoryId),
    dataSource: 'D2',
    rmEnabled: 'true',
    rankingType: 'PREVIOUSLY_PURCHASED_PRODUCT',
    ...(filterQuery && { searchQuery: `filter=${filterQuery}` }),
  })
  const answer = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/filter?${query}`,
    method: 'POST',
    body: { filter: [] },
  })
  if (isBlank(answer)) throw new Error('The service said nothing of the raw materials')
  return answer
}

import { fetchAccepted } from '@/core/requests/requestResult'
import type { RMListingResponse } from './records'

/** All the raw materials of a category, or those that a quick filter leaves. */
export function fetchRMs(categoryId: number, filterQuery: string): Promise<RMListingResponse> {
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
  return fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v1/filter?${query}`,
    method: 'POST',
    body: { filter: [] },
  })
}

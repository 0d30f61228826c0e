import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import { useLatest } from '@/core/requests/useLatest'
import type { MembershipOffer, OrvantaSheetData } from '../types'

async function loadOffer({
  orvaDiscountPrice = '',
  variantId = '',
}: OrvantaSheetData): Promise<MembershipOffer> {
  const query = { page_type: 'PLP', product_discounted_price: orvaDiscountPrice, product_id: variantId }
  const answer = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v2/widgets?${objectToQueryString(query)}`,
  })
  return answer.data.widgets[0].value
}

export const useMembershipOffer = (product: OrvantaSheetData) => useLatest(product, loadOffer)

/*
 * Fetches the membership offer for a product at its discounted price, through useLatest.
 */
import { newFetchWrapper } from '@/core/requests/newFetchWrapper'
import { useLatest } from '@/core/requests/useLatest'
import type { MembershipOffer, OrvantaSheetData } from '../types'

/**
 * An undefined value becomes an empty parameter, not the word "undefined".
 */
const inQuery = (value: unknown = '') => encodeURIComponent(String(value))

async function loadOffer({ orvaDiscountPrice, variantId }: OrvantaSheetData): Promise<MembershipOffer> {
  const answer = await newFetchWrapper({
    service: 'DiscoveryBFF',
    path:
      '/api/v2/widgets?page_type=PLP' +
      `&product_discounted_price=${inQuery(orvaDiscountPrice)}&product_id=${inQuery(variantId)}`,
  })
  // An answer without widgets rejects the promise instead of giving an empty offer.
  return answer.data.widgets[0].value
}

export const useMembershipOffer = (product: OrvantaSheetData) => useLatest(product, loadOffer)

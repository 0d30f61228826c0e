import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import { store } from '@/core/storage'
import { jsonIfParsable } from '@/core/utils/parsing'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'

export type LandingWidget = {
  id?: number | string
  name?: string
  /** Only "CATEGORIES" has more to show than its name. */
  type?: string
  widgetMappings?: { category_details?: CategoryTreeNode }[]
}

/** Each hub and each customer have a landing of their own. */
export const landingPath = () =>
  `/v3/page/pagebuilder?${objectToQueryString({
    hub_id: getPlatformValues().getValue('hubId'),
    customer_key: getPlatformValues().getCutomerKey(),
    path_identifier: 'searchpage',
  })}`

/** Keeps what it brings on the device, for the next time. */
export async function fetchLandingPage(path: string): Promise<LandingWidget[]> {
  const { data } = await fetchAccepted({ service: 'Duskward', path })
  if (!Array.isArray(data?.widgets)) throw new Error('The service gave no landing for search')
  store.set(path, JSON.stringify({ status: 'success', data: data.widgets }))
  return data.widgets
}

export function getLocalLandingPage(path: string): LandingWidget[] | undefined {
  const text = store.getString(path)
  const kept = text && jsonIfParsable(text)?.data
  return Array.isArray(kept) ? kept : undefined
}

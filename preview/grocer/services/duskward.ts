import type { Routes } from '../types'
import { orderBanners } from './orders'

/** Content that is put together by hand, page by page. */
const pages: Record<string, (() => object) | undefined> = { Orderpage: orderBanners }

export const duskward: Routes = {
  'GET /v2/page/pagebuilder': ({ query }) =>
    pages[query.get('path_identifier') ?? '']?.() ?? { data: { widgets: [] } },
}

/*
 * Serves pages made of widgets, chosen by the path_identifier in the query. The content is built
 * anew on each request.
 */
import { categories, categoryById, type Category } from '../catalogue/categories'
import type { Routes } from '../types'
import { orderBanners } from './orders'
import { treeNode } from './platform'

const categoryGrid = (id: number, name: string, listed: Category[]) => ({
  id,
  name,
  type: 'CATEGORIES',
  androidEnabled: true,
  iosEnabled: true,
  widgetMappings: listed.map((category) => ({ category_details: treeNode(category) })),
})

/**
 * Needs category 20 to exist in the catalogue; without it the page throws.
 */
const searchLanding = () => ({
  data: {
    widgets: [
      categoryGrid(1, 'Shop by category', categories),
      categoryGrid(2, 'From the sea', categoryById.get(20)!.children),
    ],
  },
})

/** Content that is put together by hand, page by page. */
const pages: Record<string, (() => object) | undefined> = {
  Orderpage: orderBanners,
  searchpage: searchLanding,
}

/**
 * An unknown or missing identifier gets an empty list of widgets, not an error.
 */
const page: Routes[string] = ({ query }) =>
  pages[query.get('path_identifier') ?? '']?.() ?? { data: { widgets: [] } }

export const duskward: Routes = { 'GET /v2/page/pagebuilder': page, 'GET /v3/page/pagebuilder': page }

import {
  type CategoryIds,
  type CategoryTreeNode,
  NO_CATEGORY,
  processCategoryTree,
} from '@/shop/categories/categoryTree'

export type CategoryRoute = { categoryId: number; subCategoryId: number }

/**
 * What a page shows of the tree: top categories with their children, or, opened for one of those children
 * that has children itself, these two levels.
 */
type OpenCategory = {
  ids: CategoryIds
  categoryTree: CategoryTreeNode[]
  isL1Category: boolean
}

const routeIds = ({ categoryId, subCategoryId }: CategoryRoute): CategoryIds => ({
  l0CategoryId: categoryId,
  l1CategoryId: subCategoryId,
  l2CategoryId: NO_CATEGORY,
})

/** Without a tree the route's ids are all there is to go by. */
export function placeInTree(tree: CategoryTreeNode[] | undefined, route: CategoryRoute): OpenCategory {
  if (!tree) return { ids: routeIds(route), categoryTree: [], isL1Category: false }
  const hasSubCategory = route.subCategoryId !== NO_CATEGORY
  const { categoryTree, isL0Tree, ...found } = processCategoryTree(
    tree,
    hasSubCategory ? route.subCategoryId : route.categoryId,
  )
  const isLost = hasSubCategory && found.l1CategoryId === NO_CATEGORY
  return { ids: isLost ? routeIds(route) : found, categoryTree, isL1Category: !isL0Tree }
}

export const selectedIn = ({ ids, isL1Category }: OpenCategory) =>
  isL1Category
    ? { selectedCategoryId: ids.l1CategoryId, selectedSubCategoryId: ids.l2CategoryId }
    : { selectedCategoryId: ids.l0CategoryId, selectedSubCategoryId: ids.l1CategoryId }

/** The ids after the customer chose another category: whatever was open below it is left. */
export const withCategory = ({ ids, isL1Category }: OpenCategory, id: number): CategoryIds =>
  isL1Category
    ? { ...ids, l1CategoryId: id, l2CategoryId: NO_CATEGORY }
    : { l0CategoryId: id, l1CategoryId: NO_CATEGORY, l2CategoryId: NO_CATEGORY }

export const withSubCategory = ({ ids, isL1Category }: OpenCategory, id: number): CategoryIds =>
  isL1Category ? { ...ids, l2CategoryId: id } : { ...ids, l1CategoryId: id, l2CategoryId: NO_CATEGORY }

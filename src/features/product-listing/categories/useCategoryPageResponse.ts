import type { CategoryDisplayType } from '@/shop/navigation/categoryTarget'
import { type CategoryTreeNode, useCategoryListQuery } from '@/shop/categories/categoryTree'

export type CategoryPageNode<SubCategory = CategoryPageNode<CategoryTreeNode>> = {
  id: number
  parentId?: number
  dispName?: string
  dispImageUrl?: string
  catDescription?: string
  displayType?: CategoryDisplayType
  subCatData: SubCategory[]
}

export type SubCategoryPageNode = CategoryPageNode<CategoryTreeNode>

const pageNode = <SubCategory>(node: CategoryTreeNode, subCatData: SubCategory[]) => ({
  id: node.id,
  parentId: node.parent_id,
  dispName: node.subtitle,
  dispImageUrl: node.category_nav_page_img,
  catDescription: node.l0_subtext,
  displayType: node.display_type,
  subCatData,
})

const subCategories = ({ sub_categories }: CategoryTreeNode) => sub_categories ?? []

const toPageNode = (node: CategoryTreeNode): CategoryPageNode =>
  pageNode(
    node,
    subCategories(node).map((child) => pageNode(child, subCategories(child))),
  )

export type CategoryPageResponse =
  { status: 'loading' } | { status: 'error' } | { status: 'success'; data: CategoryPageNode[] }

/** The categories as the page shows them. What is on show stays there while they load again. */
export function useCategoryPageResponse() {
  const { data, isFetchedAfterMount, refetch } = useCategoryListQuery()
  const response: CategoryPageResponse = data
    ? { status: 'success', data: data.map(toPageNode) }
    : { status: isFetchedAfterMount ? 'error' : 'loading' }
  return { refetch: () => void refetch(), response }
}

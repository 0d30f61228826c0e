import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'

export type SubCategoryChoice = { name?: string; image?: string; id: number }

/** "All" of the category, then each of its sub-categories. */
export const proccesssSubCategory = (
  subCategories: CategoryTreeNode[],
  categoryImage?: string,
): SubCategoryChoice[] => [
  { name: 'All', image: categoryImage, id: NO_CATEGORY },
  ...subCategories.map(({ subtitle, mobile_icon, id }) => ({ name: subtitle, image: mobile_icon, id })),
]

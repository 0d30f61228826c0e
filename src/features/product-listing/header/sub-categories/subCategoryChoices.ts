import { NO_CATEGORY } from '../../data/categoryTree'
import type { CategoryTreeNode } from '../../data/records'

export type SubCategoryChoice = { name?: string; image?: string; id: number }

/** "All" of the category, then each of its sub-categories. */
export const proccesssSubCategory = (
  subCategories: CategoryTreeNode[],
  categoryImage?: string,
): SubCategoryChoice[] => [
  { name: 'All', image: categoryImage, id: NO_CATEGORY },
  ...subCategories.map(({ subtitle, mobile_icon, id }) => ({ name: subtitle, image: mobile_icon, id })),
]

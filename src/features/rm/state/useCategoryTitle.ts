import { findCategory, useCategoryListQuery } from '@/shop/categories/categoryTree'

/** The page's title: the one that it was opened with, or else the category's name. */
export function useCategoryTitle(sectionTitle: string | undefined, categoryId: number) {
  const { data: tree = [], refetch } = useCategoryListQuery({ enabled: !sectionTitle })
  return {
    title: sectionTitle || findCategory(tree, categoryId)?.cat_name?.trim(),
    retry: () => {
      if (!sectionTitle && tree.length === 0) void refetch()
    },
  }
}

import { CategoryPicture } from '@/shop/categories/CategoryPicture'

type Props = { subCategoryImage?: string; isL1Category: boolean }

export function SubCategoryImage({ subCategoryImage, isL1Category }: Props) {
  if (isL1Category) return null
  return (
    <CategoryPicture
      testID="tabImage"
      url={subCategoryImage}
      isSubCategory
      style={{ width: 88, height: 68 }}
    />
  )
}

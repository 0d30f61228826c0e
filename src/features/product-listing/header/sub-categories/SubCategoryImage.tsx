import { Image } from 'expo-image'
import placeholder from '@assets/images/L1_placeholder.png'

type Props = { subCategoryImage?: string; isL1Category: boolean }

export function SubCategoryImage({ subCategoryImage, isL1Category }: Props) {
  if (isL1Category) return null
  return (
    <Image
      testID="tabImage"
      source={subCategoryImage}
      placeholder={placeholder}
      contentFit="contain"
      placeholderContentFit="contain"
      style={{ width: 88, height: 68 }}
    />
  )
}

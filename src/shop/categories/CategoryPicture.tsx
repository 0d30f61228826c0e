import type { ImageProps } from 'expo-image'
import { Picture } from '@/components/media/Picture'
import topPlaceholder from '@assets/images/L0_placeholder.png'
import subPlaceholder from '@assets/images/L1_placeholder.png'

type Props = Pick<ImageProps, 'style' | 'testID'> & { url?: string; isSubCategory?: boolean }

/** The picture of a category. Until it has come, and where there is none, a drawing stands in. */
export function CategoryPicture({ url, isSubCategory, ...props }: Props) {
  const placeholder = isSubCategory ? subPlaceholder : topPlaceholder
  return (
    <Picture
      source={url || placeholder}
      placeholder={placeholder}
      contentFit="contain"
      placeholderContentFit="contain"
      {...props}
    />
  )
}

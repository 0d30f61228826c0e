import type { ImageProps } from 'expo-image'
import { Picture } from '@/components/media/Picture'
import placeholder from '@assets/images/product_placeholder.jpg'

type Props = Omit<ImageProps, 'source' | 'placeholder'> & { url?: string }

/** A product's picture, whole. Until it has come, and where there is none, a drawn fish stands in. */
export const ProductPicture = ({ url, ...props }: Props) => (
  <Picture
    contentFit={url ? 'contain' : 'cover'}
    placeholderContentFit="cover"
    recyclingKey={url}
    {...props}
    source={url || placeholder}
    placeholder={placeholder}
  />
)

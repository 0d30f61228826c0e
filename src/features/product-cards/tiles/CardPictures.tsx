import type { ListingVariant } from '@/shop/product/records'
import { OverlayModel } from '../picture/OverlayModel'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { PicturePages } from './PicturePages'

type Props = { data: ListingVariant; width: number; isGroupProduct: boolean }

/** The pictures of a product. A member of a group has one. */
export function CardPictures({ data: { media = {}, deliveryType }, width, isGroupProduct }: Props) {
  const images = isGroupProduct ? [media.thumbnail ?? ''] : (media.images ?? [])
  const size = { width, height: width / PROPORTION }
  const draw = (url?: string) => (
    <OverlayModel deliveryType={deliveryType}>
      <ProductPicture url={url} style={size} />
    </OverlayModel>
  )
  return images.length > 1 ? <PicturePages images={images} {...size} draw={draw} /> : draw(images[0])
}

const PROPORTION = 104 / 71

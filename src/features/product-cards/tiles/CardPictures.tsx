/*
 * Draws the picture area of a product card, as pages when there are several images and as a single
 * picture otherwise. Either way each picture goes through `draw`, which wraps it in
 * `OverlayModel`, so the stock message and the grey tone follow the delivery type.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { ListingVariant } from '@/shop/product/records'
import { stockMessage } from '@/shop/product/stock'
import { PicturePages } from './PicturePages'

type Props = { data: ListingVariant; width: number; isGroupProduct: boolean }

/** The pictures of a product. A member of a group has one. */
export function CardPictures({ data: { media = {}, deliveryType }, width, isGroupProduct }: Props) {
  // A missing thumbnail becomes an empty address. Missing images give an empty list, and `draw`
  // then receives undefined.
  const images = isGroupProduct ? [media.thumbnail ?? ''] : (media.images ?? [])
  // A card 208 wide gets pictures 142 high.
  const size = { width, height: width / PROPORTION }
  const draw = (url?: string) => (
    <OverlayModel deliveryType={deliveryType}>
      <ProductPicture url={url} style={size} />
    </OverlayModel>
  )
  return images.length > 1 ? <PicturePages images={images} {...size} draw={draw} /> : draw(images[0])
}

const PROPORTION = 104 / 71

type OverlayProps = { deliveryType?: string; children?: ReactNode }

/** Says over a picture that its product cannot be delivered now. Without a picture it covers its parent. */
export function OverlayModel({ deliveryType, children }: OverlayProps) {
  const message = stockMessage(deliveryType)
  // With no message the picture comes back as it was, in colour and without an extra view.
  if (!message) return children
  const band = (
    <View style={styles.band} pointerEvents="none">
      <PlainText style={[Typography.title10, Typography.textWhite]}>{message}</PlainText>
    </View>
  )
  if (!children) return band
  return (
    <View>
      <GrayScale>{children}</GrayScale>
      {band}
    </View>
  )
}

/**
 * `band` sets no bottom, so it lies along the upper edge, as high as its text plus 6 above and
 * below.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 6,
    alignItems: 'center',
    backgroundColor: 'rgba(13,13,14,0.5)',
  },
})

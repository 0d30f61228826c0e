import { StyleSheet, View } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '../data/records'
import { OverlayModel } from '../picture/OverlayModel'
import { ProductPicture } from '../picture/ProductPicture'

type Props = { data: ListingVariant; width: number; isGroupProduct: boolean }

/** The pictures of a product to leaf through. A member of a group has one. */
export function CardPictures({ data, width, isGroupProduct }: Props) {
  const { media = {}, deliveryType } = data
  const images = isGroupProduct ? [media.thumbnail] : (media.images ?? [])
  const size = { width, height: width / PROPORTION }
  const renderPicture = (url?: string) => (
    <OverlayModel deliveryType={deliveryType}>
      <ProductPicture url={url} style={size} />
    </OverlayModel>
  )

  return (
    <View style={[styles.area, size]}>
      {images.length > 1 ? (
        <Carousel
          images={images}
          containerWidth={width}
          activeDotColor={color.white}
          renderItem={({ item }) => <View style={size}>{renderPicture(item)}</View>}
        />
      ) : (
        renderPicture(images[0])
      )}
    </View>
  )
}

const PROPORTION = 104 / 71

const styles = StyleSheet.create({
  area: { overflow: 'hidden', borderTopLeftRadius: 11, borderTopRightRadius: 11 },
})

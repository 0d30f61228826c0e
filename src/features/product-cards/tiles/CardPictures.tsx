import { type ReactNode, useEffect, useRef } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '../data/records'
import { OverlayModel } from '../picture/OverlayModel'
import { ProductPicture } from '../picture/ProductPicture'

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
  return (
    <View style={[styles.area, size]}>
      {images.length > 1 ? <Pages images={images} width={width} draw={draw} /> : draw(images[0])}
    </View>
  )
}

type PagesProps = { images: string[]; width: number; draw: (url: string) => ReactNode }

function Pages({ images, width, draw }: PagesProps) {
  const pages = useRef<FlatList<string>>(null)
  const [first] = images

  // A list reuses its rows: the next product starts at its first picture as well.
  useEffect(() => {
    pages.current?.scrollToOffset({ offset: 0, animated: false })
  }, [first])

  return (
    <Carousel
      scrollRef={pages}
      images={images}
      containerWidth={width}
      activeDotColor={color.white}
      renderItem={({ item }) => <View>{draw(item)}</View>}
    />
  )
}

const PROPORTION = 104 / 71

const styles = StyleSheet.create({
  area: { overflow: 'hidden', borderTopLeftRadius: 11, borderTopRightRadius: 11 },
})

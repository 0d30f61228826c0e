import { useEffect, useRef } from 'react'
import { type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import { isLottie, Media } from '@/components/media/Media'
import { commonStyles, sideways } from '@/components/tokens/commonStyles'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'
import { bannerOf, bannerSpace } from './banner'
import type { BannerData, BannerMedia } from './records'

type Props = { bannerData?: BannerData; showCarouselIndicatorV2?: boolean }

export function BannerList({ bannerData, showCarouselIndicatorV2 }: Props) {
  const pages = useRef<FlatList<BannerMedia>>(null)
  const banner = bannerOf(bannerData)
  const media = banner?.media

  useEffect(() => {
    pages.current?.scrollToOffset({ offset: 0, animated: false })
  }, [media])

  if (!banner) return null
  const { size } = banner
  return (
    <View style={[styles.box, { height: size.height + bannerSpace.dots }]}>
      {banner.media.length === 1 ? (
        <BannerPicture media={banner.media[0]!} style={size} />
      ) : (
        <Carousel
          scrollRef={pages}
          images={banner.media}
          renderItem={({ item }) => <BannerPicture media={item} style={[size, styles.page]} />}
          containerStyle={styles.carousel}
          style={sideways}
          dotStyle={commonStyles.carouselDotStyle}
          expandingDotWidth={6}
          dotContainerStyle={styles.dots}
          showCarouselIndicatorV2={showCarouselIndicatorV2}
        />
      )}
    </View>
  )
}

type PictureProps = { media: BannerMedia; style: StyleProp<ViewStyle> }

function BannerPicture({ media: { mediaType, appMedia, appImage }, style }: PictureProps) {
  const url = isLottie(mediaType) ? appMedia : appImage
  return (
    <View style={[styles.picture, style]}>
      {!!url && <Media url={url} type={mediaType} fit="cover" style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = tokenStyles({
  box: {
    alignItems: 'center',
    marginTop: bannerSpace.above,
    marginBottom: bannerSpace.below,
    pointerEvents: 'box-none',
  },
  carousel: { width: screenWidth },
  page: { marginHorizontal: '$4' },
  picture: { borderRadius: 12, overflow: 'hidden', pointerEvents: 'none' },
  dots: { bottom: -11 },
})

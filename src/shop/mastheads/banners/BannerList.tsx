import { useEffect, useRef } from 'react'
import { type FlatList, View } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import { commonStyles } from '@/components/tokens/commonStyles'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'
import type { BannerData, BannerMedia } from '../records'
import { bannerOf, bannerSpace } from './banner'
import { BannerPicture } from './BannerPicture'

type Props = { bannerData?: BannerData; showCarouselIndicatorV2?: boolean }

export function BannerList({ bannerData, showCarouselIndicatorV2 }: Props) {
  const banner = bannerOf(bannerData)
  if (!banner) return null
  return (
    <View style={[styles.box, { height: banner.size.height + bannerSpace.dots }]}>
      <BannerContaner
        widgetMappings={banner.media}
        style={banner.size}
        showCarouselIndicatorV2={showCarouselIndicatorV2}
      />
    </View>
  )
}

type ContainerProps = {
  widgetMappings: BannerMedia[]
  style: { width: number; height: number }
  showCarouselIndicatorV2?: boolean
}

function BannerContaner({ widgetMappings, style, showCarouselIndicatorV2 }: ContainerProps) {
  const pages = useRef<FlatList<BannerMedia>>(null)

  useEffect(() => {
    pages.current?.scrollToOffset({ offset: 0, animated: false })
  }, [widgetMappings])

  const [first, ...others] = widgetMappings
  if (others.length === 0) return <BannerPicture media={first!} style={style} />
  return (
    <Carousel
      scrollRef={pages}
      images={widgetMappings}
      renderItem={({ item }) => <BannerPicture media={item} style={[style, styles.page]} />}
      containerStyle={styles.carousel}
      dotStyle={commonStyles.carouselDotStyle}
      expandingDotWidth={6}
      dotContainerStyle={styles.dots}
      showCarouselIndicatorV2={showCarouselIndicatorV2}
    />
  )
}

const styles = tokenStyles({
  box: { alignItems: 'center', marginTop: bannerSpace.above, marginBottom: bannerSpace.below },
  carousel: { width: screenWidth },
  page: { marginHorizontal: '$4' },
  dots: { bottom: -11 },
})

import { StyleSheet, View } from 'react-native'
import CarouselList, { useScrollX } from '@/components/carousel/CarouselList'
import { DotIndicator } from '@/components/carousel/Dots'
import { Picture } from '@/components/media/Picture'
import { sideways } from '@/components/tokens/commonStyles'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { Banner } from '../../data/banner'

const WIDTH = screenWidth - 2 * AppConstants.pagePadding
const DOTS_ROOM = 14

/** The room that the banner takes between the toolbar and the rows under it. */
export const bannerHeight = ({ aspectRatio, images }: Banner) =>
  WIDTH / aspectRatio + (images.length > 1 ? DOTS_ROOM : 0)

/** The banner's pictures, to swipe through. */
export function BannerPages({ images, aspectRatio }: Banner) {
  const { onScroll, scrollX } = useScrollX()
  const height = WIDTH / aspectRatio
  return (
    <View>
      <CarouselList
        data={images}
        onScroll={onScroll}
        style={sideways}
        keyExtractor={(url, index) => `${index}-${url}`}
        renderItem={({ item }) => (
          <Picture testID="bannerImage" source={item} style={[styles.page, { height }]} contentFit="cover" />
        )}
      />
      <DotIndicator
        scrollX={scrollX}
        dataLength={images.length}
        containerWidth={screenWidth}
        dotColor="$smokeyGreyLight"
        top={height + 6}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { width: WIDTH, marginHorizontal: AppConstants.pagePadding, borderRadius: 8 },
})

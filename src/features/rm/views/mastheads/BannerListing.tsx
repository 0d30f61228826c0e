import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { interpolate, interpolateColor, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Picture } from '@/components/media/Picture'
import { color } from '@/components/tokens/color'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { RMList } from '../list/RMList'
import type { ListingProps } from './ListingProps'
import { RMToolBar } from '../RMToolBar'
import { BannerPages, bannerHeight } from './BannerPages'
import { rowsHeight } from './distances'
import { MastheadShadow } from './MastheadShadow'

/** The list under a masthead of banners, which scrolls away until only its rows remain under the toolbar. */
export function BannerListing({ search, chips, scrollY, drag, themeColor, ...list }: ListingProps) {
  const { page, listed } = list
  const { banner } = page
  const insets = useSafeAreaInsets()
  const top = insets.top + CommonConstants.HEADER_HEIGHT
  const slide = banner ? bannerHeight(banner) : 0
  const height = top + slide + rowsHeight(page)
  const paper = banner?.backgroundColor || themeColor

  const fading = useAnimatedStyle(() => ({
    backgroundColor: slide ? interpolateColor(scrollY.get(), [0, slide], [paper, color.white]) : paper,
  }))
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: -interpolate(scrollY.get(), [0, slide || 1], [0, slide], 'clamp') }],
  }))

  return (
    <>
      <RMList {...list} header={<View style={{ height }} />} spinnerOffset={height} />
      <GestureDetector gesture={drag} touchAction="pan-x">
        <Animated.View
          pointerEvents="box-none"
          style={[styles.masthead, { height, paddingTop: top }, fading, sliding]}
        >
          {!!banner?.background && (
            <Picture
              testID="bannerImage"
              source={banner.background}
              style={[styles.background, { height: top + slide }]}
              contentFit="cover"
            />
          )}
          {banner && (
            <View style={{ height: slide }}>{banner.images.length > 0 && <BannerPages {...banner} />}</View>
          )}
          {search && <View style={styles.search}>{search}</View>}
          {chips}
          <MastheadShadow />
        </Animated.View>
      </GestureDetector>
      <RMToolBar headerName={listed.categoryName} themeColor={paper} style={fading} />
    </>
  )
}

const styles = StyleSheet.create({
  masthead: { position: 'absolute', top: 0, left: 0, right: 0 },
  search: { paddingTop: 12 },
  background: { position: 'absolute', top: 0, left: 0, right: 0 },
})

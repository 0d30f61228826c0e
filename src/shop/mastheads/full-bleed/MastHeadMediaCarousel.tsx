import { View } from 'react-native'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import CarouselList, { useScrollX } from '@/components/carousel/CarouselList'
import { DotIndicator } from '@/components/carousel/Dots'
import { screenWidth } from '@/core/utils/screen'
import type { FullBleedMastHeadData } from './mastheadData'
import { MediaTile } from './MediaTile'
import type { BannerPress } from './useMediaTile'

type Props = {
  entries: FullBleedMastHeadData[]
  /** How far above the lower edge the dots stand. */
  dotsBottom?: number
  onPageChange: (page: number) => void
  onBannerPress?: (press: BannerPress) => void
}

/** Several media to swipe through. Animations play on and on, of the videos only the first starts by itself. */
export function MastHeadMediaCarousel({ entries, dotsBottom = 0, onPageChange, onBannerPress }: Props) {
  const { onScroll, scrollX } = useScrollX()
  useAnimatedReaction(
    () => Math.round(scrollX.get() / screenWidth),
    (page, previous) => {
      if (previous !== null && page !== previous) scheduleOnRN(onPageChange, page)
    },
  )

  return (
    <View>
      <CarouselList
        data={entries}
        onScroll={onScroll}
        bounces={false}
        nestedScrollEnabled
        overScrollMode="never"
        keyExtractor={({ id }, index) => String(id || index)}
        renderItem={({ item, index }) => (
          <MediaTile
            entry={item}
            autoPlay={index === 0 || item.type === 'lottie'}
            playsOnFocus={false}
            isLooping
            allowPlayPauseOnPress={item.type === 'video'}
            onBannerPress={onBannerPress}
          />
        )}
      />
      <DotIndicator
        scrollX={scrollX}
        dataLength={entries.length}
        containerWidth={screenWidth}
        dotColor="$creamyWhite"
        bottom={dotsBottom}
      />
    </View>
  )
}

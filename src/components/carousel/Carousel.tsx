import type { RefObject } from 'react'
import { View, type FlatList, type StyleProp, type ViewStyle } from 'react-native'
import { screenWidth } from '@/core/utils/screen'
import { space } from '../tokens/scales'
import CarouselList, { useScrollX, type CarouselListProps } from './CarouselList'
import { DotIndicator, ExpandingDot } from './Dots'

type Props<Item> = Omit<CarouselListProps<Item>, 'data' | 'ref'> & {
  images: readonly Item[]
  scrollRef?: RefObject<FlatList<Item> | null>
  dotStyle?: StyleProp<ViewStyle>
  expandingDotWidth?: number
  activeDotColor?: string
  containerWidth?: number
  /** The width of a page, where it differs from the one that the dots go by. */
  width?: number
  dotContainerStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  showCarouselIndicatorV2?: boolean
}

/** Pages of pictures to swipe through, with their dots. */
export default function Carousel<Item>({
  images,
  scrollRef,
  dotStyle = defaultDot,
  expandingDotWidth = 6,
  activeDotColor = '#464646',
  containerWidth = screenWidth,
  width = containerWidth,
  dotContainerStyle = { bottom: 10 },
  containerStyle,
  showCarouselIndicatorV2 = false,
  ...list
}: Props<Item>) {
  const { onScroll, scrollX } = useScrollX()

  return (
    <View style={[{ flex: 1 }, containerStyle]}>
      <CarouselList
        {...list}
        ref={scrollRef}
        data={images}
        onScroll={onScroll}
        bounces={false}
        nestedScrollEnabled
        initialNumToRender={1}
        keyExtractor={(item, index) => `${index}-${item}`}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
      />
      {showCarouselIndicatorV2 ? (
        <DotIndicator
          scrollX={scrollX}
          dataLength={images.length}
          containerWidth={containerWidth}
          bottom={-space[2]}
        />
      ) : (
        <ExpandingDot
          scrollX={scrollX}
          data={images}
          dotStyle={dotStyle}
          expandingDotWidth={expandingDotWidth}
          activeDotColor={activeDotColor}
          inActiveDotColor="#E7E7E7"
          inActiveDotOpacity={1}
          containerWidth={containerWidth}
          containerStyle={dotContainerStyle}
        />
      )}
    </View>
  )
}

const defaultDot = { width: 6, height: 6, borderRadius: 3, marginHorizontal: 2, zIndex: 10 }

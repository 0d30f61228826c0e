import { type ComponentProps, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import ScrollIndicator from '@/components/scroll-indicator/ScrollIndicator'
import { screenWidth } from '@/core/utils/screen'
import { BrenmarList } from '@/framework/tracking/BrenmarList'

type Props<Item> = ComponentProps<typeof BrenmarList<Item>> & {
  hasIndicator: boolean
  scrollIndicatorStyle: StyleProp<ViewStyle>
}

/** Small cards side by side, over a mark that tells how far they are scrolled. */
export function CardRail<Item>({ hasIndicator, scrollIndicatorStyle, ...list }: Props<Item>) {
  const scrollX = useSharedValue(0)
  const [contentWidth, setContentWidth] = useState(0)
  const [width, setWidth] = useState(screenWidth)
  return (
    <>
      <BrenmarList
        horizontal
        ItemSeparatorComponent={Gap}
        showsHorizontalScrollIndicator={false}
        onScroll={({ nativeEvent }) => scrollX.set(nativeEvent.contentOffset.x)}
        scrollEventThrottle={16}
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        {...list}
      />
      {hasIndicator && (
        <ScrollIndicator
          scrollX={scrollX}
          contentWidth={contentWidth}
          containerWidth={width}
          containerStyle={scrollIndicatorStyle}
        />
      )}
    </>
  )
}

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({ gap: { width: 10 } })

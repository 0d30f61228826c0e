import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { screenWidth } from '@/core/utils/screen'
import { DotRow } from './DotRow'

type Props = {
  scrollX: SharedValue<number>
  data: readonly unknown[]
  dotStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  inActiveDotOpacity?: number
  inActiveDotColor?: string
  expandingDotWidth?: number
  activeDotColor?: string
  containerWidth?: number
}

/** Dots whose one for the page in view is wider and of another colour. A 0 or an empty text counts as not given. */
export default function ExpandingDot({
  scrollX,
  data,
  dotStyle,
  containerStyle,
  inActiveDotOpacity,
  inActiveDotColor,
  expandingDotWidth,
  activeDotColor,
  containerWidth = screenWidth,
}: Props) {
  const restWidth = StyleSheet.flatten(dotStyle)?.width
  return (
    <DotRow
      scrollX={scrollX}
      count={data.length}
      pageWidth={containerWidth}
      width={[Number(restWidth) || 10, expandingDotWidth || 20]}
      opacity={[inActiveDotOpacity || 0.5, 1]}
      color={[inActiveDotColor || '#000', activeDotColor || '#347af0']}
      dotStyle={dotStyle}
      style={[{ bottom: 20 }, containerStyle]}
    />
  )
}

import { LinearGradient } from 'expo-linear-gradient'
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import LegacyColors from '../tokens/LegacyColors'

type Props = {
  height?: DimensionValue
  width?: DimensionValue
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  colors?: readonly string[]
}

/** A plain line, lying or standing. Two colours or more make it a gradient. */
export default function Divider({
  height = 1,
  width,
  backgroundColor = LegacyColors.GREY[500],
  style,
  colors = [],
}: Props) {
  const line = [{ height, width, borderRadius: 1, backgroundColor }, style]
  const [first, second = first, ...others] = colors
  if (!first || !second) return <View style={line} />
  return <LinearGradient colors={[first, second, ...others]} style={line} />
}

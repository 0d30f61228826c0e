import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { color } from '../tokens/color'

/** Stands where content is still loading: its style gives it the size and shape of what is to come. */
export const ShimmerBlock = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, style]} />
)

const styles = StyleSheet.create({ block: { borderRadius: 6, backgroundColor: color.shimmer } })

import { StyleSheet, View } from 'react-native'
import { color } from '../tokens/color'

/** Shows at a sheet's top edge that it can be dragged. */
export const GrabBar = ({ opacity = 0.8 }: { opacity?: number }) => <View style={[styles.bar, { opacity }]} />

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginTop: 10,
    borderRadius: 12,
    backgroundColor: color.grey4,
  },
})

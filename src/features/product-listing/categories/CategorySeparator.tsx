import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'

export const CategorySeparator = () => <View style={styles.separator} />

const styles = StyleSheet.create({
  separator: { height: 16, borderBottomWidth: 1, borderBottomColor: color.grey4 },
})

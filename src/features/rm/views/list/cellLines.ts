import { StyleSheet, type ViewStyle } from 'react-native'
import { color } from '@/components/tokens/color'

const line = StyleSheet.hairlineWidth

const styles = StyleSheet.create({
  left: { borderColor: color.grey4, borderBottomWidth: line, borderRightWidth: line },
  right: { borderColor: color.grey4, borderBottomWidth: line },
})

/** The lines between the cells of the grid. */
export const cellLines = (index: number): ViewStyle => (index % 2 ? styles.right : styles.left)

/** Those of a row that spans both columns. */
export const rowLines = styles.right

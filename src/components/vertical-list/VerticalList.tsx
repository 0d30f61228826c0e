import { useState, type ReactNode } from 'react'
import { Pressable, View, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { PlainText } from '../text/PlainText'
import { Typography } from '../tokens/Typography'

const FOLDED_ROWS = 3

type Row<Item> = { item: Item; index: number }

type Props<Item> = {
  data?: readonly Item[]
  renderItem: (row: Row<Item>) => ReactNode
  keyExtractor: (row: Row<Item>) => string | number
  /** Stands between two rows. */
  Divider?: ReactNode
  isCollapsible?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A short list in a column: three rows, and the others on request. */
export function VerticalList<Item>({
  data = [],
  renderItem,
  keyExtractor,
  Divider,
  isCollapsible = false,
  containerStyle,
}: Props<Item>) {
  const [isUnfolded, setIsUnfolded] = useState(false)
  const rows = isUnfolded ? data : data.slice(0, FOLDED_ROWS)

  return (
    <View style={containerStyle}>
      {rows.map((item, index) => (
        <View key={keyExtractor({ item, index })}>
          {index > 0 && Divider}
          {renderItem({ item, index })}
        </View>
      ))}
      {isCollapsible && data.length > FOLDED_ROWS && (
        <>
          {Divider}
          <Pressable
            role="button"
            hitSlop={5}
            style={styles.toggle}
            onPress={() => setIsUnfolded(!isUnfolded)}
          >
            <PlainText style={[Typography.title9, Typography.textGrey]}>
              {isUnfolded ? 'View less' : 'View more'}
            </PlainText>
          </Pressable>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ toggle: { alignItems: 'center', marginVertical: 12 } })

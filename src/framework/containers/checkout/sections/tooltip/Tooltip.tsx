import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { inRupees } from '@/shop/price/rupees'
import type { BillTooltip } from '../../models/bill'
import { ARROW, type Box, placeTooltip, SCREEN_PADDING, type Size } from './placeTooltip'

/** Where it stands can round its size to another pixel, and that would move it again without end. */
const isAsLarge = (one: Size, other: Size) =>
  Math.abs(one.width - other.width) <= 1 && Math.abs(one.height - other.height) <= 1

type Props = Pick<BillTooltip, 'title' | 'rows'> & { icon: Box; pageWidth: number }

/** A dark bubble whose arrow points at an icon. It shows once it knows how large it is. */
export function Tooltip({ title, rows, icon, pageWidth }: Props) {
  const [size, setSize] = useState<Size>()
  const { left, top, isAbove, arrowLeft } = placeTooltip(icon, size ?? { width: 0, height: 0 }, pageWidth)

  return (
    <Animated.View
      testID="tooltip"
      role="alert"
      onLayout={({ nativeEvent: { layout } }) =>
        setSize((known) => (known && isAsLarge(known, layout) ? known : layout))
      }
      style={[
        styles.bubble,
        { left, top, maxWidth: pageWidth - 2 * SCREEN_PADDING },
        size ? motion.shown : styles.unmeasured,
      ]}
    >
      {!!title && (
        <Text variant="text2" color="$white">
          {title}
        </Text>
      )}
      {rows.length > 0 && (
        <View style={styles.rows}>
          {rows.map(({ message, value }, index) => (
            <View key={index} style={styles.row}>
              <Text variant="text2" color="$grey3">
                {message}
              </Text>
              <Text variant="text2" color="$grey3">
                {inRupees(value, { free: 'FREE' })}
              </Text>
            </View>
          ))}
        </View>
      )}
      <View style={[styles.arrow, { left: arrowLeft }, isAbove ? styles.down : styles.up]} />
    </Animated.View>
  )
}

const motion = css.create({
  shown: { animationName: { from: { opacity: 0 } }, animationDuration: 200 },
})

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: color.brenmarBlack,
    elevation: 5,
  },
  unmeasured: { opacity: 0 },
  rows: { width: 260, maxWidth: '100%', marginTop: 4, gap: 2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  arrow: {
    position: 'absolute',
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  down: { bottom: -ARROW, borderTopWidth: ARROW, borderTopColor: color.brenmarBlack },
  up: { top: -ARROW, borderBottomWidth: ARROW, borderBottomColor: color.brenmarBlack },
})

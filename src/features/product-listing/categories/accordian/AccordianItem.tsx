import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedRef } from 'react-native-reanimated'
import { type AccordianScroll, useDrawer } from './useDrawer'

export type AccordianRowProps<Row> = {
  data: Row
  accordianListProps: {
    /** How far the row is open, from 0 to 1. */
    animatedSharedValue: SharedValue<number>
    /** Does what a tap on the header does, for headers that take taps themselves. */
    overrideHeaderPress: () => void
    itemIndex: number
  }
}

type Props<Row> = AccordianScroll & {
  item: Row
  index: number
  openRow: number | null
  onHeaderPressed: (index: number) => void
  HeaderComponent: ComponentType<AccordianRowProps<Row>>
  ContentComponent: ComponentType<AccordianRowProps<Row>>
}

export function AccordianItem<Row>({
  item,
  index,
  openRow,
  onHeaderPressed,
  HeaderComponent,
  ContentComponent,
  ...scroll
}: Props<Row>) {
  const row = useAnimatedRef<View>()
  const isExpanded = openRow === index
  const isAnotherOpen = openRow !== null && !isExpanded
  const { animatedSharedValue, contentHeight, drawerStyle } = useDrawer(isExpanded, isAnotherOpen, {
    row,
    ...scroll,
  })
  const overrideHeaderPress = () => onHeaderPressed(index)
  const accordianListProps = { animatedSharedValue, overrideHeaderPress, itemIndex: index }

  return (
    <View ref={row} collapsable={false}>
      <Pressable onPress={overrideHeaderPress}>
        <HeaderComponent data={item} accordianListProps={accordianListProps} />
      </Pressable>
      <Animated.View style={[styles.drawer, drawerStyle]}>
        <View
          style={styles.content}
          onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
        >
          <ContentComponent data={item} accordianListProps={accordianListProps} />
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  drawer: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
})

import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

type Props = {
  /** Always there: what opens and closes the body is in it. */
  header?: ReactNode
  isOpen: boolean
  duration?: number
  children: ReactNode
}

/** A body that unfolds below its header to its own height, and follows it when that changes. */
export function Accordion({ header, isOpen, duration = 300, children }: Props) {
  const contentHeight = useSharedValue(0)
  const unfolding = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? contentHeight.get() : 0, { duration }),
  }))

  return (
    <View>
      {header}
      <Animated.View aria-hidden={!isOpen} style={[styles.body, unfolding]}>
        <View
          style={styles.content}
          onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  body: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
})

import { useEffect, useState } from 'react'
import { type ScrollView, StatusBar } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import {
  type AnimatedRef,
  scrollTo,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { host } from '@/core/host/host'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { FILTER_HEADER_HEIGHT } from '../filters/FilterHeader'
import { headerOffsetAt, start } from './headerOffset'

type Options = {
  themeColor: SharedValue<string>
  /** What is above the filter bar. The masthead takes its height once the products have loaded. */
  bannerHeight: number
  isProductLoading: boolean
}

/** Slides the masthead away under the toolbar as the list scrolls, and back, all on the UI thread. */
export function useAnimatedMasthead({ themeColor, bannerHeight, isProductLoading }: Options) {
  const insets = useSafeAreaInsets()
  const statusBarHeight = host.platform === 'android' ? (StatusBar.currentHeight ?? 0) : insets.top

  const [height, setHeight] = useState(FILTER_HEADER_HEIGHT)
  const headerHeightShareValue = useSharedValue(height)
  const wanted = bannerHeight + FILTER_HEADER_HEIGHT
  if (!isProductLoading && wanted !== height) setHeight(wanted)
  useEffect(() => {
    headerHeightShareValue.set(withTiming(height, { duration: 200 }))
  }, [height, headerHeightShareValue])

  const scrollView = useAnimatedRef<ScrollView>()
  const scrollOffset = useScrollOffset(scrollView)
  const headerOffset = useSharedValue(0)
  const turn = useSharedValue(start)
  useAnimatedReaction(
    () => scrollOffset.get(),
    (position, previous) => {
      if (previous === null || position === previous) return
      const offset = headerOffsetAt(position, headerOffset.get(), turn.get(), headerHeightShareValue.get())
      headerOffset.set(offset)
      const direction = position > previous ? 'up' : 'down'
      if (direction !== turn.get().direction) turn.set({ direction, position, offset })
    },
  )

  const toolBarStyle = useAnimatedStyle(() => ({
    zIndex: 1,
    paddingTop: statusBarHeight,
    backgroundColor: themeColor.get(),
  }))
  const mastheadStyle = useAnimatedStyle(() => ({
    height: headerHeightShareValue.get(),
    backgroundColor: themeColor.get(),
  }))
  // The masthead moves behind the toolbar instead of the header changing its height: a frame needs no layout.
  const slidingStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -headerOffset.get() }] }))

  return {
    drag: useDragOverList(scrollView, scrollOffset),
    /** For the list that the masthead follows. */
    scrollView,
    height,
    toolBarStyle,
    mastheadStyle: [mastheadStyle, slidingStyle],
    flatListStyle: { marginTop: statusBarHeight + CommonConstants.HEADER_HEIGHT },
  }
}

/** How far the list runs on after the finger has left, in seconds of its last speed. */
const MOMENTUM = 0.3

/** Moves the list for a drag up or down that begins on something to press, where the list can't feel it. */
function useDragOverList(scrollView: AnimatedRef<ScrollView>, scrollOffset: SharedValue<number>) {
  const from = useSharedValue(0)
  const slop = 10
  return Gesture.Pan()
    .activeOffsetY([-slop, slop])
    .failOffsetX([-slop, slop])
    .onStart(() => {
      from.set(scrollOffset.get())
    })
    .onUpdate(({ translationY }) => {
      scrollTo(scrollView, 0, Math.max(0, from.get() - translationY), false)
    })
    .onEnd(({ translationY, velocityY }) => {
      scrollTo(scrollView, 0, Math.max(0, from.get() - translationY - velocityY * MOMENTUM), true)
    })
}

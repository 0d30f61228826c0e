import { StatusBar } from 'react-native'
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { host } from '@/core/host/host'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { headerOffsetAt, type ScrollDirection, start } from './headerOffset'

type Options = { themeColor: SharedValue<string>; headerHeightShareValue: SharedValue<number> }

/** Slides the masthead away under the toolbar as the list scrolls, and back, all on the UI thread. */
export function useAnimatedMasthead({ themeColor, headerHeightShareValue }: Options) {
  const insets = useSafeAreaInsets()
  const statusBarHeight = host.platform === 'android' ? (StatusBar.currentHeight ?? 0) : insets.top
  const headerOffset = useSharedValue(0)
  const turn = useSharedValue(start)

  const setAnimatedHeaderHeight = (position: number) => {
    'worklet'
    headerOffset.set(headerOffsetAt(position, headerOffset.get(), turn.get(), headerHeightShareValue.get()))
  }

  const onScrollDirectionChange = (direction: ScrollDirection, position: number) => {
    'worklet'
    turn.set({ direction, position, offset: headerOffset.get() })
  }

  // The masthead moves behind the toolbar instead of the header changing its height: a frame needs no layout.
  const animatedHeaderStyle = useAnimatedStyle(() => ({
    zIndex: 1,
    paddingTop: statusBarHeight,
    backgroundColor: themeColor.get(),
  }))
  const animatedTranslateStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -headerOffset.get() }],
  }))
  const mastheadStyle = useAnimatedStyle(() => ({
    height: headerHeightShareValue.get(),
    backgroundColor: themeColor.get(),
  }))

  return {
    setAnimatedHeaderHeight,
    onScrollDirectionChange,
    animatedHeaderStyle,
    animatedTranslateStyle,
    mastheadStyle,
    flatListStyle: { marginTop: statusBarHeight + CommonConstants.HEADER_HEIGHT },
  }
}

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

type Options = { maxHeight: number; onChange: (isOpen: boolean) => void }

const timing = { duration: 200, easing: Easing.out(Easing.bezierFn(0.42, 0, 1, 1)) }

/** Lets a panel down from the top edge, and removes it once it has gone up again. */
export function useDropdownMotion({ maxHeight, onChange }: Options) {
  const [isOpen, setIsOpen] = useState(false)
  const isClosing = useRef(false)
  const progress = useSharedValue(0)
  const height = useSharedValue(maxHeight)

  const tell = useEffectEvent(onChange)
  useEffect(() => tell(isOpen), [isOpen])

  function showDropDown() {
    isClosing.current = false
    setIsOpen(true)
    progress.set(withTiming(1, timing))
  }

  function remove() {
    isClosing.current = false
    setIsOpen(false)
  }

  /** Does `action` at once, and goes after the delay. */
  function hideDropDown(action?: () => void, delay = 0) {
    action?.()
    isClosing.current = true
    const close = withTiming(0, timing, (finished) => {
      if (finished) scheduleOnRN(remove)
    })
    progress.set(delay ? withDelay(delay, close) : close)
  }

  /** On a panel that is already on its way out it doesn't wait for the way's end. */
  function toggleView() {
    if (!isOpen) showDropDown()
    else if (!isClosing.current) hideDropDown()
    else {
      progress.set(0)
      remove()
    }
  }

  const dimming = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], ['rgba(0,0,0,0)', 'rgba(0,0,0,.5)']),
  }))
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: (progress.get() - 1) * height.get() }],
  }))
  const measure = ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height)

  return { isOpen, toggleView, hideDropDown, measure, dimming, sliding }
}

import { useImperativeHandle, type Ref } from 'react'
import Animated, { Easing, withDelay, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '../text/Text'
import { tokenStyles } from '../tokens/tokens'
import type { ToastMessage } from './ToastService'
import { useToastMotion, type ToastLook } from './useToastMotion'

/** How far the bottom edge rests below the top of the page. */
const REST = 150
const ABOVE_THE_SCREEN = -200
const timing = { duration: 300, easing: Easing.out(Easing.exp) }

/** Slides down from the top edge. */
export function BannerToast({ message, ref }: { message: ToastMessage; ref: Ref<ToastLook> }) {
  const { offset, opacity, motion } = useToastMotion(ABOVE_THE_SCREEN)

  useImperativeHandle(ref, () => ({
    showToast() {
      opacity.set(1)
      offset.set(ABOVE_THE_SCREEN)
      offset.set(withTiming(0, timing))
    },
    hideToast: () =>
      new Promise((resolve) => {
        opacity.set(withTiming(0, timing, () => scheduleOnRN(resolve)))
        offset.set(withDelay(timing.duration, withTiming(ABOVE_THE_SCREEN, { duration: 0 })))
      }),
  }))

  return (
    <Animated.View accessible role="alert" style={[styles.banner, motion]}>
      {typeof message === 'string' ? (
        <Text variant="title9" color="#DF9354" textAlign="center">
          {message}
        </Text>
      ) : (
        message
      )}
    </Animated.View>
  )
}

const styles = tokenStyles({
  banner: {
    position: 'absolute',
    bottom: '100%',
    marginBottom: -REST,
    left: '$1',
    right: '$1',
    marginHorizontal: '$2',
    padding: '$4',
    backgroundColor: '#FFFDF9',
    borderWidth: 1,
    borderColor: '#DF9354',
    borderRadius: 2,
  },
})

import { useImperativeHandle, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { screenHeight } from '@/core/utils/screen'
import { Text } from '../text/Text'
import { color } from '../tokens/color'
import type { ToastMessage, ToastParams } from './ToastService'
import { useToastMotion, type ToastLook } from './useToastMotion'

const BELOW_REST = 50
const ABOVE_KEYBOARD = 30
const arriving = { duration: 500, easing: Easing.out(Easing.ease) }
const leaving = { duration: 500, easing: Easing.in(Easing.ease) }

const borderColors = { error: color.heartyRed, success: color.leafGreen1, warning: color.yolkYellow1 }

type Props = ToastParams & { message: ToastMessage; keyboardHeight: number; ref: Ref<ToastLook> }

/** Rises near the bottom edge, above an open keyboard. */
export function PillToast({ message, state, startPosition, keyboardHeight, ref }: Props) {
  const { bottom } = useSafeAreaInsets()
  const rest = keyboardHeight > 0 ? keyboardHeight + ABOVE_KEYBOARD : (startPosition ?? screenHeight * 0.4)
  const { offset, opacity, motion } = useToastMotion(BELOW_REST)

  useImperativeHandle(ref, () => ({
    showToast() {
      offset.set(withTiming(0, arriving))
      opacity.set(withTiming(1, arriving))
    },
    hideToast: () =>
      new Promise((resolve) => {
        offset.set(withTiming(BELOW_REST, leaving, () => scheduleOnRN(resolve)))
        opacity.set(withTiming(0, leaving))
      }),
  }))

  return (
    <Animated.View pointerEvents="none" style={[styles.row, { bottom: bottom + rest }, motion]}>
      <View accessible role="alert" style={[styles.pill, state && { borderColor: borderColors[state] }]}>
        <Text variant="body2" textAlign="center">
          {message}
        </Text>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, paddingHorizontal: 65, alignItems: 'center' },
  pill: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: '#FFFEEC',
    borderRadius: 100,
    borderWidth: 0.5,
    borderColor: 'transparent',
    shadowColor: '#000',
    shadowRadius: 2,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    elevation: 3,
  },
})

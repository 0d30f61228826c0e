import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Lottie } from '@/components/media/Lottie'
import { CommonConstants } from '@/core/utils/CommonConstants'
import confetti from '@assets/animations/confetti.json'
import type { SheetHandle } from './createSheets'

/** Throws confetti from below the header, once for each time that it is asked. */
export function ConfettiOverlay({ ref }: { ref?: Ref<SheetHandle<undefined>> }) {
  const [burst, setBurst] = useState(0)
  const { top } = useSafeAreaInsets()
  useImperativeHandle(ref, () => ({
    open() {
      setBurst((last) => last + 1)
      return true
    },
    close: () => setBurst(0),
  }))
  if (burst === 0) return null
  return (
    <View testID="confetti" style={[styles.layer, { top: top + CommonConstants.HEADER_HEIGHT }]}>
      <Lottie key={burst} source={confetti} loop={false} style={styles.burst} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
    // Its pieces fly upwards.
    transform: [{ scaleY: -1 }],
  },
  burst: { width: 200, height: 200 },
})

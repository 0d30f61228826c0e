import { type Ref, useImperativeHandle, useState } from 'react'
import { ActivityIndicator, Modal, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Close } from '@/components/icons/icons'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { CheckFrame } from './CheckFrame'
import type { CheckNews } from './checkPage'

export type HumanCheckHandle = { open(): void; close(): void }

type Props = { ref: Ref<HumanCheckHandle>; onVerify: (token: string) => void }

/** Has a person, and no program, ask for a code. Whoever leaves the check, or fails it, brings no token. */
export function HumanCheck({ ref, onVerify }: Props) {
  const [phase, setPhase] = useState<'closed' | 'loading' | 'shown'>('closed')
  const { top } = useSafeAreaInsets()
  const close = () => setPhase('closed')
  // A check that is open already has loaded, and won't say so again.
  const open = () => setPhase((current) => (current === 'closed' ? 'loading' : current))
  useImperativeHandle(ref, () => ({ open, close }))

  function onNews({ type, token }: CheckNews) {
    if (type === 'load') return setPhase('shown')
    close()
    if (type === 'verify' && token) onVerify(token)
  }

  if (phase === 'closed') return null
  return (
    <Modal transparent statusBarTranslucent onRequestClose={close}>
      <View style={styles.layer}>
        <CheckFrame onNews={onNews} />
        {phase === 'loading' && (
          <ActivityIndicator size="large" color={color.heartyRed} style={styles.spinner} />
        )}
        <Pressable
          role="button"
          accessibilityLabel="Close"
          hitSlop={10}
          onPress={close}
          style={[styles.close, { top: top + 16 }]}
        >
          <Close color={color.white} />
        </Pressable>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: LegacyColors.TRANSLUCENT_BG },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  close: { position: 'absolute', right: 16 },
})

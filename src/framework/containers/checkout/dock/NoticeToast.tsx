import { useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { Warning } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { Notices } from '../state/createNotices'

/** Rises from behind the card of the order button, and goes back there. */
export function NoticeToast({ notices }: { notices: Notices }) {
  const { notice } = useSyncExternalStore(notices.subscribe, notices.getState)
  const [last, setLast] = useState(notice)
  if (notice && notice !== last) setLast(notice)
  const isAlert = last?.look === 'alert'
  return (
    <Animated.View
      testID="message-toast"
      role="alert"
      aria-hidden={!notice}
      style={[motion.layer, { transform: [{ translateY: notice ? 0 : HIDDEN }] }]}
    >
      {last && (
        <View style={[styles.pill, isAlert && styles.alert]}>
          <Warning size={16} color={isAlert ? color.white : color.brenmarBlack} />
          <Text testID="message-toast-text" variant="title10" color={isAlert ? '$white' : undefined}>
            {last.text}
          </Text>
        </View>
      )}
    </Animated.View>
  )
}

const HIDDEN = 200

const motion = css.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 12,
    alignItems: 'center',
    pointerEvents: 'none',
    transitionProperty: 'transform',
    transitionDuration: 300,
  },
})

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#AF4604',
    backgroundColor: color.yolkYellow2,
  },
  alert: { borderWidth: 0, backgroundColor: color.smokeyGreyDark },
})

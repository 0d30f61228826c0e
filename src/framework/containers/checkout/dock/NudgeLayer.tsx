import { type ReactNode, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import type { Notices } from '../state/createNotices'
import { ApplyCouponNudge } from './ApplyCouponNudge'
import { MessageToast } from './MessageToast'

type Props = {
  notices: Notices
  /** Without it there is no coupon to apply. */
  onApplyCoupon?: () => void
}

/** What floats above the card of the order button. A message sends the coupon out of sight while it shows. */
export function NudgeLayer({ notices, onApplyCoupon }: Props) {
  const { notice, isCouponNudgeWanted } = useSyncExternalStore(notices.subscribe, notices.getState)
  const [last, setLast] = useState(notice)
  if (notice && notice !== last) setLast(notice)

  return (
    // Without a height of its own it ends where the card begins.
    <View style={styles.edge}>
      {onApplyCoupon && (
        <Rising isUp={isCouponNudgeWanted && !notice}>
          <ApplyCouponNudge onPress={onApplyCoupon} />
        </Rising>
      )}
      <Rising isUp={Boolean(notice)}>{last && <MessageToast {...last} />}</Rising>
    </View>
  )
}

/** Comes up from behind the card, and goes back there. */
const Rising = ({ isUp, children }: { isUp: boolean; children: ReactNode }) => (
  <Animated.View aria-hidden={!isUp} style={[motion.layer, { transform: [{ translateY: isUp ? 0 : 200 }] }]}>
    {children}
  </Animated.View>
)

const motion = css.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 12,
    alignItems: 'center',
    pointerEvents: 'box-none',
    transitionProperty: 'transform',
    transitionDuration: 300,
  },
})

const styles = StyleSheet.create({ edge: { pointerEvents: 'box-none' } })

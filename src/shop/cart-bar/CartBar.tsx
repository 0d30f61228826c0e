import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { pluralize } from '@/core/utils/common'
import { type CouponNudgeInfo, NudgeState } from '@/shop/cart/couponNudges'
import { inRupees } from '@/shop/price/rupees'

/** What the bar covers of a page's foot. */
export const CART_BAR_HEIGHT = 100

type NudgeLook = { fill?: string; text: string; isWithoutIcon?: boolean }

const { BLACK, GREEN, ORVANTA_NEW, SMOKEY_GREY_DARK, WHITE, YELLOW } = LegacyColors

/** By the nudge's state. Any other state shows white on the bar's own black. */
export const nudgeLooks: Record<string, NudgeLook | undefined> = {
  [NudgeState.Applicable]: { fill: GREEN[100], text: WHITE },
  [NudgeState.Loyalty]: { fill: ORVANTA_NEW, text: WHITE },
  [NudgeState.NotApplicable]: { fill: YELLOW[200], text: SMOKEY_GREY_DARK, isWithoutIcon: true },
}

type Props = {
  count: number
  subtotal: number
  nudge?: CouponNudgeInfo
  looks?: typeof nudgeLooks
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function CartBar({ count, subtotal, nudge, looks = nudgeLooks, onPress, style }: Props) {
  return (
    <View style={[styles.bar, style]}>
      {!!nudge?.nudgeMessage && <CouponNudge {...nudge} look={looks[nudge.nudgeState ?? '']} />}
      <Pressable role="button" onPress={onPress} style={styles.row}>
        <PlainText style={[Typography.text1, styles.white]}>
          {count} {pluralize({ count, word: 'Item' })}
          {subtotal !== 0 && (
            <PlainText style={[Typography.title8, styles.white]}>{`  |  ${inRupees(subtotal)}`}</PlainText>
          )}
        </PlainText>
        <View style={styles.viewCart}>
          <PlainText style={[Typography.title8, styles.white]}>View Cart</PlainText>
          <ChevronRight size={16} color={WHITE} />
        </View>
      </Pressable>
    </View>
  )
}

type NudgeProps = CouponNudgeInfo & { look?: NudgeLook }

const CouponNudge = ({ nudgeMessage, iconUrl, look = { text: WHITE } }: NudgeProps) => (
  <View style={[styles.nudge, { backgroundColor: look.fill }]}>
    {!look.isWithoutIcon && !!iconUrl && (
      <Picture source={iconUrl} contentFit="contain" style={styles.icon} />
    )}
    <PlainText style={[Typography.text2, { color: look.text }]}>{nudgeMessage}</PlainText>
  </View>
)

const styles = StyleSheet.create({
  bar: { marginHorizontal: 16, marginBottom: 24, borderRadius: 8, backgroundColor: BLACK },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  viewCart: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  white: { color: WHITE },
  nudge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  icon: { width: 20, height: 20 },
})

import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { pluralize } from '@/core/utils/common'
import type { CouponNudgeInfo } from '@/shop/cart/couponNudges'
import { inRupees } from '@/shop/price/rupees'
import { CouponNudge } from './CouponNudge'

type Props = { count: number; subtotal: number; nudge?: CouponNudgeInfo; onPress: () => void }

export function CartBar({ count, subtotal, nudge, onPress }: Props) {
  return (
    <View style={styles.bar}>
      <CouponNudge couponData={nudge} />
      <Pressable role="button" onPress={onPress} style={styles.row}>
        <PlainText style={[Typography.text1, styles.white]}>
          {count} {pluralize({ count, word: 'Item' })}
          {subtotal !== 0 && (
            <PlainText style={[Typography.title8, styles.white]}>{`  |  ${inRupees(subtotal)}`}</PlainText>
          )}
        </PlainText>
        <View style={styles.viewCart}>
          <PlainText style={[Typography.title8, styles.white]}>View Cart</PlainText>
          <ChevronRight size={16} color={LegacyColors.WHITE} />
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { marginHorizontal: 16, marginBottom: 24, borderRadius: 8, backgroundColor: LegacyColors.BLACK },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  viewCart: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  white: { color: LegacyColors.WHITE },
})

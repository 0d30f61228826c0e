/*
 * Draws one row of the bill, used both for a main line and for the parts under it. `BillingLine`
 * puts the title, chevron, tooltip, coupon code and tag on the left, and hands the remaining props
 * to `ReviewPrice` for the amounts on the right. Nothing here holds state: whether the row is open
 * comes from the parent and only turns the chevron.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { ChevronDown } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { CouponCode } from '@/framework/items/coupon/CouponCode'
import { inRupees, toNumber } from '@/shop/price/rupees'
import type { Amount } from '@/shop/product/records'
import type { BillItem } from '../../models/bill'
import { IconsWithTooltip } from '../tooltip/IconsWithTooltip'

/**
 * All fields are optional because parts of a line are spread in here too, and they needn't have
 * all that a `BillItem` has. `value` is declared anew to accept any `Amount`.
 */
type Props = Partial<Omit<BillItem, 'value'>> & {
  value?: Amount
  /** Of a coupon that the line comes from. */
  code?: string
  /**
   * Turns the chevron, which is drawn only for a row with `details`. Without them it has no
   * effect.
   */
  isOpen?: boolean
  /** Stands under the line that it belongs to. */
  isDetail?: boolean
}

/** One row of the bill: what for, and how much. */
export function BillingLine({ titleKey, details = [], tooltip, messageTag, code, ...line }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text variant="text2" color={line.isDetail ? '$grey1' : '$brenmarBlack'} flexShrink={1}>
            {titleKey}
          </Text>
          {details.length > 0 && (
            <Animated.View
              style={[motion.chevron, { transform: [{ rotate: line.isOpen ? '180deg' : '0deg' }] }]}
            >
              <ChevronDown size={12} />
            </Animated.View>
          )}
          {tooltip && <IconsWithTooltip tooltip={tooltip} />}
        </View>
        {!!code && <CouponCode text={code} />}
        {messageTag && <MessageTag {...messageTag} />}
      </View>
      <ReviewPrice {...line} />
    </View>
  )
}

function ReviewPrice({
  value,
  strikedValue,
  isValGreen,
}: Pick<Props, 'value' | 'strikedValue' | 'isValGreen'>) {
  // A value of 0, '0' or '0.00' is green even without the flag. A missing value is not, since
  // `Number(undefined)` is NaN. The old price beside it is left out when it comes to 0.
  const isGreen = isValGreen || Number(value) === 0
  return (
    <View style={styles.prices}>
      {toNumber(strikedValue) !== 0 && (
        <Text variant="text2" color="$grey2" striked>
          {inRupees(strikedValue)}
        </Text>
      )}
      <Text variant="title10" color={isGreen ? '$leafGreen1' : '$smokeyGreyDark'} testID="billValue">
        {inRupees(value, { free: 'FREE' })}
      </Text>
    </View>
  )
}

/** In the membership's colours where it comes with a sign. */
const MessageTag = ({ message, iconUrl }: { message: string; iconUrl?: string }) => (
  <LinearGradient
    colors={iconUrl ? [color.maroon3, color.maroon2] : ['#E8F9EB', '#E8F9EB']}
    style={styles.tag}
  >
    {!!iconUrl && <Picture source={iconUrl} contentFit="contain" style={styles.sign} />}
    <Text variant="text3" color={iconUrl ? '$white' : '$leafGreen1'} flexShrink={1}>
      {message}
    </Text>
  </LinearGradient>
)

/**
 * Animates the change of `transform` over 300 ms, so the chevron turns by 180 degrees instead of
 * jumping when `isOpen` changes.
 */
const motion = css.create({ chevron: { transitionProperty: 'transform', transitionDuration: 300 } })

/**
 * `flexShrink` on `title` and `tag` lets long texts wrap within `words`, which takes only the
 * width that the prices leave. Without it they could run past the edge of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // A tag or a code that has no room beside the title stands under it.
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tag: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
  sign: { width: 18, height: 12 },
})

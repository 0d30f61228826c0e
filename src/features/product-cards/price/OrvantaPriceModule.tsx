/*
 * Shows the members' price and the regular price side by side, with the cart control at the far
 * end. The left part reads orvantaProductDetails and asks useMembershipTeaser whether the customer
 * is a member, which decides its words, its pictures and whether a press opens the offer. The
 * right part puts the same item through priceDecision. The props go on whole to CardControl, so
 * this block keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import { ShimmerBox } from '@/components/shimmer/ShimmerBox'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { useMembershipTeaser } from '@/shop/membership/useMembershipTeaser'
import { priceDecision, type Prices } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'
import type { ListingVariant } from '@/shop/product/records'
import { CardControl, type PriceBlockProps } from './CardControl'

/**
 * Counted in characters, not in rupees: "1299" has 4 and keeps the wide margins, "12999" has 5 and
 * takes the narrow ones, and so does "249.5", because the point counts too.
 */
const LONG_PRICE = 5

export function OrvantaPriceModule(props: PriceBlockProps) {
  const { item } = props
  // Missing details give an empty text of length 0, which keeps the wide margins.
  const effectivePrice = String(item.orvantaProductDetails?.effectivePrice ?? '')
  return (
    <View style={styles.ends}>
      <View style={styles.prices}>
        <OrvantaIngress item={item} />
        <View style={[styles.divider, effectivePrice.length >= LONG_PRICE && styles.closeDivider]} />
        <OrvantaRegularPrice {...item} />
      </View>
      <CardControl {...props} />
    </View>
  )
}

/** The price for members, which opens the way to membership for everybody else. */
function OrvantaIngress({ item }: { item: ListingVariant }) {
  const { isOrvantaMember, iconOf, openOffer } = useMembershipTeaser(item)
  // The empty object lets the defaults apply when the product has no details, so both amounts fall
  // back to 0.
  const { effectivePrice = 0, cashbackAmount = 0 } = item.orvantaProductDetails ?? {}
  // Built once, because members and others see the same amount and only the box around it differs.
  const price = (
    <PlainText style={styles.price} testID="effectiveOrvantaPrice">
      {inRupees(effectivePrice)}
    </PlainText>
  )
  // The press is enabled only for those who are not members. They see the lock and the chevron
  // that lead to the offer, while a member sees the cashback through which the price comes about.
  return (
    <BlockingPressable isEnabled={!isOrvantaMember} onPress={openOffer}>
      <View style={styles.row}>
        <Picture source={iconOf('badge')} contentFit="contain" style={styles.badge} />
        <PlainText style={Typography.title12}>{isOrvantaMember ? 'Your Price' : 'Get it For'}</PlainText>
      </View>
      {isOrvantaMember ? (
        <>
          <ShimmerBox style={[styles.box, styles.memberBox]}>{price}</ShimmerBox>
          <PlainText style={styles.cashback}>Via {inRupees(cashbackAmount)} Cashback</PlainText>
        </>
      ) : (
        <View style={styles.row}>
          <ShimmerBox style={[styles.box, styles.guestBox]}>
            {price}
            <Picture source={iconOf('lock')} contentFit="contain" style={styles.lock} />
          </ShimmerBox>
          <Picture source={iconOf('chevron')} contentFit="contain" style={styles.chevron} />
        </View>
      )}
    </BlockingPressable>
  )
}

/**
 * Must stand above styles, which reads it as soon as the module loads and not first when something
 * is drawn.
 */
const maroon = LegacyColors.MAROON[300]

function OrvantaRegularPrice(prices: Prices) {
  const { price, struckPrice, percentage } = priceDecision(prices)
  // The test ids tell the two cases apart: regularPriceOrvanta stands for a lone price,
  // discountPriceOrvanta for one with a struck price beside it.
  return (
    <View style={styles.column}>
      <PlainText style={Typography.title12}>Regular Price</PlainText>
      {struckPrice === undefined ? (
        <PlainText style={Typography.title6} testID="regularPriceOrvanta">
          {inRupees(price)}
        </PlainText>
      ) : (
        <>
          <View style={styles.regularPrices}>
            <PlainText style={Typography.title6} testID="discountPriceOrvanta">
              {inRupees(price)}
            </PlainText>
            <PlainText style={[Typography.text2Strike, Typography.textGrey]} testID="basePriceOrvanta">
              {inRupees(struckPrice)}
            </PlainText>
          </View>
          <PlainText style={[Typography.title11, Typography.textGreen]} testID="discountPercentageOrvanta">
            {percentage}% off
          </PlainText>
        </>
      )}
    </View>
  )
}

/**
 * prices and column may shrink, so long amounts give way before the cart control is pushed out.
 * closeDivider follows divider in the style list and replaces its margin of 10 with 5, which frees
 * 10 in all. In price and cashback the colour comes after the spread so that it wins over any from
 * Typography.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 2, marginTop: 4 },
  prices: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start' },
  divider: { width: 1, height: 41, marginHorizontal: 10, backgroundColor: LegacyColors.GREY[400] },
  closeDivider: { marginHorizontal: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  badge: { width: 18, height: 14 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  memberBox: { backgroundColor: LegacyColors.orvantaActiveBoxBackground },
  guestBox: { backgroundColor: color.orvantaBackground },
  price: { ...Typography.title6, color: maroon },
  cashback: { ...Typography.title11, color: maroon },
  lock: { width: 9, height: 12 },
  chevron: { width: 22, height: 22 },
  column: { flexShrink: 1 },
  regularPrices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
})

/*
 * Shows the members' price of a product in one of two forms, chosen by the membership flag from
 * `useMembershipTeaser`. A member sees the price with the cashback behind it, and anybody else
 * sees it with a lock and a chevron, where a press calls `openOffer`. The same hook supplies the
 * icons, so both forms depend on it and on the item's own price details.
 */
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import type { ListingVariant } from '@/shop/product/records'
import { inRupees } from '@/shop/price/rupees'
import { useMembershipTeaser } from '@/shop/membership/useMembershipTeaser'
import { ShimmerBox } from '@/components/shimmer/ShimmerBox'

/** The price for members, which opens the way to membership for everybody else. */
export function OrvantaIngress({ item }: { item: ListingVariant }) {
  const { isOrvantaMember, iconOf, openOffer } = useMembershipTeaser(item)
  // A product without these details gets 0 for both amounts. The defaults replace undefined but
  // not null.
  const { effectivePrice = 0, cashbackAmount = 0 } = item.orvantaProductDetails ?? {}
  // Built once and placed in whichever form is drawn, so the style and the `testID` are the same
  // for members and guests.
  const price = (
    <PlainText style={styles.price} testID="effectiveOrvantaPrice">
      {inRupees(effectivePrice)}
    </PlainText>
  )
  // Enabled for non-members alone, since the offer is of no use to somebody who has already
  // joined.
  return (
    <BlockingPressable isEnabled={!isOrvantaMember} onPress={openOffer}>
      <View style={styles.row}>
        <Image source={iconOf('badge')} contentFit="contain" style={styles.badge} />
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
            <Image source={iconOf('lock')} contentFit="contain" style={styles.lock} />
          </ShimmerBox>
          <Image source={iconOf('chevron')} contentFit="contain" style={styles.chevron} />
        </View>
      )}
    </BlockingPressable>
  )
}

const maroon = LegacyColors.MAROON[300]

/**
 * `box` carries the shape, and `memberBox` or `guestBox` adds the background. `alignSelf:
 * 'flex-start'` keeps the box as wide as its content instead of stretching it across the column.
 */
const styles = StyleSheet.create({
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
})

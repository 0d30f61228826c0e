import { Pressable, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { useIsSignedIn } from '@/core/launch/customer'
import { useOrvanta } from '@/shop/membership/OrvantaProvider'
import { inRupees, toNumber } from '@/shop/price/rupees'
import { isSoldOut } from '@/shop/product/stock'
import type { PricingInfo } from '../../data/records'

/** What everybody pays and, where there is one, the price for members. */
export const PriceBlock = ({ productId, ...pricing }: PricingInfo & { productId: string }) => {
  const { basePrice, discountedPrice, discountPercentage } = pricing
  return (
    <View style={styles.block}>
      <MemberPrice productId={productId} {...pricing} />
      <View style={styles.column}>
        <Text variant="text3" color="$grey1">
          Regular Price
        </Text>
        <Text variant="title6" lineHeight={20} testID="regularPrice">
          {inRupees(discountedPrice ?? basePrice)}
          <Text variant="text3" color="$grey1">
            {' (incl. of taxes)'}
          </Text>
        </Text>
        <Text variant="text3" color="$grey1">
          MRP{' '}
          <Text variant="text3" color="$grey1" striked>
            {inRupees(basePrice)}
          </Text>
          {toNumber(discountPercentage) > 0 && (
            <Text variant="title11" color="$leafGreen1">{`  ${discountPercentage}% off`}</Text>
          )}
        </Text>
      </View>
    </View>
  )
}

/** Shown to members and to those who may become members. These learn more with a tap. */
function MemberPrice({
  productId,
  discountedPrice,
  deliveryType,
  orvantaProductDetails = {},
}: PricingInfo & { productId: string }) {
  const isSignedIn = useIsSignedIn()
  const { isOrvantaMember, orvantaDetails, showOrvantaBottomSheet } = useOrvanta()
  const [lock, badge, , , chevron] = orvantaDetails?.icons ?? []
  const { effectivePrice, cashbackAmount } = orvantaProductDetails
  const isOffered = isSignedIn && badge?.url && toNumber(effectivePrice) && toNumber(cashbackAmount)
  if (!isOffered || isSoldOut(deliveryType)) return null

  const openOffer = () =>
    showOrvantaBottomSheet({
      variantId: productId,
      orvaDiscountPrice: discountedPrice,
      orvaEffectivePrice: effectivePrice,
      orvaCashback: cashbackAmount,
      orvaImgUrl: badge.url!,
    })
  return (
    <>
      <View style={styles.column} testID="memberPrice">
        <View style={styles.row}>
          <Picture source={badge.url} contentFit="contain" style={styles.badge} />
          <Text variant="text3">Your Price</Text>
        </View>
        <View style={styles.row}>
          <View style={[styles.row, styles.chip]}>
            <Text variant="title6" lineHeight={20} color="$maroon2">
              {inRupees(effectivePrice)}
            </Text>
            {!isOrvantaMember && <Picture source={lock?.url} contentFit="contain" style={styles.lock} />}
          </View>
          {!isOrvantaMember && (
            <Pressable
              role="button"
              accessibilityLabel="About the price for members"
              hitSlop={5}
              onPress={openOffer}
              style={styles.more}
            >
              <Picture source={chevron?.url} contentFit="contain" style={styles.chevron} />
            </Pressable>
          )}
        </View>
        <Text variant="title11" style={styles.cashback}>
          Via {inRupees(cashbackAmount)} Cashback
        </Text>
      </View>
      <View style={styles.divider} />
    </>
  )
}

const styles = tokenStyles({
  block: { flexDirection: 'row', flexShrink: 1, gap: 10 },
  column: { flexShrink: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$1' },
  badge: { width: 18, height: 14 },
  chip: { paddingHorizontal: '$1', borderRadius: 4, backgroundColor: '$orvantaBackground' },
  lock: { width: 9.14, height: 12 },
  more: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#EDE6E9',
  },
  chevron: { width: 14, height: 14 },
  cashback: { color: '#7D0625' },
  divider: { width: 1, backgroundColor: '$grey5' },
})

import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useMembershipTeaser } from '@/shop/membership/useMembershipTeaser'
import { priceDecision, type Prices } from '@/shop/price/priceDecision'
import { inRupees, wholeRupees } from '@/shop/price/rupees'
import type { Amount, ListingVariant } from '@/shop/product/records'

export function RegularPriceModule(prices: Prices) {
  const { price, struckPrice, percentage } = priceDecision(prices, { equality: 'asSent' })
  return (
    <Text variant="title8">
      {inRupees(price)}
      {struckPrice !== undefined && (
        <>
          {'  '}
          <Text variant="text2" color="$grey1" striked>
            {inRupees(struckPrice)}
          </Text>
          {'  '}
          <Text variant="title10" color="$leafGreen1">
            {percentage}% off
          </Text>
        </>
      )}
    </Text>
  )
}

type MemberPriceProps = {
  item: ListingVariant
  /** Draws the eye to the price for members: the regular one is grey, and all are whole rupees. */
  isHighlighted?: boolean
}

export function OrvantaPrice({ item, isHighlighted = false }: MemberPriceProps) {
  const { price, struckPrice, percentage } = priceDecision(item)
  const regular = isHighlighted ? '$grey1' : '$brenmarBlack'
  return (
    <View style={styles.row}>
      <OrvantaIngress item={item} isHighlighted={isHighlighted} />
      <View style={styles.divider} />
      <View style={styles.regular}>
        <Text variant="text3" color={regular}>
          Regular Price
        </Text>
        <Text variant="title8" color={regular}>
          {inRupees(price)}
          {struckPrice !== undefined && ' '}
          {struckPrice !== undefined && (
            <Text variant="text2" color="$grey1" striked>
              {inRupees(struckPrice)}
            </Text>
          )}
        </Text>
        {percentage !== undefined && (
          <Text variant="title10" color="$leafGreen1">
            {percentage}% off
          </Text>
        )}
      </View>
    </View>
  )
}

/** The price for members on a compact tile. Whoever is none learns more with a tap. */
function OrvantaIngress({ item, isHighlighted }: MemberPriceProps) {
  const { isOrvantaMember, iconOf, openOffer } = useMembershipTeaser(item)
  const { effectivePrice, cashbackAmount = 0 } = item.orvantaProductDetails ?? {}
  const amount = (value?: Amount) => inRupees(isHighlighted ? wholeRupees(value) : value)
  const price = (
    <Text variant="title8" color="$maroon3">
      {amount(effectivePrice)}
    </Text>
  )
  return (
    <AnimatedPressable onPress={openOffer} pressedScale={isOrvantaMember ? 1 : undefined}>
      <View style={styles.line}>
        <Picture source={iconOf('badge')} style={styles.badge} contentFit="contain" />
        <Text variant="title11">{isOrvantaMember ? 'Your Price' : 'Get it For'}</Text>
      </View>
      {isOrvantaMember ? (
        <>
          {isHighlighted ? <View style={[styles.line, styles.pill, styles.alone]}>{price}</View> : price}
          <Text variant="title11" color="$maroon3">
            Via {amount(cashbackAmount)} Cashback
          </Text>
        </>
      ) : (
        <View style={styles.line}>
          <View style={[styles.line, styles.pill]}>
            {price}
            <Picture source={iconOf('lock')} style={styles.lock} contentFit="contain" />
          </View>
          <Picture source={iconOf('chevron')} style={styles.chevron} contentFit="contain" />
        </View>
      )}
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: { width: 1, height: '90%', marginHorizontal: 8, backgroundColor: color.grey4 },
  regular: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  badge: { width: 18, height: 14 },
  pill: { gap: 4, paddingHorizontal: 4, borderRadius: 4, backgroundColor: color.orvantaBackground },
  alone: { alignSelf: 'flex-start' },
  lock: { width: 9, height: 12 },
  chevron: { width: 16, height: 16 },
})

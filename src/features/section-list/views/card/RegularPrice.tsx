import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { priceDecision } from '@/shop/price/priceDecision'
import { inRupees, wholeRupees } from '@/shop/price/rupees'
import type { PricingMessagingData } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import type { VLPVariant } from '../../data/records'

type Props = { variant: VLPVariant; isCohortPriceComparison: boolean }

/** What everybody pays, or the price in the words that the service chose for this customer. */
export function RegularPrice({ variant, isCohortPriceComparison }: Props) {
  const { pricingMessaging, pricingMessagingData, deliveryType, discountedPrice } = variant
  if (isSoldOut(deliveryType)) {
    return (
      <View testID="normal-price-module">
        <Text variant="title11" color="$grey1">
          Regular Price
        </Text>
        <Text variant="title8" color="$grey1">
          {inRupees(wholeRupees(discountedPrice ?? variant.basePrice) || undefined)}
        </Text>
      </View>
    )
  }
  if (isCohortPriceComparison && pricingMessaging && pricingMessagingData) {
    return <PriceMessage {...pricingMessagingData} />
  }
  const { price, struckPrice, percentage } = priceDecision(variant, { equality: 'asSent' })
  return (
    <View style={styles.row} testID="regular-price-module">
      <Text variant="title8">{inRupees(price)}</Text>
      {struckPrice !== undefined && <StruckPrice price={struckPrice} percentage={percentage} />}
    </View>
  )
}

function PriceMessage(message: PricingMessagingData) {
  const { label, labelColor, subText, subTextColor, price, priceColor, priceBackgroundColor } = message
  return (
    <View testID="regular-price-module">
      {!!label && (
        <Text variant="title11" style={!!labelColor && { color: labelColor }}>
          {label}
        </Text>
      )}
      <View style={styles.row}>
        <View style={[styles.pill, !!priceBackgroundColor && { backgroundColor: priceBackgroundColor }]}>
          <Text variant="title8" style={!!priceColor && { color: priceColor }}>
            {inRupees(wholeRupees(price))}
          </Text>
        </View>
        <StruckPrice
          price={wholeRupees(message.regularPrice)}
          percentage={wholeRupees(message.priceDiscount)}
          tint={message.priceDiscountColor}
        />
      </View>
      {!!subText && (
        <Text variant="title11" style={!!subTextColor && { color: subTextColor }}>
          {subText}
        </Text>
      )}
    </View>
  )
}

type StruckProps = { price: number; percentage?: number; tint?: string }

const StruckPrice = ({ price, percentage, tint }: StruckProps) => (
  <>
    {price > 0 && (
      <Text variant="text2" color="$grey1" striked>
        {inRupees(price)}
      </Text>
    )}
    {!!percentage && (
      <Text variant="title10" color="$leafGreen1" style={!!tint && { color: tint }}>
        {percentage}% off
      </Text>
    )}
  </>
)

const styles = tokenStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  pill: { paddingHorizontal: 4, borderRadius: 4 },
})

/*
 * Puts the usual prices and the cart control in one row. The item is spread into the price text,
 * which takes from priceDecision what to show, while the control gets the props whole.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { priceDecision, type Prices } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'
import { CardControl, type PriceBlockProps } from './CardControl'

export const PriceModuleWrapper = (props: PriceBlockProps) => (
  <View style={styles.row}>
    <DefaultPriceModule {...props.item} />
    <CardControl {...props} />
  </View>
)

function DefaultPriceModule(prices: Prices) {
  const { price, struckPrice, percentage } = priceDecision(prices, { percentage: 'rounded' })
  // Undefined is the sign that there is nothing to strike, so neither a second amount nor a
  // percentage is drawn.
  if (struckPrice === undefined) {
    return (
      <PlainText style={styles.prices} testID="basePrice">
        {inRupees(price)}
      </PlainText>
    )
  }
  return (
    <PlainText style={styles.prices}>
      <PlainText testID="discountPrice">{inRupees(price)}</PlainText>
      {'  '}
      <PlainText style={[Typography.text1Strike, Typography.textGrey]} testID="productPrice">
        {inRupees(struckPrice)}
      </PlainText>
      {'  '}
      <PlainText style={[Typography.title9, Typography.textGreen]} testID="discountPercentage">
        {percentage}% off
      </PlainText>
    </PlainText>
  )
}

/**
 * flex: 1 gives the prices the width that the control leaves, so long ones wrap instead of pushing
 * it aside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  prices: { ...Typography.title6, flex: 1, alignSelf: 'center' },
})

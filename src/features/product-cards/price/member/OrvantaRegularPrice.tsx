/*
 * Shows the regular price in the column beside the members' price. `priceDecision` works on the
 * props as they come, and the presence of a struck price then picks between a lone price and a
 * discounted one with its percentage.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { priceDecision, type Prices } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'

export function OrvantaRegularPrice(prices: Prices) {
  const { price, struckPrice, percentage } = priceDecision(prices)
  // The `testID` of the main price differs by case: `regularPriceOrvanta` when it stands alone,
  // `discountPriceOrvanta` beside a struck one.
  return (
    <View style={styles.column}>
      <PlainText style={Typography.title12}>Regular Price</PlainText>
      {struckPrice === undefined ? (
        <PlainText style={Typography.title6} testID="regularPriceOrvanta">
          {inRupees(price)}
        </PlainText>
      ) : (
        <>
          <View style={styles.row}>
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
 * `flexWrap` lets the struck price drop to a second line when the column has shrunk.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
})

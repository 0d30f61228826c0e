/*
 * Draws a compact tile's prices as one run of text, so they wrap together. The struck price and
 * the percentage hang on the same check, so a product without a struck price shows its price
 * alone.
 */
import { Text } from '@/components/text/Text'
import { priceDecision, type Prices } from '@/shop/price/priceDecision'
import { inRupees } from '@/shop/price/rupees'

/** The prices of a compact tile. */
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

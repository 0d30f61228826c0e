/*
 * Renders one line of quantity, price, struck price and discount, with an optional label below. A
 * label switches the source of all the prices from the product to the pricing message, and also
 * changes the styling. Two helpers decide what there is to say, quantityText for the amount and
 * pricesOf for the prices, and the markup leaves out whatever they return empty.
 */
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { inRupees, toNumber, wholeRupees } from '@/shop/price/rupees'
import type { Prices } from '@/shop/price/priceDecision'
import { isSoldOut } from '@/shop/product/stock'
import type { SearchProduct } from '../../data/searchResults'

/** How much of a product there is, and what it costs. A price with a label stands in a box. */
export function PriceLine({ product }: { product: SearchProduct }) {
  const { pricingMessaging, pricingMessagingData: message, deliveryType } = product
  // Needs both the switch and a text. A false switch and an empty text both become undefined, so
  // everything below tests one value.
  const label = (pricingMessaging && message?.label) || undefined
  // Only labelled prices turn grey when sold out. Without a label the discount stays green.
  const isGrey = Boolean(label) && isSoldOut(deliveryType)
  // The two sources are never mixed: with a label, a price missing from the message is not filled
  // in from the product.
  const { price, struckPrice, percentage } = pricesOf(
    label
      ? {
          discountedPrice: message?.price,
          basePrice: message?.mrp,
          discountPercentage: message?.priceDiscount,
        }
      : product,
  )
  const quantity = quantityText(product)

  // The double negations matter, because a bare 0 or empty string left by && would be rendered
  // outside a Text, which React Native does not allow.
  return (
    <View>
      <View style={[styles.line, !label && styles.plain]}>
        {!!quantity && (
          <>
            <Text
              variant="title8"
              color={quantity === COMBO ? '$grey9' : '$charcoalgrey'}
              testID="resultWeight"
            >
              {quantity}
            </Text>
            <View style={styles.bar} />
          </>
        )}
        {!!price && (
          <View style={label && [styles.box, isGrey && styles.greyBox]}>
            <Text variant="title8" color="$charcoalgrey" testID="resultPrice">
              {inRupees(price)}
            </Text>
          </View>
        )}
        {!!struckPrice && (
          <Text variant={label ? 'title9' : 'text1'} color="$grey1" striked>
            {inRupees(struckPrice)}
          </Text>
        )}
        {!!percentage && (label || percentage > 0) && (
          <Text variant={label ? 'body2' : 'text2'} color={isGrey ? '$grey1' : '$leafGreen1'}>
            {percentage}% off
          </Text>
        )}
      </View>
      {!!label && (
        <Text variant="title11" color={isGrey ? '$grey1' : '$leafGreen1'} style={styles.label}>
          {label}
        </Text>
      )}
    </View>
  )
}

/**
 * Serves both as the text shown and as the mark by which the line picks its grey colour.
 */
const COMBO = 'COMBO'

/**
 * The first rule that fits wins: a combo hides its weight, and a weight hides the pieces. Weight
 * 500, unit g and pieces 4-6 give "500 g".
 */
function quantityText({ isCombo, weightAndPieces: { netWeight, unit, pieces } = {} }: SearchProduct) {
  // A missing flag becomes NaN, which fails the comparison like 0 does.
  if (Number(isCombo) >= 1) return COMBO
  // Half a weight is not shown. A unit without a number falls through to the pieces.
  if (netWeight && unit) return `${netWeight} ${unit}`
  return pieces ? `${pieces} Pcs` : ''
}

/** A discount of exactly 0 strikes nothing. A price that is the only one known is what the product costs. */
function pricesOf({ basePrice, discountedPrice, discountPercentage }: Prices) {
  const base = wholeRupees(basePrice)
  const price = wholeRupees(discountedPrice)
  // A price of 0 is treated like a missing one, so a base of 200 alone is shown as ₹200 with
  // nothing struck.
  if (!price) return { price: base }
  const percentage = toNumber(discountPercentage)
  // An unknown percentage still lets the base be struck, just without a discount text. Only a
  // known 0 prevents it.
  const isDiscounted = discountPercentage === undefined || percentage !== 0
  // The comparison uses whole rupees, so prices that differ by less than the rounding strike
  // nothing. A rise from 100 to 110 does strike the 100, but the line hides its negative
  // percentage.
  return isDiscounted && base !== price ? { price, struckPrice: base, percentage } : { price }
}

const styles = tokenStyles({
  line: { flexDirection: 'row', alignItems: 'center', gap: '$1', marginTop: '$1' },
  plain: { minHeight: 31 },
  bar: { width: 1.5, height: 15, marginHorizontal: 2, backgroundColor: '$textPrimary' },
  box: { paddingHorizontal: '$1', borderRadius: 4, backgroundColor: '$leafGreen6' },
  greyBox: { backgroundColor: '$grey5' },
  label: { marginTop: '$1' },
})

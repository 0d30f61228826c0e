/*
 * Draws the price block from the pricing message that comes with the product, beside the cart
 * control. A message with a price goes either to a single price with its words or, when
 * comparisonEnabled is set, to two columns that compare it with the regular price. Both show the
 * customer's price through the same chip. Only the regular price goes through priceDecision; the
 * customer's own is shown as the message has it.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { priceDecision } from '@/shop/price/priceDecision'
import { inRupees, toNumber } from '@/shop/price/rupees'
import type { PricingMessagingData, Amount } from '@/shop/product/records'
import { CardControl, type PriceBlockProps } from './CardControl'
import { PriceModuleWrapper } from './PriceModuleWrapper'

/** The price in words and colours that the service chose, or the usual block when it named no price. */
export function PricingMessage(props: PriceBlockProps) {
  const message = props.item.pricingMessagingData
  // A missing message, an empty price and a numeric 0 all end here. The check comes before the
  // choice of layout, so both layouts can count on a price.
  if (!message?.price) return <PriceModuleWrapper {...props} />
  return (
    <View style={styles.row}>
      <View style={styles.prices}>
        {message.comparisonEnabled ? <ComparedPrices {...message} /> : <MessagePrice {...message} />}
      </View>
      <CardControl {...props} fromPricingMessage />
    </View>
  )
}

/**
 * Gives false for a missing or empty colour. A style list skips false, so the colour set earlier
 * in the list stays.
 */
const coloured = (color?: string) => !!color && { color }

function MessagePrice(message: PricingMessagingData) {
  const { label, labelColor, subText, subTextColor, price, priceColor, priceBackgroundColor } = message
  // These two are independent of each other: an mrp of 0 hides the struck price and a
  // priceDiscount of 0 hides the percentage, but neither hides the other.
  const { mrp, priceDiscount } = message
  // Spacing stands in for missing words. Without a label 8 is added below; without subText as
  // well, 7% of the parent's width is added above, which makes 14 at a width of 200.
  return (
    <View style={[!label && styles.withoutLabel, !label && !subText && styles.alone]}>
      {!!label && (
        <PlainText
          style={[Typography.title12, styles.wideLabel, coloured(labelColor)]}
          numberOfLines={1}
          testID="labelText"
        >
          {label}
        </PlainText>
      )}
      <View style={styles.line}>
        <PriceChip price={price} backgroundColor={priceBackgroundColor} style={coloured(priceColor)} />
        {toNumber(mrp) !== 0 && (
          <PlainText style={[Typography.text1Strike, Typography.textGrey]}>{inRupees(mrp)}</PlainText>
        )}
        {toNumber(priceDiscount) !== 0 && (
          <PlainText style={[Typography.title9, Typography.textGreen]}>{priceDiscount}% off</PlainText>
        )}
      </View>
      <PlainText style={[Typography.title11, styles.wideSubText, coloured(subTextColor)]} numberOfLines={1}>
        {subText}
      </PlainText>
    </View>
  )
}

/** The customer's own price beside the one that everybody pays. */
function ComparedPrices(message: PricingMessagingData) {
  // priceColor and subTextColor are left out here: the own price is always dark and its subText
  // green, whatever the message says.
  const { label, labelColor, subText, price, priceBackgroundColor } = message
  return (
    <View style={styles.compared}>
      <View style={styles.own}>
        <PlainText
          style={[Typography.title12, styles.label, coloured(labelColor)]}
          numberOfLines={1}
          testID="labelText"
        >
          {label}
        </PlainText>
        <PriceChip
          price={price}
          backgroundColor={priceBackgroundColor}
          style={styles.ownPrice}
          testID="specialPrice"
        />
        <PlainText style={[Typography.title11, Typography.textGreen, styles.subText]} numberOfLines={1}>
          {subText}
        </PlainText>
      </View>
      <View style={styles.divider} />
      <RegularPriceModule {...message} />
    </View>
  )
}

/** What everybody pays, with nothing to draw the eye from the customer's own price. */
function RegularPriceModule({ mrp, regularPrice, regularPriceDiscount }: PricingMessagingData) {
  // The message has its own names for these amounts, so they are matched by hand: mrp is what may
  // be struck, and regularPrice is what everybody pays.
  const { price, struckPrice, percentage } = priceDecision(
    { basePrice: mrp, discountedPrice: regularPrice, discountPercentage: regularPriceDiscount },
    { percentage: 'rounded' },
  )
  // The !! matters, because a bare 0 before && would itself be drawn, and React Native does not
  // allow text directly in a View. The percentage has a check of its own and does not depend on
  // the struck price.
  return (
    <View>
      <PlainText style={[Typography.title12, Typography.textGrey]}>Regular Price</PlainText>
      <PlainText style={[Typography.title8, Typography.textGrey, styles.regularPrice]}>
        {inRupees(price)}
        {!!struckPrice && ' '}
        {!!struckPrice && (
          <PlainText style={[Typography.text1Strike, Typography.textGrey]}>{inRupees(struckPrice)}</PlainText>
        )}
      </PlainText>
      {!!percentage && (
        <PlainText style={[Typography.title11, Typography.textGrey]}>{percentage}% off</PlainText>
      )}
    </View>
  )
}

type ChipProps = { price?: Amount; backgroundColor?: string; style?: StyleProp<TextStyle>; testID?: string }

/** A price on a patch of colour, as it was sent. Without a price there is no patch. */
function PriceChip({ price = '', backgroundColor, style, testID }: ChipProps) {
  // The default turns undefined into an empty text, so one comparison covers both. A numeric 0 is
  // not empty and would be drawn.
  if (price === '') return null
  return (
    <View style={[styles.chip, !!backgroundColor && { backgroundColor }]}>
      <PlainText style={[Typography.title6, style]} testID={testID}>
        {inRupees(price)}
      </PlainText>
    </View>
  )
}

/**
 * The wide styles, 150 and 200, serve the single price; label and subText, 110 and 90, serve the
 * comparison, where two columns share the row. The minHeight of 14 keeps the block's height the
 * same with or without a subText. prices takes the width that the control leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 12 },
  prices: { flex: 1 },
  withoutLabel: { marginBottom: 8 },
  alone: { marginTop: '7%' },
  wideLabel: { maxWidth: 150 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  wideSubText: { maxWidth: 200, minHeight: 14 },
  compared: { flexDirection: 'row' },
  own: { flexShrink: 1 },
  label: { maxWidth: 110 },
  ownPrice: { color: '#2B2B2E' },
  subText: { maxWidth: 90, minHeight: 14 },
  divider: { width: 1, marginHorizontal: 8, backgroundColor: LegacyColors.GREY[400] },
  regularPrice: { lineHeight: 22 },
  chip: {
    height: 20,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 4,
  },
})

/*
 * Holds the texts that describe a raw material: its names, the number of its cuts and its unit
 * price. They read optional fields and tolerate their absence. A price that `toNumber` makes 0 is
 * left out, so "From", 0 and "kg" give "From /kg" rather than a price of ₹0.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { inRupees, toNumber } from '@/shop/price/rupees'
import { aliasText } from '@/shop/product/aliasText'
import type { RMDetails } from '@/shop/product/records'

export const RMName = ({ merchandiseName, alias, shortDescription }: RMDetails) => (
  <View>
    <View style={styles.row}>
      <PlainText style={[Typography.title6, styles.name]} numberOfLines={1}>
        {merchandiseName}
      </PlainText>
      <PlainText style={[Typography.title12, styles.alias]} numberOfLines={1}>
        {aliasText(alias, ' / ')}
      </PlainText>
    </View>
    {!!shortDescription && (
      <PlainText style={[Typography.title12, Typography.textGrey]}>{shortDescription}</PlainText>
    )}
  </View>
)

/**
 * The explicit space is needed because JSX drops the line break between the two parts.
 */
export const CutCountSection = ({ availableVariations }: Pick<RMDetails, 'availableVariations'>) => (
  <PlainText style={Typography.title12}>
    <PlainText style={Typography.textGrey}>{availableVariations?.infoText}</PlainText>{' '}
    {availableVariations?.options}
  </PlainText>
)

/** What a kilo costs, as far as it is known. */
export const UnitPrice = ({ pricingInfo }: Pick<RMDetails, 'pricingInfo'>) => (
  <PlainText style={[Typography.text2, Typography.textGrey]}>
    {pricingInfo?.infoText}{' '}
    {toNumber(pricingInfo?.price) !== 0 && (
      <PlainText style={Typography.title6}>{inRupees(pricingInfo?.price)}</PlainText>
    )}
    {!!pricingInfo?.unit && `/${pricingInfo.unit}`}
  </PlainText>
)

/**
 * `name` does not shrink for the alias but stops at 75% of the row; `alias` fills what remains and
 * is cut off after one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  name: { flexShrink: 0, maxWidth: '75%' },
  alias: { flex: 1, color: LegacyColors.SMOKEY_GREY_LIGHT },
})

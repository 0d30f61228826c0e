import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { screenWidth } from '@/core/utils/screen'
import { inRupees, toNumber } from '@/shop/price/rupees'
import { aliasText } from '@/shop/product/aliasText'
import type { Amount } from '@/shop/product/records'
import type { ProductDetails } from './records'

const { keys, isOn } = RemoteConfig

type Props = {
  title?: string
  /** The product's names in local languages, in brackets. */
  vernaclarNames?: string
  infoText?: string
  price?: Amount
  uom?: string
}

/** A raw material's names, and what it costs by weight. */
export const RMDescription = ({ title, vernaclarNames, infoText, price, uom }: Props) => (
  <View style={styles.words}>
    {!!title && (
      <Text testID="rmProductName" style={styles.title}>
        {title}
      </Text>
    )}
    {!!vernaclarNames && (
      <Text testID="vernacularLanguage" variant="title9" color="$grey1">
        {vernaclarNames}
      </Text>
    )}
    {!!infoText && !!toNumber(price) && !!uom && (
      <View style={styles.priceLine}>
        <Text style={styles.infoText}>{infoText}</Text>
        <Text style={styles.price}>{inRupees(price)}</Text>
        <Text style={styles.unit}>/{uom}</Text>
      </View>
    )}
  </View>
)

export function descriptionOf({ merchandiseName, rmDetails = {} }: ProductDetails): Props {
  const { alias, pricePerGrossWeight = {} } = rmDetails
  const { infoText, price, spPerGrossKg, uom, unit } = pricePerGrossWeight
  return {
    title: merchandiseName,
    vernaclarNames: aliasText(alias),
    infoText,
    price: isOn(keys.is_dynamic_pricing_enabled) ? spPerGrossKg : price,
    uom: uom ?? unit,
  }
}

const isWide = screenWidth > 419

const styles = tokenStyles({
  words: { paddingHorizontal: '$4', gap: '$0' },
  title: { fontFamily: '$black', fontSize: '$20', lineHeight: '$6', color: '$smokeyGreyLight' },
  priceLine: { flexDirection: 'row', alignItems: 'flex-end' },
  infoText: { fontFamily: '$medium', fontSize: isWide ? '$12' : '$10', color: '$grey1', marginRight: '$1' },
  price: { fontFamily: '$bold', fontSize: isWide ? '$14' : '$12', color: '$smokeyGreyLight' },
  unit: { fontFamily: '$bold', fontSize: '$10', color: '$grey1' },
})

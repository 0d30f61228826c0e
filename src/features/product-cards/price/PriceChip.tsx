import { StyleSheet, type StyleProp, type TextStyle, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { Amount } from '@/shop/product/records'
import { inRupees } from '@/shop/price/rupees'

type Props = { price?: Amount; backgroundColor?: string; style?: StyleProp<TextStyle>; testID?: string }

/** A price on a patch of colour, as it was sent. Without a price there is no patch. */
export function PriceChip({ price = '', backgroundColor, style, testID }: Props) {
  if (price === '') return null
  return (
    <View style={[styles.chip, !!backgroundColor && { backgroundColor }]}>
      <PlainText style={[Typography.title6, style]} testID={testID}>
        {inRupees(price)}
      </PlainText>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    height: 20,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 4,
  },
})

import { View } from 'react-native'
import { Text, type TextProps } from '@/components/text/Text'
import { TextSegment } from '@/components/text/TextSegment'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { aliasText } from '@/shop/product/aliasText'
import type { RMDetails } from '@/shop/product/records'
import { inRupees } from '@/shop/price/rupees'
import { availabilityOf } from '@/shop/product/stock'

const isWide = screenWidth > 419
const secondary: TextProps['variant'] = isWide ? 'title9' : 'text2'

type Props = RMDetails & { isDynamicPricingEnabled: boolean }

export function ProductWords({ isDynamicPricingEnabled, ...rm }: Props) {
  return (
    <View>
      <TextSegment
        text={rm.merchandiseName}
        variant="title6"
        fontSize="$18"
        numberOfLines={2}
        testID="rmProductName"
      />
      <Line text={rm.contentDescription} numberOfLines={3} testID="contentDescription" />
      <Line text={rm.cookingTimeText} testID="meatTypeText" />
      <Line text={aliasText(rm.alias)} variant="text2" numberOfLines={4} testID="vernacularLanguage" />
      <Price {...rm} isDynamicPricingEnabled={isDynamicPricingEnabled} />
      <AvailabilityModule {...availabilityOf(rm)} />
    </View>
  )
}

type LineProps = Omit<TextProps, 'children'> & { text?: string }

const Line = ({ text, ...props }: LineProps) =>
  text ? <TextSegment text={text} variant={secondary} color="$grey1" marginBottom="$1" {...props} /> : null

function Price({ pricingInfo = {}, isDynamicPricingEnabled }: Props) {
  const { infoText, price, spPerGrossKgText } = pricingInfo
  const amount = isDynamicPricingEnabled ? spPerGrossKgText : Number(price) !== 0 && price
  return (
    <View style={styles.price}>
      {!!amount && (
        <>
          <Text variant={secondary} color="$grey1" testID="startingPriceSLP">
            {infoText}
          </Text>
          <Text
            variant={isWide ? 'title8' : 'title10'}
            color="$smokeyGreyDark"
            testID={isDynamicPricingEnabled ? 'dynamicPriceSLP' : 'startingPriceSLP'}
          >
            {inRupees(amount)}
          </Text>
        </>
      )}
    </View>
  )
}

const styles = tokenStyles({
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: '$1',
    marginVertical: '$1',
  },
})

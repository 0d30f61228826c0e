import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { useIsMemberPriceOffered } from '@/shop/membership/OrvantaProvider'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { ListingVariant, WeightAndPieces } from '@/shop/product/records'
import { availabilityOf } from '@/shop/product/stock'
import type { CardOperations } from '../price/CardControl'
import { OrvantaPriceModule } from '../price/OrvantaPriceModule'
import { PriceModuleWrapper } from '../price/PriceModuleWrapper'
import { PricingMessage } from '../price/PricingMessage'

type Props = CardOperations & { item: ListingVariant; isGroupProduct: boolean }

export function DescriptionBox({ item, isGroupProduct, ...operations }: Props) {
  const isMemberPriceOffered = useIsMemberPriceOffered(item)
  const hasMessage = !!item.pricingMessaging && !!item.pricingMessagingData
  const PriceBlock = isMemberPriceOffered
    ? OrvantaPriceModule
    : hasMessage
      ? PricingMessage
      : PriceModuleWrapper
  return (
    <View style={styles.box}>
      <PlainText
        style={[Typography.title6, isGroupProduct && styles.twoLines]}
        numberOfLines={isGroupProduct ? 2 : undefined}
        testID="productTitle"
      >
        {item.merchandiseName}
      </PlainText>
      <PlainText
        style={[Typography.title12, Typography.textGrey]}
        numberOfLines={isGroupProduct ? 1 : undefined}
        testID="productDescription"
      >
        {item.productDescriptors?.uspDescription}
      </PlainText>
      <WeightRow {...item.weightAndPieces} />
      <AvailabilityModule
        {...availabilityOf(item)}
        notifiedText={operations.notifiedText || undefined}
        containerStyle={{ marginBottom: item.hasAddOns ? 0 : 5 }}
      />
      <PriceBlock item={item} {...operations} />
    </View>
  )
}

function WeightRow({ netWeight = '', unit, pieces, serves }: WeightAndPieces) {
  if (!unit && !pieces && !serves) return null
  return (
    <PlainText style={Typography.title12} testID="productWeight">
      {!!unit && (
        <PlainText testID="actualWeight">
          {netWeight} {unit}{' '}
        </PlainText>
      )}
      {!!unit && !!pieces && ' | '}
      {!!pieces && `${pieces} pieces `}
      {!!pieces && !!serves && ' | '}
      {!!serves && `serves ${serves}`}
    </PlainText>
  )
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12 },
  twoLines: { minHeight: 40 },
})

import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { CardOperations } from '../price/CardControl'
import type { ListingVariant } from '@/shop/product/records'
import { useIsMemberPriceOffered } from '@/shop/membership/OrvantaProvider'
import { PricingAndOrvantaComponent } from '../price/PricingAndOrvantaComponent'
import { WeightRow } from './WeightRow'

type Props = CardOperations & { item: ListingVariant; isGroupProduct: boolean }

export function DescriptionBox({ item, isGroupProduct, ...operations }: Props) {
  const shouldShowOrvantaIngress = useIsMemberPriceOffered(item)
  const shouldShowPricingMessaging =
    !shouldShowOrvantaIngress && !!item.pricingMessaging && !!item.pricingMessagingData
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
        deliveryType={item.deliveryType}
        title={item.nextAvailableBy ?? ''}
        expressType={item.expressType}
        iconUrl={item.icon}
        notifiedText={operations.notifiedText || undefined}
        containerStyle={{ marginBottom: item.hasAddOns ? 0 : 5 }}
      />
      <PricingAndOrvantaComponent
        shouldShowOrvantaIngress={shouldShowOrvantaIngress}
        shouldShowPricingMessaging={shouldShowPricingMessaging}
        item={item}
        {...operations}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12 },
  twoLines: { minHeight: 40 },
})

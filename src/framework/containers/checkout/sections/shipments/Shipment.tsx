import { StyleSheet, View } from 'react-native'
import { Info } from '@/components/icons/icons'
import SectionTitle from '@/components/section-title/SectionTitle'
import { color } from '@/components/tokens/color'
import { TrackedRows } from '@/framework/tracking/column/TrackedRows'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, AnalyticsShipmentType } from '@/framework/tracking/vocabulary'
import { ShipmentType } from '../../models/shipments'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import type { SectionProps } from '../../models/sections'
import { ProductGroup } from './ProductGroup'

/** All that is in the cart, a card for each delivery. */
export const Shipment = withFrameworkContainer(function Shipment({
  section,
}: SectionProps<'cartAndShipments'>) {
  const { shipments = [], shipmentGroup = [] } = section.value ?? {}
  const { openSheet, isInfoNudgeVisible } = useCheckoutOperations()
  const deliveries = shipmentGroup.filter(({ shipmentType }) => shipmentType === ShipmentType.inStock).length
  const shipmentType =
    deliveries > 1
      ? AnalyticsShipmentType.MultiShipment
      : deliveries === 1
        ? AnalyticsShipmentType.SingleShipment
        : undefined
  useContainer({
    id: '1',
    type: AnalyticsContainerType.container.widget,
    baseContextValues: { widget: { widgetName: 'ProductReview', widgetId: '1' }, shipment: { shipmentType } },
  })

  return (
    <View testID="shipments" style={styles.section}>
      {shipments.length > 1 && !isInfoNudgeVisible && (
        <SectionTitle
          title={`Items will arrive in ${deliveries} Deliveries`}
          orientation="center"
          marginVertical={6}
          iconVisible
          iconPosition="besidesText"
          icon={<Info size={16} color={color.smokeyGreyDark} />}
          onDropdownPress={() => openSheet('multiShipmentInfo')}
        />
      )}
      <TrackedRows
        rows={shipmentGroup.map((group, index) => ({
          key: String(group.shipmentId ?? `card ${index}`),
          content: <ProductGroup group={group} />,
        }))}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: color.white },
})

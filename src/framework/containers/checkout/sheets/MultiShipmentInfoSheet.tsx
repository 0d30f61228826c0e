import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Picture } from '@/components/media/Picture'
import SectionTitle from '@/components/section-title/SectionTitle'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, ImpressionType, ViewType } from '@/framework/tracking/vocabulary'
import { CartSheet } from './CartSheet'
import type { SheetHandle } from './createSheets'
import { usePayload } from './usePayload'

type Content = { imageUrl?: string; title?: string; message?: string; ctaText?: string }

export const MultiShipmentInfoSheet = withFrameworkContainer(function MultiShipmentInfoSheet({
  ref,
}: {
  ref?: Ref<SheetHandle<undefined>>
}) {
  const { sheet, close } = usePayload(ref)
  const { containerAnalytics } = useContainer({
    id: '16',
    type: AnalyticsContainerType.container.popup,
    impressionType: ImpressionType.blockImpressionEvent,
    baseContextValues: { widget: { widgetName: 'Multishipment_Definition', widgetId: '16' } },
  })
  const content: Content = RemoteConfig.getRecord(RemoteConfig.keys.checkout_multi_shipment_info_data) ?? {}

  return (
    <CartSheet
      ref={sheet}
      onOpen={() => containerAnalytics.sendImpressionEvent({ impressionType: ViewType.popup_opened })}
    >
      <View testID="shipmentInformationSheet" style={styles.body}>
        <Picture source={content.imageUrl} contentFit="cover" style={styles.picture} />
        <SectionTitle
          testID="shipmentInformationTitle"
          title={content.title}
          orientation="center"
          alignSelf="stretch"
        />
        <Text testID="shipmentInformationMessage" variant="text2" textAlign="center">
          {content.message}
        </Text>
        <Button
          testID="shipmentInformationButton"
          text={content.ctaText}
          onPress={close}
          alignSelf="stretch"
        />
      </View>
    </CartSheet>
  )
})

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, paddingTop: 12, paddingHorizontal: 16 },
  picture: { width: '100%', height: 176, borderRadius: 12, borderWidth: 1, borderColor: color.grey5 },
})

import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { across, color } from '@/components/tokens/color'
import { ProductDeliveryType } from '@/shop/product/cartProduct'
import type { ShipmentLabelMeta } from '../../models/shipments'

const { EXPRESS, SUPER_EXPRESS, SCHEDULED, OOS } = ProductDeliveryType

type Props = {
  label: ShipmentLabelMeta
  deliveryType: string
  isDark: boolean
  onChangeSlot: () => void
}

/** The band over a shipment's products: when they come, or why they don't. */
export function ShipmentTitle({ label, deliveryType, isDark, onChangeSlot }: Props) {
  const { message, promiseTime, iconUrl, ctaText, ctaIcon } = label
  const isSoldOut = deliveryType === OOS
  return (
    <LinearGradient colors={[groundOf(deliveryType, isDark), '#FAF7F200']} {...across} style={styles.band}>
      <View style={styles.words}>
        {!!iconUrl && (
          <Picture
            source={iconUrl}
            contentFit="contain"
            style={[styles.icon, deliveryType === SUPER_EXPRESS && styles.wideIcon]}
          />
        )}
        <Text
          variant={isDark ? 'title10' : 'title9'}
          color={isSoldOut ? '$grey1' : '$smokeyGreyLight'}
          flexShrink={1}
        >
          {message}{' '}
          <Text variant="title8" color="$smokeyGreyLight" fontFamily={isDark ? '$black' : '$bold'}>
            {promiseTime}
          </Text>
        </Text>
      </View>
      {!!ctaText && !!ctaIcon && (
        <Pressable role="button" hitSlop={5} onPress={onChangeSlot} style={styles.tab}>
          <Text variant="title11" color="$heartyRed">
            {ctaText}
          </Text>
          <Picture source={ctaIcon} contentFit="contain" style={styles.icon} />
        </Pressable>
      )}
      {isSoldOut && (
        <Text variant="title9" color="$grey1">
          {ctaText}
        </Text>
      )}
    </LinearGradient>
  )
}

function groundOf(deliveryType: string, isDark: boolean) {
  if (deliveryType === EXPRESS || deliveryType === SUPER_EXPRESS) return color.yolkYellow6
  return deliveryType === SCHEDULED && isDark ? color.grey5 : color.grey6
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 33,
    paddingHorizontal: 12,
  },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  icon: { width: 16, height: 16 },
  wideIcon: { width: 24 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 29,
    marginRight: -12,
    paddingHorizontal: 8,
    borderLeftWidth: 1,
    borderBottomWidth: 2,
    borderColor: color.grey4,
    borderBottomLeftRadius: 8,
    backgroundColor: color.white,
  },
})

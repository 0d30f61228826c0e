import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { replaceHtmlTag } from '@/core/utils/parsing'
import { ProductDeliveryType } from '@/shop/vocabulary'

type Props = {
  /** One of `ProductDeliveryType`. */
  deliveryType?: string
  /** May hold markup, which is left out. */
  title?: string
  /** The icon's address, or one that the app brings along. */
  iconUrl?: string | number
  expressType?: string
  /** What a sold-out product says once the customer has asked to be told of its return. */
  notifiedText?: string
  defaultNotifiedText?: string
  containerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
}

/** When a product can come, in one line that keeps its height when there is nothing to say. */
export function AvailabilityModule({
  deliveryType,
  title,
  iconUrl,
  expressType,
  notifiedText,
  defaultNotifiedText = 'Sold out',
  containerStyle,
  iconStyle,
  textStyle,
}: Props) {
  const line = { title, iconUrl, containerStyle, textStyle }
  switch (deliveryType) {
    case ProductDeliveryType.OOS:
      return (
        <AvailabilityView
          title={notifiedText || defaultNotifiedText}
          containerStyle={containerStyle}
          textStyle={[textStyle, !!notifiedText && styles.notified]}
        />
      )
    case ProductDeliveryType.express:
      return (
        <AvailabilityView
          {...line}
          iconStyle={[expressType === 'SUPER_EXPRESS' && styles.superExpress, iconStyle]}
        />
      )
    case ProductDeliveryType.rm:
      return <AvailabilityView {...line} iconStyle={iconStyle} />
    case ProductDeliveryType.allSlotsFull:
    case ProductDeliveryType.todayScheduled:
    case ProductDeliveryType.futureScheduled:
      return <AvailabilityView {...line} />
    default:
      return <Text variant="text2" testID="availability" style={styles.emptyLine} />
  }
}

type ViewProps = Pick<Props, 'title' | 'iconUrl' | 'containerStyle' | 'iconStyle' | 'textStyle'>

function AvailabilityView({ title = '', iconUrl, containerStyle, iconStyle, textStyle }: ViewProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {!!iconUrl && <Picture source={iconUrl} contentFit="contain" style={[styles.icon, iconStyle]} />}
      <Text variant="text2" testID="availability" style={[styles.words, textStyle]}>
        {replaceHtmlTag(title).trim()}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 4 },
  superExpress: { width: 24 },
  words: { flexShrink: 1, color: color.smokeyGreyDark },
  emptyLine: { minHeight: 17 },
  notified: { color: color.leafGreen1 },
})

import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { ATCButton, ButtonSize, ButtonType } from '@/features/product-cards/atc/ATCButton'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { useNotifyMe } from '@/shop/notify-me/useNotifyMe'

const products: Record<ButtonSize, string> = {
  REGULAR: '101110',
  COMPACT: '101120',
  LARGE: '101130',
  NARROW: '102110',
  COMPACT_LOW: '102120',
}
const soldOut = '101231'

const Control = ({ size }: { size: ButtonSize }) => (
  <View style={styles.row} testID={size}>
    <Text>{size}</Text>
    <ATCButton size={size} productId={products[size]} />
  </View>
)

function NotifyControl({ size }: { size: ButtonSize }) {
  const { notifiedText, getNotified } = useNotifyMe(soldOut)
  return (
    <View style={styles.row}>
      <AvailabilityModule deliveryType="OOS" notifiedText={notifiedText} />
      <View>
        <ATCButton
          productId={soldOut}
          type={ButtonType.NOTIFY}
          size={size}
          notifyWhenAvailable={getNotified}
          isAlreadyNotified={!!notifiedText}
        />
      </View>
    </View>
  )
}

/** The add-to-cart control in all its forms, over the cart that it changes. */
export function CartControlsPage() {
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.rows}>
        {Object.values(ButtonSize).map((size) => (
          <Control key={size} size={size} />
        ))}
        <NotifyControl size={ButtonSize.REGULAR} />
        <NotifyControl size={ButtonSize.LARGE} />
      </ScrollView>
      <CartToast page="plp" />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  rows: { padding: 16, gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})

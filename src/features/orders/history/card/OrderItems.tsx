import { Pressable, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { withPaise } from '@/shop/price/rupees'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { HistoryShipmentItem } from '../records'

type Props = {
  items?: HistoryShipmentItem[]
  isLastRuled: boolean
  onPicturePress: (item: HistoryShipmentItem) => void
}

/** What was ordered, a row for each product. */
export const OrderItems = ({ items = [], isLastRuled, onPicturePress }: Props) =>
  items.map((item, index) => (
    <View key={index} style={[styles.item, (isLastRuled || index < items.length - 1) && styles.ruled]}>
      <Pressable accessibilityLabel={item.productName} role="button" onPress={() => onPicturePress(item)}>
        <ProductPicture
          testID="orderProductImage"
          url={item.productImage}
          contentFit="cover"
          style={styles.picture}
        />
      </Pressable>
      <View style={styles.about}>
        <Text testID="orderProductName" variant="title9" numberOfLines={1}>
          {item.productName}
        </Text>
        <View style={styles.facts}>
          <Fact testID="orderWeight">{item.weightLabel}</Fact>
          <Fact>|</Fact>
          <Fact testID="orderPrice">₹ {withPaise(item.price)}</Fact>
          <Fact>|</Fact>
          <Fact testID="orderQty">Qty. {item.productQuantity}</Fact>
        </View>
      </View>
    </View>
  ))

const Fact = (props: { testID?: string; children: React.ReactNode }) => (
  <Text variant="text2" color="$grey1" {...props} />
)

const styles = tokenStyles({
  item: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  ruled: { marginBottom: '$3', paddingBottom: '$3', borderBottomWidth: 1, borderBottomColor: '$grey4' },
  picture: { width: 50, height: 50, borderRadius: 10 },
  about: { flex: 1, gap: '$1' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '$1' },
})

import { FlashList } from '@shopify/flash-list'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { ListingItem } from '@/features/product-cards/data/records'

type Props = { products: ListingItem[]; isProductLoading: boolean }

const keyOf = ({ products, rmDetails }: ListingItem) => products?.[0]?.variantId ?? rmDetails?.productId ?? ''

export function ProductList({ products, isProductLoading }: Props) {
  return (
    <FlashList
      data={isProductLoading ? [] : products}
      keyExtractor={keyOf}
      getItemType={({ type }) => type}
      renderItem={({ item }) => (
        <View style={{ padding: 16 }} testID="productCard">
          <Text variant="title6">{item.products?.[0]?.merchandiseName}</Text>
          <Text variant="text1">₹{item.products?.[0]?.discountedPrice}</Text>
        </View>
      )}
    />
  )
}

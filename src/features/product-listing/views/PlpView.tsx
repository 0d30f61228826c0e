import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import type { ListingItem } from '@/features/product-cards/data/records'
import { ProductList } from './ProductList'

type Props = { products: ListingItem[]; isProductLoading: boolean }

export function PlpView({ products, isProductLoading }: Props) {
  return (
    <View style={styles.page}>
      <ProductList products={products} isProductLoading={isProductLoading} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } })

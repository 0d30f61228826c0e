import type { ReactElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { AppConstants } from '@/core/utils/CommonConstants'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
import type { ListingVariant } from '@/shop/product/records'

type Props = {
  products: ListingVariant[]
  renderCard: (product: ListingVariant, index: number) => ReactElement
  onSeen: (product: ListingVariant, index: number) => void
  gap?: number
  /** Room above and below the cards, for what reaches out of them. */
  contentStyle?: ViewStyle
}

const keyOf = ({ variantId }: ListingVariant, index: number) => `${index}-${variantId}`

/** Small cards side by side, which tells of each that comes into view. */
export const ProductRail = ({ products, renderCard, onSeen, gap = 16, contentStyle }: Props) => (
  <BrenmarList
    horizontal
    data={products}
    keyExtractor={keyOf}
    renderItem={({ item, index }) => (
      <Place onSeen={() => onSeen(item, index)}>{renderCard(item, index)}</Place>
    )}
    scrollEnabled={products.length > 1}
    showsHorizontalScrollIndicator={false}
    ItemSeparatorComponent={() => <View style={{ width: gap }} />}
    contentContainerStyle={{ ...styles.cards, ...contentStyle }}
  />
)

function Place({ onSeen, children }: { onSeen: () => void; children: ReactElement }) {
  useOnSeen(onSeen)
  return children
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: AppConstants.pagePadding } })

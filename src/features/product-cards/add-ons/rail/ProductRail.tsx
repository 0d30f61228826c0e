import { FlashList } from '@shopify/flash-list'
import type { ReactElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { AppConstants } from '@/core/utils/CommonConstants'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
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
export function ProductRail({ products, renderCard, onSeen, gap = 16, contentStyle }: Props) {
  const rows = { data: products, keyExtractor: keyOf }
  const impressions = useRowImpressions(rows, onSeen)
  return (
    <FlashList
      horizontal
      {...rows}
      renderItem={({ item, index }) => renderCard(item, index)}
      viewabilityConfigCallbackPairs={[impressions]}
      scrollEnabled={products.length > 1}
      showsHorizontalScrollIndicator={false}
      ItemSeparatorComponent={() => <View style={{ width: gap }} />}
      contentContainerStyle={{ ...styles.cards, ...contentStyle }}
    />
  )
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: AppConstants.pagePadding } })

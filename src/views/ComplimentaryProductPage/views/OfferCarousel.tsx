/*
 * Pages through the offers as cards in a horizontal list, with a dot for each below. The caller
 * owns the position: scrolling reports it through onPositionChange, and it comes back as a prop to
 * light its dot. The other props go on to the cards unchanged.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { color } from '@/components/tokens/color'
import { verticalScale } from '@/core/utils/screen'
import type { Offer } from '../data/records'
import { CARD_STEP, ProductCard } from './ProductCard'
import type { ProductCardProps } from './ProductDetails'

/** A list at rest may stand a fraction of a pixel beside its place. */
const TOLERANCE = 0.01

type Props = Omit<ProductCardProps, 'item'> & {
  products: Offer[]
  position: number
  onPositionChange: (position: number) => void
}

/**
 * Rounds up because the last card can't scroll a whole step. On a list 360 wide with cards of 310
 * and margins of 16, three cards end at offset 634, which is 1.94 steps and has to give 2. The
 * tolerance keeps 326.5, a hair past one step, at 1. An overscroll to the left would be negative,
 * hence the floor of 0.
 */
export const OfferCarousel = ({ products, position, onPositionChange, ...card }: Props) => (
  <>
    <View style={styles.above} />
    <FlatList
      horizontal
      pagingEnabled
      snapToInterval={CARD_STEP}
      snapToAlignment="start"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={30}
      onScroll={({ nativeEvent }) =>
        onPositionChange(Math.max(0, Math.ceil(nativeEvent.contentOffset.x / CARD_STEP - TOLERANCE)))
      }
      data={products}
      keyExtractor={({ productId }) => productId}
      renderItem={({ item }) => (
        <ErrorBoundary subject={item}>
          <ProductCard item={item} {...card} />
        </ErrorBoundary>
      )}
      style={styles.list}
      contentContainerStyle={styles.cards}
    />
    <View style={styles.dots}>
      {products.map(({ productId }, index) => (
        <View key={productId} style={[styles.dot, index === position && styles.current]} />
      ))}
    </View>
    <View style={styles.below} />
  </>
)

const styles = StyleSheet.create({
  // The gaps give way on a low screen, so that the cards are there whole.
  above: { height: verticalScale(65), flexShrink: 1 },
  below: { height: verticalScale(56), flexShrink: 1 },
  list: { flexGrow: 0, flexShrink: 0 },
  cards: { alignItems: 'flex-end', paddingRight: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 5, borderRadius: 4, backgroundColor: color.grey4 },
  current: { backgroundColor: color.heartyRed },
})

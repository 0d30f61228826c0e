import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '@/shop/product/records'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { STRIP_MOTION } from '../AddonRegister'

const angles = ['-4deg', '12deg', '4deg']

/** The first products of a folded strip, dealt one after the other once it has folded. */
export const ThumbnailCards = ({ products }: { products: ListingVariant[] }) => (
  <View style={styles.hand}>
    {products.map(({ variantId, media }, index) => (
      <Animated.View
        key={variantId ?? index}
        style={[
          styles.overlapping,
          motion.dealt,
          { zIndex: products.length - index, animationDelay: STRIP_MOTION + 200 * index },
        ]}
      >
        <View style={[styles.card, { transform: [{ rotate: angles[index] ?? '0deg' }] }]}>
          <ProductPicture url={media?.prImage} style={styles.picture} />
        </View>
      </Animated.View>
    ))}
  </View>
)

const motion = css.create({
  dealt: {
    animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
    animationDuration: 150,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'backwards',
  },
})

const styles = StyleSheet.create({
  hand: { flexDirection: 'row', marginRight: 32 },
  overlapping: { marginLeft: -18 },
  card: {
    width: 36,
    height: 36,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    borderWidth: 1,
    borderColor: color.grey5,
  },
  picture: { width: 30, height: 30 },
})

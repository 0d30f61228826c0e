/*
 * Draws a carousel of deals under a title plate, once a remote switch, the section's meta and a
 * non-empty list all allow it. While the meta says LOCKED, a strip above the carousel shows how
 * far the cart has come and what is still asked of it. That state changes only the strip and the
 * spacing here: the carousel is drawn either way and gets the lock and disable handlers from the
 * checkout operations. Adding and removing go through those same operations.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Lock } from '@/components/icons/icons'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { color, diagonal, gradients } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { inRupees } from '@/shop/price/rupees'
import { ProductType } from '@/shop/product/cartProduct'
import { ProductCarousel } from '@/shop/quick-add/ProductCarousel'
import type { LiquidationMeta } from '../../models/offeredProducts'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { notifyMe } from '../../state/notifyMe'
import type { SectionProps } from '../../models/sections'
import { ProgressBar } from './ProgressBar'

/**
 * Sent with both adding and removing, so that the two speak of the same kind of cart line. When
 * adding, it is set after the deal's own fields and replaces any type found there.
 */
const productType = ProductType.LIQUIDATION

/** The deals of the day. They stay locked until the cart is worth enough. */
export function LiquidationContainer({ section }: SectionProps<'liquidationDeals'>) {
  const { title, value, meta } = section
  const { addToCart, removeProduct, onLockPress, onDisablePress } = useCheckoutOperations()
  const products = value?.products ?? []
  // A missing meta counts as hidden, which is also why meta.state can be read below without a
  // check. The hooks stay above this return, since React needs them to run in the same order on
  // every render.
  if (
    !RemoteConfig.isOn(RemoteConfig.keys.enableFeatureLiquidation) ||
    !meta?.showWidget ||
    products.length === 0
  )
    return null
  // Only this exact state locks. With any other, the strip is left out and the carousel's wrapper
  // takes over the top margin that clears the plate.
  const isLocked = meta.state === 'LOCKED'

  return (
    <LinearGradient testID="liquidationDeals" colors={['#F9E3EC', '#FFF8EC']} style={styles.section}>
      <View style={styles.plate}>
        <Svg width={332} height={42} viewBox="0 0 332 42" style={StyleSheet.absoluteFill}>
          <Path d="M1 1H331L314 41H18Z" fill={color.maroon2} stroke="#E2A663" strokeLinejoin="round" />
        </Svg>
        <GradientText colors={gradients.orvantaYellow3} {...diagonal}>
          <Text variant="title6" fontFamily="$black">
            {title}
          </Text>
        </GradientText>
      </View>
      {isLocked && <WayToDeals meta={meta} />}
      <View style={!isLocked && styles.unlocked}>
        <ProductCarousel
          products={products}
          ground="transparent"
          widget={{ widgetId: '19', widgetName: 'OrvantaLiquidation' }}
          titleLines={2}
          addToCart={(deal) => addToCart({ ...deal, productType })}
          removeProduct={(productId) => removeProduct({ productId, productType })}
          notifyProduct={notifyMe}
          onLockPress={onLockPress}
          onDisablePress={onDisablePress}
        />
      </View>
    </LinearGradient>
  )
}

/**
 * Progress arrives as a percentage while the bar takes a share: 40 becomes 0.4 and fills 40% of
 * the track, and 120 becomes 1.2, which the bar's width caps at 100%. At 0, or with no progress
 * given, the bar, the lock and the amount are left out and only the message remains.
 */
function WayToDeals({ meta: { mcvProgress = 0, mcv, message } }: { meta: LiquidationMeta }) {
  return (
    <View style={[styles.way, mcvProgress > 0 && styles.begun]}>
      {mcvProgress > 0 && (
        <View style={styles.progress}>
          <ProgressBar progress={mcvProgress / 100} />
          <Lock size={14} color={color.maroon2} />
          <Text variant="title10" color="$maroon2">
            {inRupees(mcv, { gap: ' ' })}
          </Text>
        </View>
      )}
      <MarkupText
        markup={message}
        style={styles.message}
        looks={{
          font: { style: styles.stressed, attributes: ['weight', 'size'] },
          span: { style: styles.stressed, attributes: ['weight', 'size', 'family'] },
          strong: { style: [styles.stressed, styles.darker], attributes: ['color', 'weight', 'size'] },
        }}
      />
    </View>
  )
}

/**
 * The plate rises 16 above the section, within its top margin of 24. Its bottom margin of -26
 * pulls what follows up beneath it, so the top margins there have to make up for that: 28 leaves a
 * gap of 2 under the plate, and 32 leaves 6. Changing the plate's height or margins means changing
 * way, begun and unlocked too.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24, borderTopWidth: 1, borderColor: color.paleRed2 },
  plate: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 332,
    height: 42,
    marginTop: -16,
    marginBottom: -26,
  },
  way: { alignItems: 'center', gap: 8, marginTop: 28, marginHorizontal: 16, paddingTop: 8 },
  begun: { marginTop: 32 },
  progress: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 4 },
  message: { fontFamily: fonts.medium.family, fontSize: 12, color: color.maroon3, textAlign: 'center' },
  stressed: { fontFamily: fonts.bold.family, color: color.maroon3 },
  darker: { color: color.maroon2 },
  unlocked: { marginTop: 32 },
})

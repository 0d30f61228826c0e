import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Button } from '@/components/button/Button'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Trash } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { across, color, gradients } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { ProductType } from '@/shop/product/cartProduct'
import type { TrayOrvantaWidget } from '../checkout/models/offers'
import { useCheckoutOperations } from '../checkout/state/CheckoutContext'

/** Offers the membership among the coupons. Once added it stays until the tray closes, to be taken back. */
export function OrvantaStrip({ widget }: { widget: TrayOrvantaWidget }) {
  const [{ showWidget, messageHtml, logo, ctaText, benefitsMsg, variantId }] = useState(widget)
  const [isAdded, setIsAdded] = useState(false)
  const { addToCart, removeProduct } = useCheckoutOperations()
  if (!showWidget) return null

  const plan = { productId: variantId, productType: ProductType.DIGITAL }
  const add = async () => setIsAdded(await addToCart({ ...plan, quantity: 1 }))
  const remove = async () => setIsAdded(!(await removeProduct(plan)))

  return (
    <View testID="orvantaStrip">
      <LinearGradient colors={gradients.orvantaMarron} {...across} style={styles.offer}>
        <OrvantaPattern />
        <Picture source={logo} contentFit="contain" style={styles.logo} />
        <MarkupText
          markup={messageHtml}
          style={styles.message}
          looks={{ font: { style: styles.stressed, attributes: ['color', 'weight', 'size', 'family'] } }}
        />
        {isAdded ? (
          <View style={styles.added}>
            <GradientText colors={gold} {...across}>
              <Text variant="title10">Added</Text>
            </GradientText>
            <Pressable role="button" accessibilityLabel="Remove" hitSlop={5} onPress={remove}>
              <Trash size={18} color={color.white} />
            </Pressable>
          </View>
        ) : (
          <Button size="small" gradient="orvanta_secondary" color="#3A0019" text={ctaText} onPress={add} />
        )}
      </LinearGradient>
      <LinearGradient
        colors={gold}
        locations={[0, 0.1, 0.4, 0.6, 0.9, 1]}
        {...across}
        style={styles.benefits}
      >
        <Text variant="title10">{benefitsMsg}</Text>
      </LinearGradient>
      {isAdded && (
        <View style={styles.tab}>
          <Text variant="title10" color="$leafGreen1">
            Save More! You can still apply other coupons
          </Text>
        </View>
      )}
    </View>
  )
}

/** Rings of dots around the logo, fainter from ring to ring. */
const OrvantaPattern = () => (
  <Svg width={131} height={64} viewBox="10 0 131 64" fill="none" style={styles.pattern}>
    {Array.from({ length: 10 }, (_, ring) => (
      <Circle
        key={ring}
        cx={27.5}
        cy={32.5}
        r={27.19 + ring * 8.37}
        stroke="#DAB980"
        strokeWidth={0.7}
        strokeLinecap="round"
        strokeDasharray={[0.02, 2.79]}
        opacity={0.7 - 0.05 * ring}
      />
    ))}
  </Svg>
)

const gold = ['#E59B45', '#FFD48F', '#F6E2AA', '#F6E2AA', '#FFD48F', '#E59B45'] as const

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 64,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  pattern: { position: 'absolute', left: 0, top: 0 },
  logo: { width: 58, height: 22.76 },
  message: { flex: 1, fontFamily: fonts.medium.family, fontSize: 12, lineHeight: 17, color: color.white },
  stressed: { fontFamily: fonts.bold.family, color: color.white },
  added: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  benefits: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 25,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  tab: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: color.leafGreen3,
  },
})

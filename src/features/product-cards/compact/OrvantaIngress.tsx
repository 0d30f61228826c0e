import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '@/shop/product/records'
import { useMembershipTeaser } from '@/shop/membership/useMembershipTeaser'
import { inRupees } from '@/shop/price/rupees'

/** The price for members on a compact tile. Whoever is none learns more with a tap. */
export function OrvantaIngress({ item }: { item: ListingVariant }) {
  const { isOrvantaMember, iconOf, openOffer } = useMembershipTeaser(item)
  const { effectivePrice, cashbackAmount = 0 } = item.orvantaProductDetails ?? {}
  const price = (
    <Text variant="title8" color="$maroon3">
      {inRupees(effectivePrice)}
    </Text>
  )
  return (
    <AnimatedPressable onPress={openOffer} pressedScale={isOrvantaMember ? 1 : undefined}>
      <View style={styles.row}>
        <Image source={iconOf('badge')} style={styles.badge} contentFit="contain" />
        <Text variant="title11">{isOrvantaMember ? 'Your Price' : 'Get it For'}</Text>
      </View>
      {isOrvantaMember ? (
        <>
          {price}
          <Text variant="title11" color="$maroon3">
            Via {inRupees(cashbackAmount)} Cashback
          </Text>
        </>
      ) : (
        <View style={styles.row}>
          <View style={[styles.row, styles.pill]}>
            {price}
            <Image source={iconOf('lock')} style={styles.lock} contentFit="contain" />
          </View>
          <Image source={iconOf('chevron')} style={styles.chevron} contentFit="contain" />
        </View>
      )}
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  badge: { width: 18, height: 14 },
  pill: { gap: 4, paddingHorizontal: 4, borderRadius: 4, backgroundColor: color.orvantaBackground },
  lock: { width: 9, height: 12 },
  chevron: { width: 16, height: 16 },
})

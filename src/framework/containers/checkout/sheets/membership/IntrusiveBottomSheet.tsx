import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ChevronRight } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { ProductType } from '@/shop/product/cartProduct'
import type { OrvantaUpsell } from '../../models/sections'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { CartSheet } from '../CartSheet'
import type { SheetHandle } from '../createSheets'
import { usePayload } from '../usePayload'
import { maroonSheet } from './maroonSheet'

/** Offers the membership once, before the first order of a visit. */
export function IntrusiveBottomSheet({ ref }: { ref?: Ref<SheetHandle<OrvantaUpsell>> }) {
  const { payload, sheet, close } = usePayload(ref, ({ showWidget }) => Boolean(showWidget))
  const { addToCart } = useCheckoutOperations()
  const { variantId, ...widget } = payload?.widget ?? {}

  const add = async () => {
    const plan = { productId: variantId, quantity: 1, productType: ProductType.DIGITAL }
    if (await addToCart(plan)) close()
  }
  return (
    <CartSheet ref={sheet} {...maroonSheet}>
      <View testID="orvantaUpsell" style={styles.body}>
        <Picture source={widget.logo} contentFit="contain" style={styles.logo} />
        <Text variant="title4" color="$white">
          {widget.displayText}
        </Text>
        <MarkupText
          markup={widget.benefitsMsg}
          style={styles.benefits}
          looks={{ font: { style: styles.stressed } }}
        />
        {!!widget.persuasionMessage && (
          <Text variant="text1" color="$grey5">
            * {widget.persuasionMessage}
          </Text>
        )}
        <View style={styles.buttons}>
          <Button
            size="large"
            hierarchy="tertiary"
            color="white"
            text={widget.secondaryCtaText}
            iconType="trailing"
            TrailingIcon={<ChevronRight size={16} color={color.white} />}
            onPress={close}
          />
          <Button
            size="large"
            gradient="orvanta_secondary"
            color="#3A0019"
            text={widget.ctaText}
            onPress={add}
          />
        </View>
      </View>
    </CartSheet>
  )
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  logo: { width: 72, height: 35 },
  benefits: { fontFamily: fonts.medium.family, fontSize: 12, color: color.white },
  stressed: { fontFamily: fonts.bold.family, fontSize: 20, lineHeight: 26 },
  buttons: { gap: 16, minHeight: 116, justifyContent: 'center' },
})

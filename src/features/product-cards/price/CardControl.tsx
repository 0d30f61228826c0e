/*
 * Draws a product's cart button with an optional hint below it, or nothing when useIsInCart gives
 * false. The operations come from the card's owner and reach the button through the price blocks,
 * which take PriceBlockProps and hand them on whole.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { type OnStep, useIsInCart } from '@/shop/cart/useCart'
import { hasPrice } from '@/shop/price/priceDecision'
import type { ListingVariant } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { getButtonType } from '../atc/sizes'
import { ATCButton, type ButtonSize, ButtonType } from '../atc/ATCButton'

export type CardOperations = {
  onStep: OnStep
  getNotified: () => Promise<unknown>
  notifiedText?: string
}

export type PriceBlockProps = CardOperations & { item: ListingVariant }

type Props = PriceBlockProps & {
  fromPricingMessage?: boolean
  type?: ButtonType
  size?: ButtonSize
  /** Whether to say that there is more to choose with the product. */
  hasHint?: boolean
}

/** The add-to-cart control of a card. It alone draws again when the cart's count of the product changes. */
export function CardControl({
  item,
  notifiedText,
  getNotified,
  fromPricingMessage,
  type = getButtonType(item.deliveryType),
  size,
  hasHint = true,
  onStep,
}: Props) {
  const { variantId = '', deliveryType, hasAddOns } = item
  // An ADD button depends on the product having a price; the other types pass true whatever the
  // price.
  const isOffered = useIsInCart(variantId, type !== ButtonType.ADD || hasPrice(item))
  if (!isOffered) return null
  return (
    <View>
      <ATCButton
        productId={variantId}
        onStep={onStep}
        type={type}
        size={size}
        notifyWhenAvailable={getNotified}
        isAlreadyNotified={notifiedText !== undefined}
        fromPricingMessage={fromPricingMessage}
      />
      {hasHint && hasAddOns && !isSoldOut(deliveryType) && (
        <PlainText style={[Typography.text2, Typography.textGrey, styles.hint]}>Choose more</PlainText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ hint: { marginTop: 4, textAlign: 'right' } })

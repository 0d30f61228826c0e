import type { StyleProp, ViewStyle } from 'react-native'
import { ATCButton, ButtonSize } from '../../atc/ATCButton'
import { useCartActions, useCartQuantity } from '@/shop/cart/useCart'
import { hasPrice } from '@/shop/price/priceDecision'
import type { ListingVariant } from '@/shop/product/records'

export type RailSteps = {
  /** Told before the cart is asked, with the quantity that it is asked for. */
  onAdd?: (quantity: number) => void
  onRemove?: (quantity: number) => void
}

type Props = RailSteps & { product: ListingVariant; width?: number; style?: StyleProp<ViewStyle> }

export function RailControl({ product, width, style, onAdd, onRemove }: Props) {
  const { variantId: productId = '' } = product
  const quantity = useCartQuantity(productId)
  const cart = useCartActions()
  if (quantity === 0 && !hasPrice(product)) return null
  return (
    <ATCButton
      key={productId}
      size={ButtonSize.COMPACT}
      initialCompactWidth={width}
      atcButtonStyle={style}
      quantity={quantity}
      addToCart={(next) => {
        onAdd?.(next)
        return cart.addToCart(productId, next)
      }}
      removeFromCart={(next) => {
        onRemove?.(next)
        return cart.removeFromCart(productId, next)
      }}
    />
  )
}

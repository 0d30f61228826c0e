import type { StyleProp, ViewStyle } from 'react-native'
import { ATCButton, ButtonSize } from '../../atc/ATCButton'
import { useCartActions, useCartQuantity } from '@/shop/cart/useCart'

export type RailSteps = {
  /** Told before the cart is asked, with the quantity that it is asked for. */
  onAdd?: (quantity: number) => void
  onRemove?: (quantity: number) => void
}

type Props = RailSteps & { productId?: string; width?: number; style?: StyleProp<ViewStyle> }

/** The small add-to-cart control of a product that is offered beside another. */
export function RailControl({ productId = '', width, style, onAdd, onRemove }: Props) {
  const quantity = useCartQuantity(productId)
  const cart = useCartActions()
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

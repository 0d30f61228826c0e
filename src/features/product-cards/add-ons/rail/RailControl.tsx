import type { StyleProp, ViewStyle } from 'react-native'
import { type OnStep, useIsInCart } from '@/shop/cart/useCart'
import { hasPrice } from '@/shop/price/priceDecision'
import type { ListingVariant } from '@/shop/product/records'
import { ATCButton, ButtonSize } from '../../atc/ATCButton'

export type RailSteps = {
  /** Told before the cart has answered, with the quantity that it is asked for. */
  onAdd?: (quantity: number) => void
  onRemove?: (quantity: number) => void
}

type Props = RailSteps & { product: ListingVariant; width?: number; style?: StyleProp<ViewStyle> }

export function RailControl({ product, width, style, onAdd, onRemove }: Props) {
  const { variantId = '' } = product
  const isOffered = useIsInCart(variantId, hasPrice(product))
  const onStep: OnStep = ({ kind, quantity }) => (kind === 'add' ? onAdd : onRemove)?.(quantity)
  if (!isOffered) return null
  return (
    <ATCButton
      productId={variantId}
      size={ButtonSize.COMPACT}
      initialCompactWidth={width}
      atcButtonStyle={style}
      onStep={onStep}
    />
  )
}

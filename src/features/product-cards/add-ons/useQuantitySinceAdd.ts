import { useState } from 'react'
import { useCartQuantity } from '@/shop/cart/useCart'

/** What the cart holds of a product that was just added: nothing is known until the cart has been read again. */
export function useQuantitySinceAdd(productId: string) {
  const quantity = useCartQuantity(productId)
  const [isKnown, setIsKnown] = useState(quantity > 0)
  if (quantity > 0 && !isKnown) setIsKnown(true)
  return isKnown ? quantity : undefined
}

/*
 * Offers the section's suggested products in a carousel, each joined with the amount of it already
 * in the cart, and passes the checkout's operations on so that a press changes that cart.
 */
import { color } from '@/components/tokens/color'
import { ProductCarousel } from '@/shop/quick-add/ProductCarousel'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { notifyMe } from '../../state/notifyMe'
import type { SectionProps } from '../../models/sections'

/** What goes with the cart, to be added to it right here. */
export function CrossSell({
  section: { title, value },
}: SectionProps<'crossSellProductsV2' | 'crossSellProductsV3'>) {
  const { page, addToCart, removeProduct } = useCheckoutOperations()
  // The quantity comes after the spread, so it wins over one in the product. With a productMap of
  // { a: 2 }, product a gets 2 and an unlisted b gets 0.
  const products = (value?.products ?? []).map((product) => ({
    ...product,
    quantity: page?.productMap[product.productId ?? ''] ?? 0,
  }))
  return (
    <ProductCarousel
      products={products}
      title={title}
      hasunderline
      rowCount={2}
      ground={color.white}
      addToCart={addToCart}
      removeProduct={(productId) => removeProduct({ productId })}
      notifyProduct={notifyMe}
    />
  )
}

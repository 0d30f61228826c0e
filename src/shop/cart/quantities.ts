import type { CartAnswer, CartLine, ProductId } from './cartService'

type ProductQuantityMap = Record<string, CartLine['quantity'] | undefined>

export const getCartProductsMap = (lines: CartLine[] = []): ProductQuantityMap =>
  Object.fromEntries(lines.map(({ product_id, quantity }) => [product_id, quantity]))

/** A product that is also part of a combo counts as the combo says. */
const linesOf = (cart?: CartAnswer) => [...(cart?.data?.products ?? []), ...(cart?.data?.combo ?? [])]

export const quantitiesIn = (cart?: CartAnswer) => getCartProductsMap(linesOf(cart))

export const quantityIn = (cart: CartAnswer, productId: ProductId) =>
  Number(linesOf(cart).findLast(({ product_id }) => String(product_id) === String(productId))?.quantity ?? 0)

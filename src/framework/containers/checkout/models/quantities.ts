import { toNumber } from '@/shop/price/rupees'
import { type Product, ProductType } from '@/shop/product/cartProduct'

const kindOf = ({ productClass }: Product) => productClass || ProductType.PRODUCT

/**
 * How many of a line's product the cart holds on all its lines, which is what a change of the quantity counts from.
 * The same product as a gift or as a deal is another thing.
 */
export function quantityOf(line: Product, lines: Product[]) {
  const same = lines.filter((other) => other.productId === line.productId && kindOf(other) === kindOf(line))
  const told = same.map(({ totalQuantity }) => toNumber(totalQuantity)).find(Boolean)
  return told ?? same.reduce((sum, { quantity }) => sum + toNumber(quantity), 0)
}

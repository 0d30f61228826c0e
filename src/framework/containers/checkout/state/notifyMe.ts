import { fetchNotifyWhenAvailable } from '@/shop/notify-me/useNotifyMe'
import type { Product } from '@/shop/product/cartProduct'
import { tell } from './tell'

/** Asks that the customer is told when a sold-out product is back. True when that will happen. */
export async function notifyMe({ productId }: Product) {
  if (!productId) return false
  const result = await fetchNotifyWhenAvailable(productId, 'notifyMe')
  if (result.status === 'error') tell(result.message)
  return result.status === 'success'
}

import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { fetchNotifyWhenAvailable } from '@/shop/notify-me/useNotifyMe'
import { addNotifiedItem, getNotifiedMessage } from './notifiedProducts'

const ASKED_BEFORE = 'Customer Details already exists'

/** Asks that the customer is told when a sold-out product is back, and tells whether that was new to the service. */
export async function getNotified(productId: string): Promise<'new' | 'asked before' | undefined> {
  if (!(await ensureSignedIn()) || getNotifiedMessage(productId) !== undefined) return
  const result = await fetchNotifyWhenAvailable(productId, { service: 'notifyMe', isAskingAgainFine: false })
  const isNew = result.status === 'success'
  if (!isNew && result.message !== ASKED_BEFORE) return
  addNotifiedItem(productId, 'Once available, You will be notified')
  return isNew ? 'new' : 'asked before'
}

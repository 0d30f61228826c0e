import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { ASKED_BEFORE, fetchNotifyWhenAvailable, WILL_BE_TOLD } from '@/shop/notify-me/useNotifyMe'
import { addNotifiedItem, getNotifiedMessage } from './notifiedProducts'

/** Asks that the customer is told when a sold-out product is back, and tells whether that was new to the service. */
export async function getNotified(productId: string): Promise<'new' | 'asked before' | undefined> {
  if (!(await ensureSignedIn()) || getNotifiedMessage(productId) !== undefined) return
  const result = await fetchNotifyWhenAvailable(productId, { service: 'notifyMe', isAskingAgainFine: false })
  const isNew = result.status === 'success'
  if (!isNew && result.message !== ASKED_BEFORE) return
  addNotifiedItem(productId, WILL_BE_TOLD)
  return isNew ? 'new' : 'asked before'
}

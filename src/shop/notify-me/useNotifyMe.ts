import { useSyncExternalStore } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { useIsSignedIn } from '@/core/launch/customer'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { noAnswer, requestResult, type Result } from '@/core/requests/requestResult'
import {
  addNotifiedItem,
  addNotifiyDate,
  getHasNotifiedData,
  getNotifiedMessage,
  getRemembered,
  remember,
  subscribeToNotified,
} from './notifiedProducts'

type Service = 'Loyalty' | 'notifyMe'

/** Where a page's requests go, and where it keeps what came of them. */
type Page = {
  service: Service
  getText: (productId: string) => string | undefined
  keep: (productId: string, text: string) => void
}

export const notifyPages = {
  usual: {
    service: 'Loyalty',
    getText: (productId) => getHasNotifiedData(productId)?.title,
    keep: addNotifiyDate,
  },
  androidListing: { service: 'Loyalty', getText: getRemembered, keep: remember },
  search: {
    service: 'notifyMe',
    getText: getNotifiedMessage,
    keep: (productId) => addNotifiedItem(productId, WILL_BE_TOLD),
  },
} satisfies Record<string, Page>

export type NotifyMeOptions = {
  page?: Page
  /** Follows each request that the service took. It may know already that the customer wants to be told. */
  onAsked?: (isNew: boolean) => void
}

/** Asks that the customer is told when a sold-out product is back. True when that will happen. */
export async function getNotified(
  productId: string,
  { page = notifyPages.usual, onAsked }: NotifyMeOptions = {},
) {
  if (!(await ensureSignedIn())) return false
  if (page.getText(productId) !== undefined) return true
  const asker = getPlatformValues().getKnownCustomer()
  const result = await fetchNotifyWhenAvailable(productId, page.service)
  if (asker && asker !== getPlatformValues().getKnownCustomer()) return false
  if (result.status === 'error') {
    ToastService.showToast(result.message)
    return false
  }
  page.keep(productId, result.data.message ?? '')
  onAsked?.(result.data.isNew)
  return true
}

/** What a sold-out product's card says once the customer has asked, and how they ask. */
export function useNotifyMe(productId: string, options: NotifyMeOptions = {}) {
  const { page = notifyPages.usual } = options
  const text = useSyncExternalStore(subscribeToNotified, () => page.getText(productId))
  const notifiedText = useIsSignedIn() ? text : undefined
  return { notifiedText, getNotified: () => getNotified(productId, options) }
}

const ASKED_BEFORE = 'Customer Details already exists'
const WILL_BE_TOLD = 'Once available, You will be notified'

type Answer = { message?: string }

/** The service refuses customers who have asked before, but they will be told all the same. */
export async function fetchNotifyWhenAvailable(
  productId: string,
  service: Service = 'Loyalty',
): Promise<Result<Answer & { isNew: boolean }>> {
  const answer = await requestResult<Answer>({
    service,
    method: 'POST',
    path: '/notifyme-service/customer/subscribe',
    body: {
      product_id: productId,
      customer_key: getPlatformValues().getCutomerKey(),
      hub_id: getPlatformValues().getValue('hubId'),
    },
  })
  const { message }: Answer = (answer.status === 'success' ? answer.data : answer.body) ?? {}
  if (message === ASKED_BEFORE) return { status: 'success', data: { message: WILL_BE_TOLD, isNew: false } }
  if (answer.status === 'error') return answer
  return Object.keys(answer.data).length > 0 ? { ...answer, data: { message, isNew: true } } : noAnswer
}

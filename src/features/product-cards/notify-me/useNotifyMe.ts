import { useState } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { requestResult } from '@/core/requests/requestResult'
import { addNotifiyDate, getHasNotifiedData } from './notifiedProducts'

type Options = {
  /** Whether the device remembers for the rest of the day that the customer has asked. */
  isRemembered: boolean
  onSubscribed?: () => void
}

/** Lets a sold-out product's card ask that the customer is told when it is back. */
export function useNotifyMe(productId: string, { isRemembered, onSubscribed }: Options) {
  const remembered = () => (isRemembered ? getHasNotifiedData(productId) : undefined)
  const [notice, setNotice] = useState(() => ({ productId, text: remembered()?.title }))
  if (notice.productId !== productId) setNotice({ productId, text: remembered()?.title })

  /** True when the customer will be told. */
  async function getNotified() {
    if (!(await ensureSignedIn()) || remembered()) return false

    const result = await fetchNotifyWhenAvailable(productId)
    if (result.status === 'error') {
      ToastService.showToast(result.message)
      return false
    }
    const { message } = result.data
    if (isRemembered) addNotifiyDate(productId, message ?? '')
    // By now a list may show another product in the same card.
    setNotice((current) => (current.productId === productId ? { productId, text: message } : current))
    onSubscribed?.()
    return true
  }

  return { notifiedText: notice.text, getNotified }
}

const fetchNotifyWhenAvailable = (productId: string) =>
  requestResult<{ message?: string }>({
    service: 'Loyalty',
    method: 'POST',
    path: '/notifyme-service/customer/subscribe',
    body: {
      product_id: productId,
      customer_key: getPlatformValues().getCutomerKey(),
      hub_id: getPlatformValues().getValue('hubId'),
    },
  })

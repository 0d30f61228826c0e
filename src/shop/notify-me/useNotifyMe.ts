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

/** Signing in on the way loads the listing anew. The product's new card must know what the old one has asked. */
let askedAtSignIn: { productId: string; text?: string } | undefined

/** Lets a sold-out product's card ask that the customer is told when it is back. */
export function useNotifyMe(productId: string, { isRemembered, onSubscribed }: Options) {
  const remembered = () => (isRemembered ? getHasNotifiedData(productId) : undefined)
  const firstNotice = () =>
    askedAtSignIn?.productId === productId ? askedAtSignIn : { productId, text: remembered()?.title }
  const [notice, setNotice] = useState(firstNotice)
  if (notice.productId !== productId) setNotice(firstNotice())

  /** True when the customer will be told. */
  async function getNotified() {
    const isGuest = !getPlatformValues().isUserLoggedIn()
    if (!(await ensureSignedIn()) || remembered()) return false

    const result = await fetchNotifyWhenAvailable(productId)
    if (result.status === 'error') {
      ToastService.showToast(result.message)
      return false
    }
    const { message } = result.data
    if (isRemembered) addNotifiyDate(productId, message ?? '')
    else if (isGuest) askedAtSignIn = { productId, text: message }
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

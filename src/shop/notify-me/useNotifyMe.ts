import { useEffect, useState } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { noAnswer, requestResult, type Result } from '@/core/requests/requestResult'
import { addNotifiyDate, getHasNotifiedData } from './notifiedProducts'

type Subscription = {
  service?: 'Loyalty' | 'notifyMe'
  /** Whether a customer who has asked before is as good as one who asks now, though the service refuses it. */
  isAskingAgainFine?: boolean
}

type Options = Subscription & {
  /** Whether the device remembers for the rest of the day that the customer has asked. */
  isRemembered: boolean
  /** Whether what is remembered shows while nobody is signed in. */
  isShownToGuests?: boolean
  onSubscribed?: () => void
}

type Notice = { productId: string; text?: string }

/** Signing in on the way loads the page anew. The product's new card must know what the old one has asked. */
let askedAtSignIn: (Notice & { time: number }) | undefined
const RELOAD = 30_000

const noticeOfReload = (productId: string) =>
  askedAtSignIn?.productId === productId && Date.now() - askedAtSignIn.time < RELOAD
    ? askedAtSignIn
    : undefined

/** Lets a sold-out product's card ask that the customer is told when it is back. */
export function useNotifyMe(
  productId: string,
  { isRemembered, isShownToGuests = false, onSubscribed, ...subscription }: Options,
) {
  const remembered = () => (isRemembered ? getHasNotifiedData(productId) : undefined)
  const firstNotice = (): Notice => {
    const isShown = isShownToGuests || getPlatformValues().isUserLoggedIn()
    return noticeOfReload(productId) ?? { productId, text: isShown ? remembered()?.title : undefined }
  }
  const [notice, setNotice] = useState(firstNotice)
  if (notice.productId !== productId) setNotice(firstNotice())

  useEffect(() => {
    if (askedAtSignIn?.productId === productId) askedAtSignIn = undefined
  }, [productId])

  /** True when the customer will be told. */
  async function getNotified() {
    const isGuest = !getPlatformValues().isUserLoggedIn()
    if (!(await ensureSignedIn())) return false
    const earlier = remembered()
    if (earlier) {
      setNotice({ productId, text: earlier.title })
      return true
    }

    const result = await fetchNotifyWhenAvailable(productId, subscription)
    if (result.status === 'error') {
      ToastService.showToast(result.message)
      return false
    }
    const { message } = result.data
    if (isRemembered) addNotifiyDate(productId, message ?? '')
    else if (isGuest) askedAtSignIn = { productId, text: message, time: Date.now() }
    // By now a list may show another product in the same card.
    setNotice((current) => (current.productId === productId ? { productId, text: message } : current))
    onSubscribed?.()
    return true
  }

  return { notifiedText: notice.text, getNotified }
}

/** How the service refuses a customer who has asked before, and what that customer reads. */
export const ASKED_BEFORE = 'Customer Details already exists'
export const WILL_BE_TOLD = 'Once available, You will be notified'

type Answer = { message?: string }

/** The request alone, for pages that keep what the customer asked for in their own way. */
export async function fetchNotifyWhenAvailable(
  productId: string,
  { service = 'Loyalty', isAskingAgainFine = true }: Subscription = {},
): Promise<Result<Answer>> {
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
  const isEmpty = answer.status === 'success' && Object.keys(answer.data).length === 0
  const result = isEmpty ? noAnswer : answer
  const { message }: Answer = (result.status === 'success' ? result.data : result.body) ?? {}
  if (isAskingAgainFine && message === ASKED_BEFORE) {
    return { status: 'success', data: { message: WILL_BE_TOLD } }
  }
  return result
}

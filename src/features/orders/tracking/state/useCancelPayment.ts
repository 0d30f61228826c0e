import { useRef, useState } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { LifecycleState } from '@/core/host/events'
import { useScreenLifecycle } from '@/core/screens/HostScreen'
import { useIsHere } from '@/core/utils/useIsHere'
import { cancelPaymentAndRetry } from '../data/trackingServices'

/** Ends a payment that hangs, one at a time, also while the page loads again. */
export function useCancelPayment(onAnswered: () => void) {
  const [isCancelling, setIsCancelling] = useState(false)
  const isBusy = useRef(false)
  const isHere = useIsHere()
  const isCovered = useRef(false)
  useScreenLifecycle((state) => {
    if (state === LifecycleState.onDisappear) isCovered.current = true
    if (state === LifecycleState.onAppear) isCovered.current = false
  })

  return {
    isCancelling,

    /** True when it is cancelled for sure and the customer still waits for a new one. */
    async cancelPayment(orderId: string) {
      if (isBusy.current) return false
      isBusy.current = true
      setIsCancelling(true)
      const result = await cancelPaymentAndRetry(orderId)
      isBusy.current = false
      setIsCancelling(false)
      // The page loads anew when the customer comes back to it from another screen.
      if (!isHere() || isCovered.current) return false

      // Whatever the answer: it may have been paid, or cancelled all the same.
      onAnswered()
      if (result.status === 'error') ToastService.showToast(result.message)
      return result.status === 'success'
    },
  }
}

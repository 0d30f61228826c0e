import { useRef, useState } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { cancelPaymentAndRetry } from '../data/trackingServices'

/** Ends a payment that hangs, one at a time, also while the page loads again. */
export function useCancelPayment(onAnswered: () => void) {
  const [isCancelling, setIsCancelling] = useState(false)
  const isBusy = useRef(false)
  const isInFront = useIsInFront()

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
      if (!isInFront()) return false

      // Whatever the answer: it may have been paid, or cancelled all the same.
      onAnswered()
      if (result.status === 'error') ToastService.showToast(result.message)
      return result.status === 'success'
    },
  }
}

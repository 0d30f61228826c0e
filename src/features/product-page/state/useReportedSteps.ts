import { useCartActions } from '@/shop/cart/useCart'
import type { Steps } from '@/shop/stepper/stepper'
import type { ReportedStep } from '../analytics/pdpEvents'

/** Changes how many of a product the cart holds, and reports how that went, if the cart says so. */
export function useReportedSteps(productId: string, report: (step: ReportedStep) => void): Required<Steps> {
  const { addToCart, removeFromCart } = useCartActions()
  const reported = (type: ReportedStep['type'], change: typeof addToCart) => async (wanted: number) => {
    const answer = await change(productId, wanted)
    const quantity = typeof answer === 'number' ? answer : wanted
    if (answer !== undefined) report({ type, isTaken: answer !== false, quantity })
    return answer
  }
  return { addToCart: reported('ATC', addToCart), removeFromCart: reported('RFC', removeFromCart) }
}

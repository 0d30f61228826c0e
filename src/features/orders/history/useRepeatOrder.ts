import { type RefObject, useRef, useState } from 'react'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { ToastService } from '@/components/toast/ToastService'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { currentCart } from '@/shop/cart/cart'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { isInAppCartEnabled } from '@/shop/navigation/onCartToastPress'
import type { HistoryShipmentItem } from './records'
import { isEmpty, repeatOrder } from './repeatOrder'

type Phase = 'idle' | 'readingCart' | 'ordering'

/** Puts the items of an earlier order into the cart and opens it. What the cart holds goes only with consent. */
export function useRepeatOrder(sheet: RefObject<BottomSheetHandle | null>) {
  const isInFront = useIsInFront()
  const [phase, setPhase] = useState<Phase>('idle')
  const isBusy = useRef(false)
  const chosen = useRef<HistoryShipmentItem[]>([])

  /** Taps that come before the page shows that it is busy count for nothing. */
  async function during<Answer>(shown: Phase, work: () => Promise<Answer>) {
    if (isBusy.current) return undefined
    isBusy.current = true
    setPhase(shown)
    const answer = await work()
    isBusy.current = false
    setPhase('idle')
    return answer
  }

  const goToCheckout = () => {
    sheet.current?.hideSheet()
    if (isInAppCartEnabled()) NavigationService.navigate({ name: ScreenNames.cartPage })
    else NavigationModule.goToCheckout({ previousPageSource: 'orderHistory', previousPageSourceInfo: 0 })
  }

  const onReorderFailed = () => ToastService.showToast('Failed to reorder your items, please retry later.')

  async function order() {
    const isDone = await during('ordering', () => repeatOrder(chosen.current, isInFront))
    if (isDone === false) onReorderFailed()
    if (isDone && isInFront()) goToCheckout()
  }

  return {
    isReadingCart: phase === 'readingCart',
    isReordering: phase === 'ordering',
    goToCheckout,

    async onReorder(items: HistoryShipmentItem[] = []) {
      if (isBusy.current) return
      if (!items.length) return onReorderFailed()
      chosen.current = items
      const isCartEmpty = await during('readingCart', async () => isEmpty(await currentCart()))
      if (isCartEmpty) await order()
      else if (isInFront()) sheet.current?.showSheet()
    },

    clearCartAndReOrder() {
      sheet.current?.hideSheet()
      return order()
    },
  }
}

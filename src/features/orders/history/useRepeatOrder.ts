import { useQueryClient } from '@tanstack/react-query'
import { type RefObject, useRef, useState } from 'react'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { ToastService } from '@/components/toast/ToastService'
import { host } from '@/core/host/host'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { isInAppCartEnabled } from '@/shop/cart-bar/onCartToastPress'
import { keepUnderway, refreshCart } from '@/shop/cart/cart'
import { quantitiesIn } from '@/shop/cart/records'
import { useCart } from '@/shop/cart/useCart'
import { reOrderAllItems } from './orderHistory'
import type { HistoryShipmentItem } from './records'

const isCleared = (answer: { status?: string; statusCode?: number } | null) =>
  answer?.status === 'success' && answer.statusCode !== 400

/** Puts the items of an earlier order into the cart and opens it. What the cart holds goes only with consent. */
export function useRepeatOrder(sheet: RefObject<BottomSheetHandle | null>) {
  const { productQuantityMap, cartFetchStatus, clearCart } = useCart()
  const queryClient = useQueryClient()
  const [phase, setPhase] = useState<'idle' | 'readingCart' | 'ordering'>('idle')
  const chosen = useRef<HistoryShipmentItem[]>([])

  const goToCheckout = () => {
    sheet.current?.hideSheet()
    if (isInAppCartEnabled()) NavigationService.navigate({ name: ScreenNames.cartPage })
    else NavigationModule.goToCheckout({ previousPageSource: 'orderHistory', previousPageSourceInfo: 0 })
  }

  const onReorderFailed = () => ToastService.showToast('Failed to reorder your items, please retry later.')

  async function isCartEmpty() {
    if (cartFetchStatus === 'success') return Object.keys(productQuantityMap).length === 0
    setPhase('readingCart')
    const cart = await refreshCart(queryClient)
    setPhase('idle')
    return cart?.statusMessage === 'success' && Object.keys(quantitiesIn(cart)).length === 0
  }

  async function repeatOrder(prepare = async () => true) {
    setPhase('ordering')
    const change = prepare()
      .then((isReady) => isReady && reOrderAllItems(host.platform, chosen.current))
      .catch(() => false)
    void keepUnderway(change)
    const isDone = await change
    void refreshCart(queryClient)
    setPhase('idle')
    if (isDone) goToCheckout()
    else onReorderFailed()
  }

  return {
    isReadingCart: phase === 'readingCart',
    isReordering: phase === 'ordering',
    goToCheckout,

    async onReorder(items: HistoryShipmentItem[] = []) {
      if (items.length === 0) return onReorderFailed()
      chosen.current = items
      if (await isCartEmpty()) await repeatOrder()
      else sheet.current?.showSheet()
    },

    clearCartAndReOrder() {
      sheet.current?.hideSheet()
      return repeatOrder(async () => isCleared(await clearCart()))
    },
  }
}

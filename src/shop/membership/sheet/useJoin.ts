import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { addOrvanta } from '@/shop/cart/cartService'
import { changeCart } from '@/shop/cart/changeCart'
import { refreshCoupons } from '@/shop/cart/couponNudges'

/** Puts the membership into the cart. Only when the cart took it has the customer joined. */
export function useJoin(membershipId: string, onJoined: () => void) {
  const queryClient = useQueryClient()
  const [isJoining, setIsJoining] = useState(false)

  async function join() {
    setIsJoining(true)
    const result = await changeCart(
      queryClient,
      () => addOrvanta(membershipId),
      ({ status }) => status === 'success',
    )
    setIsJoining(false)
    if (result.status === 'error') {
      ToastService.showToast(result.message)
      return
    }
    refreshCoupons(queryClient)
    onJoined()
  }
  return { isJoining, join }
}

import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { keepUnderway, noAnswer, refreshCart, tellRefusal } from '@/shop/cart/cart'
import { addOrvanta } from '@/shop/cart/cartService'
import { refreshCoupons } from '@/shop/cart/couponNudges'
import { quantityIn } from '@/shop/cart/records'

/** Puts the membership into the cart. Only when the cart holds it has the customer joined. */
export function useJoin(membershipId: string, onJoined: () => void) {
  const queryClient = useQueryClient()
  const [isJoining, setIsJoining] = useState(false)

  async function join() {
    setIsJoining(true)
    const request = addOrvanta(getPlatformValues().getCutomerKey(), membershipId)
    void keepUnderway(request)
    const answer = await request
    const cart = await refreshCart(queryClient)
    setIsJoining(false)

    const hasJoined = cart ? quantityIn(cart, membershipId) > 0 : answer.status === 'success'
    if (!hasJoined) {
      tellRefusal(answer.status === 'error' ? answer : noAnswer)
      return
    }
    refreshCoupons(queryClient)
    onJoined()
  }
  return { isJoining, join }
}

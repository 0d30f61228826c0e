import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { Celebration } from '@/components/media/Celebration'
import type { SheetHandle } from './createSheets'

/** An animation that doesn't come or doesn't end must not keep the customer from the page. */
const LONGEST = 3000

/** Celebrates that the cart has unlocked the deals of the day. */
export function LiquidationPopup({ ref }: { ref?: Ref<SheetHandle<string>> }) {
  const [animation, setAnimation] = useState('')
  const close = () => setAnimation('')
  useImperativeHandle(ref, () => ({
    open(lottieUrl) {
      setAnimation(lottieUrl)
      return lottieUrl !== ''
    },
    close,
  }))
  useEffect(() => {
    if (!animation) return
    const timer = setTimeout(() => setAnimation(''), LONGEST)
    return () => clearTimeout(timer)
  }, [animation])

  return animation ? <Celebration testID="dealsUnlocked" source={animation} onFinish={close} /> : null
}

import { useEffect, useState } from 'react'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

export type BottomSheetHandle = {
  showSheet(): void
  hideSheet(): void
  /** True until a closing sheet is out of sight. */
  isOpen(): boolean
}

type SheetMotionOptions = {
  height: number | 'content'
  tallest: number
  duration: number
  onOpen?: () => void
  onClose?: () => void
}

export const slide = (duration: number) => {
  'worklet'
  return { duration, easing: Easing.out(Easing.cubic) }
}

/** Moves a sheet between its place and below the edge. While it is `closed` nothing of it is drawn. */
export function useSheetMotion({ height, tallest, duration, onOpen, onClose }: SheetMotionOptions) {
  const [phase, setPhase] = useState<'closed' | 'opening' | 'open' | 'closing'>('closed')
  const [contentHeight, setContentHeight] = useState<number>()
  const wanted = height === 'content' ? contentHeight : height
  const maxHeight = Math.min(wanted ?? tallest, tallest)
  // Until its content is measured, the sheet waits below the edge.
  const isMeasured = wanted !== undefined
  const slideUp = useSharedValue(maxHeight)

  useEffect(() => {
    const close = () => setPhase((current) => (current === 'closing' ? 'closed' : current))
    const arrive = () => setPhase((current) => (current === 'opening' ? 'open' : current))
    if (['opening', 'open'].includes(phase) && isMeasured) {
      slideUp.modify((offset) => {
        'worklet'
        return Math.min(offset, maxHeight) as typeof offset
      })
      slideUp.set(withTiming(0, slide(duration), () => scheduleOnRN(arrive)))
    }
    // Whatever interrupts the way down, the sheet is gone after it.
    if (phase === 'closing') {
      slideUp.set(withTiming(maxHeight, slide(duration), () => scheduleOnRN(close)))
    }
  }, [phase, isMeasured, slideUp, maxHeight, duration])

  const handle: BottomSheetHandle = {
    showSheet() {
      if (phase === 'closed') {
        setContentHeight(undefined)
        slideUp.set(tallest)
      }
      setPhase((current) => (current === 'open' ? current : 'opening'))
      onOpen?.()
    },
    hideSheet() {
      setPhase((current) => (current === 'closed' ? current : 'closing'))
      onClose?.()
    },
    isOpen: () => phase !== 'closed',
  }
  return { phase, maxHeight, contentHeight, setContentHeight, slideUp, handle }
}

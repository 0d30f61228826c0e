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
  /** How far a closed sheet is moved down. */
  maxHeight: number
  duration: number
  onOpen?: () => void
  onClose?: () => void
}

export const slide = (duration: number) => {
  'worklet'
  return { duration, easing: Easing.out(Easing.cubic) }
}

/** Moves a sheet between its place and below the edge. While it is not `visible` nothing of it is drawn. */
export function useSheetMotion({ maxHeight, duration, onOpen, onClose }: SheetMotionOptions) {
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed')
  const slideUp = useSharedValue(maxHeight)
  const visible = phase !== 'closed'

  useEffect(() => {
    const close = () => setPhase((current) => (current === 'closing' ? 'closed' : current))
    if (phase === 'open') slideUp.set(withTiming(0, slide(duration)))
    if (phase === 'closing') {
      slideUp.set(
        withTiming(maxHeight, slide(duration), (finished) => {
          if (finished) scheduleOnRN(close)
        }),
      )
    }
  }, [phase, slideUp, maxHeight, duration])

  const handle: BottomSheetHandle = {
    showSheet() {
      if (!visible) slideUp.set(maxHeight)
      setPhase('open')
      onOpen?.()
    },
    hideSheet() {
      setPhase((current) => (current === 'closed' ? current : 'closing'))
      onClose?.()
    },
    isOpen: () => visible,
  }
  return { visible, slideUp, handle }
}

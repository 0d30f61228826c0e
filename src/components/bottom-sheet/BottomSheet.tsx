import { useImperativeHandle, type ReactNode, type Ref } from 'react'
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { screenHeight } from '@/core/utils/screen'
import { SheetFrame } from './SheetFrame'
import { useSheetMotion, type BottomSheetHandle } from './useSheetMotion'

export { BottomSheetScrollView } from './BottomSheetScroll'
export type { BottomSheetHandle } from './useSheetMotion'

type Props = {
  ref?: Ref<BottomSheetHandle>
  height?: number
  children?: ReactNode
  onOpen?: () => void
  onClose?: () => void
  containerStyle?: StyleProp<ViewStyle>
  swipeDownToClose?: boolean
  showCloseIcon?: boolean
  duration?: number
}

/** A sheet that a page mounts once, closed, and opens through its handle. */
export default function BottomSheet({
  ref,
  height = screenHeight / 2,
  children,
  onOpen,
  onClose,
  containerStyle,
  swipeDownToClose = true,
  showCloseIcon = true,
  duration = 200,
}: Props) {
  const { top } = useSafeAreaInsets()
  const { height: windowHeight } = useWindowDimensions()
  const maxHeight = Math.min(height, windowHeight - top - 50)
  const { visible, slideUp, handle } = useSheetMotion({ maxHeight, duration, onOpen, onClose })
  useImperativeHandle(ref, () => handle)

  if (!visible) return null
  return (
    <SheetFrame
      slideUp={slideUp}
      maxHeight={maxHeight}
      duration={duration}
      swipeDownToClose={swipeDownToClose}
      showCloseIcon={showCloseIcon}
      onDismiss={handle.hideSheet}
      bodyStyle={[{ height: maxHeight }, containerStyle]}
    >
      {children}
    </SheetFrame>
  )
}

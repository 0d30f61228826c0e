import { useImperativeHandle, type ReactNode, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { screenHeight } from '@/core/utils/screen'
import { BottomSheetScrollView } from './BottomSheetScroll'
import { SheetFrame } from './SheetFrame'
import { useSheetMotion, type BottomSheetHandle } from './useSheetMotion'

export { BottomSheetScrollView } from './BottomSheetScroll'
export type { BottomSheetHandle } from './useSheetMotion'

type Props = {
  ref?: Ref<BottomSheetHandle>
  /** "content" takes the height of what is in it, which scrolls where the screen is too low for it. */
  height?: number | 'content'
  /** What a sheet as high as its content leaves free below it. */
  bottomSpace?: number
  /** Lies behind the content and fills the sheet. */
  background?: ReactNode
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
  bottomSpace,
  background,
  children,
  onOpen,
  onClose,
  containerStyle,
  swipeDownToClose = true,
  showCloseIcon = true,
  duration = 200,
}: Props) {
  const { top, bottom } = useSafeAreaInsets()
  const tallest = useSafeAreaFrame().height - top - 50
  const { phase, maxHeight, contentHeight, setContentHeight, slideUp, handle } = useSheetMotion({
    height,
    tallest,
    duration,
    onOpen,
    onClose,
  })
  useImperativeHandle(ref, () => handle)

  if (phase === 'closed') return null
  return (
    <SheetFrame
      slideUp={slideUp}
      maxHeight={maxHeight}
      duration={duration}
      isAtRest={phase === 'open'}
      swipeDownToClose={swipeDownToClose}
      showCloseIcon={showCloseIcon}
      onDismiss={() => phase !== 'closing' && handle.hideSheet()}
      bodyStyle={[{ height: maxHeight }, containerStyle]}
    >
      {background}
      {height === 'content' ? (
        <BottomSheetScrollView
          isFixed={!contentHeight || contentHeight <= tallest}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottomSpace ?? (bottom || 20) }}
          onContentSizeChange={(_, measured) => setContentHeight(measured)}
        >
          {children}
        </BottomSheetScrollView>
      ) : (
        children
      )}
    </SheetFrame>
  )
}

import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import type { SheetHandle } from './createSheets'

/** Lets a bottom sheet be opened with a payload, which it keeps while it closes. */
export function usePayload<Payload>(
  ref: Ref<SheetHandle<Payload>> | undefined,
  hasContent: (payload: Payload) => boolean = () => true,
) {
  const [payload, setPayload] = useState<Payload>()
  const sheet = useRef<BottomSheetHandle>(null)
  useImperativeHandle(ref, () => ({
    open(next) {
      if (!hasContent(next)) return false
      setPayload(next)
      sheet.current?.showSheet()
      return true
    },
    close: () => sheet.current?.hideSheet(),
  }))
  return { payload, sheet, close: () => sheet.current?.hideSheet() }
}

import { useEffect, useRef } from 'react'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { host } from '@/core/host/host'
import { useOwnBackPress } from '@/core/navigation/useBackHandler'

/**
 * Opens the sheet that the host made a view for. The view closes with it, in whichever way that happens, and only
 * once: by a later call the host may have another view open.
 */
export function useModal(identifier: string | undefined) {
  const sheet = useRef<BottomSheetHandle>(null)
  const isClosed = useRef(false)
  const hide = () => sheet.current?.hideSheet()

  function handleModalClose() {
    if (isClosed.current) return
    isClosed.current = true
    host.closeHomeSheet({ identifier, isHomeRefreshed: true })
  }
  useEffect(() => sheet.current?.showSheet(), [])
  useOwnBackPress(hide)

  return { sheet, hide, handleModalClose }
}

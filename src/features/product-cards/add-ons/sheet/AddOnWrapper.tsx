import { useAddons } from '../AddonProvider'
import { AddOnBottomSheet } from './AddOnBottomSheet'

/** The one add-on sheet of a listing. */
export function AddOnWrapper({ isCompactTileEnabled = false }: { isCompactTileEnabled?: boolean }) {
  const { addonRef, addonAssociatedLayoutRef } = useAddons()
  return (
    <AddOnBottomSheet
      ref={addonRef}
      assosiatedRef={addonAssociatedLayoutRef}
      isCompactTileEnabled={isCompactTileEnabled}
    />
  )
}

import { createContext, type PropsWithChildren, type RefObject, use, useEffect, useState } from 'react'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { jsonIfParsable } from '@/core/utils/parsing'
import type { ListingVariant, VariantAssociation } from '@/shop/product/records'
import { AddonRegister } from './AddonRegister'
import type { AddonLayoutConfig } from './data/addOns'

export type AddOnSheetHandle = {
  /** Opens the sheet when the shop has a layout for one of the associations. */
  showAddOns(product: ListingVariant, associations?: VariantAssociation[]): void
  hideAddOns(): void
  isAddOnVisible(): boolean
}

type AddonContext = {
  addonRef: RefObject<AddOnSheetHandle | null>
  addonAssociatedLayoutRef: { current: AddonLayoutConfig }
  register: AddonRegister
}

const Context = createContext<AddonContext | null>(null)

/** For lists that offer all in strips. */
const noSheet = { current: null }

/** Gives a list's cards the sheet and the strips for what goes with a product. It never draws them again. */
export function AddonProvider({
  addOnRef = noSheet,
  children,
}: PropsWithChildren<{ addOnRef?: AddonContext['addonRef'] }>) {
  const [context] = useState<AddonContext>(() => ({
    addonRef: addOnRef,
    addonAssociatedLayoutRef: { current: {} },
    register: new AddonRegister(),
  }))

  useEffect(() => {
    RemoteConfig.getValue(RemoteConfig.keys.addon_layout, (layout) => {
      const config = typeof layout === 'string' ? jsonIfParsable(layout) : layout
      context.addonAssociatedLayoutRef.current = config ?? {}
    })
  }, [context])

  return <Context value={context}>{children}</Context>
}

export function useAddons() {
  const context = use(Context)
  if (!context) throw new Error('useAddons must be used within an AddonProvider')
  return context
}

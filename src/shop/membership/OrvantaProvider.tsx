import { createContext, type PropsWithChildren, use, useRef } from 'react'
import { useIsSignedIn } from '@/core/launch/customer'
import { toNumber } from '@/shop/price/rupees'
import type { ListingVariant } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { OrvantaStatusBridge, useOrvantaStatus } from './OrvantaStatusBridge'
import { OrvantaBottomSheet, type OrvantaSheetHandle } from './sheet/OrvantaBottomSheet'
import type { OrvantaDetails, OrvantaSheetData } from './types'

type Membership = {
  isOrvantaMember: boolean
  /** Whether the cards of the page offer the price for members. */
  isOrvantaEnabled: boolean
  orvantaDetails?: OrvantaDetails
  showOrvantaBottomSheet: (product: OrvantaSheetData) => void
}

const Context = createContext<Membership | null>(null)

type Props = PropsWithChildren<Pick<Membership, 'orvantaDetails'> & { isOrvantaEnabled?: boolean }>

/** Gives the cards of a page the customer's membership, and the page one sheet to join from. */
export function OrvantaProvider({ isOrvantaEnabled = true, orvantaDetails, children }: Props) {
  const { isOrvantaMember, setIsOrvantaMember } = useOrvantaStatus()
  const sheet = useRef<OrvantaSheetHandle>(null)

  const becomeMember = () => {
    OrvantaStatusBridge.setOrvantaStatus(true)
    setIsOrvantaMember(true)
  }
  return (
    <Context
      value={{
        isOrvantaMember,
        isOrvantaEnabled,
        orvantaDetails,
        showOrvantaBottomSheet: (product) => sheet.current?.showOrvantaBottomSheet(product),
      }}
    >
      {children}
      <OrvantaBottomSheet ref={sheet} onJoined={becomeMember} />
    </Context>
  )
}

export function useOrvanta() {
  const membership = use(Context)
  if (!membership) throw new Error('useOrvanta must be used within an OrvantaProvider')
  return membership
}

/**
 * Whether a card shows the price for members. Without a provider on the page it never does. A compact tile shows it
 * on pages too that switched it off.
 */
export function useIsMemberPriceOffered(
  { orvantaProductDetails, deliveryType }: ListingVariant,
  { isCompact = false } = {},
) {
  const membership = use(Context)
  const isSignedIn = useIsSignedIn()
  const isEnabled = membership && (isCompact || membership.isOrvantaEnabled)
  const hasMemberPrice = toNumber(orvantaProductDetails?.effectivePrice) > 0
  return Boolean(isEnabled && isSignedIn && hasMemberPrice) && !isSoldOut(deliveryType)
}

import type { ComponentType, Ref } from 'react'
import { ActionQuestionSheet } from './ActionQuestionSheet'
import type { SheetHandle, Sheets } from './createSheets'
import { CouponTray } from '../../coupontray/CouponTray'
import { ChooseAddress } from './address/ChooseAddress'
import { ConfettiOverlay } from './ConfettiOverlay'
import { CouponSuccessPopup } from './CouponSuccessPopup'
import { DeliverySlotSheet } from './DeliverySlotSheet'
import { LiquidationConfirmSheet } from './LiquidationConfirmSheet'
import { LiquidationPopup } from './LiquidationPopup'
import { IntrusiveBottomSheet } from './membership/IntrusiveBottomSheet'
import { OrvantaAutoAddSheet } from './membership/OrvantaAutoAddSheet'
import { OrvantaPlanSheet } from './membership/OrvantaPlanSheet'
import { MultiShipmentInfoSheet } from './MultiShipmentInfoSheet'
import type { SheetName, SheetPayloads } from './payloads'

type SheetView<Name extends SheetName> = ComponentType<{ ref?: Ref<SheetHandle<SheetPayloads[Name]>> }>

/** The later ones open over those before them. */
const views: { [Name in SheetName]?: SheetView<Name> } = {
  confetti: ConfettiOverlay,
  chooseAddress: ChooseAddress,
  deliverySlots: DeliverySlotSheet,
  couponTray: CouponTray,
  couponSuccess: CouponSuccessPopup,
  confirmChangeSlot: LiquidationConfirmSheet,
  liquidationUnlocked: LiquidationPopup,
  orvantaPlan: OrvantaPlanSheet,
  orvantaUpsell: IntrusiveBottomSheet,
  orvantaAutoAdd: OrvantaAutoAddSheet,
  question: ActionQuestionSheet,
  multiShipmentInfo: MultiShipmentInfoSheet,
}

/** Keeps every sheet of the page ready to be opened. */
export const CheckoutSheets = ({ sheets }: { sheets: Sheets }) =>
  Object.entries(views).map(([name, view]) => {
    const View = view as SheetView<SheetName>
    return <View key={name} ref={(handle) => sheets.attach(name as SheetName, handle)} />
  })

import type { ComponentType } from 'react'
import type { CheckoutResponseData, CheckoutResponseType } from '../models/sections'
import { BillSummaryContainer } from './bill/BillSummaryContainer'
import { TopNudge } from './nudge/TopNudge'
import { OfferAndBenefitSection } from './offers/OfferAndBenefitSection'
import { Shipment } from './shipments/Shipment'

export type SectionProps<Id extends CheckoutResponseType> = { section: CheckoutResponseData<Id> }

/** The view of each section. A section without one shows nothing in the list. */
const views: { [Id in CheckoutResponseType]?: ComponentType<SectionProps<Id>> } = {
  promotionNudge: TopNudge,
  cartAndShipments: Shipment,
  offersAndBenefits: OfferAndBenefitSection,
  billSummary: BillSummaryContainer,
}

export function getCheckoutComponent(section: CheckoutResponseData) {
  const View = views[section.id] as ComponentType<SectionProps<CheckoutResponseType>> | undefined
  return View ? <View section={section} /> : null
}

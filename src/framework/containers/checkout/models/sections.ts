/*
 * Turns the raw sections of the checkout page into typed ones that the page can show.
 * `readSections` first adds a nudge about sold-out products where one is due, then passes each
 * section through the reader listed for its id. A reader that fails costs the page just that
 * section, unless it is an essential one, whose error goes on to the caller. `sectionIn` and
 * `valueIn` then look up the results by id, with the type that belongs to it.
 */
import { notify } from '@/core/reporting/notify'
import { withoutNulls } from '@/core/utils/parsing'
import { type BillSummaryModel, readBill } from './bill'
import {
  type CrossSellValue,
  type LiquidationDeal,
  type LiquidationMeta,
  readCrossSell,
  readDeals,
} from './offeredProducts'
import { type OffersAndBenefitsValue, readOffers } from './offers'
import {
  type CartValue,
  createShipmentGroup,
  type ShipmentGroup,
  type ShipmentSummaryValue,
  withScheduledIcon,
} from './shipments'

export type RawSection = {
  id: string
  title?: string | null
  message?: any
  rank?: number | null
  meta?: any
  value?: any
}

export type PromotionNudgeValue = {
  cart?: { nudgeState?: string; productSavingMessage?: string; nudgeMessage?: string; iconUrl?: string }
}

export type CartAndShipmentsValue = {
  cart?: CartValue
  shipments?: ShipmentSummaryValue[]
  shipmentGroup: ShipmentGroup[]
}

export type OrvantaWidgetValue = {
  showOrvanta: boolean
  benefitsMessage?: string
  widget?: {
    logo?: string
    tag?: string
    plan?: { name?: string; discountedPrice?: string; basePrice?: string }
    savings?: { savingMessage?: string; savingsSubText?: string }
    benefitsMsg?: string
    state?: string
    endingOn?: string
    variantId?: string
  }
}

export type AddressValue = {
  title?: string
  subTitle?: string
  addressId?: number | string
  label?: string
  line1?: string
  line2?: string
}

export type OrvantaAutoAdd = {
  showWidget?: boolean
  widget?: {
    logo?: string
    membershipState?: { state?: string; message?: string }
    displayText?: { text?: string }
    displaySubText?: { text?: string; startIcon?: string; endIcon?: string }
    actionText?: string
    planDetails?: {
      basePrice?: string
      discountedPrice?: string
      persuasionTag?: string
      name?: string
      variantId?: string
    }
    primaryCta?: { text?: string }
    secondaryCta?: { text?: string }
  }
}

/** The membership as it is offered once, before the first order. */
export type OrvantaUpsell = {
  showWidget?: boolean
  widget?: {
    logo?: string
    displayText?: string
    benefitsMsg?: string
    persuasionMessage?: string
    secondaryCtaText?: string
    ctaText?: string
    variantId?: string
  }
}

/** What happens when the customer taps the line above the order button. */
export const CartNudgeActionType = { SLOT_CHANGE_BOTTOM_SHEET: 'SLOT_CHANGE_BOTTOM_SHEET' } as const

type CartNudgeValue = { nudgeMessage?: string; cta?: string; icons?: { iconUrl?: string }[] }

/**
 * Ties each section id to the type of its value. The ids, the readers and the typed lookups all
 * derive from these keys, so a new section starts here.
 */
type SectionValues = {
  promotionNudge: PromotionNudgeValue
  cartAndShipments: CartAndShipmentsValue
  orvantaWidget: OrvantaWidgetValue
  crossSellProductsV2: CrossSellValue
  crossSellProductsV3: CrossSellValue
  offersAndBenefits: OffersAndBenefitsValue
  billSummary: BillSummaryModel
  address: AddressValue[]
  defaultAddress: AddressValue
  orvantaAutoAddWidget: OrvantaAutoAdd
  liquidationDeals: LiquidationDeal
  paymentCta: { advancedPod?: boolean }
  cartNudge: CartNudgeValue
}
export type CheckoutResponseType = keyof SectionValues

/** A section of the page, read. Without a value it shows nothing. */
export type CheckoutResponseData<Id extends CheckoutResponseType = CheckoutResponseType> = {
  id: Id
  title?: string
  rank?: number
  meta?: LiquidationMeta
  value?: SectionValues[Id]
}

export type SectionProps<Id extends CheckoutResponseType> = { section: CheckoutResponseData<Id> }

/** What the app itself decides about the looks of the sections. */
export type SectionLooks = {
  /** Stands over shipments that come in a slot, in place of the icon that was sent. */
  scheduledIcon?: { url?: string }
}

type Reader<Value> = (value: any, section: RawSection, looks: SectionLooks) => Value

/** How a section's value is read. What isn't listed is taken as it was sent. */
const readers: { [Id in CheckoutResponseType]?: Reader<SectionValues[Id]> } = {
  // Cards need both shipments and cart products; without either the group is an empty list, not
  // undefined. An empty list of shipments still counts as present, so the products then get cards
  // without shipment details.
  cartAndShipments(value, _, { scheduledIcon }) {
    const shipments = value.shipments?.map((shipment: ShipmentSummaryValue) =>
      scheduledIcon ? withScheduledIcon(shipment, scheduledIcon.url) : shipment,
    )
    const isGrouped = shipments && value.cart?.products
    return { ...value, shipments, shipmentGroup: isGrouped ? createShipmentGroup(value.cart, shipments) : [] }
  },
  // The sent value is spread last, so a `showOrvanta` of its own wins over the derived one. An
  // empty record gives false, one with just a `widget` gives true.
  orvantaWidget: (value) => ({ showOrvanta: Object.keys(value).length > 0, ...value }),
  crossSellProductsV2: readCrossSell,
  crossSellProductsV3: readCrossSell,
  offersAndBenefits: readOffers,
  billSummary: readBill,
  address: (addresses) => addresses.map(readAddress),
  defaultAddress: readAddress,
  liquidationDeals: (value, { meta }) => readDeals(value, meta),
}

/**
 * Makes a title and a subtitle from the parts, but those that were sent win, as the address is
 * spread last. Label 'Home' with lines 'A' and 'B' gives 'Home' and 'A, B'; if either line is
 * missing, no subtitle is made.
 */
function readAddress(address: AddressValue): AddressValue {
  const { label, line1, line2 } = address
  return {
    ...(label && { title: String(label) }),
    ...(line1 && line2 && { subTitle: `${line1}, ${line2}` }),
    ...address,
  }
}

/** What is bought and what it costs: there is no cart page without. */
export const essential = ['cartAndShipments', 'billSummary']

function readSection(raw: RawSection, looks: SectionLooks): CheckoutResponseData {
  const section = withoutNulls(raw)
  const read = readers[raw.id as CheckoutResponseType]
  // Readers can count on a value, because a section without one stops here. So does a section that
  // has no reader, including one whose id the types don't list: the cast above doesn't check it.
  if (!section.value || !read) return section
  try {
    return { ...section, value: read(section.value, section, looks) }
  } catch (error) {
    // An error in the cart or the bill must not end as an empty section, which would hide what is
    // bought or what it costs. Any other section keeps its id, title and rank and loses only its
    // value.
    if (essential.includes(raw.id)) throw error
    notify(error)
    return { ...section, value: undefined }
  }
}

/** What is sold out is told at the top of the cart, unless the service has something else to say there. */
function withStockNudge(sections: RawSection[]): RawSection[] {
  const message = sections.find(({ id }) => id === 'cartAndShipments')?.message
  // A `promotionNudge` that was sent wins, even one without a value. Adding another in front of it
  // would hide it from `sectionIn`, which takes the first match.
  if (!message || sections.some(({ id }) => id === 'promotionNudge')) return sections
  const cart = {
    nudgeState: 'COUPON_NOT_APPLICABLE',
    productSavingMessage: message.title,
    nudgeMessage: message.subtitle,
    iconUrl: message.iconUrl,
  }
  // Has the shape of a sent section, because it goes through `readSection` like the others. It
  // stands first in the list.
  return [{ id: 'promotionNudge', value: { cart } }, ...sections]
}

export const readSections = (sections: RawSection[], looks: SectionLooks = {}) =>
  withStockNudge(sections).map((section) => readSection(section, looks))

export const valueIn = <Id extends CheckoutResponseType>(sections: CheckoutResponseData[], id: Id) =>
  sectionIn(sections, id)?.value

/**
 * The cast rests on the id alone, since nothing checks the value against its type. With two
 * sections of the same id the first is found, with none the result is undefined.
 */
export const sectionIn = <Id extends CheckoutResponseType>(sections: CheckoutResponseData[], id: Id) =>
  sections.find((section) => section.id === id) as CheckoutResponseData<Id> | undefined

import { isPlainObject } from '@/core/utils/isPlainObject'
import { listOf } from '@/core/utils/parsing'
import { mergeOffers, type OfferPart } from './offers'
import type { RawSection } from './sections'

const partsOf = (value?: OfferPart[]) => listOf(value).filter(isPlainObject) as OfferPart[]

/** What a section says after an update, which leaves out what has not changed. */
function merge(held: RawSection, update: RawSection): RawSection {
  if (held.id !== 'offersAndBenefits' || !Array.isArray(held.value)) return { ...held, ...update }
  return { ...held, ...update, value: mergeOffers(partsOf(held.value), partsOf(update.value)) }
}

function mergeOnPage(held: RawSection, update: RawSection): RawSection {
  const merged = merge(held, update)
  // The offers stay where they are and what they are called.
  if (held.id === 'offersAndBenefits') return { ...held, value: merged.value }
  // A new cart without a message has nothing left to tell.
  if (held.id === 'cartAndShipments' && update.value) return { ...merged, message: update.message }
  return merged
}

const rankOf = ({ rank }: RawSection) => rank ?? 0

/** The page's sections after an update that brings those which have changed, or none when the cart is empty. */
export function mergeCheckoutSections(sections: RawSection[], update: RawSection[]): RawSection[] {
  if (update.length === 0) return []
  const merged = update.reduce((before, next) => {
    const isHeld = before.some(({ id }) => id === next.id)
    if (!isHeld) return [...before, next]
    return before.map((held) => (held.id === next.id ? mergeOnPage(held, next) : held))
  }, sections)
  return [...merged].sort((one, other) => rankOf(one) - rankOf(other))
}

/** The same for the host app's copy, which keeps the sections that the page was loaded with, in their order. */
export const storeData = (sections: RawSection[], update: RawSection[]) =>
  sections.map((held) => {
    const next = update.find(({ id }) => id === held.id)
    return next ? merge(held, next) : held
  })

/*
 * Turns a variant's weights, pieces and cooking time into titled texts for a card, and a spice
 * level into a number. `factsOf` prepares each fact as a list of none or one, then picks and
 * orders them by the headers the section has. A fact shows only if its switch is on and its text
 * is not empty.
 */
import { toText } from '@/core/utils/parsing'
import type { CardSwitches, SectionSettings } from './experiment'
import type { ColumnHeaders, VLPVariant } from './records'

/** One column of a card's table. */
export type Fact = { title: string; value: string }

type Range = { min?: unknown; max?: unknown }

/**
 * 2 and 4 give "2-4"; without a maximum only the minimum is told, and without either the text is
 * empty.
 */
export const range = ({ min = '', max }: Range = {}) => (max ? `${min}-${max}` : String(min))

const measure = ({ value, uom = '' }: VLPVariant['netWeight'] = {}, gap = ' ') =>
  value?.min ? `${value.min}${gap}${uom}`.trim() : ''

const isWhole = ({ value, uom }: VLPVariant['netWeight'] = {}) => Boolean(value?.min && uom)

/**
 * What a card tells of weight, pieces and time. The section's headers say which of them it is about; the customer's
 * experiment may word them anew.
 */
export function factsOf(
  variant: VLPVariant,
  headers: ColumnHeaders,
  { GrossWeightLabel, NetWeightLabel, PiecesLabel, CookingTimeLabel }: SectionSettings['configurable'] = {},
  switches: CardSwitches,
): Fact[] {
  const { grossWeightHeader, netWeightHeader, piecesHeader, cookingTimeHeader } = headers
  const { grossWeight, netWeight, noOfPieces, cookingTime } = variant
  const fact = (isOn: boolean, title: string | undefined, value: string) =>
    isOn && value ? [{ title: toText(title), value }] : []

  const gross = fact(switches.isGrossWeight, GrossWeightLabel || grossWeightHeader, measure(grossWeight))
  // A function, because the fallback below may pass a gross weight under the net title.
  const net = (value: string) => fact(switches.isNetWeight, NetWeightLabel || netWeightHeader, value)
  const pieces = fact(switches.isPieces, PiecesLabel || piecesHeader, range(noOfPieces))
  const time = fact(
    switches.isCookingTime,
    CookingTimeLabel || cookingTimeHeader,
    cookingTime?.value?.min ? `${range(cookingTime.value)} ${cookingTime.uom ?? ''}`.trim() : '',
  )

  // Net and pieces headers together with a gross or time header make a full table; the gross
  // header wins if both are there.
  if (netWeightHeader && piecesHeader) {
    if (grossWeightHeader) return [...gross, ...net(measure(netWeight)), ...pieces]
    if (cookingTimeHeader) return [...net(measure(netWeight)), ...pieces, ...time]
  }
  if (!netWeightHeader && !grossWeightHeader) return []
  // Takes the first weight that has both amount and unit, net before gross. A variant without any
  // `netWeight` record still shows no weight.
  const known = [netWeight, grossWeight].find(isWhole)
  return [...(netWeight ? net(measure(known, '')) : []), ...(noOfPieces ? pieces : [])]
}

/** How hot a dish is, from 1 to 3. */
export function getSpiceIndexValue(level?: string) {
  // An unknown level gives -1 + 1 = 0, which becomes null.
  const rank = ['Mild', 'Medium', 'Hot'].indexOf(level ?? '') + 1
  return rank || null
}

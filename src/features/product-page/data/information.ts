import { PdpActions } from '@/shop/product/PdpActions'
import type { DescriptionRecord } from './records'

type Range = { min?: number; max?: number }

/** "2-4" with the given dash, or the one number that is known. */
export const rangeOf = ({ min, max }: Range = {}, dash = '-') => [min, max].filter(Boolean).join(dash)

type Column = { about: 'whole' | 'cleaned' | 'pieces'; header: string; text: string }

/** What the page tells of a product: weights and pieces in columns, and its strong points. */
export function informationOf(description: DescriptionRecord = {}) {
  const { grossWeight, netWeight, pieces } = PdpActions.decisionToSHowHeaders(description)
  const columns: Column[] = []
  for (const [about, row] of [['whole', grossWeight] as const, ['cleaned', netWeight] as const]) {
    const grams = row?.value.value?.min
    if (grams) columns.push({ about, header: row.header, text: `${grams} ${row.value.uom ?? ''}` })
  }
  const count = rangeOf(pieces?.value, ' - ')
  if (pieces && count) columns.push({ about: 'pieces', header: pieces.header, text: count })

  const hasPointers = PdpActions.getInformationSwitches().show_description_pointers
  return { columns, highlights: (hasPointers && description.highlights) || [] }
}

/*
 * Keeps the selling points, origins, nutrition and cleaning yield that productDetails.ts shows,
 * one record per department id. Products have no facts of their own: factsOf takes a product's
 * category path and reads only its first id, so everything in a department shares one record.
 */
import type { Sign } from '../pictures/signs'

/**
 * The value is text and is passed on as written, so '0.8' needs no number formatting.
 */
type Nutrient = [name: string, value: string, unit: string]

/** What the product page tells beside the price. A department leaves out what it has nothing to say about. */
type Facts = {
  /**
   * The order of the entries is the order on the page, where the position is sent along as a
   * number.
   */
  highlights?: [Sign, string][]
  sources?: [Sign, caption: string, subCaption: string][]
  nutrition?: Nutrient[]
  /** What is left of the weight once it is cleaned. */
  cleanedShare?: number
}

/**
 * Shared by several departments, so a change of wording here reaches each of them.
 */
const cold: [Sign, string] = ['cold', 'Kept between 0 and 4 °C from our kitchen to your door']
const cut: [Sign, string] = ['knife', 'Cleaned and cut by hand on the day that you order']

/**
 * Departments with a cleanedShare also get a gross weight, a net heading and the arrival text on
 * the product page; the others go without.
 */
const factsByDepartment: Record<number, Facts> = {
  10: {
    highlights: [cut, cold, ['leaf', 'Raised without antibiotics or growth promoters']],
    sources: [
      ['leaf', 'Raised on', 'Partner farms in Karnataka'],
      ['clock', 'Packed', 'Within hours'],
      ['cold', 'Never', 'Frozen'],
    ],
    nutrition: [
      ['Energy', '165', 'kcal'],
      ['Protein', '25', 'g'],
      ['Fat', '7', 'g'],
      ['Carbs', '0', 'g'],
    ],
    cleanedShare: 0.8,
  },
  20: {
    highlights: [cut, cold, ['leaf', 'Rich in omega-3, checked for ammonia and formalin']],
    sources: [
      ['leaf', 'Sourced from', 'Mangalore harbour'],
      ['clock', 'Landed', 'This morning'],
    ],
    nutrition: [
      ['Energy', '97', 'kcal'],
      ['Protein', '17', 'g'],
      ['Fat', '3', 'g'],
      ['Omega-3', '0.8', 'g'],
      ['Iron', '1', 'mg'],
    ],
    cleanedShare: 0.7,
  },
  30: {
    highlights: [cut, cold],
    sources: [['leaf', '  Grazed in  ', 'The hills of Rajasthan']],
    nutrition: [
      ['Energy', '143', 'kcal'],
      ['Protein', '27', 'g'],
      ['Fat', '3', 'g'],
    ],
    cleanedShare: 0.9,
  },
  40: {
    highlights: [['clock', 'On the plate in twelve minutes, from pan or oven'], cold],
    nutrition: [['Protein', '19', 'g']],
  },
  50: {
    sources: [['knife', '', 'Sliced to order']],
    nutrition: [
      ['Energy', '212', 'kcal'],
      ['Protein', '14', 'g'],
    ],
  },
  60: { sources: [['leaf', 'Laid by', 'Hens on a herbal feed']] },
  70: { highlights: [['leaf', 'No colours, no preservatives, nothing else you would not use at home']] },
}

/**
 * An unlisted department gives an empty record, so callers can destructure it with defaults.
 */
export const factsOf = ([department]: [department: number, ...shelves: number[]]): Facts =>
  factsByDepartment[department] ?? {}

import type { Drawing } from '../pictures/drawings'

export type Department = {
  name: string
  text: string
  /** Which kind of listing the category opens. */
  display: 'DEFAULT' | 'RM' | 'RTC'
  tint: string
  /** The two lines on its banner. */
  banner: [string, string]
  shelves: Shelf[]
}

export type Shelf = {
  name: string
  drawing: Drawing
  text: string
  rupeesPerKilo: number
  /** Net weights of the packs, the usual one first. */
  packs: [grams: number, larger: number]
  pieces?: string
  /** Product names by inner category. */
  inner: Record<string, string[]>
}

export type Product = {
  id: string
  /** The same product in another pack size has the same family. */
  family: string
  name: string
  text: string
  categories: [top: number, shelf: number, inner: number]
  drawing: Drawing
  grams: number
  pieces?: string
  serves: number
  basePrice: number
  price: number
  discountPercentage: number
  availability: Availability
  isMemberOffer: boolean
  hasAddOns: boolean
}

export type Availability = 'express' | 'today' | 'tomorrow' | 'soldOut' | 'slotsFull'

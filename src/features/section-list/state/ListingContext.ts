import { createContext, use } from 'react'
import type { Journey } from '@/shop/journeys/journeys'
import type { VLPExperiment } from '../data/experiment'
import type { PageKind } from '../data/pageKind'

/** What everything on the page may ask about it. */
export type Listing = {
  kind: PageKind
  /** Of what the service has listed. */
  journey: Journey
  categoryId: number
  categoryName: string
  productId?: string
  /** Of the journey that the page was opened for. */
  experiment: VLPExperiment
  /** Whether the experiment of what is listed has the product page of these pages. */
  isRNPDPEnabled?: boolean
  /** The size that is left, if the customer has chosen one. */
  sizeName?: string
}

export const ListingContext = createContext<Listing | undefined>(undefined)

export const useListing = () => use(ListingContext)!

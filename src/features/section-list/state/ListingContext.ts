import { createContext, use } from 'react'
import type { VLPExperiment } from '../data/experiment'
import type { PageKind } from '../data/pageKind'

/** What everything on the page may ask about it. */
export type Listing = {
  kind: PageKind
  /** Of what the service has listed, or else the one that the page was opened for. */
  journey?: string
  categoryId: number
  categoryName: string
  productId?: string
  experiment: VLPExperiment
  /** The size that is left, if the customer has chosen one. */
  sizeName?: string
}

export const ListingContext = createContext<Listing | undefined>(undefined)

export const useListing = () => use(ListingContext)!

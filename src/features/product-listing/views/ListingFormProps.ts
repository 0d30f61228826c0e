import type { ReactNode } from 'react'
import type { BannerData } from '@/shop/mastheads/records'
import type { CategoryBackground } from '../data/records'
import type { useListingSwitches } from '../state/useListingSwitches'
import type { usePLPResponse } from '../state/usePLPResponse'
import type { ListedProductsProps } from './ProductList'

/** What both forms of the listing draw. */
export type ListingFormProps = {
  listing: ReturnType<typeof usePLPResponse>
  switches: ReturnType<typeof useListingSwitches>
  /** What the page was opened with goes before what its own category has. */
  bannerData?: BannerData
  categoryBackground?: CategoryBackground
  /** For the list. Stays the same record when only the categories change, which draws no product again. */
  listed: ListedProductsProps
  isFilterLoading: boolean
  /** Floats over the products. */
  children: ReactNode
}

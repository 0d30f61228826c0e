import { host } from '@/core/host/host'

export type AddedProductInfo = {
  productId: string
  source: 'listingpage' | 'addon' | 'search'
  sourceInfo?: string
  /** Counted from 1, like `secondaryPosition`, the place inside a group. */
  position: number
  secondaryPosition?: number
  hasAddon?: boolean
  isGroupedProduct?: boolean
  groupId?: string | number
  groupName?: string
}

/** Tells the host app where a product was added, for the line that it makes in the cart. */
export const saveAddedProductInfo = (info: AddedProductInfo) => host.saveAddedProductInfo(info)

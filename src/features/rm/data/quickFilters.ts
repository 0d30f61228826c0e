import { host } from '@/core/host/host'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import { readHostFilters } from '@/shop/listing/hostFilters'
import type { QuickFilter } from './records'

type Id = number | string

export type OpenedFor = {
  categoryId?: Id
  subCategoryId?: Id
  selectedFilters?: unknown
}

const PREFIX = 'category:'

const isSame = (one: unknown, other: unknown) => Number(one) === Number(other)

/** The quick filter that the page opens with, if any: that of the sub-category the customer came for. */
export function openingFilter({ categoryId, subCategoryId, selectedFilters }: OpenedFor) {
  const named = readHostFilters(selectedFilters).find((entry) => CommonConstants.subCatIdentifier in entry)
  const chosen = named?.[CommonConstants.subCatIdentifier]
  const subCategory =
    chosen ?? (host.platform === 'android' && !isSame(subCategoryId, NO_CATEGORY) ? subCategoryId : undefined)
  return subCategory == null || isSame(subCategory, categoryId) ? '' : PREFIX + subCategory
}

/** The sub-category that a quick filter asks for; of several the first. */
export function subCategoryOf(filterQuery: string) {
  return filterQuery.startsWith(PREFIX) ? parseInt(filterQuery.slice(PREFIX.length), 10) : undefined
}

/**
 * The quick filters in their order, the one in use first. An answer that doesn't know the one in use leaves those
 * `before` it, so that the customer can switch it off again.
 */
export function arrangeChips(chips: QuickFilter[], filterQuery: string, before: QuickFilter[] = []) {
  const inOrder = [...chips].sort((one, other) => (one.position ?? 0) - (other.position ?? 0))
  const isInUse = ({ url }: QuickFilter) => url === filterQuery
  if (filterQuery && !chips.some(isInUse)) return before
  return [...inOrder.filter(isInUse), ...inOrder.filter((chip) => !isInUse(chip))]
}

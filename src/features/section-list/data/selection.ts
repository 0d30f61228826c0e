import type { QuickFilterOption, SizeOption } from './records'

/** The filter in use. A size and a quick filter exclude each other. */
export type Selection = { size?: SizeOption; quickFilter?: QuickFilterOption }

export type FilterChange =
  | { type: 'filter'; filter: SizeOption }
  /** Without a filter, the one in use is lifted. */
  | { type: 'quickFilter'; filter?: QuickFilterOption }

export const isAllSizes = ({ identifier }: SizeOption) => identifier?.toLowerCase() === 'all'

export function selectFilter({ size, quickFilter }: Selection, change: FilterChange): Selection {
  if (change.type === 'quickFilter') return change.filter ? { quickFilter: change.filter } : { size }
  return isAllSizes(change.filter) ? { quickFilter } : { size: change.filter }
}

/** What a selection adds to the request's path. The service writes the filters as they are to be sent. */
export function filterQuery({ size, quickFilter }: Selection) {
  const filter = size ?? quickFilter
  return filter ? `?searchQuery=filter=${filter.url ?? ''}` : ''
}

import { isPlainObject } from '@/core/utils/isPlainObject'
import { ifArrayIsParsable, listOf } from '@/core/utils/parsing'

/** The filters that the host opens a listing with: records by filter id, in a list or its JSON text. */
export const readHostFilters = (chosen: unknown): Record<string, unknown>[] =>
  (typeof chosen === 'string' ? ifArrayIsParsable(chosen) : listOf(chosen as unknown[])).filter(isPlainObject)

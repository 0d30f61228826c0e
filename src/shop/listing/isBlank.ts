import { saysAnything } from '@/core/utils/parsing'

/** An empty list says that there are no products. An empty record, or rows of nulls, say nothing. */
export function isBlank(answer: { data?: { products?: { data?: unknown[] } } }) {
  const rows = answer.data?.products?.data
  return rows?.length !== 0 && !saysAnything(rows ?? answer)
}

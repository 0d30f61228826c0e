/**
 * Small helpers without state, for lists, page counts, media types and words.
 */
export const isNullOrEmptyArray = (list?: readonly unknown[] | null) => !list?.length

/**
 * Rounds up: 45 entries at 20 a page make 3 pages, none make 0.
 */
export const getPageCount = (total: number, pageSize: number) => Math.ceil(total / pageSize)

export const getMediaType = (address?: string) => (address?.includes('.json') ? 'LOTTIE' : 'Image')

export const pluralize = ({
  count = 0,
  word,
  pluralSuffix = 's',
}: {
  count?: number
  word: string
  pluralSuffix?: string
}) => (count === 1 ? word : word + pluralSuffix)

export const capitalizeFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

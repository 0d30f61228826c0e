import { store } from '@/core/storage'
import { ifArrayIsParsable } from '@/core/utils/parsing'

const KEY = 'recent_searches'
const MOST = 10

type RecentSearch = { title: string }

/** The customer's last searches, newest first. */
export function getRecentSearches(): RecentSearch[] {
  const text = store.getString(KEY)
  const searches: (Partial<RecentSearch> | null)[] = text ? ifArrayIsParsable(text) : []
  return searches.filter(
    (one): one is RecentSearch => typeof one?.title === 'string' && one.title.trim() !== '',
  )
}

export const clearRecentSearches = () => void store.remove(KEY)

/** Texts that begin with a sign are typing errors. */
export function addRecentSearch(text: string) {
  const title = text.trim()
  if (!title || /^[!@#$%^&*()_+\-=]/.test(title)) return
  const others = getRecentSearches().filter((one) => one.title.toLowerCase() !== title.toLowerCase())
  store.set(KEY, JSON.stringify([{ title }, ...others].slice(0, MOST)))
}

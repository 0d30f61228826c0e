import { store } from '@/core/storage'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { jsonIfParsable } from '@/core/utils/parsing'

/** The customer asked to be told when the product is back: when, and what the service said. */
type Entry = { date: number; title: string }

const KEY = 'notifiedProduct'

export const isToday = (date: number) => new Date(date).toDateString() === new Date().toDateString()

/** An entry counts on the day it was made. */
function todaysEntries(): Record<string, Entry | undefined> {
  const text = store.getString(KEY)
  const entries = text ? jsonIfParsable(text) : {}
  return isPlainObject(entries)
    ? Object.fromEntries(
        Object.entries(entries as Record<string, Entry>).filter(([, entry]) => isToday(entry?.date)),
      )
    : {}
}

export const getHasNotifiedData = (productId: string) => todaysEntries()[productId]

export const forgetNotified = () => void store.remove(KEY)

export function addNotifiyDate(productId: string, title: string) {
  store.set(KEY, JSON.stringify({ ...todaysEntries(), [productId]: { date: Date.now(), title } }))
}

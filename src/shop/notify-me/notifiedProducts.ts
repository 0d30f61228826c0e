import { store } from '@/core/storage'
import { createSignal } from '@/core/utils/createSignal'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { jsonIfParsable } from '@/core/utils/parsing'

const changed = createSignal()
export const subscribeToNotified = changed.subscribe

/** An answer counts until the end of the day. */
const isToday = (time: number) => new Date(time).toDateString() === new Date().toDateString()

/** A record on the device, parsed once for all the cards that look into it. */
function recordOnDevice<Entry>(key: string) {
  type Entries = Record<string, Entry | undefined>
  let known: { text?: string; entries: Entries } | undefined
  return {
    read() {
      const text = store.getString(key)
      if (!known || known.text !== text) {
        const entries = text ? jsonIfParsable(text) : {}
        known = { text, entries: isPlainObject(entries) ? (entries as Entries) : {} }
      }
      return known.entries
    },
    write(entries: Entries) {
      store.set(key, JSON.stringify(entries))
      changed.emit()
    },
    remove: () => void store.remove(key),
  }
}

/** Of the listings and the product page: when the customer asked, and what the service said. */
const products = recordOnDevice<{ date: number; title: string }>('notifiedProduct')

export function getHasNotifiedData(productId: string) {
  const entry = products.read()[productId]
  return entry && isToday(entry.date) ? entry : undefined
}

export function addNotifiyDate(productId: string, title: string) {
  const today = Object.entries(products.read()).filter(([, entry]) => entry && isToday(entry.date))
  products.write({ ...Object.fromEntries(today), [productId]: { date: Date.now(), title } })
}

/** Of the search: the products of each day, under the time of its first. */
const days = recordOnDevice<Record<string, { message?: string } | undefined>>('notified_products')

const findToday = () => Object.keys(days.read()).find((time) => isToday(Number(time)))

export function getNotifiedMessage(productId: string) {
  const item = days.read()[findToday() ?? '']?.[productId]
  return item && (item.message ?? '')
}

export function addNotifiedItem(productId: string, message: string) {
  const today = findToday() ?? String(Date.now())
  const items = days.read()
  days.write({ ...items, [today]: { ...items[today], [productId]: { message } } })
}

/** Of the Android app's classic listing, which leaves nothing on the device. */
const inMemory = new Map<string, { date: number; text: string }>()

export function getRemembered(productId: string) {
  const entry = inMemory.get(productId)
  return entry && isToday(entry.date) ? entry.text : undefined
}

export function remember(productId: string, text: string) {
  inMemory.set(productId, { date: Date.now(), text })
  changed.emit()
}

export function forgetNotified() {
  products.remove()
  days.remove()
  inMemory.clear()
  changed.emit()
}

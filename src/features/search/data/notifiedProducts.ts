import { useSyncExternalStore } from 'react'
import { store } from '@/core/storage'
import { createSignal } from '@/core/utils/createSignal'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { jsonIfParsable } from '@/core/utils/parsing'
import { isToday } from '@/shop/notify-me/notifiedProducts'

const KEY = 'notified_products'

/** Which products the customer asked to be told of, under the time of each day's first. */
type NotifiedItems = Record<string, Record<string, { message?: string } | undefined>>

const changed = createSignal()

function getNotifiedItems(): NotifiedItems {
  const text = store.getString(KEY)
  const items = text ? jsonIfParsable(text) : {}
  return isPlainObject(items) ? (items as NotifiedItems) : {}
}

const todayIn = (items: NotifiedItems) => Object.keys(items).find((time) => isToday(Number(time)))

export function addNotifiedItem(productId: string, message: string) {
  const items = getNotifiedItems()
  const today = todayIn(items) ?? String(Date.now())
  store.set(KEY, JSON.stringify({ ...items, [today]: { ...items[today], [productId]: { message } } }))
  changed.emit()
}

export function clearNotifiedItems() {
  store.remove(KEY)
  changed.emit()
}

/** What a sold-out product says today, if the customer has asked to be told of its return. */
export function getNotifiedMessage(productId: string) {
  const items = getNotifiedItems()
  const today = todayIn(items)
  const item = today && items[today]?.[productId]
  return item ? (item.message ?? '') : undefined
}

export const useNotifiedMessage = (productId: string) =>
  useSyncExternalStore(changed.subscribe, () => getNotifiedMessage(productId))

/** Tells those who subscribed that a store has changed; made for `useSyncExternalStore`. */
export function createSignal<News extends unknown[] = []>() {
  const listeners = new Set<(...news: News) => void>()
  return {
    subscribe(listener: (...news: News) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    emit: (...news: News) => listeners.forEach((listener) => listener(...news)),
  }
}

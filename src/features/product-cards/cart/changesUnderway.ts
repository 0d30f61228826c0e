/** Requests have no time-out of their own. One that never ends must not keep the cart from being read. */
const PATIENCE = 10_000

const underway = new Set<Promise<void>>()

export const isChangeUnderway = () => underway.size > 0

export function keepUnderway(change: Promise<unknown>) {
  const ended = new Promise<void>((end) => {
    const timer = setTimeout(end, PATIENCE)
    const finish = () => {
      clearTimeout(timer)
      end()
    }
    change.then(finish, finish)
  })
  underway.add(ended)
  void ended.then(() => underway.delete(ended))
}

export async function changesEnded() {
  while (isChangeUnderway()) await Promise.all(underway)
}

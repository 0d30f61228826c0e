export const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/** After this long a page that waits for its first answer had better offer to try again. */
export const LOAD_PATIENCE = 30_000

/** What the promise brings, or nothing when that takes longer than `ms`. */
export function within<Value>(ms: number, promise: Promise<Value>): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout>
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), ms)
  })
  return Promise.race([promise, late]).finally(() => clearTimeout(timer))
}

export const TOO_LATE = 'No answer came in time'

/** What the promise brings. Fails once a customer has waited long enough for it. */
export async function inTime<Value>(promise: Promise<Value>): Promise<Value> {
  const value = await within(LOAD_PATIENCE, promise)
  if (value === undefined) throw new Error(TOO_LATE)
  return value
}

/** Runs `operation` once, `delay` after the last call, with the list of that call's arguments. */
export function debounce<Arguments extends unknown[]>(operation: (args: Arguments) => void, delay = 200) {
  let timer: ReturnType<typeof setTimeout> | undefined
  return (...args: Arguments) => {
    clearTimeout(timer)
    timer = setTimeout(() => operation(args), delay)
  }
}

/** Runs at once, then at most once more when the window closes, with the last call's arguments. */
export function throttle<Receiver, Arguments extends unknown[]>(
  operation: (this: Receiver, ...args: Arguments) => void,
  delay: number,
) {
  let isOpen = false
  let remembered: { receiver: Receiver; args: Arguments } | undefined
  return function (this: Receiver, ...args: Arguments) {
    if (isOpen) {
      remembered = { receiver: this, args }
      return
    }
    isOpen = true
    operation.apply(this, args)
    setTimeout(() => {
      isOpen = false
      const last = remembered
      remembered = undefined
      if (last) operation.apply(last.receiver, last.args)
    }, delay)
  }
}

/** Tells whether a press counts: of presses that follow each other within `quietTime`, only the first does. */
export function createPressGate(quietTime = 300) {
  let last = -Infinity
  return () => {
    const now = performance.now()
    const isFirst = now - last >= quietTime
    last = now
    return isFirst
  }
}

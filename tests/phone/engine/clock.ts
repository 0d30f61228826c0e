export const FRAME = 16

/** Every run begins on the same Wednesday morning. */
const START = Date.parse('2026-03-04T10:00:00+05:30')
const MOST_TASKS_AT_ONCE = 20_000

type Task = { id: number; at: number; run: () => void }

/** Lets every promise go on that can. */
const settle = () => new Promise((done) => setImmediate(done))

/** Time that passes only while somebody waits. All threads share it, and take turns task by task. */
export function createClock(onError: (error: unknown) => void) {
  let tasks: Task[] = []
  let now = 0
  let lastId = 0

  function after(delay: number, run: () => void, id = ++lastId) {
    const at = now + delay
    tasks.splice(tasks.findLastIndex((task) => task.at <= at) + 1, 0, { id, at, run })
    return id
  }

  function cancel(id: number | undefined) {
    tasks = tasks.filter((task) => task.id !== id)
  }

  return {
    now: () => now,
    after,
    cancel,
    /** How one thread hands work to another. */
    soon: (run: () => void) => after(0, run),
    nextFrame: (run: (time: number) => void) => after(FRAME - (now % FRAME), () => run(now)),

    every(interval: number, run: () => void) {
      const id: number = after(interval, function again() {
        after(interval, again, id)
        run()
      })
      return id
    },

    async wait(duration: number) {
      const end = now + duration
      let atOnce = 0
      await settle()
      while (tasks[0] && tasks[0].at <= end) {
        const { at, run } = tasks.shift()!
        atOnce = at === now ? atOnce + 1 : 0
        if (atOnce > MOST_TASKS_AT_ONCE) throw new Error('The threads keep each other busy without end.')
        now = at
        try {
          run()
        } catch (error) {
          onError(error)
        }
        await settle()
      }
      now = end
    },
  }
}

export type Clock = ReturnType<typeof createClock>

/** The globals by which code tells the time and waits, for a realm that has this `Date`. */
export function timeGlobals(clock: Clock, RealDate: DateConstructor) {
  const today = () => START + Math.floor(clock.now())
  const atLeastOne = (delay: unknown) => Math.max(1, Number(delay) || 0)
  return {
    Date: new Proxy(RealDate, {
      construct: (_, args, kind) => Reflect.construct(RealDate, args.length > 0 ? args : [today()], kind),
      get: (_, key) => (key === 'now' ? today : Reflect.get(RealDate, key)),
    }),
    setTimeout: (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) =>
      clock.after(atLeastOne(delay), () => run(...args)),
    setInterval: (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) =>
      clock.every(atLeastOne(delay), () => run(...args)),
    clearTimeout: clock.cancel,
    clearInterval: clock.cancel,
  }
}

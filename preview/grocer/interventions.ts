export type Intervention = {
  service?: string
  /** Requests whose path starts so; without it every request to the service. */
  path?: string
  status?: number
  body?: unknown
  delayMs?: number
  /** Closes the connection without an answer. */
  drop?: boolean
  /** Does what it was asked to, and then closes the connection without an answer. */
  lose?: boolean
  /** How many requests it meets, 1 when absent. */
  times?: number
}

/** What the grocer was told to do instead of answering as usual, each used up request by request. */
export function createInterventions() {
  let pending: (Intervention & { left: number })[] = []

  return {
    add(intervention: Intervention) {
      pending.push({ ...intervention, left: intervention.times ?? 1 })
    },
    take(service: string, paths: string[]) {
      const met = pending.find(
        (one) =>
          (!one.service || one.service === service) && paths.some((path) => path.startsWith(one.path ?? '')),
      )
      if (met) met.left -= 1
      pending = pending.filter(({ left }) => left > 0)
      return met
    },
    clear() {
      pending = []
    },
  }
}

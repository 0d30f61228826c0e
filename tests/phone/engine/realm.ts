import { constants, createContext, runInContext } from 'node:vm'
import { type Clock, timeGlobals } from './clock'

/** The global object of a thread. It has its own `Object` and `Array`, and libraries tell plain values by them. */
export type Realm = Record<string, any>

export function createRealm(clock: Clock): Realm {
  const realm: Realm = createContext(constants.DONT_CONTEXTIFY)
  realm.Error.stackTraceLimit = 40
  let seed = 1
  realm.Math.random = () => (seed = (seed * 48_271) % 2_147_483_647) / 2_147_483_647
  return Object.assign(realm, { global: realm, Date: timeGlobals(clock, realm.Date).Date })
}

export const evaluate = (realm: Realm, code: string, filename: string) =>
  runInContext(code, realm, { filename })

/** Plain data as it arrives in a realm from the native side, or on the native side (`globalThis`) from a realm. */
export function copyInto(realm: Realm, value: any): any {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return realm.Array.from(value, (item: unknown) => copyInto(realm, item))
  if (typeof value.then === 'function')
    return realm.Promise.resolve(value).then((result: unknown) => copyInto(realm, result))
  const copy = new realm.Object()
  for (const key of Object.keys(value)) copy[key] = copyInto(realm, value[key])
  return copy
}

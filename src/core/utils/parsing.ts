import { notify } from '../reporting/notify'
import { isPlainObject } from './isPlainObject'

/** A host may hand a switch over as text or as a boolean. */
export const stringToBoolean = (text?: string | boolean | null) => String(text).toLowerCase() === 'true'

export function jsonIfParsable(value: unknown): any {
  try {
    return JSON.parse(String(value))
  } catch (error) {
    notify(error)
    return value
  }
}

export function ifArrayIsParsable(text: string): any[] {
  try {
    const parsed = JSON.parse(text)
    return Array.isArray(parsed) ? parsed : []
  } catch (error) {
    notify(error)
    return []
  }
}

/** Services write null where they have nothing to say. Left out, it is caught by the same defaults as a missing field. */
export function withoutNulls(value: any): any {
  if (typeof value !== 'object') return value
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls)
  if (!isPlainObject(value)) return value ?? undefined
  // Every answer passes here: making lists of entries on the way takes ten times as long.
  const told: Record<string, unknown> = {}
  for (const name of Object.keys(value)) {
    if (value[name] !== null) told[name] = withoutNulls(value[name])
  }
  return told
}

/** False where a service sent the form of a record, or a list of them, without any value in it. */
export const saysAnything = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).some(saysAnything) : value != null

/** The list, or an empty one where a service wrote something else. */
export const listOf = <Entry>(list?: Entry[]) => (Array.isArray(list) ? list : [])

export const convertStringToNumber = (text: string) => Number(text) || 0

export const isNumeric = (value: unknown) => /^-?\d+$/.test(String(value))

/** Services write a text of digits as a number, too. Anything else is no text. */
export const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

export const replaceHtmlTag = (text: string) => toText(text).replace(/<\/?[^>]+(>|$)/g, '')

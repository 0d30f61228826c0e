import { notify } from '../reporting/notify'

/** A host may hand a switch over as text or as a boolean. */
export const stringToBoolean = (text?: string | boolean | null) => String(text).toLowerCase() === 'true'

export const nullableStringToBoolean = stringToBoolean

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

export const jsonSpread = <Value extends object>(record?: Value): Value =>
  JSON.parse(JSON.stringify(record ?? {}))

export const convertStringToNumber = (text: string) => Number(text) || 0

export const isNumeric = (value: unknown) => /^-?\d+$/.test(String(value))

export const replaceHtmlTag = (text: string) => text.replace(/<\/?[^>]+(>|$)/g, '')

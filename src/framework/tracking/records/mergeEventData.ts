import { isPlainObject } from '@/core/utils/isPlainObject'
import { contextNames } from './models'

export type EventData = Record<string, unknown>

const mergedByField = [...contextNames, 'screenInfo']

/** Later records win, field by field inside the context groups and the screen info. */
export const mergeEventData = (records: EventData[]) => records.reduce(overlay, {})

function overlay(below: EventData, above: EventData): EventData {
  const merged = { ...below, ...above }
  for (const name of mergedByField) {
    const group = overlayGroup(below[name], above[name])
    if (group) merged[name] = group
  }
  return merged
}

function overlayGroup(below: unknown, above: unknown) {
  if (!isPlainObject(above)) return below
  return isPlainObject(below) ? { ...below, ...above } : above
}

import { ImpressionType } from '../vocabulary'

const { singleImpression, immediateImpression, immediateImpressionBlockFirst } = ImpressionType

/**
 * Decides, each time a row has come into view, whether what stands in it is reported once more.
 * `countSeen` gives how many times it has been seen by now.
 */
export const impressionListener =
  (policy: ImpressionType, ownLevel: number, countSeen: () => number, send: () => void) =>
  (level: number) => {
    const isImmediate = policy === immediateImpression || policy === immediateImpressionBlockFirst
    if (isImmediate && level !== ownLevel) return
    const isFirst = countSeen() === 1
    if (policy === singleImpression && !isFirst) return
    if (policy === immediateImpressionBlockFirst && isFirst) return
    send()
  }

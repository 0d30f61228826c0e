import { ImpressionType } from '../vocabulary'

/** Decides, each time a row has come into view, whether what stands in it counts as seen once more. */
export function impressionListener(policy: ImpressionType, ownLevel: number, send: () => void) {
  let timesSeen = 0
  return (level: number) => {
    const isImmediate =
      policy === ImpressionType.immediateImpression || policy === ImpressionType.immediateImpressionBlockFirst
    if (isImmediate && level !== ownLevel) return
    timesSeen += 1
    if (policy === ImpressionType.singleImpression && timesSeen > 1) return
    if (policy === ImpressionType.immediateImpressionBlockFirst && timesSeen === 1) return
    send()
  }
}

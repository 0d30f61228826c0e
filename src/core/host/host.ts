import { createPressGate } from '../utils/timing'
import { androidHost } from './android'
import { iosHost } from './ios'
import type { Host, HostBridge } from './types'

/** The host app that runs these pages. Each entry of the bundle connects it before anything else loads. */
export let host: Host

export function connectHost(bridge: HostBridge) {
  const connected = bridge.platform === 'android' ? androidHost(bridge) : iosHost(bridge)
  host = {
    ...connected,
    checkout: {
      ...connected.checkout,
      openAddAddress: onceForEachTap(connected.checkout.openAddAddress),
      openEditAddress: onceForEachTap(connected.checkout.openEditAddress),
    },
    openScreen: onceForEachTap(connected.openScreen),
    openLogin: onceForEachTap(connected.openLogin),
    openCategory: onceForEachTap(connected.openCategory),
    openDeepLink: onceForEachTap(connected.openDeepLink),
    openCampaign: onceForEachTap(connected.openCampaign),
    openSurvey: onceForEachTap(connected.openSurvey),
    openAddMoney: onceForEachTap(connected.openAddMoney),
    openTransactionHistory: onceForEachTap(connected.openTransactionHistory),
    openWalletExplainer: onceForEachTap(connected.openWalletExplainer),
    closeScreen: onceForEachView(connected.closeScreen),
    closeFreeGift: onceForEachView(connected.closeFreeGift),
  }
}

/** A screen takes a moment to show, in which customers tap again. It must not open twice, least of all a payment. */
function onceForEachTap<Target extends unknown[], Outcome>(open: (...target: Target) => Outcome) {
  const isFirstPress = createPressGate(500)
  let last: string | undefined
  let outcome: Outcome
  return (...target: Target) => {
    const name = JSON.stringify(target)
    const isRepeated = !isFirstPress() && name === last
    last = name
    if (!isRepeated) outcome = open(...target)
    return outcome
  }
}

/** A view takes a moment to go, in which another tap would close the one below it. */
function onceForEachView<Opening extends unknown[]>(close: (...opening: Opening) => void) {
  let closedAt = -Infinity
  return (...opening: Opening) => {
    const now = performance.now()
    if (now - closedAt < 300) return
    closedAt = now
    close(...opening)
  }
}

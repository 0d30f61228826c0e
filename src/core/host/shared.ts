import { notify } from '../reporting/notify'
import { within } from '../utils/timing'
import type { Host, HostBridge, HostMethod } from './types'

export type ModuleCall = (method: string, ...args: unknown[]) => any

/** Calls a host module's method when the running host offers it. One that fails on the spot is reported. */
export function caller(bridge: HostBridge, moduleName: string): ModuleCall {
  return (method, ...args) => {
    const module = bridge.modules[moduleName]
    const operation: HostMethod | undefined = module?.[method]
    try {
      return operation?.apply(module, args)
    } catch (error) {
      notify(error)
    }
  }
}

const PATIENCE = 5000

/** What the host answers, or nothing where it fails to or takes too long: pages can do without, and must not wait. */
export const answerOf = (answer: unknown): Promise<any> =>
  within(PATIENCE, Promise.resolve(answer)).catch(notify)

/** The operations that both hosts offer under the same names, in a module that they name apart. */
export function sharedOperations(bridge: HostBridge, referrer: ModuleCall, config: ModuleCall) {
  const headers = caller(bridge, 'CommonHeaderModule')
  const eventBus: ModuleCall = (method, ...args) => {
    if (!bridge.modules.EventBusModule) notify(new Error('The host offers no EventBusModule'))
    caller(bridge, 'EventBusModule')(method, ...args)
  }
  return {
    onEvent: bridge.onEvent,
    onLifecycle: bridge.onLifecycle,
    onHardwareBack: bridge.onHardwareBack,
    getCommonHeaders: () => answerOf(headers('getCommonHeaders')),
    getConfig: (key) => answerOf(config('getConfigValue', key)),
    getConfigNow: (key) => config('getConfigValueInSync', key),
    getReferrerName: () => referrer('getFrameworkReferrerName'),
    getReferrerInfo: () => referrer('getFrameworkReferrerInfo'),
    setReferrerName: (name) => referrer('setFrameworkReferrerName', name),
    setReferrerInfo: (info) => referrer('setFrameworkReferrerInfo', info),
    setCurrentScreen: (name) => referrer('setCurrentScreen_Framework', name),
    setPreviousSourceInfo: (info) => referrer('setPreviousPageSourceInfo_Framework', info),
    sendEvent: (name, record) => eventBus('sendEvent', name, record),
    sendSearchEvent: (name, type, record) => eventBus('sendSearchEvent', name, type, record),
  } satisfies Partial<Host>
}

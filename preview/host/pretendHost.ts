import {
  LifecycleState,
  type HostBridge,
  type HostMethod,
  type HostModules,
  type HostPlatform,
} from '@/core/host/types'
import { androidModules } from './androidModules'
import { iosModules } from './iosModules'
import { createMemory, type HostMemory } from './memory'
import type { Emit } from './sharedModules'

export type HostCall = {
  module: string
  method: string
  args: unknown[]
  /** Whether the preview did what it asks for. */
  isShown?: boolean
}

export type PretendHost = {
  bridge: HostBridge
  memory: HostMemory
  /** What the pages called, oldest first. */
  calls: HostCall[]
  /** Lays methods over the offered ones; `undefined` takes one away. */
  offer(modules: HostModules): void
  emit(event: string, payload?: unknown): void
  /** Without an instance id every open host screen goes through the state. */
  lifecycle(state: keyof typeof LifecycleState | LifecycleState, detail?: object, hashCode?: unknown): void
  back(): boolean
}

type Listener<Arguments extends unknown[]> = (...args: Arguments) => unknown

/** Listeners in the order in which they were added. */
function listenerList<Key, Arguments extends unknown[]>() {
  let entries: { key: Key; listener: Listener<Arguments> }[] = []
  return {
    add(key: Key, listener: Listener<Arguments>) {
      const entry = { key, listener }
      entries = [...entries, entry]
      return () => {
        entries = entries.filter((other) => other !== entry)
      }
    },
    matching: (matches: (key: Key) => boolean) => entries.filter(({ key }) => matches(key)),
  }
}

/** A host app made of plain values: what it is asked it answers from its memory, and it writes down each call. */
export function createPretendHost(
  platform: HostPlatform,
  remembered: Partial<HostMemory> = {},
  /** Hears every event, for pages that don't listen through the bridge. */
  passOn?: Emit,
): PretendHost {
  const events = listenerList<string, [body: unknown]>()
  const screens = listenerList<unknown, [state: LifecycleState, detail?: object]>()
  const backPresses = listenerList<null, []>()
  const calls: HostCall[] = []

  function emit(event: string, payload?: unknown) {
    events.matching((name) => name === event).forEach(({ listener }) => listener(payload))
    passOn?.(event, payload)
  }

  const memory = createMemory(remembered)
  const modules: HostModules = {}
  const offer = (offered: HostModules) => {
    for (const [name, methods] of Object.entries(offered)) {
      modules[name] = { ...modules[name], ...recorded(name, methods, calls) }
    }
  }
  offer(platform === 'android' ? androidModules(memory, emit) : iosModules(memory, emit))

  return {
    bridge: {
      platform,
      modules,
      onEvent: (name, listener) => events.add(name, listener),
      onLifecycle: (hashCode, listener) => screens.add(hashCode, listener),
      onHardwareBack: (listener) => backPresses.add(null, listener),
    },
    memory,
    calls,
    offer,
    emit,
    lifecycle(state, detail, hashCode) {
      const value = typeof state === 'number' ? state : LifecycleState[state]
      const isMeant = (screen: unknown) => hashCode === undefined || screen === hashCode
      screens.matching(isMeant).forEach(({ listener }) => listener(value, detail))
    },
    back: () =>
      platform === 'android' &&
      backPresses
        .matching(() => true)
        .reverse()
        .some(({ listener }) => listener()),
  }
}

function recorded(module: string, methods: HostModules[string] = {}, calls: HostCall[]) {
  const record =
    (method: string, answer: HostMethod) =>
    (...args: unknown[]) => {
      calls.push({ module, method, args })
      return answer(...args)
    }
  return Object.fromEntries(
    Object.entries(methods).map(([method, answer]) => [method, answer && record(method, answer)]),
  )
}

import type { HostMethod } from '@/core/host/types'
import { settings } from '@/core/settings'
import { createNearbyGrocer } from '../../../preview/grocer/nearby'
import { follow } from '../../../preview/host/follow'
import { createHostScreens } from '../../../preview/host/hostScreens'
import { customerNow, launchProperties, layOver } from '../../../preview/host/launch'
import type { HostMemory } from '../../../preview/host/memory'
import { createPretendHost } from '../../../preview/host/pretendHost'
import { defaultProps } from '../../../preview/pages'
import type { Engine } from '../engine/engine'
import { copyInto } from '../engine/realm'
import type { Ask } from './network'

/** The preview's host app and grocer, reached as on a phone: through native modules, device events and surfaces. */
export function createHostApp(engine: Engine, known: Partial<HostMemory>) {
  const { platform, js, toJs, clock, faults, deviceEvent } = engine
  const host = createPretendHost(platform, known, deviceEvent)
  const grocer = createNearbyGrocer()
  const open: { rootTag: number; page: unknown }[] = []
  let lastRootTag = 1

  function launch(page: string, props: object) {
    const given = layOver(layOver(defaultProps(page), customerNow(host.memory)), { ...props })
    const { customerKey } = given.data as { customerKey: string }
    host.memory.customerId = customerKey === 'NA' ? '' : customerKey
    return launchProperties(platform, page, given)
  }

  const screens = createHostScreens(host, launch, (properties) => {
    const { hashCode, Page: page } = properties
    // React leaves out the tags that end in 1.
    const rootTag = (lastRootTag += 10)
    const stopTelling = host.bridge.onLifecycle(hashCode, (state, detail) =>
      deviceEvent(settings.host.lifecycleEvent, { hashCode, state, ...detail }),
    )
    open.push({ rootTag, page })
    clock.soon(() =>
      js.RN$AppRegistry.runApplication('App', toJs({ rootTag, initialProps: properties, fabric: true })),
    )
    clock.nextFrame(() => host.lifecycle('onAppear', {}, hashCode))
    return {
      setVisible() {},
      remove() {
        stopTelling()
        open.pop()
        clock.soon(() => js.RN$stopSurface(rootTag))
      },
    }
  })

  host.bridge.onHardwareBack(() => {
    deviceEvent('hardwareBackPress')
    return true
  })

  const acrossTheBridge =
    (method: HostMethod) =>
    (...args: unknown[]) =>
      toJs(method(...copyInto(globalThis, args)))

  /** The Android app itself names the customer in what the pages send. */
  const ask: Ask = (url, asked) => {
    const { customerId, guestId } = host.memory
    const named = platform === 'android' && { customerkey: customerId || guestId }
    return grocer.ask(url, { ...asked, headers: { ...named, ...asked.headers } })
  }

  const { eventEmitterModule } = settings.host
  const emitter = faults.standIn(eventEmitterModule, {}, 'addListener removeListeners')

  return {
    host,
    grocer,
    screens,
    ask,
    follow: () => follow(host, screens),
    front: () => open.at(-1)!,
    /** Looked up at each call, so that a test can `offer` other methods at any time. */
    module(name: string) {
      if (name === eventEmitterModule) return emitter
      const { modules } = host.bridge
      const methodOf = (_: object, key: string) => {
        const method = modules[name]?.[key]
        return method && acrossTheBridge(method)
      }
      return modules[name] && new Proxy({}, { get: methodOf })
    },
  }
}

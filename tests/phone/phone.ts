import { loadYoga } from 'yoga-layout/load'
import type { HostPlatform } from '@/core/host/types'
import type { HostMemory } from '../../preview/host/memory'
import { createEngine, lendProcess } from './engine/engine'
import { installExpo } from './modules/expo'
import { createHostApp } from './modules/hostApp'
import { libraryModules } from './modules/libraries'
import { playNativeViews } from './modules/nativeViews'
import { platformModules } from './modules/platform'
import { createFinger } from './touches/finger'
import { createGestures } from './touches/gestures'
import { describe } from './views/describe'
import { installRenderer } from './views/renderer'
import { shownIn, type View } from './views/view'
import { createViews } from './views/views'
import { reanimatedModule } from './worklets/reanimated'
import { createUiThread } from './worklets/uiThread'

export type Setting = {
  /** What the host app knows, its remote configuration among it. */
  host?: Partial<HostMemory>
  /** Opens the pages that a page asks the host app for, too. */
  follows?: boolean
}

const loadingYoga = loadYoga()

/**
 * A phone without a screen, running a platform's release bundle. It is no device: it knows only the rules that are
 * written in this folder. One at a time can be on in a process.
 */
export async function switchOn(platform: HostPlatform, { host = {}, follows }: Setting = {}) {
  const engine = createEngine(platform)
  const { js, clock, faults, release } = engine
  const views = createViews(await loadingYoga, engine)
  const giveProcessBack = lendProcess(engine)
  const uiThread = createUiThread(engine)
  const gestures = createGestures(engine, views)
  const app = createHostApp(engine, host)
  if (follows) app.follow()

  const modules: Record<string, object> = {
    ...platformModules(engine),
    ...libraryModules(engine),
    NativeDOMCxx: installRenderer(engine, views),
    WorkletsModule: uiThread.module,
    ReanimatedModule: reanimatedModule(engine, views, uiThread),
    RNGestureHandlerModule: gestures.module,
  }
  js.nativeModuleProxy = new Proxy(
    {},
    { get: (_, name: string) => modules[name] ?? app.module(name) ?? null },
  )
  installExpo(engine, app.ask)
  const { playedAnimations } = playNativeViews(engine, views)

  clock.soon(() => release.script.runInContext(js))
  await clock.wait(100)

  const front = () => views.rootFor(app.front().rootTag)

  return {
    platform,
    release,
    host: app.host,
    screens: app.screens,
    grocer: app.grocer,
    finger: createFinger(engine, views, gestures, front),
    faults,
    playedAnimations,
    wait: clock.wait,
    /** An event of the platform or of a library, such as "appStateDidChange". */
    deviceEvent: engine.deviceEvent,
    emit: views.emit,
    /** The name of the page in front, and all its views. */
    page: () => app.front().page,
    views: () => shownIn(front()),
    describe: (view: View) => describe(view, release),
    switchOff() {
      giveProcessBack()
      views.free()
    },
  }
}

export type Phone = Awaited<ReturnType<typeof switchOn>>

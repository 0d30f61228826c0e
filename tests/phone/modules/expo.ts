import type { Engine } from '../engine/engine'
import { type Ask, fetchModule } from './network'
import { Emitter, SharedObject } from './sharedObject'

const VIDEO_SECONDS = 4
const TICK = 0.25

/** Every video lasts four seconds. */
function videoPlayerClass({ clock, toJs }: Engine) {
  return class VideoPlayer extends SharedObject {
    currentTime = 0
    duration = VIDEO_SECONDS
    #ticking?: number

    play() {
      this.pause()
      this.#ticking = clock.every(TICK * 1000, () => {
        if (this.isReleased) return clock.cancel(this.#ticking)
        this.currentTime = Math.min(this.currentTime + TICK, this.duration)
        this.emit('timeUpdate', toJs({ currentTime: this.currentTime }))
        if (this.currentTime < this.duration) return
        clock.cancel(this.#ticking)
        this.emit('playToEnd')
      })
    }

    pause() {
      this.#assertAlive()
      clock.cancel(this.#ticking)
    }

    seekBy(seconds: number) {
      this.#assertAlive()
      this.currentTime += seconds
    }

    replace() {}

    #assertAlive() {
      if (this.isReleased) throw new Error('A video player was used after its release.')
    }
  }
}

const viewProps = ['source', 'colors', 'player']
const viewEvents = ['Load', 'Error', 'Display', 'FirstFrameRender']

/** Expo's modules have a registry of their own. */
export function installExpo(engine: Engine, ask: Ask) {
  const module = (members: object = {}) => Object.assign(new Emitter(), { ViewPrototypes: {} }, members)
  engine.js.expo = {
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({
      validAttributes: Object.fromEntries(viewProps.map((name) => [name, true])),
      directEventTypes: Object.fromEntries(
        viewEvents.map((name) => [`top${name}`, { registrationName: `on${name}` }]),
      ),
    }),
    modules: {
      ExpoAsset: module(),
      ExpoFetchModule: fetchModule(engine, ask),
      ExpoImage: module({ Image: SharedObject }),
      ExpoLinearGradient: module(),
      ExponentConstants: { manifest: '{}' },
      ExpoUpdates: module({
        isEnabled: true,
        isEmbeddedLaunch: true,
        initialContext: {},
        checkForUpdateAsync: async () => ({ isAvailable: false }),
      }),
      ExpoVideo: module({ VideoPlayer: videoPlayerClass(engine), VideoThumbnail: SharedObject }),
    },
  }
}

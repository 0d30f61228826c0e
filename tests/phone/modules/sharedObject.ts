type Listener = (...args: unknown[]) => void

/** What Expo's native modules and objects are made of. */
export class Emitter {
  #listeners: [event: string, listener: Listener][] = []

  addListener(event: string, listener: Listener) {
    this.#listeners.push([event, listener])
    return { remove: () => this.removeListener(event, listener) }
  }

  removeListener(event: string, listener: Listener) {
    this.#listeners = this.#listeners.filter(([name, other]) => name !== event || other !== listener)
  }

  emit(event: string, ...args: unknown[]) {
    for (const [name, listener] of [...this.#listeners]) if (name === event) listener(...args)
  }
}

export class SharedObject extends Emitter {
  __expo_shared_object_id__ = 1
  isReleased = false

  release() {
    this.isReleased = true
  }
}

import type { ReactElement } from 'react'
import { createSignal } from '@/core/utils/createSignal'

export enum ToastType {
  androidToast,
  default,
}

export type ToastParams = {
  type?: ToastType
  state?: 'error' | 'success' | 'warning'
  /** Points above the bottom inset where a pill rests while no keyboard is shown. */
  startPosition?: number
  duration?: number
}

export type ToastMessage = string | ReactElement

export type QueuedToast = { message: ToastMessage; params: ToastParams }

type Host = object

let queue: QueuedToast[] = []
let hosts: Host[] = []
const { subscribe, emit } = createSignal()

export class ToastService {
  /**
   * Shows a message after those raised before it. With no message, or no page to show it on, nothing happens, and words
   * that show or wait already are not said again.
   */
  static showToast(message: ToastMessage | null | undefined, params: ToastParams = {}) {
    if (!message || hosts.length === 0) return
    if (queue.some((queued) => queued.message === message)) return
    queue = [...queue, { message, params }]
    emit()
  }
}

/** One queue for all mounted hosts: the newest shows it, and one that goes leaves it to the host before. */
export const toastQueue = {
  mount(host: Host) {
    hosts = [...hosts, host]
    emit()
    return () => {
      hosts = hosts.filter((mounted) => mounted !== host)
      if (hosts.length === 0) queue = []
      emit()
    }
  },
  /** Hands the queue to the hosts of a page that the customer has come back to. */
  bringToFront(host: Host) {
    if (hosts.includes(host)) hosts = [...hosts.filter((mounted) => mounted !== host), host]
    emit()
  },
  subscribe,
  headFor: (host: Host) => (hosts.at(-1) === host ? queue[0] : undefined),
  remove(toast: QueuedToast) {
    queue = queue.filter((queued) => queued !== toast)
    emit()
  },
}

import { createSignal } from '@/core/utils/createSignal'

export type Notice = { look: 'outOfStock' | 'alert'; text: string }
type State = {
  notice?: Notice
  /** The customer can't see the offers, so that the way to them is worth a place. */
  isCouponNudgeWanted: boolean
}

const DURATION = 3000

/** The short messages that rise above the order button, one at a time. */
export function createNotices() {
  let state: State = { isCouponNudgeWanted: false }
  let timer: ReturnType<typeof setTimeout> | undefined
  const { subscribe, emit } = createSignal()
  const set = (change: Partial<State>) => {
    state = { ...state, ...change }
    emit()
  }

  const show = (notice: Notice) => {
    clearTimeout(timer)
    timer = setTimeout(() => set({ notice: undefined }), DURATION)
    set({ notice })
  }

  return {
    tellOutOfStock: () => show({ look: 'outOfStock', text: 'Currently, this is all we have in stock' }),
    alert(text?: string) {
      if (text) show({ look: 'alert', text })
    },
    toggleCouponNudge: (isCouponNudgeWanted: boolean) => set({ isCouponNudgeWanted }),
    subscribe,
    getState: () => state,
  }
}

export type Notices = ReturnType<typeof createNotices>

import type { Engine } from '../engine/engine'
import { isMounted, type View } from '../views/view'
import type { Views } from '../views/views'

export const ANIMATION_LENGTH = 3000

/** Every animation lasts three seconds, and goes on after a pause from its start. */
export function createLottie({ platform, clock }: Engine, views: Views) {
  const endings = new Map<View, number>()
  const played: View[] = []

  function pause(view: View) {
    clock.cancel(endings.get(view))
    endings.delete(view)
  }

  function play(view: View) {
    if (endings.has(view) || view.props.loop) return
    const end = () => {
      endings.delete(view)
      if (!isMounted(view)) return
      played.push(view)
      views.emit(view, 'AnimationFinish', { isCancelled: false })
    }
    endings.set(view, clock.after(ANIMATION_LENGTH, end))
  }

  /** Android cancels its animator even at rest, and every cancel there is followed by an end. */
  function reset(view: View) {
    if (platform === 'android' || endings.has(view))
      views.emit(view, 'AnimationFinish', { isCancelled: true })
    if (platform === 'android')
      clock.nextFrame(() => views.emit(view, 'AnimationFinish', { isCancelled: false }))
    pause(view)
  }

  return {
    /** A view for each time that it has played to its end. */
    played,
    commands: { play, resume: play, pause, reset },
  }
}

import { wait } from '@/core/utils/timing'

let ended: Promise<unknown> = Promise.resolve()

/** The customer watches something move for that long. */
export const noteMotion = (duration: number) => void (ended = wait(duration))

/** For what may be drawn after it, and would make it stutter. */
export const watchedMotionEnded = () => ended

import { wait } from '@/core/utils/timing'

/** A count that changes slides out of sight, jumps to the other side and slides back in. */
export const SLIDE = 200
export const JUMP = 5
export const ROLL = SLIDE + JUMP + SLIDE

/** An animation starts a few frames after the view that brings it. */
const DELAY = 50

let ended: Promise<unknown> = Promise.resolve()

export const noteRoll = () => void (ended = wait(ROLL + DELAY))

/** For what may be drawn after the count that the customer is waiting for. */
export const rollEnded = () => ended

import type { Random } from './brush'

/** What lies on the table, around the middle of the picture; `defs` are its colours. */
type Food = { defs: string; body: string }
export type Draw = (random: Random) => Food

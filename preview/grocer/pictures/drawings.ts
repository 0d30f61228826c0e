/*
 * Gathers the food drawings in one table, from which the banners pick by a shelf's `drawing`.
 */
import { crab, fillet, prawns, salmon, shells, squid, steaks, wholeFish } from './fish'
import { brownEggs, eggs, jar, spices } from './larder'
import { bacon, chops, chunks, marinated, mince, offal, redChunks, redMince } from './meat'
import { breast, drumsticks, wholeBird, wings } from './poultry'
import { curry, nuggets, patties, rice, sausages, skewers, slices } from './prepared'

export const drawings = {
  bacon,
  breast,
  brownEggs,
  chops,
  chunks,
  crab,
  curry,
  drumsticks,
  eggs,
  fillet,
  jar,
  marinated,
  mince,
  nuggets,
  offal,
  patties,
  prawns,
  redChunks,
  redMince,
  rice,
  salmon,
  sausages,
  shells,
  skewers,
  slices,
  spices,
  squid,
  steaks,
  wholeBird,
  wholeFish,
  wings,
}

/**
 * Taken from the table's keys, so a shelf can only name a drawing that exists, and a new entry is
 * allowed at once.
 */
export type Drawing = keyof typeof drawings

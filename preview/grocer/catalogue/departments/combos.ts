/*
 * Lists boxed meals on two shelves, priced by weight like single cuts and without a piece range.
 */
import type { Department } from '../types'

/**
 * Wording decides the drawing: 'Biryani Feast Box' is drawn as rice, but 'Pomfret and Prawn
 * Platter' keeps the prawns of its shelf, because the pomfret pattern refuses a following "and".
 */
export const combos: Department = {
  name: 'Family Packs',
  text: 'More on the table, less to pay',
  display: 'DEFAULT',
  tint: '#F3ECF6',
  banner: ['Feed everyone,', 'pay less'],
  shelves: [
    {
      name: 'Weekend Packs',
      drawing: 'chunks',
      text: 'A full meal for the family in one box',
      rupeesPerKilo: 380,
      packs: [1500, 2500],
      inner: {
        Curry: ['Chicken Curry Feast Box', 'Chicken and Egg Curry Box', 'Biryani Feast Box'],
        Grill: ['Barbecue Box for Four', 'Tandoori Night Box', 'Wings and Drumsticks Box'],
      },
    },
    {
      name: 'Coastal Packs',
      drawing: 'prawns',
      text: 'The best of the morning catch, chosen for you',
      rupeesPerKilo: 760,
      packs: [1000, 1500],
      inner: {
        Everyday: ['Fish and Prawn Curry Box', 'Mackerel and Sardine Box', 'Coastal Fry Box'],
        Festive: ['Pomfret and Prawn Platter', 'Crab Feast Box', 'Seafood Grill Platter'],
      },
    },
  ],
}

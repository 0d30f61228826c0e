/*
 * Sets out goat and lamb on four shelves, with rates per kilo that products.ts scales to each
 * pack.
 */
import type { Department } from '../types'

/**
 * At 960 a kilo the goat curry cuts start from 480 for 500 g, 912 for the 1000 g Family Pack
 * (factor 0.95) and 252 for the 250 g Trial Pack (factor 1.05), before spread and discount. Liver,
 * brain and kidney are drawn as offal by their names, whereas 'Goat Paya, Cleaned' matches no
 * pattern and keeps the mince of its shelf. That shelf has no pieces, which the product page gives
 * as 0 and 0.
 */
export const mutton: Department = {
  name: 'Mutton',
  text: 'Young goat and lamb, hung for tenderness',
  display: 'DEFAULT',
  tint: '#FBE9E7',
  banner: ['Slow fires', 'love this'],
  shelves: [
    {
      name: 'Goat Curry Cuts',
      drawing: 'redChunks',
      text: 'A fair mix of leg, shoulder and rib',
      rupeesPerKilo: 960,
      packs: [500, 1000],
      pieces: '14-18',
      inner: {
        'Bone-In': ['Goat Curry Cut', 'Goat Biryani Cut', 'Goat Shoulder Curry Cut', 'Goat Leg Curry Cut'],
        Boneless: ['Goat Boneless Cubes', 'Goat Boneless Leg Strips', 'Goat Pasanda Slices'],
      },
    },
    {
      name: 'Lamb',
      drawing: 'redChunks',
      text: 'Mild pasture-fed lamb with a fine marbling',
      rupeesPerKilo: 1080,
      packs: [450, 900],
      pieces: '12-15',
      inner: {
        'Everyday Lamb': ['Lamb Curry Cut', 'Lamb Boneless Cubes', 'Lamb Stew Cut'],
        'Roasting Joints': ['Lamb Leg, Bone-In', 'Lamb Shoulder, Rolled', 'Lamb Shanks'],
      },
    },
    {
      name: 'Chops & Ribs',
      drawing: 'chops',
      text: 'Cut across the bone, with just enough fat to char',
      rupeesPerKilo: 1180,
      packs: [400, 800],
      pieces: '6-8',
      inner: {
        Chops: ['Goat Chops', 'Lamb Loin Chops', 'Lamb Cutlets, Frenched'],
        Ribs: ['Goat Ribs', 'Lamb Rack', 'Lamb Spare Ribs'],
      },
    },
    {
      name: 'Mince & Offal',
      drawing: 'redMince',
      text: 'Ground twice for kebabs that hold together',
      rupeesPerKilo: 1020,
      packs: [450, 900],
      inner: {
        Mince: ['Goat Mince', 'Lean Lamb Mince', 'Goat Keema, Coarse'],
        Offal: ['Goat Liver', 'Goat Brain', 'Goat Paya, Cleaned', 'Goat Kidney'],
      },
    },
  ],
}

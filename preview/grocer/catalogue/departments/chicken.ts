/*
 * Describes the poultry department as plain data: how it is presented, and six shelves that each
 * give a rate per kilo, two pack weights and lists of product names. The code in products.ts makes
 * up to three products of each name: the first weight is the usual pack, the second the Family
 * Pack, and half the first the Trial Pack. Names are more than labels, since patterns there and in
 * facets.ts read them to choose drawings, filters and the packs to leave out.
 */
import type { Department } from '../types'

/**
 * The order within an inner list matters, because the position becomes part of the product id.
 * 'Chicken Biryani Cut' stands third under Skinless, so its family ends in 3 and its usual pack in
 * 30; a name put in front of it would move both. Curry Cuts at 340 a kilo start from 170 for 500
 * g, before the spread and the discount that products.ts adds. 'Whole Chicken Skinless' gets no
 * Trial Pack, as names with "Whole " ahead of "Trial" are filtered out.
 */
export const chicken: Department = {
  name: 'Chicken',
  text: 'Farm-raised, cut the morning it leaves',
  display: 'DEFAULT',
  tint: '#FDEFE6',
  banner: ['Sunday curry,', 'sorted'],
  shelves: [
    {
      name: 'Curry Cuts',
      drawing: 'chunks',
      text: 'Bone-in pieces that hold their juice in a slow gravy',
      rupeesPerKilo: 340,
      packs: [500, 900],
      pieces: '12-16',
      inner: {
        Skinless: [
          'Chicken Curry Cut (Small Pieces)',
          'Chicken Curry Cut (Large Pieces)',
          'Chicken Biryani Cut',
          'Chicken Soup Bones',
        ],
        'With Skin': [
          'Chicken Curry Cut With Skin',
          'Spring Chicken Curry Cut',
          'Chicken Stew Cut With Skin',
        ],
        Country: ['Country Chicken Curry Cut', 'Country Hen Soup Cut', 'Giriraja Chicken Curry Cut'],
      },
    },
    {
      name: 'Boneless & Breast',
      drawing: 'breast',
      text: 'Trimmed by hand, no bone and no gristle',
      rupeesPerKilo: 520,
      packs: [450, 900],
      pieces: '2-4',
      inner: {
        Breast: [
          'Chicken Breast Boneless',
          'Chicken Breast Fillet, Thin Sliced',
          'Chicken Supreme With Wing Bone',
          'Chicken Tenderloins',
        ],
        'Thigh & Cubes': [
          'Chicken Thigh Boneless',
          'Chicken Boneless Cubes',
          'Chicken Stir-Fry Strips',
          'Chicken Tikka Cubes',
        ],
      },
    },
    {
      name: 'Drumsticks & Legs',
      drawing: 'drumsticks',
      text: 'Plump legs for the oven, the grill or the pan',
      rupeesPerKilo: 390,
      packs: [450, 900],
      pieces: '4-6',
      inner: {
        Drumsticks: ['Chicken Drumsticks', 'Chicken Drumsticks With Skin', 'Chicken Lollipop'],
        Legs: ['Whole Chicken Legs', 'Tandoori Leg, Slit Cut', 'Chicken Thigh Bone-In'],
      },
    },
    {
      name: 'Wings',
      drawing: 'wings',
      text: 'Cleaned and jointed, ready for a glaze',
      rupeesPerKilo: 300,
      packs: [500, 1000],
      pieces: '8-12',
      inner: {
        'With Skin': ['Chicken Wings With Skin', 'Chicken Wingettes', 'Party Wings, Jointed'],
        Skinless: ['Chicken Wings Skinless', 'Chicken Wing Drumettes', 'Chicken Winglets'],
      },
    },
    {
      name: 'Mince & Offal',
      drawing: 'mince',
      text: 'Minced fresh from lean leg and breast',
      rupeesPerKilo: 430,
      packs: [450, 900],
      inner: {
        Mince: ['Chicken Mince', 'Lean Chicken Breast Mince', 'Coarse Chicken Keema'],
        Offal: ['Chicken Liver', 'Chicken Gizzard, Cleaned', 'Chicken Liver and Heart'],
      },
    },
    {
      name: 'Whole Bird',
      drawing: 'wholeBird',
      text: 'Cleaned inside and out, for the weekend roast',
      rupeesPerKilo: 310,
      packs: [1000, 1400],
      pieces: '1',
      inner: {
        Broiler: ['Whole Chicken Skinless', 'Whole Chicken With Skin', 'Spatchcock Chicken'],
        'Special Birds': ['Whole Country Chicken', 'Quail, Dressed', 'Duck, Dressed', 'Turkey Curry Cut'],
      },
    },
  ],
}

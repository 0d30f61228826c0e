/*
 * Describes sausages, sliced meats and pork as three shelves of light packs, which products.ts
 * expands into products.
 */
import type { Department } from '../types'

/**
 * Half of the first pack weight becomes the Trial Pack, and anything under 100 g is dropped.
 * Sausages give 125 g and bacon exactly 100 g, so both stay, while Slices would give 75 g and keep
 * two sizes. 'Pork Spare Ribs' and 'Pork Chops' match a name pattern and trade the bacon drawing
 * for the chops one.
 */
export const coldCuts: Department = {
  name: 'Cold Cuts & Sausages',
  text: 'Slow-smoked over real wood, sliced thin',
  display: 'DEFAULT',
  tint: '#F8E8E6',
  banner: ['Breakfast,', 'but smoky'],
  shelves: [
    {
      name: 'Sausages',
      drawing: 'sausages',
      text: 'Coarse filling in a natural casing',
      rupeesPerKilo: 640,
      packs: [250, 500],
      pieces: '6-8',
      inner: {
        Chicken: ['Chicken Breakfast Sausage', 'Chicken Garlic Sausage', 'Chicken Cheese Frankfurter'],
        'Lamb & Pork': ['Lamb Merguez', 'Pork Bratwurst', 'Smoked Pork Sausage', 'Pork Chipolata'],
      },
    },
    {
      name: 'Slices',
      drawing: 'slices',
      text: 'Ready for the sandwich, straight from the pack',
      rupeesPerKilo: 880,
      packs: [150, 300],
      pieces: '10-12',
      inner: {
        Salami: ['Classic Chicken Salami', 'Pepper Chicken Salami', 'Paprika Pork Salami'],
        'Ham & Roast': ['Smoked Chicken Ham', 'Honey Roast Pork Ham', 'Herb Roast Chicken Slices'],
      },
    },
    {
      name: 'Bacon & Pork',
      drawing: 'bacon',
      text: 'Dry-cured for a week, then smoked',
      rupeesPerKilo: 920,
      packs: [200, 400],
      pieces: '8-10',
      inner: {
        Bacon: ['Streaky Pork Bacon', 'Back Bacon, Thick Cut', 'Chicken Rashers'],
        'Fresh Pork': ['Pork Belly, Skin On', 'Pork Curry Cut', 'Pork Spare Ribs', 'Pork Chops'],
      },
    },
  ],
}

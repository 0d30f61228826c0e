/*
 * Lists eggs on two shelves, priced by weight, with the count kept as text.
 */
import type { Department } from '../types'

/**
 * The product page reads a lone count such as '6' as a minimum of 6 and a maximum of 0, while
 * '6-12' fills both. Names with "Brown", "Speckled" or "Country Hen Eggs" switch to the brown
 * drawing.
 */
export const eggs: Department = {
  name: 'Eggs',
  text: 'Collected daily and checked against the light',
  display: 'DEFAULT',
  tint: '#FFF6DD',
  banner: ['Good mornings', 'by the dozen'],
  shelves: [
    {
      name: 'Hen Eggs',
      drawing: 'eggs',
      text: 'Deep orange yolks from hens on a herbal feed',
      rupeesPerKilo: 260,
      packs: [330, 660],
      pieces: '6',
      inner: {
        Everyday: ['Classic White Eggs', 'Brown Eggs', 'Large Farm Eggs'],
        'Free-Range': ['Free-Range Brown Eggs', 'Country Hen Eggs', 'High-Protein Eggs'],
      },
    },
    {
      name: 'Other Eggs',
      drawing: 'eggs',
      text: 'Small in number, rich in taste',
      rupeesPerKilo: 480,
      packs: [240, 480],
      pieces: '6-12',
      inner: {
        'Duck & Quail': ['Duck Eggs', 'Quail Eggs', 'Speckled Quail Eggs'],
        'Ready to Eat': ['Boiled Eggs, Peeled', 'Masala Boiled Eggs', 'Liquid Egg Whites'],
      },
    },
  ],
}

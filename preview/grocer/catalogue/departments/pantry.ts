/*
 * Holds spreads, pickles and masalas on three shelves, with some of the lightest packs in the
 * catalogue.
 */
import type { Department } from '../types'

/**
 * The drawing 'jar' means more than looks: productDetails.ts adds the first such product to its
 * recommendations and sends no picture for it. The 100 g floor in products.ts shapes the sizes:
 * pickles keep a 100 g Trial Pack, spreads lose theirs at 75 g, and masalas, listed at 50 and 100
 * g, remain as the Family Pack.
 */
export const pantry: Department = {
  name: 'Spreads & Masalas',
  text: 'The jar that finishes the dish',
  display: 'DEFAULT',
  tint: '#EEF3E2',
  banner: ['The jar that', 'finishes the dish'],
  shelves: [
    {
      name: 'Spreads & Dips',
      drawing: 'jar',
      text: 'Whipped in small batches with no preservatives',
      rupeesPerKilo: 950,
      packs: [150, 300],
      inner: {
        'Chicken Spreads': ['Smoky Chicken Spread', 'Chicken Tikka Spread', 'Garlic Chicken Spread'],
        Dips: ['Mint Yoghurt Dip', 'Toasted Garlic Mayo', 'Peri Peri Dip'],
      },
    },
    {
      name: 'Pickles',
      drawing: 'jar',
      text: 'Matured in cold-pressed sesame oil',
      rupeesPerKilo: 1200,
      packs: [200, 400],
      inner: {
        Meat: ['Chicken Pickle', 'Mutton Pickle', 'Gongura Chicken Pickle'],
        Seafood: ['Prawn Pickle', 'Fish Pickle', 'Dried Shrimp Chutney'],
      },
    },
    {
      name: 'Masalas & Marinades',
      drawing: 'spices',
      text: 'Roasted whole and ground the same week',
      rupeesPerKilo: 1400,
      packs: [50, 100],
      inner: {
        Masalas: ['Chicken Curry Masala', 'Fish Fry Masala', 'Mutton Masala', 'Biryani Masala'],
        'Liquid Marinades': ['Tandoori Marinade', 'Lemon Herb Marinade', 'Kasundi Marinade'],
      },
    },
  ],
}

/*
 * Holds marinated, shaped and fully cooked dishes on five shelves. Its display value is 'RTC',
 * where most departments have 'DEFAULT'. Several shelves mix chicken, fish and mutton, so the
 * inner lists carry that division and the names carry the differences in looks.
 */
import type { Department } from '../types'

/**
 * Name patterns override the shelf drawing for several dishes: 'Chilli Garlic Prawns' becomes
 * prawns, 'Lamb Chops in Mint Marinade' chops, 'Peri Peri Crispy Wings' wings, and the three
 * biryanis rice. The last two patterns look at the end of the name, so words added after "Wings"
 * or "Biryani" can change the picture. Half packs here weigh from 125 to 200 g, so each dish keeps
 * all three sizes. A 250 g kebab pack at 820 a kilo starts from 205.
 */
export const readyToCook: Department = {
  name: 'Ready to Cook',
  text: 'Marinated overnight, on the table in fifteen minutes',
  display: 'RTC',
  tint: '#FFF1DC',
  banner: ['Fifteen minutes', 'to dinner'],
  shelves: [
    {
      name: 'Marinades',
      drawing: 'marinated',
      text: 'Rested for twelve hours in whole ground spices',
      rupeesPerKilo: 700,
      packs: [300, 600],
      pieces: '8-10',
      inner: {
        Chicken: [
          'Malabar Chicken, Marinated',
          'Tandoori Chicken Tikka',
          'Lemon Pepper Chicken Cubes',
          'Afghani Chicken Tikka',
        ],
        Seafood: ['Amritsari Fish Tikka', 'Chilli Garlic Prawns', 'Coastal Fish Fry Slices'],
        Mutton: ['Andhra Mutton Fry Cut', 'Lamb Chops in Mint Marinade', 'Peppered Goat Cubes'],
      },
    },
    {
      name: 'Kebabs',
      drawing: 'skewers',
      text: 'Shaped by hand and part-cooked over charcoal',
      rupeesPerKilo: 820,
      packs: [250, 500],
      pieces: '6',
      inner: {
        'Seekh Kebabs': ['Chicken Seekh Kebab', 'Mutton Seekh Kebab', 'Green Herb Seekh Kebab'],
        'Galouti & Shami': ['Lamb Galouti Kebab', 'Chicken Shami Kebab', 'Mutton Shami Kebab'],
      },
    },
    {
      name: 'Crispy Snacks',
      drawing: 'nuggets',
      text: 'A light crumb that stays crisp',
      rupeesPerKilo: 640,
      packs: [250, 500],
      pieces: '10-12',
      inner: {
        'Nuggets & Popcorn': [
          'Chicken Nuggets',
          'Chicken Popcorn',
          'Cheese-Filled Chicken Bites',
          'Fish Popcorn',
        ],
        'Fingers & Wings': ['Fish Fingers', 'Crumbed Chicken Strips', 'Peri Peri Crispy Wings'],
      },
    },
    {
      name: 'Burger Patties',
      drawing: 'patties',
      text: 'Thick, coarse-ground and lightly seasoned',
      rupeesPerKilo: 680,
      packs: [300, 600],
      pieces: '4',
      inner: {
        Chicken: ['Chicken Burger Patty', 'Crispy Chicken Patty', 'Smoked Chicken Patty'],
        'Lamb & Fish': ['Lamb Burger Patty', 'Fish Burger Patty', 'Lamb and Mint Patty'],
      },
    },
    {
      name: 'Curries & Biryani',
      drawing: 'curry',
      text: 'Chef-cooked gravies: warm, stir and serve',
      rupeesPerKilo: 620,
      packs: [400, 800],
      inner: {
        Curries: ['Butter Chicken', 'Goan Fish Curry', 'Rogan Josh', 'Chettinad Chicken Curry'],
        Biryani: ['Hyderabadi Chicken Biryani', 'Lucknowi Mutton Biryani', 'Coastal Prawn Biryani'],
      },
    },
  ],
}

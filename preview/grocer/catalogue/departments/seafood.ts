/*
 * Describes river fish, sea fish, fillets, prawns and shellfish on five shelves. Its display
 * value, 'RM', is found in no other department here. Its inner names also serve as keys elsewhere:
 * rawMaterials.ts looks up other names for Rohu, Katla and Crab by exactly these words, so
 * renaming one here without changing it there loses its aliases.
 */
import type { Department } from '../types'

/**
 * Many names leave the drawing of their shelf. 'Seer Fish Steaks, Medium' is drawn as steaks among
 * whole fish, 'Tilapia Whole, Cleaned' as a whole fish among steaks, salmon and tuna get their own
 * fillet, and mussels and clams become shells instead of crab. The pattern for whole fish wants a
 * comma straight after "Whole", so 'Whole Squid, Cleaned' does not meet it and is drawn as squid.
 * That name also has no Trial Pack, because "Whole " comes before "Trial".
 */
export const seafood: Department = {
  name: 'Fish & Seafood',
  text: 'Landed at dawn, never frozen on the way',
  display: 'RM',
  tint: '#E6F1F5',
  banner: ['Landed at dawn,', 'home by noon'],
  shelves: [
    {
      name: 'Freshwater Fish',
      drawing: 'steaks',
      text: 'Sweet river fish, scaled and cut to order',
      rupeesPerKilo: 480,
      packs: [480, 960],
      pieces: '4-6',
      inner: {
        Rohu: ['Rohu Bengali Cut', 'Rohu Curry Cut, No Head', 'Rohu Steaks', 'Rohu Head, Split'],
        Katla: ['Katla Bengali Cut', 'Katla Steaks, Thick', 'Katla Belly Pieces'],
        'Other River Fish': [
          'Pangas Steaks',
          'Hilsa Bengali Cut',
          'Singhi, Cleaned',
          'Tilapia Whole, Cleaned',
        ],
      },
    },
    {
      name: 'Sea Fish',
      drawing: 'wholeFish',
      text: 'Day-boat catch, gutted and rinsed in cold brine',
      rupeesPerKilo: 760,
      packs: [500, 1000],
      pieces: '2-4',
      inner: {
        'Seer & Pomfret': [
          'Seer Fish Steaks, Medium',
          'Silver Pomfret Whole, Cleaned',
          'Black Pomfret Slit',
          'Seer Fish Curry Cut',
        ],
        'Mackerel & Sardine': ['Indian Mackerel, Cleaned', 'Oil Sardines, Cleaned', 'Anchovies, Headless'],
        'Snapper & Bass': ['Red Snapper Whole', 'Asian Sea Bass Curry Cut', 'Emperor Fish Steaks'],
      },
    },
    {
      name: 'Fillets',
      drawing: 'fillet',
      text: 'Skinned, pin-boned and ready for the pan',
      rupeesPerKilo: 1150,
      packs: [250, 500],
      pieces: '2',
      inner: {
        'White Fish': ['Basa Fillet', 'Sea Bass Fillet, Skin On', 'Seer Fish Fillet', 'Snapper Fillet'],
        'Salmon & Tuna': ['Atlantic Salmon Fillet', 'Indian Salmon Fillet', 'Yellowfin Tuna Loin'],
      },
    },
    {
      name: 'Prawns',
      drawing: 'prawns',
      text: 'Firm and sweet, cleaned one by one',
      rupeesPerKilo: 980,
      packs: [250, 500],
      pieces: '18-24',
      inner: {
        'Peeled & Deveined': [
          'Medium Prawns, Peeled',
          'Large Prawns, Peeled, Tail On',
          'Baby Prawns, Peeled',
          'Jumbo Tiger Prawns, Butterflied',
        ],
        'With Shell': ['White Prawns With Head', 'Tiger Prawns With Shell', 'Freshwater Scampi'],
      },
    },
    {
      name: 'Crab, Squid & Shells',
      drawing: 'crab',
      text: 'For the ones who like to use their hands',
      rupeesPerKilo: 720,
      packs: [500, 1000],
      pieces: '2-3',
      inner: {
        Crab: ['Blue Swimmer Crab, Cleaned', 'Mud Crab, Cut', 'Crab Claws'],
        'Squid & Shells': ['Squid Rings', 'Whole Squid, Cleaned', 'Green Mussels', 'Clams, Purged'],
      },
    },
  ],
}

/** Customers who come with something in their cart already: product and quantity. */
export const startingCarts: Record<string, [string, number][] | undefined> = {
  // Two deliveries, one product in both of them, a combo, and what has sold out since it was put in.
  'customer-full': [
    ['101110', 2],
    ['101130', 1],
    ['602220', 1],
    ['101210', 8],
    ['101140', 1],
    ['101330', 1],
    ['103230', 1],
  ],
  // A deal that the cart has to earn first, a membership, and a gift that waits for a larger order.
  'customer-treats': [
    ['101110', 1],
    ['8201130', 1],
    ['900001', 1],
  ],
  // The shop itself has added the membership.
  'customer-welcome': [
    ['101110', 2],
    ['900001', 1],
  ],
  'customer-small': [['101110', 2]],
  'customer-sold-out': [['101330', 2]],
}

/** Gifts that customers have chosen before they come. */
export const chosenGifts: Record<string, string | undefined> = { 'customer-treats': '602220' }

/** Products after whose add the shop suggests something to go with them. The host's layout must name the same ones. */
export const productsWithAddOns = [
  '101110',
  '101120',
  '101130',
  '102110',
  '102250',
  '103110',
  '201110',
  '204110',
  '301110',
]

/** How the host's remote configuration lays the suggestions out, by their kind. */
export const addOnLayout = {
  data: Object.fromEntries(
    productsWithAddOns.map((id) => [
      id,
      {
        associations: [
          { assocId: 1, layout: 'List(L1)', associationTitle: 'The right masala for it' },
          { assocId: 2, layout: 'Carousel-Small(L3)', associationTitle: 'Eggs go with everything' },
        ],
      },
    ]),
  ),
}

/**
 * Supplies the promotional cards and widgets that `launch.ts` spreads into two experiments.
 * Pictures and links are both derived from a category's number, and the links are query texts that
 * `ownPages` reads back to open a listing.
 */
const signpost = (categoryId: number) => `/grocer/-/pictures/signpost/${categoryId}.svg`
/**
 * `URLSearchParams` does the escaping, without which the & in "Crab, Squid & Shells" would end the
 * title early.
 */
const categoryLink = (categoryId: number, title: string) =>
  new URLSearchParams({ type: 'category', category_id: String(categoryId), screenTitle: title }).toString()

const widget = (widgetPosition: number, categoryId: number, title: string) => ({
  widgetPosition,
  isWidgetEnabled: true,
  deepLink: categoryLink(categoryId, title),
  media: { mediaType: 'image', mediaUrl: signpost(categoryId) },
})

/**
 * A card's place in this list becomes its `id`, so reordering renumbers them.
 */
const cards = [
  { categoryId: 204, name: 'Prawns' },
  { categoryId: 203, name: 'Fillets' },
  { categoryId: 401, name: 'Marinades' },
  { categoryId: 402, name: 'Kebabs' },
  { categoryId: 205, name: 'Crab, Squid & Shells' },
]

/** What an experiment puts among the products of the listings by the cut. */
export const merchandising = {
  isDynamicPricingEnabled: true,
  isBCBPV2Enabled: true,
  BCBPABConfigV2: {
    20: [widget(3, 204, 'Prawns'), widget(9, 203, 'Fillets')],
    40: [widget(2, 402, 'Kebabs')],
  },
  GroupCardABConfig: {
    position: 6,
    widgetEnabled: true,
    title: 'Made for the weekend',
    subTitle: 'Ready in the time it takes to set the table',
    cards: cards.map(({ categoryId, name }, id) => ({
      id,
      name,
      mediaType: 'image',
      mediaUrl: signpost(categoryId),
      deepLinkUrl: categoryLink(categoryId, name),
    })),
    background: { gradientColors: ['#FDF3F6', '#FFFFFF'], backgroundImageUrl: '' },
  },
}

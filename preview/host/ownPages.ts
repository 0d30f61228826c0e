/**
 * Translates what pages ask of the host into a page of ours and its properties. Names of Android
 * activities and types of links share one table, and each entry picks the fields that its caller
 * uses. `follow` calls these functions and opens the result; an undefined one means that nothing
 * is opened.
 */
type Asked = Record<string, any>
type Opening = { page: string; props?: Asked }

const productPage = (productId: unknown): Opening => ({ page: 'Productpage', props: { productId } })
const tracking = (orderParentId: unknown, orderShipmentId: unknown): Opening => ({
  page: 'OrderTracking',
  props: { orderParentId, orderShipmentId },
})
/**
 * Links carry the category as text, hence the conversion. Only "rm" leads to `RmListing`; any
 * other type, or none, leads to `ProductListing`.
 */
const listing = (category: unknown, listingType?: string, journey?: string, filters?: string): Opening => ({
  page: listingType === 'rm' ? 'RmListing' : 'ProductListing',
  props: { categoryId: Number(category), listingType, journey, selectedFilters: filters },
})

const search = () => ({ page: 'Search' })
const cart = () => ({ page: 'cartPage' })
const gift = () => ({ page: 'giveawaySelectionPage' })

/** The screens of the host apps that are pages of ours: by the Android app's names, and by those in links. */
const screens: Record<string, ((asked: Asked) => Opening) | undefined> = {
  PDP: ({ productId }) => productPage(productId),
  OPEN_RN_PDP_FLOW: ({ productId }) => productPage(productId),
  PLP: ({ categoryId }) => listing(categoryId),
  SEARCH_ACTIVITY: search,
  CART_ACTIVITY: cart,
  OPEN_GIVEAWAY_FLOW: gift,
  ORDER_TRACKING: ({ parentOrderId, shipmentId }) => tracking(parentOrderId, shipmentId),
  // This caller gives a list of shipments, and the first is tracked; the list must be there.
  ORDER_ANIMATION_SCREEN: ({ orderId, shipmentIds }) => tracking(orderId, shipmentIds[0]),

  product: ({ product_id }) => productPage(product_id),
  category: ({ category_id, listing_type, journey, filters }) =>
    listing(category_id, listing_type, journey, filters),
  search,
  cart,
  giveawaySelectionPage: gift,
  order_status: ({ order_id, shipment_id }) => tracking(order_id, shipment_id),
}

/**
 * A link with no type, or with one that the table lacks, opens nothing.
 */
const ofLink = (link: string) => {
  const asked = Object.fromEntries(new URLSearchParams(link))
  return screens[asked.type ?? '']?.(asked)
}

/** What each operation by which the pages ask for a screen opens, where that is a page of ours. */
export const ownPages: Record<string, Record<string, (...args: any[]) => Opening | undefined>> = {
  ActivityStarterModule: {
    openActivity: (name, asked) => screens[name]?.(asked),
    openScreenFromDeeplink: ofLink,
    allCategoriesNavigation(...press) {
      // The arguments come by position, counted from 0: category 1, part 4, display type 6,
      // journey 9 and `isPart` 10. A skipped comma would shift all that follow.
      const [, category, , , part, , displayType, , , journey, isPart] = press
      if (displayType === 'DEFAULT') return listing(part || category)
      if (isPart && displayType === 'RTC') return listing(category, 'vlpv2', journey)
      // A part is passed on as a chosen filter: part 203 gives [{"222":[203]}], and a whole
      // category gives an empty list.
      return listing(category, 'rm', journey, JSON.stringify(isPart ? [{ 222: [part] }] : []))
    },
  },
  RNNavigationModuleIOS: { goToPage: ofLink },
  RNHelperModuleIOS: {
    navigateToOrderStatusPage: (orderId, _isSplit, [shipmentId]) => tracking(orderId, shipmentId),
  },
}

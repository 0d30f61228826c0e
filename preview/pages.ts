/**
 * Lists the pages that the preview can open, by group, with a title and the launch properties that
 * each starts with. A page name may stand there several times with other properties, so that one
 * screen can be seen in different states. The launcher turns the groups into sections of links,
 * while `defaultProps` searches all groups for a name and gives the properties of its first entry.
 * The order therefore matters: 'ProductListing' falls back to category 10, as that entry comes
 * first. The helpers before the list build properties that are long or used more than once.
 */
type PreviewPage = {
  /** The name by which the host app opens the page. */
  page: string
  /**
   * Goes into the launcher's HTML as it stands, so a `<` or `&` in it is read as markup.
   */
  title: string
  /** Launch properties that the page needs to have something to show. */
  props?: Record<string, unknown>
}

/**
 * Makes the entry for one order, with a shipment id derived from the order's: '7306' gives the
 * shipment '7306-1'. Refund and cancellation are switched on whatever state the order is in, so
 * the entries differ only in id and title. The first order in the list, '7306', is also what
 * 'OrderTracking' opens with by default.
 */
const order = (id: string, title: string): PreviewPage => ({
  page: 'OrderTracking',
  title,
  props: {
    orderParentId: id,
    orderShipmentId: `${id}-1`,
    refundConfigEnabled: true,
    cancellationConfigEnable: true,
  },
})

/** Opens the listing of all sizes and cuts. */
const variants = (productId: string, sectionTitle: string) => ({
  productId,
  sectionTitle,
  listingType: 'vlpv2',
})

/**
 * Experiment details for the cart that can be paid for at the door: two choices, of which the
 * first is the primary one and the second has markup in its text. They stay an object here, unlike
 * `questions` and `credit`, which are turned into text.
 */
const payOnDelivery = {
  Advance_POD_option: {
    variant: 'test',
    config: {
      pod: [
        { action: 'pod', ctaText: 'Pay on delivery', isPrimary: true },
        { action: 'online', ctaText: 'Pay <b>now</b>', isPrimary: false },
      ],
    },
  },
}

/**
 * Wraps a single picture in a list, the form in which both sheets pass their `media`: 'credit'
 * gives `/grocer/-/pictures/poster/credit.svg`. The address starts with `/grocer/`, so the preview
 * server hands the request to the grocer.
 */
const poster = (name: string) => [{ url: `/grocer/-/pictures/poster/${name}.svg` }]

/**
 * `bottomSheet` is passed as JSON text, not as an object. The launcher encodes all properties of a
 * page once more for its link, so parsing them there gives back this text, which needs a second
 * parse. Two entries share it, and only the added `deepLink` tells them apart.
 */
const questions = JSON.stringify({
  usage: 'USER_MEAT_PREFERENCE',
  widgetData: { media: poster('preferences'), ctaText: 'Tell us what you like' },
})

/**
 * Has the same outer form as `questions` but another `usage`, and adds a title and a message to
 * the widget data. The title carries its own markup, which colours the amount.
 */
const credit = JSON.stringify({
  usage: 'SERVICE_RECOVERY',
  widgetData: {
    media: poster('credit'),
    title: 'Sorry we were late. <span color="#26955D">₹75 are yours</span>',
    message: 'They wait in your wallet and pay for a part of your next order.',
    ctaText: 'Got it',
  },
})

/**
 * The keys are the headings in the launcher. The launcher's hash counts the entries through all
 * groups from 0, so '#ios-20' is 'Cart and checkout', behind the twenty entries of 'Browse'. An
 * entry put in between shifts all later ones, and a kept address then opens another page. A new
 * variant of a page belongs behind its first entry, unless it is to become the default; the first
 * 'Search' has no properties, for example, so its default is an empty object.
 */
export const pages: Record<string, PreviewPage[]> = {
  Browse: [
    { page: 'AllCategoriesPage', title: 'All categories' },
    { page: 'ProductListing', title: 'Listing of a category', props: { categoryId: 10 } },
    { page: 'ProductListing', title: 'Listing of a sub-category', props: { categoryId: 101 } },
    { page: 'ProductListing', title: 'Listing of an inner category', props: { categoryId: 1011 } },
    { page: 'ProductListing', title: 'Listing of one fish', props: { categoryId: 20, productId: '2011' } },
    {
      page: 'ProductListing',
      title: 'Listing with compact tiles',
      props: { categoryId: 101, apiParams: { viewType: 'CONDENSED' } },
    },
    { page: 'ProductListing', title: 'All cuts of one fish', props: variants('2011', 'Rohu') },
    {
      page: 'ProductListing',
      title: 'Dishes of one kind',
      props: { ...variants('401', 'Marinades'), categoryId: 401, journey: 'rtc' },
    },
    {
      page: 'ProductListing',
      title: 'Collection of fish and seafood',
      props: { categoryId: 20, listingType: 'gc', sectionTitle: 'Catch of the day' },
    },
    {
      page: 'ProductListing',
      title: 'Collection of sea fish',
      props: { categoryId: 202, listingType: 'gc', sectionTitle: 'From the sea' },
    },
    {
      page: 'ProductListing',
      title: 'Collection of dishes',
      props: {
        categoryId: 40,
        listingType: 'gc',
        journey: 'rtc',
        sectionTitle: 'Dinner in a quarter of an hour',
      },
    },
    { page: 'RmListing', title: 'Fish and seafood by the cut', props: { categoryId: 20, journey: 'rm' } },
    { page: 'RmListing', title: 'Ready to cook', props: { categoryId: 40, journey: 'rtc' } },
    { page: 'RmListing', title: 'Chicken by the cut', props: { categoryId: 10 } },
    { page: 'RmListing', title: 'Mutton by the cut', props: { categoryId: 30 } },
    { page: 'Productpage', title: 'Product', props: { productId: '201130' } },
    { page: 'Productpage', title: 'Sold-out product', props: { productId: '201110' } },
    { page: 'Productpage', title: 'Product with little to tell', props: { productId: '702130' } },
    { page: 'Search', title: 'Search' },
    {
      page: 'Search',
      title: 'Search in one category',
      props: { categoryId: 20, titleToShowOnSearchPage: 'Search for Fish' },
    },
  ],
  Buy: [
    { page: 'cartPage', title: 'Cart and checkout' },
    {
      page: 'cartPage',
      title: 'Cart with two deliveries',
      props: { data: { customerKey: 'customer-full' } },
    },
    {
      page: 'cartPage',
      title: 'Cart with a gift, a deal and a membership',
      props: { data: { customerKey: 'customer-treats' } },
    },
    {
      page: 'cartPage',
      title: 'Cart with a membership that was added',
      props: { data: { customerKey: 'customer-welcome' } },
    },
    {
      page: 'cartPage',
      title: 'Cart that can be paid for at the door',
      props: { data: { customerKey: 'customer-small' }, ab_experiment_details: payOnDelivery },
    },
    { page: 'giveawaySelectionPage', title: 'Free gift' },
    { page: 'sampling', title: 'Free sample' },
    { page: 'BrenmarWallet', title: 'Wallet' },
  ],
  Orders: [
    { page: 'OrderHistory', title: 'Order history' },
    order('7306', 'Order on its way'),
    order('7305', 'Order that comes late'),
    order('7304', 'Order overdue at the hub'),
    order('7301', 'Order with a credit for the wait'),
    order('7307', 'Scheduled order to be paid'),
    order('7303', 'Order whose payment hangs'),
    order('7302', 'Order that comes again'),
    order('7300', 'Delivered order'),
    order('7299', 'Order refunded in part'),
    order('7298', 'Cancelled order'),
  ],
  'Sign in': [
    { page: 'OnboardingScreen', title: 'Welcome' },
    { page: 'LoginScreen', title: 'Phone number' },
    { page: 'OtpScreen', title: 'One-time password', props: { phoneNumber: '9876543210', otpSendCount: 1 } },
    {
      page: 'OtpScreen',
      title: 'One-time password that arrives by itself',
      props: { phoneNumber: '9876543210', otpSendCount: 2, incomingCode: '12345' },
    },
  ],
  'Over the home page': [
    { page: 'BottomSheet', title: 'Meat preference questions', props: { bottomSheet: questions } },
    {
      page: 'BottomSheet',
      title: 'The same questions from a link',
      props: { bottomSheet: questions, deepLink: 'preferences' },
    },
    { page: 'BottomSheet', title: 'Credit for a bad delivery', props: { bottomSheet: credit } },
  ],
  'Behind the scenes': [
    { page: 'Blank', title: 'Nothing at all' },
    { page: 'Tracking', title: 'What gets reported' },
    { page: 'ProductCards', title: 'Product cards' },
    { page: 'CartControls', title: 'Add-to-cart controls' },
    { page: 'Toasts', title: 'Toasts' },
  ],
}

/** What the host app passes with a page when nobody says otherwise. */
export const defaultProps = (name: string) =>
  Object.values(pages)
    .flat()
    .find(({ page }) => page === name)?.props ?? {}

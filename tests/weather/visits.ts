/*
 * Lists what a customer can do on the preview pages, as data for the station to play: each visit
 * names a page and may add an action, figures to compare and a sign of success. The openings are
 * taken from the preview's page list, the actions are written out here. Cart visits spread one
 * shared opening, so a key written after the spread replaces the shared one. Only the list is
 * built on loading; the functions run later, with the page of the case.
 */
import type { Locator, Page } from 'playwright-core'
import { pages } from '../../preview/pages'
import type { Opening } from '../browser/shop'

export type Visit = Opening & {
  title: string
  page: string
  /** What the customer does once the page stands. The weather is bad from then on, else from the start. */
  act?: (page: Page) => Promise<unknown>
  /** What must read the same when the page is opened anew, since it shows what the grocer has. */
  shows?: (page: Page) => Locator[]
  /** What tells the customer or the host that it is done, and the request without which it is not. */
  success?: { sign: RegExp; request: string }
}

const openings: Visit[] = Object.entries(pages).flatMap(([group, shown]) =>
  group === 'Behind the scenes' ? [] : shown,
)

/**
 * The name must match in full, or "Add" would also find "Add one". Several matches would make a
 * click throw, hence the first.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first()

/** A customer goes as far as the page lets them. */
async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).click()
}

const openProduct = { page: 'Productpage', props: { productId: '201130' } }
/**
 * The lookup runs as the module loads: without a title under Buy that includes "at the door" it
 * throws, and no visit can be played at all.
 */
const openCart = {
  page: 'cartPage',
  props: pages.Buy!.find(({ title }) => title.includes('at the door'))!.props!,
  config: { orvantaIntrusivebannerEnabled: false },
  // The station keeps only the digits of these, so a price of 1,249.50 is compared as "1 249 50".
  shows: (page: Page) => [page.getByTestId('cartRow').first(), page.getByTestId('billTotal')],
}
const openHistory = { page: 'OrderHistory', props: {} }

const actions: Visit[] = [
  {
    title: 'Add on a listing',
    page: 'ProductListing',
    props: { categoryId: 10 },
    act: (page) => press(page, 'Add'),
    shows: (page) => [page.getByTestId('addToCart').first()],
  },
  {
    title: 'Add on a product page',
    ...openProduct,
    act: (page) => page.getByTestId('addToCart').last().click(),
    shows: (page) => [page.getByTestId('addToCart').last()],
  },
  {
    title: 'Search and add',
    page: 'Search',
    async act(page) {
      await page.getByRole('textbox', { name: 'Search' }).fill('chicken')
      await page.getByTestId('atcButton').first().click()
      await press(page, 'Add one')
    },
  },
  { title: 'One more in the cart', ...openCart, act: (page) => press(page, 'Add one') },
  { title: 'One less in the cart', ...openCart, act: (page) => press(page, 'Remove one') },
  {
    title: 'Coupon',
    ...openCart,
    async act(page) {
      await page.getByText('View all coupons').click()
      await page.getByTestId('couponInput').fill('FRESH50')
      await page.getByTestId('couponTray').getByText('Apply', { exact: true }).first().click()
    },
    success: { sign: /You save/, request: '/v2/coupon' },
  },
  {
    title: 'Another slot',
    ...openCart,
    shows: (page) => [page.getByTestId('shipmentCard').first()],
    async act(page) {
      await page.getByText('Change Slot').click()
      await page.getByTestId('slot').last().click()
    },
  },
  {
    title: 'Another address',
    ...openCart,
    async act(page) {
      await page.getByTestId('address-container').click()
      await page.getByTestId('address-item').filter({ hasText: 'Work' }).click()
    },
    success: { sign: /saveAddressDetails|updateLocationDetails/, request: '/cart/refresh' },
  },
  {
    title: 'Membership in the cart',
    ...openCart,
    // The sign is matched against the host's calls as JSON text, so it depends on args coming
    // straight after the method name.
    act: (page) => page.getByTestId('orvantaWidget').getByText('Add', { exact: true }).click(),
    success: { sign: /setOrvantaStatus","args":\[true/, request: '/v3/update' },
  },
  {
    title: 'Wallet in the cart',
    ...openCart,
    act: (page) => page.getByRole('switch').click(),
  },
  {
    title: 'Order, paid at the door',
    ...openCart,
    shows: undefined,
    act: (page) => page.getByTestId('checkout-bottom-section-button-pod').click(),
    success: { sign: /ORDER_ANIMATION_SCREEN|navigateToOrderStatusPage/, request: '/order/create' },
  },
  {
    title: 'Sign in',
    page: 'LoginScreen',
    async act(page) {
      await page.getByLabel('Mobile number').fill('9876543210')
      await press(page, 'Get OTP')
      await page.getByText('+91 9876543210').waitFor()
      // Keys go to whatever has the focus, not to a field by name, so the next step must be up
      // before the typing starts.
      await page.waitForTimeout(500)
      await page.keyboard.type('12345')
    },
    success: { sign: /Successfully Verified|OPEN_LOCATION_FLOW|userLoginInfo/, request: 'otp-verify-signup' },
  },
  {
    title: 'Asking to be told',
    page: 'Productpage',
    props: { productId: '201110' },
    act: (page) => press(page, 'Notify'),
    success: { sign: /will be notified/, request: '/customer/subscribe' },
  },
  {
    title: 'Repeat an order',
    ...openHistory,
    async act(page) {
      const repeat = page.getByText('Repeat', { exact: true }).first()
      // The wheel turns whatever lies under the mouse, so the mouse must first be over the page.
      await page.mouse.move(180, 500)
      // isVisible answers at once instead of waiting, so the page is scrolled by 500 pixels up to
      // 20 times, 10,000 in all. If the button has not come by then, the click below waits for it
      // and fails at the timeout.
      for (let turn = 0; turn < 20 && !(await repeat.isVisible()); turn++) {
        await page.mouse.wheel(0, 500)
        await page.waitForTimeout(50)
      }
      await repeat.click()
    },
  },
  {
    title: 'Questionnaire',
    page: 'BottomSheet',
    async act(page) {
      await press(page, 'Tell us what you like')
      for (const [option, next] of [
        ['Chicken', 'Next (1/3)'],
        ['Boneless', 'Next (2/3)'],
        ['Weekly', 'Submit'],
      ] as const) {
        await page.getByRole('checkbox', { name: option }).click()
        await press(page, next)
      }
    },
  },
  { title: 'Choose a gift', page: 'giveawaySelectionPage', act: (page) => press(page, 'Choose') },
]

export const visits = [...openings, ...actions]

/*
 * Works out which order button a checkout page calls for, and what that button says and does.
 * `getButtonState` returns a state that is also the key into `orderButton`, where its text and
 * press are found. Its checks run in order, so an earlier reason hides the later ones.
 */
import { inRupees } from '@/shop/price/rupees'
import type { CheckoutApiResponse } from './checkout'

export const ButtonState = {
  ADD_ADDRESS: 'Add Address',
  EXPLORE_OPTIONS: 'Explore Options',
  CHOOSE_ADDRESS: 'Choose Address',
  PLACE_ORDER: 'Place Order',
  PAY: 'Pay',
  CONTINUE_SHOPPING: 'Continue Shopping',
} as const
export type ButtonState = (typeof ButtonState)[keyof typeof ButtonState]

type Press = 'addAddress' | 'chooseAddress' | 'goBack' | 'order'

export const orderButton: Record<ButtonState, { text: (amount?: string) => string; press: Press }> = {
  'Add Address': { text: () => 'Add address', press: 'addAddress' },
  'Choose Address': { text: () => 'Add or Choose address', press: 'chooseAddress' },
  'Explore Options': { text: () => 'Explore Options', press: 'goBack' },
  'Continue Shopping': { text: () => 'Continue shopping', press: 'goBack' },
  'Place Order': { text: () => 'Place order', press: 'order' },
  Pay: { text: (amount) => `Pay ${inRupees(amount)}`, press: 'order' },
}

const NO_ADDRESS = ['', '0', '-1']

/** Takes the id of the address that the host app delivers to, which may have changed since the page was loaded. */
export function getButtonState(page: CheckoutApiResponse | undefined, hostAddressId: unknown): ButtonState {
  if (!page?.data.length) return ButtonState.CONTINUE_SHOPPING
  if (page.checkProductOOS) return ButtonState.EXPLORE_OPTIONS

  // Both must hold: a default address with at least one field, and a host id that isn't listed in
  // `NO_ADDRESS`. Ids are compared as text, so undefined counts as '' and the number -1 as '-1'.
  const hasAddress = isFilled(page.defaultAddress) && !NO_ADDRESS.includes(String(hostAddressId ?? ''))
  if (!hasAddress) return page.savedAddressList.length ? ButtonState.CHOOSE_ADDRESS : ButtonState.ADD_ADDRESS

  // Only the exact text '0' leads to an order without payment. '250' gives Pay, and a missing or
  // empty amount gives Explore Options.
  if (page.amountToPay === '0') return ButtonState.PLACE_ORDER
  return page.amountToPay ? ButtonState.PAY : ButtonState.EXPLORE_OPTIONS
}

export const isFilled = (record?: object) => Object.keys(record ?? {}).length > 0

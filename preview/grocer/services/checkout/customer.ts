import { chosenGifts } from '../../startingCarts'

export type Address = {
  id: number
  label: string
  type: 'home' | 'office' | 'other'
  lines: [string, string]
  /** Whether we deliver there. */
  isServed: boolean
}

export type ChosenSlot = { date: string; time: string }

/** What a customer has chosen at the checkout, beside what lies in the cart. */
export type CheckoutChoices = {
  coupon?: string
  gift?: string
  /** The shop has put a membership into the cart, and not told so yet. */
  isPlanNews: boolean
  usesWallet: boolean
  walletBalance: number
  /** By shipment. */
  slots: Map<string, ChosenSlot>
  addresses: Address[]
}

const savedAddresses: Address[] = [
  { id: 501, label: 'Home', type: 'home', lines: ['14, 3rd Cross', 'Indiranagar'], isServed: true },
  { id: 502, label: 'Work', type: 'office', lines: ['Tower B, 5th Floor', 'Residency Road'], isServed: true },
  { id: 503, label: 'Farm', type: 'other', lines: ['Survey No. 7', 'Old Mill Road'], isServed: false },
]

/** A guest has no addresses and no money with us. */
export const firstChoices = (customer: string): CheckoutChoices => {
  const isGuest = customer.startsWith('guest')
  return {
    gift: chosenGifts[customer],
    isPlanNews: customer === 'customer-welcome',
    usesWallet: false,
    walletBalance: isGuest ? 0 : 325,
    slots: new Map(),
    addresses: isGuest ? [] : [...savedAddresses],
  }
}

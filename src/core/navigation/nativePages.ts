export const NativePage = {
  locationActivity: 'OPEN_LOCATION_FLOW',
  giveAwayPage: 'OPEN_GIVEAWAY_FLOW',
} as const

export const AndroidNativePage = {
  openEditAddressFlow: 'OPEN_EDIT_ADDRESS_FLOW',
  openAddAddressFlow: 'OPEN_ADD_ADDRESS_FLOW',
  paymentActivity: 'OPEN_PAYMENT_FLOW',
  walletActivity: 'OPEN_WALLET_FLOW',
  podActivity: 'OPEN_POD_FLOW',
  orderSuccess: 'ORDER_ANIMATION_SCREEN',
} as const

export const CategoryDisplayType = { DEFAULT: 'DEFAULT', RM: 'RM', RTC: 'RTC' } as const
export type CategoryDisplayType = keyof typeof CategoryDisplayType

export const NativePage = {
  locationActivity: 'OPEN_LOCATION_FLOW',
  giveAwayPage: 'OPEN_GIVEAWAY_FLOW',
} as const

export const CategoryDisplayType = { DEFAULT: 'DEFAULT', RM: 'RM', RTC: 'RTC' } as const
export type CategoryDisplayType = keyof typeof CategoryDisplayType

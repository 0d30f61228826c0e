export const NativePage = {
  locationActivity: 'OPEN_LOCATION_FLOW',
  giveAwayPage: 'OPEN_GIVEAWAY_FLOW',
} as const

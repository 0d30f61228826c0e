export const ProductDeliveryType = {
  express_delivery: 'express delivery',
  express: 'EXPRESS',
  todayScheduled: 'TODAY_SCHEDULED',
  futureScheduled: 'FUTURE_SCHEDULED',
  OOS: 'OOS',
  allSlotsFull: 'All_SLOTS_FULL',
  chooseSlot: 'CHOOSE_SLOT',
  rm: 'RM',
} as const

export const productBannerType = {
  thin1: 'thin1',
  large1: 'large1',
  short1: 'short1',
  short2: 'short2',
} as const

/** Width divided by height. */
export const aspectRatioMap = { thin1: 16 / 3, large1: 16 / 7, large2: 1.25, short1: 55 / 21 } as const

export const ProductBannerLayout = { collection: 'COLLECTION', page: 'PAGE' } as const

export const ProductListType = {
  VARIANT: 'variant',
  GROUP: 'group',
  RM: 'rm',
  CONDENSED: 'condensed',
} as const

export const OrvantaProductName = 'Brenmar Orvanta'

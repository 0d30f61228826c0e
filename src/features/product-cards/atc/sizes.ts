import LegacyColors from '@/components/tokens/LegacyColors'
import { stockMessage } from '@/shop/product/stock'

export const ButtonType = { ADD: 'ADD', NOTIFY: 'NOTIFY' } as const
export type ButtonType = keyof typeof ButtonType

export const getButtonType = (deliveryType?: string) =>
  stockMessage(deliveryType) ? ButtonType.NOTIFY : ButtonType.ADD

export const ButtonSize = { REGULAR: 'REGULAR', COMPACT: 'COMPACT', LARGE: 'LARGE' } as const
export type ButtonSize = keyof typeof ButtonSize

export const REGULAR_BUTTON_WIDTH = 86
export const REGULAR_BUTTON_HEIGHT = 32
export const LARGE_BUTTON_WIDTH = 120
export const LARGE_BUTTON_HEIGHT = 42

const regular = { width: REGULAR_BUTTON_WIDTH, height: REGULAR_BUTTON_HEIGHT, borderRadius: 6 }

export const boxes = {
  REGULAR: regular,
  COMPACT: regular,
  LARGE: { width: LARGE_BUTTON_WIDTH, height: LARGE_BUTTON_HEIGHT, borderRadius: 8 },
}

export const raised = {
  shadowColor: LegacyColors.BRENMAR_BLACK,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.15,
  shadowRadius: 2.62,
  elevation: 3,
}

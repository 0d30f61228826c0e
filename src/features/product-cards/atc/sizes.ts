import LegacyColors from '@/components/tokens/LegacyColors'
import { stockMessage } from '@/shop/product/stock'

export const ButtonType = { ADD: 'ADD', NOTIFY: 'NOTIFY' } as const
export type ButtonType = keyof typeof ButtonType

export const getButtonType = (deliveryType?: string) =>
  stockMessage(deliveryType) ? ButtonType.NOTIFY : ButtonType.ADD

export const REGULAR_BUTTON_WIDTH = 86
export const REGULAR_BUTTON_HEIGHT = 32
export const LARGE_BUTTON_WIDTH = 120
export const LARGE_BUTTON_HEIGHT = 42

const regular = { width: REGULAR_BUTTON_WIDTH, height: REGULAR_BUTTON_HEIGHT, borderRadius: 6 }

export const boxes = {
  REGULAR: regular,
  COMPACT: regular,
  LARGE: { width: LARGE_BUTTON_WIDTH, height: LARGE_BUTTON_HEIGHT, borderRadius: 8 },
  /** Beside the price on a product's own page. */
  NARROW: { ...regular, width: 64 },
  /** On the picture of a small card. */
  COMPACT_LOW: { ...regular, height: 29 },
}

export type ButtonSize = keyof typeof boxes
export const ButtonSize = {
  REGULAR: 'REGULAR',
  COMPACT: 'COMPACT',
  LARGE: 'LARGE',
  NARROW: 'NARROW',
  COMPACT_LOW: 'COMPACT_LOW',
} as const satisfies { [Size in ButtonSize]: Size }

export const eachSize = <Made>(make: (box: (typeof boxes)[ButtonSize]) => Made) =>
  Object.fromEntries(Object.entries(boxes).map(([size, box]) => [size, make(box)])) as Record<
    ButtonSize,
    Made
  >

/** These are a lone plus while there is nothing to count. */
export const isCompact = (size: ButtonSize) => size === 'COMPACT' || size === 'COMPACT_LOW'

export const raised = {
  shadowColor: LegacyColors.BRENMAR_BLACK,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.15,
  shadowRadius: 2.62,
  elevation: 3,
}

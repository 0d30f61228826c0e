import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'

/**
 * A listener for `onLayout` that keeps what it knows while another page lies over its own: in the browser, all of the
 * page below shrinks to nothing then.
 */
export const whileShown =
  (measure: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width !== 0) measure(layout)
  }

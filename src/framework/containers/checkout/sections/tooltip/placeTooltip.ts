export type Box = { x: number; y: number; width: number; height: number }
export type Size = { width: number; height: number }

/** The gap between the icon and the arrow's tip. */
const OFFSET = 8
export const ARROW = 8
/** The bubble stays so far from the page's sides, and the arrow from the bubble's. */
export const SCREEN_PADDING = 20

/** Where a bubble of that size stands: over the icon or, where there is no room, below it. */
export function placeTooltip(icon: Box, bubble: Size, pageWidth: number) {
  const centre = icon.x + icon.width / 2
  const furthest = pageWidth - SCREEN_PADDING - bubble.width
  const left = Math.max(SCREEN_PADDING, Math.min(centre - bubble.width / 2, furthest))
  const isAbove = icon.y - SCREEN_PADDING >= bubble.height + OFFSET
  return {
    left,
    top: isAbove ? icon.y - bubble.height - OFFSET - ARROW : icon.y + icon.height + OFFSET + ARROW,
    arrowLeft: Math.max(SCREEN_PADDING, Math.min(centre - left - ARROW, bubble.width - 2 * ARROW)),
    isAbove,
  }
}

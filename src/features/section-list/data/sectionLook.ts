import { isSoldOut } from '@/shop/product/stock'
import type { PageKind } from './pageKind'
import type { VLPSection } from './records'

/** How a section is drawn, which follows from its type and the kind of page. */
export function sectionLook(
  { type, variants = [] }: VLPSection,
  { hasRawMaterials, isReadyToCook }: PageKind,
  mostCards = 1,
) {
  const isPreviouslyBought = type === 'previouslyBought'
  const isOut = type === 'OOS'
  const isRail = isOut || (isPreviouslyBought && variants.length > mostCards)
  const isRawMaterial = hasRawMaterials && !isPreviouslyBought
  const isDishes = isReadyToCook && !isPreviouslyBought && !isOut
  return {
    isRail,
    isRawMaterial,
    /** Has its number of products for a title, unless it was given one. */
    isDishes,
    isCollapsible: !isPreviouslyBought && !isRawMaterial,
    hasAddons: !isPreviouslyBought,
    preview:
      hasRawMaterials && !isRail
        ? {
            count: variants.length,
            soldOutCount: variants.filter(({ deliveryType }) => isSoldOut(deliveryType)).length,
          }
        : undefined,
  }
}

import { CommonConstants } from '@/core/utils/CommonConstants'
import { Journey } from '@/shop/journeys/journeys'

export const CategoryDisplayType = { DEFAULT: 'DEFAULT', RM: 'RM', RTC: 'RTC' } as const
export type CategoryDisplayType = keyof typeof CategoryDisplayType

type Id = number | string

export type CategoryPress = {
  isCategoryBannerPressed?: boolean
  pressedId?: Id
  l0Id?: Id
  l1Id?: Id | null
  categoryName?: string
  displayType?: CategoryDisplayType
  hasSubSubCategories?: boolean
  subCategoryName?: string | null
  source?: string
  sourceInfo?: string
  journey?: string
  isSubCategory?: boolean
}

/** Where a press on a category leads, in the words of both hosts. */
export function categoryTarget(press: CategoryPress) {
  const { displayType = CategoryDisplayType.DEFAULT, isSubCategory = false } = press
  return {
    positional: [
      press.isCategoryBannerPressed,
      Number(press.l0Id),
      press.categoryName,
      press.hasSubSubCategories ?? false,
      Number(press.l1Id),
      press.subCategoryName,
      displayType,
      press.source ?? '',
      press.sourceInfo ?? '',
      press.journey,
      isSubCategory,
    ],
    query: categoryQuery(press, displayType, isSubCategory),
  }
}

function categoryQuery(
  { l0Id, pressedId }: CategoryPress,
  displayType: CategoryDisplayType,
  isSubCategory: boolean,
) {
  if (displayType === CategoryDisplayType.RM) {
    const filters = encodeURIComponent(
      JSON.stringify([{ [CommonConstants.subCatIdentifier]: [Number(pressedId)] }]),
    )
    return `type=category&category_id=${l0Id}&filters=${filters}&listing_type=rm`
  }
  if (displayType === CategoryDisplayType.RTC) {
    return `type=category&category_id=${l0Id}&listing_type=${isSubCategory ? 'vlpv2' : 'rm'}&journey=${Journey.RTC}`
  }
  return `type=category&category_id=${pressedId}`
}

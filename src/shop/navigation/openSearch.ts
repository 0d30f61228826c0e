import { NavigationService } from '@/core/navigation/NavigationService'
import { leaveFrom } from '@/core/navigation/previousPage'
import { ScreenNames } from '@/core/navigation/ScreenNames'

type Category = { categoryId: number; categoryName?: string }

export function openSearch({ categoryId, categoryName }: Category, searchPlaceholders: string[]) {
  leaveFrom('storelistingpage', String(categoryId))
  NavigationService.navigate({
    name: ScreenNames.search,
    params: {
      categoryId,
      animateTextArrayToShowOnSearchBar: searchPlaceholders,
      titleToShowOnSearchPage: `Search for ${categoryName?.trim() || 'Fish'}`,
      canNavigate: true,
    },
  })
}

/** Opens a search of the whole shop with a text to begin with. */
export const searchEverywhere = (searchQuery: string | undefined, canNavigate: boolean) =>
  NavigationService.navigate({
    name: ScreenNames.search,
    params: {
      canNavigate,
      searchQuery,
      forceAutoFocus: true,
      // The route would lend these from the launch of this search.
      categoryId: undefined,
      titleToShowOnSearchPage: undefined,
      animateTextArrayToShowOnSearchBar: undefined,
    },
  })

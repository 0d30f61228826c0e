import { leaveFrom } from '@/core/navigation/previousPage'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import type { Listed } from '../analytics/pageEvents'

const source = 'storelistingpage'

export function openSearch({ categoryId, categoryName }: Listed, searchPlaceholders: string[]) {
  leaveFrom(source, String(categoryId))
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

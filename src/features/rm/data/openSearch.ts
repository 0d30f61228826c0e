import { PreviousPageAndSourceModule } from '@/core/navigation/previousPage'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import type { Listed } from '../analytics/pageEvents'

const source = 'storelistingpage'

export function openSearch({ categoryId, categoryName }: Listed, searchPlaceholders: string[]) {
  const sourceInfo = String(categoryId)
  const values = getPlatformValues()
  values.setValue({
    ...values.getAllValues(),
    previousPageSource: source,
    previousPageSourceInfo: sourceInfo,
  })
  PreviousPageAndSourceModule.setPreviousPageAndPageSource({ source, sourceInfo })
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

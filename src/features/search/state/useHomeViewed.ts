import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/screens/HostScreen'
import { PreviousPageAndSourceModule } from '@/core/navigation/previousPage'
import { searchEvents, searchHomepage } from '../analytics/searchEvents'

/** Counts a view whenever the customer comes to the page, and makes it the host's previous page. */
export function useHomeViewed(canNavigate: boolean, categoryId?: number) {
  // An effect, so that the host is asked for the previous page before this one registers as such.
  useFocusEffect(useCallback(() => void report('', canNavigate, categoryId), [canNavigate, categoryId]))
  useOnAppear(() => void report('NA', canNavigate, categoryId))
}

async function report(unknown: string, canNavigate: boolean, categoryId?: number) {
  try {
    const [source, info] = await (canNavigate
      ? launchedFrom(unknown)
      : PreviousPageAndSourceModule.getPreviousSourceAndSourceInfo())
    searchEvents.homeViewed(source, info ?? '', categoryId)
    PreviousPageAndSourceModule.setPreviousPageAndPageSource({
      source: searchHomepage,
      sourceInfo: canNavigate ? '' : 'bottomnav',
    })
  } catch {
    // Where the host doesn't know the previous page, no view is counted.
  }
}

function launchedFrom(unknown: string) {
  const { previousPageSource, previousPageSourceInfo } = getPlatformValues().getAllValues()
  return [previousPageSource ?? unknown, previousPageSourceInfo ?? unknown]
}

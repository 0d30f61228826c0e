import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/launch/useScreenLifecycle'
import { useOnFocus } from '@/core/navigation/useOnFocus'
import { PreviousPageAndSourceModule } from '@/core/navigation/previousPage'
import { searchEvents, searchHomepage } from '../analytics/searchEvents'

/** Counts a view whenever the customer comes to the page, and makes it the host's previous page. */
export function useHomeViewed(canNavigate: boolean, categoryId?: number) {
  async function report(unknown: string) {
    if (canNavigate) {
      const { previousPageSource, previousPageSourceInfo } = getPlatformValues().getAllValues()
      searchEvents.homeViewed(previousPageSource ?? unknown, previousPageSourceInfo ?? unknown, categoryId)
    } else {
      const [source, info] = await PreviousPageAndSourceModule.getPreviousSourceAndSourceInfo()
      searchEvents.homeViewed(source, info ?? '', categoryId)
    }
    PreviousPageAndSourceModule.setPreviousPageAndPageSource({
      source: searchHomepage,
      sourceInfo: canNavigate ? '' : 'bottomnav',
    })
  }
  // Where the host doesn't know the previous page, no view is counted.
  useOnFocus(() => void report('').catch(() => {}))
  useOnAppear(() => void report('NA').catch(() => {}))
}

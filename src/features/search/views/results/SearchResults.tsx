/*
 * Picks the one view that fits the state of the search. Loading comes first, then missing results,
 * then the offer from other categories, and the plain list is what remains. Nothing is fetched
 * here: reload and the paging values come from the search state and are passed down.
 */
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { useOrvantaStatus } from '@/shop/membership/OrvantaStatusBridge'
import type { SearchState } from '../../state/useSearchService'
import { NonFnsSearchResult } from './NonFnsSearchResult'
import { ResultList } from './ResultList'
import { ErrorState, NoInternetState, ResultShimmer } from './ResultStates'

type Props = { search: SearchState; searchText: string; canNavigate?: boolean }

/** What was found for the text, or why nothing shows. */
export function SearchResults({ search, ...shown }: Props) {
  const { isOrvantaMember } = useOrvantaStatus()
  const { results, isLoading, isOffline, reload, ...paging } = search
  // Stands before the look at the results, so a new search hides the earlier ones.
  if (isLoading) return <ResultShimmer />
  // Being offline matters only when there is nothing to show. Results already at hand stay
  // visible.
  if (!results) return isOffline ? <NoInternetState /> : <ErrorState onReload={reload} />
  const { crossCategorySearch, products } = results
  // Its presence alone decides, even when there are products. If that view fails, the error state
  // takes its place.
  if (crossCategorySearch) {
    return (
      <ErrorBoundary subject={results} fallback={() => <ErrorState onReload={reload} />}>
        <NonFnsSearchResult told={crossCategorySearch} products={products} canNavigate={shown.canNavigate} />
      </ErrorBoundary>
    )
  }
  // The paging values reach the list through the spread, so their names must match its props.
  return <ResultList results={results} {...shown} isOrvantaMember={isOrvantaMember} {...paging} />
}

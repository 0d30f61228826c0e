/*
 * Lists the found products in a FlashList, with the group of cards on top when it is switched on,
 * and a footer for loading more. The same rows feed the list and the impression tracking, which
 * reports products as they come into view. A press registers the page, reports the product and
 * then opens it. Paging is driven from outside: reaching the end and tapping the reload offer both
 * call loadMore, and two flags tell the footer what to show.
 */
import { FlashList } from '@shopify/flash-list'
import { ActivityIndicator, Keyboard, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { useABConfig } from '@/core/config/experiments'
import { countsAsOn, RemoteConfig, useRemoteConfig } from '@/core/config/RemoteConfig'
import { PageRegisterService } from '@/core/navigation/previousPage'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import { openResult } from '@/shop/navigation/openProduct'
import { searchEvents } from '../../analytics/searchEvents'
import type { SearchProduct } from '../../data/searchResults'
import { useSearchContext } from '../../state/SearchProvider'
import type { FoundResults } from '../../state/useSearchService'
import { GroupedCardList } from './GroupedCardList'
import { ResultRow } from './ResultRow'
import { ReloadOffer } from './ResultStates'

/**
 * The two paging flags may both be true, for instance while a failed page is tried again. The
 * footer settles which one shows.
 */
type Props = {
  results: FoundResults
  searchText: string
  canNavigate?: boolean
  isOrvantaMember: boolean
  isLoadingMore: boolean
  hasMoreFailed: boolean
  loadMore: () => void
}

/** The service may name a product on two of its pages. */
const keyOf = ({ productId }: SearchProduct, index: number) => `${index}-${productId}`

/** A row counts as seen with its first glimpse. */
const glimpse = { itemVisiblePercentThreshold: 0, minimumViewTime: 0 }

/**
 * What remains in paging is the pair of flags for the footer. loadMore is taken out by name
 * because the list needs it too.
 */
export function ResultList({
  results,
  searchText,
  canNavigate,
  isOrvantaMember,
  loadMore,
  ...paging
}: Props) {
  // totalCount is used for the events alone. The rows come from the products loaded so far.
  const { products, totalCount, orvantaDetails, groupedCard } = results
  const isGroupOn = useIsGroupOn()
  const { getSource } = useSearchContext()
  // Data and keys are kept in one object, so the tracking identifies a row by the very key that
  // the list uses.
  const rows = { data: products, keyExtractor: keyOf }
  // The source is asked for when a row is seen, not when the list renders.
  const impressions = useRowImpressions(
    rows,
    (product, index) => searchEvents.resultSeen(product, index, searchText, totalCount, getSource()),
    glimpse,
  )

  function open(product: SearchProduct, index: number) {
    // Registering and reporting come before the opening, so both are done by the time the app
    // moves on.
    PageRegisterService.register('search', product.productId)
    searchEvents.resultPressed(product, index, searchText, totalCount)
    openResult(product, getSource())
  }

  // Each row has its own error boundary, and so has the group, so one broken item does not take
  // the list with it. Loading starts early, when the end is 0.9 of the visible length away. A drag
  // or a touch closes the keyboard, and "handled" lets the first tap on a row through while it is
  // open.
  return (
    <FlashList
      {...rows}
      testID="searchResults"
      renderItem={({ item, index }) => (
        <ErrorBoundary subject={item}>
          <ResultRow
            product={item}
            index={index}
            searchText={searchText}
            isOrvantaMember={isOrvantaMember}
            orvantaDetails={orvantaDetails}
            onPress={() => open(item, index)}
          />
        </ErrorBoundary>
      )}
      ListHeaderComponent={
        isGroupOn && groupedCard ? (
          <ErrorBoundary subject={groupedCard}>
            <GroupedCardList group={groupedCard} searchText={searchText} canNavigate={canNavigate} />
          </ErrorBoundary>
        ) : undefined
      }
      ItemSeparatorComponent={Separator}
      ListFooterComponent={<Footer {...paging} loadMore={loadMore} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.9}
      viewabilityConfigCallbackPairs={[impressions]}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onTouchStart={Keyboard.dismiss}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
    />
  )
}

function useIsGroupOn() {
  const { search_grouped_cards: key } = RemoteConfig.keys
  // Reads the key through valueOf, and countsAsOn decides which values mean on.
  const isOn = useRemoteConfig([key], (valueOf) => countsAsOn(key, valueOf(key)))
  // Both the experiment and the remote switch have to agree. The hook stands left of the && so
  // that it runs on every render: behind isOn it would be skipped whenever that is false.
  return useABConfig('group_cards_in_results')?.variant === 'test' && isOn
}

/**
 * Defined outside the component, so the list gets the same component type on each render and need
 * not remount the lines.
 */
const Separator = () => <View style={styles.separator} />

/**
 * Loading outranks failure, so a second try shows the spinner in place of the offer. The line on
 * top closes off the last row, since separators stand only between rows.
 */
const Footer = ({
  isLoadingMore,
  hasMoreFailed,
  loadMore,
}: Pick<Props, 'isLoadingMore' | 'hasMoreFailed' | 'loadMore'>) => (
  <>
    <Separator />
    <View style={styles.footer}>
      {isLoadingMore && <ActivityIndicator size="large" color={color.heartyRed} />}
      {hasMoreFailed && !isLoadingMore && <ReloadOffer onReload={loadMore} />}
    </View>
  </>
)

/**
 * The footer keeps its height of 250 when it is empty, so the spinner and the offer come and go
 * without changing the length of the list.
 */
const styles = tokenStyles({
  content: { paddingTop: '$3', paddingBottom: 50 },
  separator: { height: 1, marginHorizontal: '$4', marginVertical: '$2', backgroundColor: '$grey4' },
  footer: { height: 250, marginBottom: 10, paddingTop: 10 },
})

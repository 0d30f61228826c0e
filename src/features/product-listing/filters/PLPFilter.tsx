import { keepPreviousData } from '@tanstack/react-query'
import { useState } from 'react'
import { ActivityIndicator, Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Divider from '@/components/divider/Divider'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'
import { usePageQuery } from '@/core/requests/usePageQuery'
import { pluralize } from '@/core/utils/common'
import { getFilterObject } from '../data/filters'
import type { FilterAttribute, FilterCriterion, FilterSelection } from '../data/records'
import { FilterCategoryList, FilterSubCategoryList } from './FilterPanes'
import { PrimaryButton } from './PrimaryButton'

type Props = {
  filterList: FilterAttribute[]
  isFilterLoading: boolean
  finalFilter: FilterSelection
  /** Takes a selection over and closes the sheet. */
  setFinalFilter: (filters: FilterSelection) => void
  setFilters: (filters: FilterSelection) => void
  productCountFetch: (filters: FilterCriterion[]) => Promise<number>
  productCount: number
}

/** The body of the filter sheet. Nothing reaches the page before the customer applies or clears. */
export function PLPFilter({ filterList, isFilterLoading, setFinalFilter, setFilters, ...options }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { selectedFilters, toggle, count, isCounting, canApply } = usePendingFilters(options)
  const [chosenFilter, setSetelectedFilterCategory] = useState<FilterAttribute>()
  const current = filterList.find(({ id }) => id === chosenFilter?.id) ?? filterList[0]

  if (isFilterLoading) return <ActivityIndicator color={LegacyColors.HEARTY_RED} style={styles.body} />

  function clear() {
    setFinalFilter({})
    setFilters({})
  }

  return (
    <View style={styles.body}>
      <PlainText style={[Typography.title4, styles.header]}>Filters</PlainText>
      <Divider />
      <View style={styles.panes}>
        <FilterCategoryList
          filters={filterList}
          selectedFilterCategory={current}
          setSetelectedFilterCategory={setSetelectedFilterCategory}
          selectedFilters={selectedFilters}
        />
        <Divider width={1} height="100%" />
        {current?.id !== undefined && (
          <FilterSubCategoryList
            key={current.id}
            subCategoryList={current.subAttributes}
            selectedFilterCategory={selectedFilters[current.id]}
            onItemPress={(optionId, isTicked) => toggle(current.id!, optionId, isTicked)}
          />
        )}
      </View>
      <Divider />
      <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
        <Pressable role="button" hitSlop={5} style={styles.clear} onPress={clear}>
          <PlainText style={[Typography.title6, Typography.textRed]}>Clear filters</PlainText>
        </Pressable>
        <PrimaryButton
          title={`View ${count} ${pluralize({ count, word: 'item' })}`}
          isActive={canApply}
          isLoading={isCounting}
          onPress={() => setFinalFilter(selectedFilters)}
        />
      </View>
    </View>
  )
}

type PendingOptions = Pick<Props, 'finalFilter' | 'productCount' | 'productCountFetch'>

/** The selection that the customer is putting together, and how many items it would show. */
function usePendingFilters({ finalFilter, productCount, productCountFetch }: PendingOptions) {
  const [edited, setEdited] = useState<FilterSelection>()
  const selectedFilters = edited ?? finalFilter
  const counted = usePageQuery({
    queryKey: ['listingCount', selectedFilters],
    queryFn: () => productCountFetch(Object.values(selectedFilters)),
    enabled: edited !== undefined,
    placeholderData: keepPreviousData,
  })
  const count = counted.data ?? productCount

  return {
    selectedFilters,
    toggle(filterId: number, optionId: number, isTicked: boolean) {
      setEdited(getFilterObject(selectedFilters, filterId, isTicked, optionId))
    },
    count,
    isCounting: counted.isFetching,
    // After a failed count nobody knows that there is nothing to see.
    canApply: count > 0 || counted.isError,
  }
}

const styles = tokenStyles({
  body: { flex: 1 },
  header: { paddingVertical: 22, paddingHorizontal: '$4' },
  panes: { flex: 1, flexDirection: 'row' },
  footer: { flexDirection: 'row', alignItems: 'center', paddingTop: '$3', paddingHorizontal: '$4' },
  clear: { flex: 1, alignItems: 'center' },
})

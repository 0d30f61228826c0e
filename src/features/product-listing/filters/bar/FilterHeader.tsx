import type { RefObject } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { pluralize } from '@/core/utils/common'
import type { FilterAttribute, FilterSelection } from '../../data/records'
import { FilterButton } from './FilterButton'
import { FilterShimmer } from './FilterShimmer'
import { QucikFilterList } from './QucikFilterList'
import { quickFiltersOnOffer } from './quickFilters'

export const FILTER_HEADER_HEIGHT = 60

export type FilterHeaderProps = {
  filterBottomSheetRef?: RefObject<{ showSheet(): void } | null>
  productCount?: number
  filterCount: number
  isLoading: boolean
  filterList?: FilterAttribute[]
  appliedFilters?: FilterSelection
  setFinalFilter?: (filters: FilterSelection) => void
}

/** The bar at the masthead's lower edge. */
export function FilterHeader({
  filterBottomSheetRef,
  productCount = 0,
  filterCount,
  isLoading,
  filterList,
  appliedFilters,
  setFinalFilter,
}: FilterHeaderProps) {
  const quickFilters = quickFiltersOnOffer(filterList)

  if (isLoading) {
    return (
      <View style={styles.bar}>
        <FilterShimmer />
      </View>
    )
  }
  return (
    <View style={styles.bar}>
      <FilterButton filterCount={filterCount} onPress={() => filterBottomSheetRef?.current?.showSheet()} />
      {quickFilters.length > 0 ? (
        <QucikFilterList
          data={quickFilters}
          appliedFilters={appliedFilters}
          setFinalFilter={setFinalFilter}
        />
      ) : (
        <Text testID="totalProductCount" color="$smokeyGreyLight" marginLeft="$3">
          {productCount} {pluralize({ count: productCount, word: 'item' })}
        </Text>
      )}
    </View>
  )
}

const styles = tokenStyles({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: FILTER_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: '$4',
    backgroundColor: '$white',
  },
})

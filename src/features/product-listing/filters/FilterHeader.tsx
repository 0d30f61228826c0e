import { View } from 'react-native'
import Divider from '@/components/divider/Divider'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { Text } from '@/components/text/Text'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { pluralize } from '@/core/utils/common'
import { quickFiltersOnOffer } from '../data/filters'
import type { FilterAttribute, FilterSelection } from '../data/records'
import { FilterButton } from './FilterButton'
import { QucikFilterList } from './QucikFilterList'

export const FILTER_HEADER_HEIGHT = 60

type Props = {
  filterList: FilterAttribute[]
  appliedFilters: FilterSelection
  productCount: number
  isLoading: boolean
  openFilters: () => void
  setFinalFilter: (filters: FilterSelection) => void
}

/** The bar at the masthead's lower edge. */
export function FilterHeader({
  filterList,
  appliedFilters,
  productCount,
  isLoading,
  openFilters,
  setFinalFilter,
}: Props) {
  const quickFilters = quickFiltersOnOffer(filterList)
  return (
    <View style={styles.bar}>
      {isLoading ? (
        <FilterShimmer />
      ) : (
        <>
          <FilterButton filterCount={Object.keys(appliedFilters).length} onPress={openFilters} />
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
        </>
      )}
    </View>
  )
}

const FilterShimmer = () => (
  <Shimmer style={styles.shimmer}>
    <ShimmerBlock style={styles.button} />
    <ShimmerBlock style={styles.chip} />
    <ShimmerBlock style={styles.chip} />
  </Shimmer>
)

type CountProps = { productCount: number; filterList: FilterAttribute[]; isProductLoading: boolean }

/** The number of items at the head of the list, for as long as chips take its place in the filter bar. */
export function ProductCount({ productCount, filterList, isProductLoading }: CountProps) {
  if (isProductLoading || quickFiltersOnOffer(filterList).length === 0) return null
  return (
    <View style={styles.count}>
      <Text variant="title9">
        {productCount ? `${productCount} ${pluralize({ count: productCount, word: 'Item' })} available` : ''}
      </Text>
      <Divider backgroundColor={LegacyColors.GREY[400]} style={styles.rule} />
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
    pointerEvents: 'box-none',
    backgroundColor: '$white',
  },
  shimmer: { flexDirection: 'row', gap: '$2' },
  button: { width: 88, height: '$8', borderRadius: '$8' },
  chip: { width: 112, height: '$8', borderRadius: 24 },
  count: {
    height: '$5',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginHorizontal: '$4',
    marginBottom: '$2',
  },
  rule: { flex: 1 },
})

import { ScrollView } from 'react-native'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { tokenStyles } from '@/components/tokens/tokens'
import { EventName } from '@/core/analytics/clickStream'
import { listingSourceInfo, PLPAnalyticsData } from '@/core/analytics/listingEvents'
import { useEventProps } from '@/core/navigation/useEventProps'
import { getFilterObject } from '../../data/filters'
import type { FilterSelection } from '../../data/records'
import { filterAnalytics } from '../filterAnalytics'
import { ExpressBolt } from './ExpressBolt'
import type { QuickFilterItem } from './quickFilters'

type Props = {
  data: QuickFilterItem[]
  appliedFilters?: FilterSelection
  setFinalFilter?: (filters: FilterSelection) => void
}

export function QucikFilterList({ data, appliedFilters = {}, setFinalFilter }: Props) {
  const eventProps = useEventProps()

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {data.map(({ parentId, subId, subName = '', quickFilterLabel }, index) => {
        if (parentId === undefined || subId === undefined) return null
        const isSelected = Boolean(appliedFilters[parentId]?.sub_id?.includes(subId))

        function toggle(filterId: number, optionId: number) {
          const { categoryId, categoryName } = PLPAnalyticsData.data
          filterAnalytics(EventName.FILTER_APPLIED, {
            ...eventProps,
            clickName: isSelected ? 'filter removed' : 'filter applied',
            pageName: 'listingpage',
            categoryName,
            categoryId,
            source: 'listingpage',
            sourceInfo: listingSourceInfo(),
            cName: subName,
            context: { filterapplied: appliedFilters },
          })
          setFinalFilter?.(getFilterObject(appliedFilters, filterId, !isSelected, optionId))
        }

        return (
          <FilterChip
            key={index}
            label={quickFilterLabel}
            icon={<ExpressBolt />}
            isSelected={isSelected}
            onPress={() => toggle(parentId, subId)}
          />
        )
      })}
    </ScrollView>
  )
}

const styles = tokenStyles({
  chips: { alignItems: 'center', gap: '$2', paddingStart: '$2', paddingEnd: '$8' },
})

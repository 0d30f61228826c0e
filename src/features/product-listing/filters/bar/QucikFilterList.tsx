import { ScrollView } from 'react-native'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { tokenStyles } from '@/components/tokens/tokens'
import { useEventProps } from '@/core/navigation/useEventProps'
import { listingPageEvents } from '../../analytics/listingPageEvents'
import { getFilterObject } from '../../data/filters'
import type { FilterSelection } from '../../data/records'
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
          listingPageEvents.quickFilterPressed(subName, { isSelected, filters: appliedFilters }, eventProps)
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

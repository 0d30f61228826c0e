import { ScrollView } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { color } from '@/components/tokens/color'
import { sideways } from '@/components/tokens/commonStyles'
import { tokenStyles } from '@/components/tokens/tokens'
import { useEventProps } from '@/core/navigation/useEventProps'
import { listingPageEvents } from '../analytics/listingPageEvents'
import { getFilterObject, type QuickFilterItem } from '../data/filters'
import type { FilterSelection } from '../data/records'

type Props = {
  data: QuickFilterItem[]
  appliedFilters: FilterSelection
  setFinalFilter: (filters: FilterSelection) => void
}

export function QucikFilterList({ data, appliedFilters, setFinalFilter }: Props) {
  const eventProps = useEventProps()

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={sideways}
      contentContainerStyle={styles.chips}
    >
      {data.map(({ parentId, subId, subName = '', quickFilterLabel }, index) => {
        if (parentId === undefined || subId === undefined) return null
        const isSelected = Boolean(appliedFilters[parentId]?.sub_id.includes(subId))

        function toggle(filterId: number, optionId: number) {
          listingPageEvents.quickFilterPressed(subName, { isSelected, filters: appliedFilters }, eventProps)
          setFinalFilter(getFilterObject(appliedFilters, filterId, !isSelected, optionId))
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

/** The sign of the fastest delivery. */
const ExpressBolt = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Path d="M9.5 1L3 9H7L6.5 15L13 7H9Z" fill={color.yolkYellow1} />
  </Svg>
)

const styles = tokenStyles({
  chips: { alignItems: 'center', gap: '$2', paddingStart: '$2', paddingEnd: '$8' },
})

import { ScrollView, View } from 'react-native'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { Picture } from '@/components/media/Picture'
import { sideways } from '@/components/tokens/commonStyles'
import { tokenStyles } from '@/components/tokens/tokens'
import type { QuickFilterOption } from '../../data/records'
import { LeadingFade } from './LeadingFade'

type Props = {
  quickFilters: QuickFilterOption[]
  onToggle: (option: QuickFilterOption, isSelected: boolean) => void
}

/** Quick filters, of which one at most is on. */
export const Filter = ({ quickFilters, onToggle }: Props) => (
  <View style={styles.strip}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={sideways}
      contentContainerStyle={styles.pills}
    >
      {quickFilters.map((option, index) => (
        <Pill
          key={`${option.name}${index}`}
          option={option}
          onPress={() => onToggle(option, !option.isSelected)}
        />
      ))}
    </ScrollView>
    <LeadingFade />
  </View>
)

function Pill({ option, onPress }: { option: QuickFilterOption; onPress: () => void }) {
  const { name, isSelected = false, defaultIcon, selectedIcon } = option
  const icon = (isSelected && selectedIcon) || defaultIcon
  return (
    <FilterChip
      testID="pillFilterPill"
      label={name}
      variant="title10"
      icon={icon && <Picture source={icon} style={styles.icon} contentFit="contain" />}
      isSelected={isSelected}
      style={isSelected && styles.selected}
      onPress={onPress}
    />
  )
}

const styles = tokenStyles({
  strip: { flex: 1 },
  pills: { gap: '$2', paddingLeft: 10, paddingRight: '$2', paddingVertical: 10 },
  icon: { width: '$4', height: '$4' },
  selected: { backgroundColor: '$ternaryBackground', boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)' },
})

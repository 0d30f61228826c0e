import { Pressable, ScrollView, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'
import { host } from '@/core/host/host'
import type { FilterAttribute, FilterCriterion, FilterOption, FilterSelection } from '../data/records'
import { CheckBox } from './CheckBox'

type Props = {
  filters: FilterAttribute[]
  selectedFilterCategory?: FilterAttribute
  setSetelectedFilterCategory: (filter: FilterAttribute) => void
  selectedFilters: FilterSelection
}

/** The filters by name, those with a chosen option marked by a dot. */
export function FilterCategoryList({
  filters,
  selectedFilterCategory,
  setSetelectedFilterCategory,
  selectedFilters,
}: Props) {
  return (
    <ScrollView style={styles.pane} showsVerticalScrollIndicator={host.platform !== 'android'}>
      {filters.map((filter) => {
        const { id, name = '' } = filter
        if (id === undefined) return null
        const isCurrent = id === selectedFilterCategory?.id
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isCurrent}
            style={styles.row}
            onPress={() => setSetelectedFilterCategory(filter)}
          >
            <View style={[styles.marker, isCurrent && styles.red]} />
            <View style={[styles.dot, id in selectedFilters && styles.red]} />
            <PlainText
              numberOfLines={1}
              style={[
                Typography.title6,
                isCurrent ? Typography.textRed : Typography.textDarkGrey,
                styles.name,
              ]}
            >
              {name}
            </PlainText>
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

type OptionsProps = {
  subCategoryList?: FilterOption[]
  selectedFilterCategory?: FilterCriterion
  onItemPress: (optionId: number, isTicked: boolean) => void
}

export const FilterSubCategoryList = ({
  subCategoryList = [],
  selectedFilterCategory,
  onItemPress,
}: OptionsProps) => (
  <ScrollView style={styles.options}>
    {subCategoryList.map(({ subId = -1, subName = '' }) => (
      <CheckBox
        key={subId}
        title={subName}
        isChecked={selectedFilterCategory?.sub_id.includes(subId)}
        containerStyle={styles.option}
        onStateChange={(isTicked) => onItemPress(subId, isTicked)}
      />
    ))}
  </ScrollView>
)

const styles = tokenStyles({
  pane: { flexGrow: 0, width: '42%', maxWidth: '50%' },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', paddingRight: '$2' },
  marker: { width: '$1', height: '100%', backgroundColor: LegacyColors.WHITE },
  dot: { width: 6, height: 6, borderRadius: 3, marginHorizontal: '$2', backgroundColor: LegacyColors.WHITE },
  red: { backgroundColor: LegacyColors.HEARTY_RED },
  name: { flexShrink: 1 },
  options: { flex: 1 },
  option: { minHeight: 48, paddingHorizontal: '$4' },
})

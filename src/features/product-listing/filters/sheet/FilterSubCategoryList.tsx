import { ScrollView } from 'react-native'
import { tokenStyles } from '@/components/tokens/tokens'
import type { FilterCriterion, FilterOption } from '../../data/records'
import { CheckBox } from './CheckBox'

type Props = {
  subCategoryList?: FilterOption[]
  selectedFilterCategory?: FilterCriterion
  onItemPress: (optionId: number, isTicked: boolean) => void
}

/** The options of the filter that is open. */
export function FilterSubCategoryList({ subCategoryList = [], selectedFilterCategory, onItemPress }: Props) {
  return (
    <ScrollView style={styles.pane}>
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
}

const styles = tokenStyles({
  pane: { flex: 1 },
  option: { minHeight: 48, paddingHorizontal: '$4' },
})

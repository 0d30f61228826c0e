import { LinearGradient } from 'expo-linear-gradient'
import { type LayoutChangeEvent, View } from 'react-native'
import { tokenStyles } from '@/components/tokens/tokens'
import type { filterRowOf } from '../../data/layout'
import type { QuickFilterOption, VLPSection } from '../../data/records'
import { Filter } from './Filter'
import { SectionTitleList } from './SectionTitleList'
import { SizeBox } from './SizeBox'

type Props = {
  row: ReturnType<typeof filterRowOf>
  sizeName?: string
  areSizesOpen: boolean
  onSizeClick: () => void
  currentSectionId?: string
  onTabPress: (section: VLPSection) => void
  handleQuickFilterSelect: (option: QuickFilterOption, isSelected: boolean) => void
  onLayout: (event: LayoutChangeEvent) => void
}

/** The row that stays in sight: the sizes, then tabs or quick filters. */
export function StickyBox({ row: { sizes, tabs, pills }, onLayout, ...props }: Props) {
  return (
    <View onLayout={onLayout}>
      <LinearGradient colors={['#0000001A', '#00000000']} style={styles.shadow} />
      <View style={styles.row}>
        {sizes && (
          <SizeBox
            title={sizes.name ?? ''}
            sizeName={props.sizeName}
            isOpen={props.areSizesOpen}
            onPress={props.onSizeClick}
          />
        )}
        {tabs && (
          <SectionTitleList
            sections={tabs}
            currentId={props.currentSectionId}
            isFirst={!sizes}
            onPress={props.onTabPress}
          />
        )}
        {pills && <Filter quickFilters={pills} onToggle={props.handleQuickFilterSelect} />}
      </View>
    </View>
  )
}

const styles = tokenStyles({
  shadow: { position: 'absolute', left: 0, right: 0, bottom: -8, height: 20, pointerEvents: 'none' },
  row: { flexDirection: 'row', backgroundColor: '$grey11' },
})

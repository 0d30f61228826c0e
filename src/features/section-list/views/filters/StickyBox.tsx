import { LinearGradient } from 'expo-linear-gradient'
import { type LayoutChangeEvent, View } from 'react-native'
import { tokenStyles } from '@/components/tokens/tokens'
import { vlpEvents } from '../../analytics/vlpEvents'
import type { filterRowOf } from '../../data/layout'
import type { QuickFilterOption, VLPSection } from '../../data/records'
import type { FilterChange, Selection } from '../../data/selection'
import { useListing } from '../../state/ListingContext'
import { useSizePicker } from '../../state/useSizePicker'
import { Filter } from './Filter'
import { SectionTitleList } from './SectionTitleList'
import { SizeBox } from './SizeBox'
import { SizeSelector } from './SizeSelector'

type Props = {
  row: ReturnType<typeof filterRowOf>
  selection: Selection
  setFilters: (change: FilterChange) => void
  /** The section that the customer is reading. */
  currentId?: string
  onTabPress: (section: VLPSection) => void
  onLayout: (event: LayoutChangeEvent) => void
}

/** The row that stays in sight: the sizes, then tabs or quick filters. */
export function StickyBox({ row, selection, setFilters, currentId, onTabPress, onLayout }: Props) {
  const { sizes, tabs, pills } = row
  const listing = useListing()
  const picker = useSizePicker(sizes, selection, setFilters)

  function toggle(option: QuickFilterOption, isSelected: boolean) {
    vlpEvents.quickFilterPressed(option, isSelected, pills ?? [], listing)
    setFilters({ type: 'quickFilter', filter: isSelected ? option : undefined })
  }

  return (
    <View onLayout={onLayout}>
      {(sizes || tabs || pills) && (
        <LinearGradient colors={['#0000001A', '#00000000']} style={styles.shadow} />
      )}
      <View style={styles.row}>
        {sizes && (
          <SizeBox
            title={sizes.name ?? ''}
            sizeName={selection.size?.name}
            isOpen={picker.isOpen}
            onPress={picker.open}
          />
        )}
        {!!tabs?.length && (
          <SectionTitleList
            sections={tabs}
            currentId={currentId}
            isFirst={!sizes}
            onPress={(section) => {
              vlpEvents.tabPressed(section, tabs, listing)
              onTabPress(section)
            }}
          />
        )}
        {pills && <Filter quickFilters={pills} onToggle={toggle} />}
      </View>
      {sizes && (
        <SizeSelector
          sizes={sizes}
          panel={listing.kind.sizePanel}
          isOpen={picker.isOpen}
          selected={picker.picked ?? selection.size}
          onPick={picker.pick}
          onClose={picker.close}
        />
      )}
    </View>
  )
}

const styles = tokenStyles({
  shadow: { position: 'absolute', left: 0, right: 0, bottom: -8, height: 20, pointerEvents: 'none' },
  row: { flexDirection: 'row', backgroundColor: '$grey11' },
})

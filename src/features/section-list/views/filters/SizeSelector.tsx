import { Modal, Pressable, ScrollView, View } from 'react-native'
import Divider from '@/components/section-title/Divider'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenHeight, screenWidth } from '@/core/utils/screen'
import type { SizeFilter, SizeOption } from '../../data/records'
import { isAllSizes } from '../../data/selection'
import { AllSizes, SizeCard } from './SizeCard'

type Props = {
  sizes: SizeFilter
  /** The size in use, or the one that was just picked. */
  selected?: SizeOption
  panel: 'long' | 'short'
  isOpen: boolean
  onPick: (size: SizeOption) => void
  onClose: () => void
}

/** The sizes to choose from, over the dimmed page. */
export function SizeSelector({ sizes, selected, panel, isOpen, onPick, onClose }: Props) {
  const { title, childFilters = [] } = sizes
  const all = childFilters.find(isAllSizes)
  const isMarked = (size: SizeOption) =>
    selected ? size.identifier === selected.identifier : isAllSizes(size)
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
      testID="size-selector-modal"
    >
      <Pressable style={styles.backdrop} onPress={onClose} testID="size-selector-modal-background">
        {/* A tap beside the sizes is none on the page behind. */}
        <Pressable accessible={false} style={[styles.panel, { maxHeight: maxHeight[panel] }]}>
          <View style={styles.heading}>
            <Text variant="title8" fontWeight="900" color="$smokeyGreyDark">
              {title}
            </Text>
            <Divider />
          </View>
          <ScrollView showsVerticalScrollIndicator={false}>
            {all && <AllSizes size={all} isMarked={isMarked(all)} onPress={() => onPick(all)} />}
            <View style={styles.cards}>
              {childFilters
                .filter((size) => !isAllSizes(size))
                .map((size, index) => (
                  <SizeCard
                    key={`${size.identifier}-${index}`}
                    size={size}
                    width={CARD_WIDTH}
                    isMarked={isMarked(size)}
                    onPress={() => onPick(size)}
                  />
                ))}
            </View>
          </ScrollView>
        </Pressable>
      </Pressable>
    </Modal>
  )
}

const WIDTH = screenWidth - 20
/** Three stand in a row. */
const CARD_WIDTH = (WIDTH - 24 - 16 - 0.01) / 3
const maxHeight = { long: screenHeight * 0.7, short: ((screenWidth - 60) / 3) * 3.5 + 120 }

const styles = tokenStyles({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: { width: WIDTH, padding: 12, borderRadius: 12, backgroundColor: '$creamyWhite' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10, paddingRight: 12 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
})

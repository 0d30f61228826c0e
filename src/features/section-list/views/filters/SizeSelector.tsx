import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Modal, Pressable, ScrollView, View } from 'react-native'
import { Check, Fish } from '@/components/icons/icons'
import GrayScale from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenHeight, screenWidth } from '@/core/utils/screen'
import type { SizeFilter, SizeOption } from '../../data/records'
import { isAllSizes } from '../../data/selection'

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
            <LinearGradient
              colors={['rgba(231, 231, 231, 1)', 'rgba(231, 231, 231, 0)']}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.rule}
            />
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

type SizeProps = { size: SizeOption; isMarked: boolean; onPress: () => void }

const AllSizes = ({ size: { name, grossWeight, image }, isMarked, onPress }: SizeProps) => (
  <Pressable
    role="radio"
    aria-checked={isMarked}
    onPress={onPress}
    style={[styles.option, styles.all, isMarked && styles.marked]}
    testID="size-selector-all-filter"
  >
    {image ? <Image source={image} contentFit="contain" style={styles.icon} /> : <Fish size={29} />}
    <View style={styles.grow}>
      <Text variant="title10" fontWeight="900" color="$smokeyGreyDark">
        {name}
      </Text>
      <Text variant="text3">{grossWeight?.displayWeight}</Text>
    </View>
    <CheckBox isSelected={isMarked} />
  </Pressable>
)

/** A size of which nothing is left can't be chosen. */
function SizeCard({ size, isMarked, onPress }: SizeProps) {
  const { name, grossWeight, sizeInCm, image, imageV2, variantsAvailability } = size
  const Frame = variantsAvailability ? View : GrayScale
  const picture = imageV2 || image
  return (
    <Frame>
      <Pressable
        role="radio"
        aria-checked={isMarked}
        disabled={!variantsAvailability}
        onPress={onPress}
        style={[styles.option, styles.card, isMarked && styles.marked]}
        testID="size-card"
      >
        <View style={styles.row}>
          <Text
            variant="title11"
            fontWeight="900"
            numberOfLines={1}
            color={variantsAvailability ? '$smokeyGreyDark' : '$grey2'}
            style={styles.grow}
          >
            {name}
          </Text>
          <CheckBox isSelected={isMarked} />
        </View>
        {!!grossWeight?.displayWeight && (
          <Text variant="text3" color={variantsAvailability ? '$smokeyGreyDark' : '$grey2'}>
            {grossWeight.displayWeight}
          </Text>
        )}
        {!!sizeInCm?.displaySize && (
          <Text variant="text3" color={variantsAvailability ? '$grey2' : '$grey3'}>
            {sizeInCm.displaySize}
          </Text>
        )}
        {!!picture && <Picture source={picture} contentFit="contain" style={styles.picture} />}
      </Pressable>
    </Frame>
  )
}

const CheckBox = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.check, isSelected && styles.checked]}>
    {isSelected && <Check size={12} color={color.white} />}
  </View>
)

const WIDTH = screenWidth - 20
const maxHeight = { long: screenHeight * 0.7, short: ((screenWidth - 60) / 3) * 3.5 + 120 }

const styles = tokenStyles({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: { width: WIDTH, padding: 12, borderRadius: 12, backgroundColor: '$creamyWhite', cursor: 'auto' },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  rule: { flex: 1, height: 1, marginLeft: 10, marginRight: 12 },
  option: { borderRadius: 10, borderWidth: 1, borderColor: '#e2e8f0', backgroundColor: '$white' },
  marked: { borderColor: '$heartyRed' },
  all: { height: 45, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 8 },
  icon: { width: 29, height: 29 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  card: { width: (WIDTH - 24 - 16 - 0.01) / 3, padding: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  grow: { flex: 1 },
  picture: { width: '100%', aspectRatio: 25 / 17 },
  check: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#cbd5e1',
    backgroundColor: '$white',
  },
  checked: { borderColor: '$heartyRed', backgroundColor: '$heartyRed' },
})

import { Pressable, View } from 'react-native'
import { Check, Fish } from '@/components/icons/icons'
import GrayScale from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import type { SizeOption } from '../../data/records'

type SizeProps = { size: SizeOption; isMarked: boolean; onPress: () => void }

export const AllSizes = ({ size: { name, grossWeight, image }, isMarked, onPress }: SizeProps) => (
  <Pressable
    role="radio"
    aria-checked={isMarked}
    onPress={onPress}
    style={[styles.option, styles.all, isMarked && styles.marked]}
    testID="size-selector-all-filter"
  >
    {image ? <Picture source={image} contentFit="contain" style={styles.icon} /> : <Fish size={29} />}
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
export function SizeCard({ size, width, isMarked, onPress }: SizeProps & { width: number }) {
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
        style={[styles.option, styles.card, { width }, isMarked && styles.marked]}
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

const styles = tokenStyles({
  option: { borderRadius: 10, borderWidth: 1, borderColor: '#e2e8f0', backgroundColor: '$white' },
  marked: { borderColor: '$heartyRed' },
  all: { height: 45, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 8 },
  icon: { width: 29, height: 29 },
  card: { padding: 6 },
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

import { View } from 'react-native'
import { ChevronUp, Filter } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { capitalizeFirst } from '@/core/utils/common'

type Props = {
  /** Of the filter. */
  title: string
  /** The size in use. */
  sizeName?: string
  isOpen: boolean
  onPress: () => void
}

/** Opens the sizes to choose from, and names the one in use. */
export const SizeBox = ({ title, sizeName, isOpen, onPress }: Props) => (
  <AnimatedPressable
    testID="size-box"
    role="button"
    aria-expanded={isOpen}
    onPress={onPress}
    style={[styles.box, sizeName !== undefined && styles.inUse]}
  >
    <Filter size={12} />
    <Text variant="title10" color="$smokeyGreyDark" testID="size-box-text">
      {sizeName ?? capitalizeFirst(title)}
    </Text>
    <View style={!isOpen && styles.closed}>
      <ChevronUp size={16} />
    </View>
  </AnimatedPressable>
)

const styles = tokenStyles({
  box: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: '$4',
    marginVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: '$8',
    borderColor: '$grey4',
    backgroundColor: '$white',
  },
  inUse: { borderColor: '$heartyRed', backgroundColor: '$backgroundRed' },
  closed: { transform: [{ rotate: '180deg' }] },
})

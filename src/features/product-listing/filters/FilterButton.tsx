import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, View } from 'react-native'
import { Filter } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { across } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'

type Props = { onPress: () => void; filterCount: number }

export function FilterButton({ onPress, filterCount }: Props) {
  return (
    <View style={styles.frame}>
      <Pressable testID="filter" role="button" hitSlop={6} style={styles.button} onPress={onPress}>
        <Filter size={18} />
        <Text variant="title8">Filters</Text>
      </Pressable>
      {filterCount > 0 && (
        <View style={styles.badge}>
          <Text variant="title11" color="$white">
            {filterCount}
          </Text>
        </View>
      )}
      <LinearGradient {...across} colors={['#FFFFFF', '#FFFFFF80', '#FFFFFF00']} style={styles.fade} />
    </View>
  )
}

const styles = tokenStyles({
  frame: { zIndex: 1 },
  button: {
    height: '$8',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$1',
    paddingHorizontal: '$2',
    borderWidth: 1,
    borderRadius: '$8',
    borderColor: '$grey4',
    backgroundColor: '$white',
  },
  badge: {
    position: 'absolute',
    top: -7,
    right: -7,
    zIndex: 1,
    minWidth: '$4',
    height: '$4',
    paddingHorizontal: '$0',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$8',
    backgroundColor: '$heartyRed',
  },
  fade: { position: 'absolute', top: 0, bottom: 0, right: -12, width: '$3', pointerEvents: 'none' },
})

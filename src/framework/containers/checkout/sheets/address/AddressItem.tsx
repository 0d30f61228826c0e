import { Pressable, StyleSheet, View } from 'react-native'
import { Home, Pin, Work } from '@/components/icons/icons'
import { MenuButton } from '@/components/menu/MenuButton'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { wait } from '@/core/utils/timing'
import type { SavedAddress } from '../../models/addresses'

type Props = { address: SavedAddress; onSelect: () => void; onEdit: () => void; onDelete: () => void }

const icons: Record<string, typeof Home | undefined> = { home: Home, office: Work }

/** How long the menu takes to close: iOS opens nothing over a window that is going. */
const CLOSING = 100

export function AddressItem({ address, onSelect, onEdit, onDelete }: Props) {
  const { title, type = '', address: lines, phoneNumber, isSelected } = address
  const Icon = icons[type] ?? Pin
  return (
    <Pressable
      testID="address-item"
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
      style={styles.row}
    >
      <View style={[styles.ring, isSelected && styles.selected]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <Icon size={20} />
          <Text testID="address-item-title" variant="title6" numberOfLines={1} flex={1}>
            {title}
          </Text>
          <MenuButton
            accessibilityLabel="Edit or delete"
            items={[
              { label: 'Edit', onPress: () => void wait(CLOSING).then(onEdit) },
              { label: 'Delete', onPress: onDelete },
            ]}
          />
        </View>
        <Text testID="address-item-address" variant="text1" color="$smokeyGreyDark">
          {lines}
        </Text>
        {!!phoneNumber && (
          <Text testID="address-item-phone-number" variant="text2" color="$smokeyGreyDark">
            <Text variant="title10" color="$smokeyGreyDark">
              Phone number:
            </Text>
            {phoneNumber}
          </Text>
        )}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  ring: {
    width: 16,
    height: 16,
    margin: 4,
    padding: 3,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: color.grey2,
  },
  selected: { borderColor: color.heartyRed },
  dot: { flex: 1, borderRadius: 4, backgroundColor: color.heartyRed },
  words: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 22 },
})

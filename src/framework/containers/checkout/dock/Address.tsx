import { Pressable, StyleSheet, View } from 'react-native'
import { Edit, Home, Pin, Work } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'

const icons: Record<string, typeof Home | undefined> = { Home, Work }

type Props = {
  address?: { title?: string; subTitle?: string }
  /** Without it the address can't be changed here. */
  onChange?: () => void
}

/** Where the order goes, in one line. */
export function Address({ address: { title = '', subTitle } = {}, onChange }: Props) {
  const Icon = icons[title] ?? Pin
  return (
    <Pressable
      testID="address-container"
      role="button"
      accessibilityLabel="Change the delivery address"
      disabled={!onChange}
      onPress={onChange}
      style={styles.row}
    >
      <View testID="address-content" style={styles.content}>
        <Icon size={16} color={color.smokeyGreyLight} />
        {!!title && (
          <Text testID="address-title" variant="title8" style={styles.title}>
            {title},
          </Text>
        )}
        {!!subTitle && (
          <Text testID="address-subTitle" variant="text1" numberOfLines={1} style={styles.subTitle}>
            {subTitle},
          </Text>
        )}
      </View>
      {onChange && (
        <View testID="address-edit-icon">
          <Edit size={16} color={color.heartyRed} />
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingEnd: 20 },
  title: { paddingStart: 6 },
  subTitle: { flex: 1, paddingStart: 4 },
})

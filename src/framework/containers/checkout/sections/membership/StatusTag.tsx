/*
 * Two small labels for the membership: a pill that draws nothing without a text, so callers need
 * no check, and a fixed badge. The caller's style comes last and can reshape the pill.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'

/** A yellow pill for what ends soon. */
export const StatusTag = ({ tag, style }: { tag?: string; style?: StyleProp<ViewStyle> }) =>
  tag ? (
    <View style={[styles.pill, style]}>
      <Text variant="text3">{tag}</Text>
    </View>
  ) : null

/**
 * Has no condition of its own; OrvantaBody decides when it shows.
 */
export const ExpiredBadge = () => (
  <View style={styles.expired}>
    <Text variant="title11" color="$heartyRed">
      EXPIRED
    </Text>
  </View>
)

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: color.yolkYellow1,
  },
  expired: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.heartyRed,
  },
})

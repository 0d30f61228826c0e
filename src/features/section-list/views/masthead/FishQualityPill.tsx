import { Pressable, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'

type Props = { label?: string; animation?: string; onPress: () => void }

/** Leads to the video, with an animation that stands out over its corner. */
export const FishQualityPill = ({ label, animation, onPress }: Props) => (
  <Pressable role="button" hitSlop={10} onPress={onPress} style={styles.pill} testID="fishQualityPill">
    <View style={styles.corner}>
      {!!animation && <Lottie source={animation} fit="cover" style={styles.animation} />}
    </View>
    <Text variant="title11" color="$grey1" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Pressable>
)

const styles = tokenStyles({
  pill: {
    width: 112,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: '$white',
    backgroundColor: 'rgba(255, 255, 255, 0.38)',
  },
  corner: { width: 18, height: 25, marginTop: -15 },
  animation: { position: 'absolute', right: 2, width: 37, height: 37 },
  label: { flexShrink: 1 },
})

import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { getSpiceIndexValue } from '../../data/facts'

export const TagPill = ({ text }: { text: string }) => (
  <View style={styles.pill}>
    <Text variant="title11" color="#AF4604">
      {text}
    </Text>
  </View>
)

/** One to three red chillies. A level that nobody knows has none. */
export function SpicePill({ level }: { level?: string }) {
  const rank = getSpiceIndexValue(level)
  if (!rank) return null
  return (
    <View style={styles.pill} accessibilityLabel={level} testID="spicePill">
      {[1, 2, 3].map((place) => (
        <SpiceChilli key={place} tint={place <= rank ? color.heartyRed : color.grey3} />
      ))}
    </View>
  )
}

const SpiceChilli = ({ tint }: { tint: string }) => (
  <Svg width={10} height={10} viewBox="0 0 10 10">
    <Path d="M6.5 3.2C7 6.6 4.5 9 1 9C3.4 8 4 6 4 4C4 2.6 6.2 2.2 6.5 3.2Z" fill={tint} />
    <Path
      d="M5.4 2.6C5.6 1.8 6.2 1.2 7.2 1"
      stroke={tint}
      strokeWidth={1}
      strokeLinecap="round"
      fill="none"
    />
  </Svg>
)

const styles = tokenStyles({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 20,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: '$grey4',
    borderRadius: 10,
  },
})

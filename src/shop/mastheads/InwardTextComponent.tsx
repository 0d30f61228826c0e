import { View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'

const BLUE = '#3084E5'

/** Points from the picture to the words about it. */
export const InwardTextCallout = ({ inwardText }: { inwardText: string }) => (
  <View style={styles.callout}>
    <Svg width={64} height={host.platform === 'android' ? 56 : 54} viewBox="0 0 64 56" fill="none">
      <Path d="M6 6C34 4 50 20 46 50" stroke={BLUE} strokeWidth={1.5} strokeDasharray="4 4" />
      <Circle cx={6} cy={6} r={4} fill={BLUE} />
    </Svg>
    <InwardTextComponent inwardText={inwardText} />
  </View>
)

export const InwardTextComponent = ({ inwardText }: { inwardText: string }) => (
  <View style={styles.row}>
    <Svg width={19} height={19} viewBox="0 0 19 19">
      <Path d="M1 5L5 8C8 3 14 4 18 9.5C14 15 8 16 5 11L1 14L2.5 9.5Z" fill={BLUE} />
      <Circle cx={13.5} cy={8.5} r={1} fill="white" />
    </Svg>
    <Text variant="title10" lineHeight="$2" style={styles.words}>
      {inwardText}
    </Text>
  </View>
)

const styles = tokenStyles({
  callout: { position: 'absolute', right: '$4', bottom: '$5', maxWidth: 170, alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  words: { flexShrink: 1, maxWidth: 146, color: BLUE },
})

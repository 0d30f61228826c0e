import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { color, diagonal } from '@/components/tokens/color'

const MaroonGround = () => (
  <LinearGradient colors={[color.maroon3, color.maroon2]} {...diagonal} style={StyleSheet.absoluteFill}>
    <Svg width={320} height={320} viewBox="0 0 320 320" fill="none" style={styles.rings}>
      {[60, 85, 110, 135, 158].map((radius) => (
        <Circle
          key={radius}
          cx={160}
          cy={160}
          r={radius}
          stroke="#E2A663"
          strokeDasharray={[1, 5]}
          strokeLinecap="round"
          opacity={0.4}
        />
      ))}
    </Svg>
  </LinearGradient>
)

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden' },
  rings: { position: 'absolute', left: -140, top: -154 },
})

/** What makes a sheet one of the membership. */
export const maroonSheet = { containerStyle: styles.sheet, background: <MaroonGround /> }

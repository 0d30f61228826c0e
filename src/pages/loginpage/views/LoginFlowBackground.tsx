import { StyleSheet, View, type ViewProps } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { color } from '@/components/tokens/color'

/** Lets a plate and a swell of the sea shine through behind the pages of signing in. */
export const LoginFlowBackground = ({ children, style, ...props }: ViewProps) => (
  <View {...props} style={[styles.page, style]}>
    <View style={styles.picture}>
      <Svg width="100%" height="100%" viewBox="0 0 360 780" preserveAspectRatio="xMidYMin slice">
        <Circle cx={316} cy={64} r={130} fill={color.backgroundRed} />
        <Circle cx={316} cy={64} r={92} fill="none" stroke={color.secondaryStroke} strokeOpacity={0.5} />
        <Path d="M0 560C70 520 130 530 190 566S310 612 360 572V780H0Z" fill={color.backgroundRed} />
        <Path
          d="M0 640C80 600 150 616 210 644S320 676 360 650V780H0Z"
          fill={color.secondaryStroke}
          fillOpacity={0.25}
        />
      </Svg>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { screenHeight } from '@/core/utils/screen'

export const CheckoutShimmer = () => (
  <Shimmer testID="checkout-shimmer" accessibilityLabel="Loading" style={styles.skeleton}>
    <ShimmerBlock style={styles.bar} />
    <ShimmerBlock style={styles.line} />
    {[1, 2].map((row) => (
      <View key={row} style={styles.row}>
        <ShimmerBlock style={styles.picture} />
        <View style={styles.texts}>
          <ShimmerBlock style={styles.line} />
          <ShimmerBlock style={styles.shortLine} />
        </View>
        <ShimmerBlock style={styles.stepper} />
      </View>
    ))}
    <ShimmerBlock style={styles.summary} />
    <ShimmerBlock style={styles.shortLine} />
    <View style={styles.row}>
      {[1, 2, 3].map((cell) => (
        <ShimmerBlock key={cell} style={styles.cell} />
      ))}
    </View>
    <View style={styles.foot}>
      <ShimmerBlock style={styles.line} />
      <ShimmerBlock style={styles.button} />
    </View>
  </Shimmer>
)

type ErrorStateProps = { isOffline: boolean; reload: () => void }

export const ErrorState = ({ isOffline, reload }: ErrorStateProps) => (
  <View testID="checkout-error" style={styles.error}>
    {isOffline ? (
      <ErrorScreen refetch={reload} title="You seem to have lost connectivity." text="Pull to refresh." />
    ) : (
      <ErrorScreen
        refetch={reload}
        title="We're facing a technical hiccup."
        text="Please reload the page or check back later."
      />
    )}
    <View style={styles.rest} />
  </View>
)

export const EmptyState = () => (
  <View testID="empty-cart" style={styles.empty}>
    <EmptyBasket />
    <Text variant="title6" color="$smokeyGreyLight">
      Your cart awaits your next meal
    </Text>
  </View>
)

const EmptyBasket = () => (
  <Svg width={180} height={140} viewBox="0 0 180 140" fill="none">
    <Path
      d="M22 84C14 48 48 14 90 14C132 14 168 50 158 88C150 118 34 120 22 84Z"
      fill={color.backgroundRed}
    />
    <Path
      d="M50 66H130L122 112C121 117 118 119 114 119H66C62 119 59 117 58 112L50 66Z"
      fill={color.white}
      stroke={color.brenmarBlack}
      strokeWidth={2.5}
      strokeLinejoin="round"
    />
    <Path
      d="M44 66H136M66 66L80 36M114 66L100 36M74 78V106M90 78V106M106 78V106"
      stroke={color.heartyRed}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Circle cx={146} cy={30} r={4} fill={color.yolkYellow2} />
    <Circle cx={32} cy={40} r={3} fill={color.leafGreen1} />
  </Svg>
)

const styles = StyleSheet.create({
  skeleton: { flex: 1, gap: 16, padding: 16, overflow: 'hidden' },
  bar: { height: 44, marginHorizontal: -16, marginTop: -16, borderRadius: 0 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 52, height: 52 },
  texts: { flex: 1, gap: 8, justifyContent: 'center' },
  line: { height: 16, width: '80%' },
  shortLine: { height: 14, width: '45%' },
  stepper: { width: 72, height: 28, alignSelf: 'center' },
  summary: { height: 160, borderRadius: 12 },
  cell: { flex: 1, height: 120, borderRadius: 12 },
  foot: { gap: 12, marginTop: 'auto' },
  button: { height: 54, borderRadius: 12 },
  error: { flex: 1, backgroundColor: color.white },
  rest: { flex: 2 / 3 },
  empty: { height: screenHeight / 2, alignItems: 'center', justifyContent: 'center', gap: 20 },
})

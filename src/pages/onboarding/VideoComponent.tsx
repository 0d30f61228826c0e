import { type RefObject, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { PlayerHandle } from '@/components/media/usePlayback'
import { VideoPlayer } from '@/components/media/VideoPlayer'
import { Spinner } from '@/components/spinner/Spinner'
import LegacyColors from '@/components/tokens/LegacyColors'
import { useOnFocus } from '@/core/screens/useOnFront'
import { screenHeight, screenWidth } from '@/core/utils/screen'
import { SHEET_HEIGHT } from './OnboardingBottomsheetComponent'

/** Between two reports of the player the bar moves on by itself. */
const REPORT_INTERVAL = 250

type Props = { ref: RefObject<PlayerHandle | null>; urls: string[]; onEnd: () => void }

/** Plays the videos one after the other, and all of them anew when the customer comes back. */
export function VideoComponent({ ref, urls, onEnd }: Props) {
  const [index, setIndex] = useState(0)
  const [loaded, setLoaded] = useState<number>()
  const played = useSharedValue(0)

  function start(next: number) {
    played.set(0)
    setIndex(next)
  }
  useOnFocus(() => {
    start(0)
    ref.current?.rewind()
    ref.current?.resume()
  })

  return (
    <>
      <VideoPlayer
        key={index}
        ref={ref}
        url={urls[index]}
        autoPlay
        resizeMode="cover"
        style={styles.video}
        onLoad={() => setLoaded(index)}
        onProgress={({ currentTime, playableDuration }) => {
          if (!playableDuration) return
          const ahead = currentTime + REPORT_INTERVAL / 1000
          played.set(withTiming(Math.min(1, ahead / playableDuration), evenly))
        }}
        onEnd={() => (index < urls.length - 1 ? start(index + 1) : onEnd())}
      />
      <AnimatedProgressBar count={urls.length} index={index} played={played} />
      {loaded !== index && (
        <View style={styles.loader}>
          <Spinner size={24} />
        </View>
      )}
    </>
  )
}

const evenly = { duration: REPORT_INTERVAL, easing: Easing.linear }

type BarProps = { count: number; index: number; played: SharedValue<number> }

function AnimatedProgressBar({ count, index, played }: BarProps) {
  const { top } = useSafeAreaInsets()
  const growing = useAnimatedStyle(() => ({ width: `${played.get() * 100}%` }))
  return (
    <View style={[styles.bar, { top: top + 6 }]}>
      {Array.from({ length: count }, (_, segment) => (
        <View key={segment} testID="progressSegment" style={styles.track}>
          {segment < index && <View style={[styles.fill, styles.full]} />}
          {segment === index && <Animated.View style={[styles.fill, growing]} />}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // On a high screen the video still reaches under the sheet.
  video: {
    width: screenWidth,
    height: Math.max((screenWidth * 5) / 3, screenHeight - SHEET_HEIGHT + 24),
    backgroundColor: LegacyColors.BRENMAR_BLACK,
  },
  loader: { position: 'absolute', top: '38%', left: '48%' },
  bar: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', gap: 6 },
  track: { flex: 1, height: 4, borderRadius: 8, overflow: 'hidden', backgroundColor: LegacyColors.GREY[300] },
  fill: { height: 4, borderRadius: 8, backgroundColor: LegacyColors.HEARTY_RED },
  full: { width: '100%' },
})

import { LinearGradient } from 'expo-linear-gradient'
import { StatusBar, StyleSheet, View } from 'react-native'
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '@/components/header/BackButton'
import { Text } from '@/components/text/Text'
import { CommonConstants } from '@/core/utils/CommonConstants'

type Props = {
  title: string
  scrollY: SharedValue<number>
  /** Where the page has scrolled far enough for the bar to have all of its last colour, and its shadow. */
  scrollThreshold: SharedValue<number>
  initialBackgroundColor: string
  finalBackgroundColor?: string
}

/** The page's bar, which takes another colour while the page scrolls away under it. */
export function PageTitle({
  title,
  scrollY,
  scrollThreshold,
  initialBackgroundColor,
  finalBackgroundColor = 'white',
}: Props) {
  const { top } = useSafeAreaInsets()
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      scrollY.get(),
      [0, scrollThreshold.get()],
      [initialBackgroundColor, finalBackgroundColor],
    ),
  }))
  const shadow = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max(scrollY.get() / scrollThreshold.get(), 0), 1),
  }))

  return (
    <Animated.View style={[styles.bar, { paddingTop: top }, background]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.row}>
        <BackButton style={styles.back} />
        <Text variant="title5" lineHeight={20} testID="pageTitle" role="heading">
          {title}
        </Text>
      </View>
      <Animated.View style={[styles.shadow, shadow]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.08)', 'rgba(255, 255, 255, 0)']}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  row: { height: CommonConstants.HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 16, zIndex: 1 },
  shadow: { position: 'absolute', bottom: -10, left: 0, right: 0, height: 10, pointerEvents: 'none' },
})

import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { scaleFontSize, verticalScale } from '@/core/utils/screen'
import { InfoPicture } from './pictures'

const SHOWN_FOR = 5000

/** Slides up into its place, and out of it again after a while. */
export function CustomSnackbar({ primary, secondary }: { primary: string; secondary: string }) {
  const offset = useSharedValue(100)
  useEffect(() => {
    offset.set(withTiming(0, { duration: 300 }))
    const timer = setTimeout(() => offset.set(withTiming(200, { duration: 300 })), SHOWN_FOR)
    return () => clearTimeout(timer)
  }, [offset])
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return (
    <Animated.View accessible role="alert" style={[styles.pill, sliding]}>
      <InfoPicture />
      <View>
        <PlainText style={styles.words}>{primary}</PlainText>
        <PlainText style={styles.words}>{secondary}</PlainText>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    // Under the dots, where it covers no button.
    bottom: verticalScale(8),
    alignSelf: 'center',
    minHeight: 52,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderRadius: 32,
    backgroundColor: color.yolkYellow2,
    shadowColor: 'rgba(38, 7, 0, 0.24)',
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 6,
    shadowOpacity: 1,
  },
  words: { fontFamily: fonts.bold.family, fontSize: scaleFontSize(14), color: color.brenmarBlack },
})

import type { ReactNode } from 'react'
import { StatusBar, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton, BackIcon } from '@/components/header/BackButton'
import { AnimatedText } from '@/components/text/Text'
import { CommonConstants } from '@/core/utils/CommonConstants'

type Animation<Style> = StyleProp<AnimatedStyle<Style>>

type Props = {
  headerName?: string
  animatedTextStyle?: Animation<TextStyle>
  animatedWhiteBackIconStyle?: Animation<ViewStyle>
  animatedBlackBackIconStyle?: Animation<ViewStyle>
  animatedStyle?: Animation<ViewStyle>
  /** Lies behind the button and the title. */
  children?: ReactNode
}

/** The way back and the title over a masthead, white on the picture and black once the page has scrolled over it. */
export function MastHeadHeader({
  headerName,
  animatedTextStyle,
  animatedWhiteBackIconStyle,
  animatedBlackBackIconStyle,
  animatedStyle,
  children,
}: Props) {
  const { top } = useSafeAreaInsets()
  return (
    <Animated.View pointerEvents="box-none" style={[styles.row, { paddingTop: top }, animatedStyle]}>
      <StatusBar barStyle="dark-content" />
      {children}
      <BackButton hitSlop={{ top: 50, left: 50, right: 50, bottom: 12 }}>
        <Animated.View style={animatedBlackBackIconStyle}>
          <BackIcon color="black" />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, animatedWhiteBackIconStyle]}>
          <BackIcon color="white" />
        </Animated.View>
      </BackButton>
      <AnimatedText
        variant="title4"
        numberOfLines={1}
        testID="categoryName"
        style={[styles.title, animatedTextStyle]}
      >
        {headerName}
      </AnimatedText>
      <View style={styles.balance} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  title: {
    flex: 1,
    marginHorizontal: 8,
    textAlign: 'center',
    lineHeight: CommonConstants.HEADER_HEIGHT,
  },
  // Keeps the title in the middle, with the back button on the other side.
  balance: { width: 24 },
})

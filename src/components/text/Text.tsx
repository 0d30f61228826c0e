import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { color } from '../tokens/color'
import { splitStyleProps, type TextStyleProps } from '../tokens/styleProps'
import { PlainText, type PlainTextProps } from './PlainText'
import { variants, type TextVariant } from './variants'

export type TextProps = PlainTextProps & TextStyleProps & { variant?: TextVariant; striked?: boolean }

/** The words of the app: a variant, and "$" names or plain values for what differs from it. */
export function Text({ variant = 'title7', striked, style, ...props }: TextProps) {
  const { style: overrides, rest } = splitStyleProps(props)
  return (
    <PlainText
      {...rest}
      style={[styles.words, variants[variant], striked && styles.striked, overrides, style]}
    />
  )
}

export const AnimatedText = Animated.createAnimatedComponent(Text)

const styles = StyleSheet.create({
  words: { color: color.brenmarBlack },
  striked: { textDecorationLine: 'line-through' },
})

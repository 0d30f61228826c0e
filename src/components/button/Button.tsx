import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { AnimatedPressable, type AnimatedPressableProps } from '../pressable/AnimatedPressable'
import { Text } from '../text/Text'
import { color as palette, diagonal } from '../tokens/color'
import { splitStyleProps, type BoxStyleProps } from '../tokens/styleProps'
import type { Color } from '../tokens/tokens'
import {
  getButtonStyles,
  getTextStyles,
  GRADIENT_COLORS,
  type ButtonGradient,
  type ButtonHierarchy,
  type ButtonIconType,
  type ButtonSize,
  type ButtonState,
} from './buttonStyles'

type Props = Omit<AnimatedPressableProps, 'children'> &
  BoxStyleProps & {
    text?: string
    LeadingIcon?: ReactNode
    TrailingIcon?: ReactNode
    OnlyIcon?: ReactNode
    color?: Color
    state?: ButtonState
    iconType?: ButtonIconType
    size?: ButtonSize
    hierarchy?: ButtonHierarchy
    gradient?: ButtonGradient
    children?: ReactNode
    buttonStyle?: ViewStyle
    textStyle?: TextStyle
  }

const contentGap = { small: 6, medium: 8, large: 12 }

export function Button({
  text,
  LeadingIcon,
  TrailingIcon,
  OnlyIcon,
  color,
  state = 'default',
  iconType = 'none',
  size = 'medium',
  hierarchy = 'primary',
  gradient = 'none',
  children,
  buttonStyle,
  textStyle,
  onPress,
  style,
  ...outerBox
}: Props) {
  const frameStyle = { ...getButtonStyles(size, hierarchy, state, iconType, gradient), ...buttonStyle }
  const { style: layout, rest } = splitStyleProps(outerBox)
  const isIdle = state === 'default'

  const row = (
    <View style={[styles.content, iconType !== 'only' && styles.yielding, { gap: contentGap[size] }]}>
      {(iconType === 'leading' || iconType === 'only') && (LeadingIcon ?? OnlyIcon)}
      {iconType !== 'only' && (
        <Text {...getTextStyles(size, hierarchy, state, color, gradient)} flexShrink={1} style={textStyle}>
          {text}
        </Text>
      )}
      {iconType === 'trailing' && TrailingIcon}
    </View>
  )

  const frame = (
    <View style={frameStyle}>
      {state === 'loading' ? (
        <ActivityIndicator color={hierarchy === 'primary' ? palette.white : palette.heartyRed} />
      ) : (
        (children ?? row)
      )}
    </View>
  )

  return (
    <AnimatedPressable
      role="button"
      aria-disabled={!isIdle}
      {...rest}
      style={[layout, style]}
      onPress={isIdle ? onPress : undefined}
      pressedScale={isIdle ? 0.95 : 1}
    >
      {hierarchy === 'primary' && gradient !== 'none' ? (
        <LinearGradient
          colors={GRADIENT_COLORS[gradient]}
          {...diagonal}
          style={{ borderRadius: frameStyle.borderRadius, height: frameStyle.height }}
        >
          {frame}
        </LinearGradient>
      ) : (
        frame
      )}
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  yielding: { flexShrink: 1 },
})

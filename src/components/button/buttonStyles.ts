import type { ViewStyle } from 'react-native'
import type { TextVariant } from '../text/variants'
import { gradients } from '../tokens/color'
import { tokenStyles, type Color } from '../tokens/tokens'

export type ButtonSize = 'small' | 'medium' | 'large'
export type ButtonHierarchy = 'primary' | 'secondary' | 'tertiary'
export type ButtonState = 'default' | 'loading' | 'disabled'
export type ButtonIconType = 'none' | 'leading' | 'trailing' | 'only'
export type ButtonGradient = 'none' | 'orvanta' | 'orvanta_secondary'

export const GRADIENT_COLORS = {
  orvanta: gradients.orvantaMarron,
  orvanta_secondary: gradients.orvantaYellow,
}

const frames = tokenStyles({
  every: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: 'transparent',
  },
  small: { paddingHorizontal: 16, borderRadius: 6, gap: 6, height: 29 },
  medium: { paddingHorizontal: 16, borderRadius: 8, gap: 8, height: 48 },
  large: { paddingHorizontal: 32, borderRadius: 12, gap: 12, height: 54 },
  primary: { backgroundColor: '$heartyRed' },
  secondary: { backgroundColor: '$white', borderColor: '$grey4' },
  tertiary: { backgroundColor: 'transparent', paddingHorizontal: 0, height: 'auto' },
  loading: { opacity: 0.7 },
  disabledPrimary: { backgroundColor: '$grey3' },
  unfilled: { backgroundColor: undefined },
  onlyIcon: { paddingHorizontal: 16, alignSelf: 'center', width: 'auto', aspectRatio: 1 },
})

export function getButtonStyles(
  size: ButtonSize,
  hierarchy: ButtonHierarchy,
  state: ButtonState,
  iconType: ButtonIconType,
  gradient: ButtonGradient,
): ViewStyle {
  const isPrimary = hierarchy === 'primary'
  return {
    ...frames.every,
    ...frames[size],
    ...frames[hierarchy],
    ...(isPrimary && gradient !== 'none' && frames.unfilled),
    ...(state === 'loading' && frames.loading),
    ...(state === 'disabled' && (isPrimary ? frames.disabledPrimary : frames.unfilled)),
    ...(iconType === 'only' && frames.onlyIcon),
  }
}

type LabelSize = { variant: TextVariant; fontSize: number; lineHeight: number }

const labels: Record<ButtonSize, LabelSize> = {
  small: { variant: 'title10', fontSize: 12, lineHeight: 17 },
  medium: { variant: 'title8', fontSize: 14, lineHeight: 20 },
  large: { variant: 'title6', fontSize: 16, lineHeight: 22 },
}

/** What a button's label is drawn with, as properties of `Text`. */
export function getTextStyles(
  size: ButtonSize,
  hierarchy: ButtonHierarchy,
  state: ButtonState,
  color: Color | undefined,
  gradient: ButtonGradient,
) {
  return {
    fontWeight: '700',
    numberOfLines: 1,
    ...labels[size],
    color: labelColor(hierarchy, state, color, gradient),
  } as const
}

function labelColor(
  hierarchy: ButtonHierarchy,
  state: ButtonState,
  color: Color | undefined,
  gradient: ButtonGradient,
): Color {
  if (hierarchy === 'primary') return color ?? (gradient === 'orvanta' ? '#F6E2AA' : '$white')
  return state === 'disabled' ? '$grey2' : (color ?? '$heartyRed')
}

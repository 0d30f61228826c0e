import type { TextVariant } from '../text/variants'

const variants: Record<string, TextVariant | undefined> = {
  small: 'title10',
  medium: 'title8',
  large: 'title6',
}

export const textVariant = (size: string): TextVariant => variants[size] ?? 'title7'

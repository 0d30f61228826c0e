import { toText } from '@/core/utils/parsing'
import { Text, type TextProps } from './Text'

/** One line of text without the blanks around it. */
export function TextSegment({ text, ...props }: Omit<TextProps, 'children'> & { text?: string }) {
  return (
    <Text numberOfLines={1} {...props}>
      {toText(text).trim()}
    </Text>
  )
}

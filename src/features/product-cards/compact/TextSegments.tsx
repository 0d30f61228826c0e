import { Text, type TextProps } from '@/components/text/Text'

type Segment = Omit<TextProps, 'children'> & { text?: string }
type Props = TextProps & { contents: (Segment | false | undefined)[] }

const hasText = (segment: Segment | false | undefined): segment is Segment => !!segment && !!segment.text

const NO_BREAK = '\u00a0'

/** Texts set apart by bars, where the line may break. Those that are missing take no bar. */
export const TextSegments = ({ contents, ...props }: Props) => (
  <Text {...props}>
    {contents.filter(hasText).map(({ text, ...settings }, index) => (
      <Text key={index} {...props} {...settings}>
        {index > 0 && ' | '}
        {text?.replaceAll(' ', NO_BREAK)}
      </Text>
    ))}
  </Text>
)

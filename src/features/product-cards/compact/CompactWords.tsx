import { StyleSheet, View } from 'react-native'
import { Text, type TextProps } from '@/components/text/Text'
import type { ListingVariant } from '@/shop/product/records'

/** The description in brackets. The closing one stays when the words are cut. */
export const CompactDescription = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Text variant="text2" color="$grey1" numberOfLines={1} style={styles.cut}>
      ({text}
    </Text>
    <Text variant="text2" color="$grey1">
      )
    </Text>
  </View>
)

type WeightProps = { data: ListingVariant; showPieces?: boolean; showServes?: boolean }

export function CompactWeight({ data: { weightAndPieces = {} }, showPieces, showServes }: WeightProps) {
  const { netWeight, unit, pieces, serves } = weightAndPieces
  return (
    <TextSegments
      variant="title10"
      color="$grey1"
      contents={[
        !!netWeight && !!unit && { text: `${netWeight} ${unit}`, color: '$brenmarBlack' },
        showPieces && !!pieces && { text: `${pieces} pieces` },
        showServes && !!serves && { text: `Serves ${serves}` },
      ]}
    />
  )
}

type Segment = Omit<TextProps, 'children'> & { text?: string }
type SegmentsProps = TextProps & { contents: (Segment | false | undefined)[] }

const hasText = (segment: Segment | false | undefined): segment is Segment => !!segment && !!segment.text

const NO_BREAK = '\u00a0'

/** Texts set apart by bars, where the line may break. Those that are missing take no bar. */
const TextSegments = ({ contents, ...props }: SegmentsProps) => (
  <Text {...props}>
    {contents.filter(hasText).map(({ text, ...settings }, index) => (
      <Text key={index} {...props} {...settings}>
        {index > 0 && ' | '}
        {text?.replaceAll(' ', NO_BREAK)}
      </Text>
    ))}
  </Text>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '85%' },
  cut: { flexShrink: 1 },
})

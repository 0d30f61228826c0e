import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { PlainText, type PlainTextProps } from './PlainText'

export type FormattedSegment = {
  text?: string
  style?: StyleProp<TextStyle>
  additionalProps?: PlainTextProps
}

type Props = { content: (FormattedSegment | null | undefined)[]; containerStyle?: StyleProp<ViewStyle> }

/** Runs of text side by side, each in its own style. */
export function FormattedText({ content, containerStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      {content.map(
        (segment, index) =>
          !!segment?.text && (
            <PlainText key={index} style={segment.style} {...segment.additionalProps}>
              {segment.text}
            </PlainText>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end' } })

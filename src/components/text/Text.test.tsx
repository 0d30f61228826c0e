import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { PlainText } from './PlainText'
import { Text } from './Text'

const drawn = (words: React.ReactElement) => {
  render(words)
  const { style, ...props } = screen.getByText('words').props
  return { ...props, ...StyleSheet.flatten(style) }
}

test('a text is title7 in black unless it is told otherwise', () => {
  expect(drawn(<Text>words</Text>)).toMatchObject({
    fontFamily: 'lato-medium',
    fontSize: 16,
    lineHeight: 21.6,
    color: '#0D0D0E',
  })
})

test('what a caller gives wins over the variant, one value at a time', () => {
  const text = drawn(
    <Text variant="title12" striked color="$grey1" lineHeight="$1" marginTop="$2" numberOfLines={1}>
      words
    </Text>,
  )
  expect(text).toMatchObject({
    fontFamily: 'lato-bold',
    fontSize: 16,
    lineHeight: 14,
    color: '#808387',
    marginTop: 8,
    numberOfLines: 1,
    textDecorationLine: 'line-through',
  })
})

test('every text follows the system font size up to a quarter more, or to its own limit', () => {
  expect(drawn(<Text>words</Text>).maxFontSizeMultiplier).toBe(1.25)
  expect(drawn(<PlainText>words</PlainText>).maxFontSizeMultiplier).toBe(1.25)
  expect(drawn(<PlainText maxFontSizeMultiplier={1}>words</PlainText>).maxFontSizeMultiplier).toBe(1)
})

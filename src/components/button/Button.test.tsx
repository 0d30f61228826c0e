import { render, screen, userEvent } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { Button } from './Button'

const onPress = jest.fn()
beforeEach(() => onPress.mockClear())

function draw(props: ComponentProps<typeof Button>) {
  render(<Button testID="button" text="Pay" onPress={onPress} {...props} />)
  const label = screen.queryByText('Pay')
  const frame = screen.UNSAFE_root.find(
    ({ type, props }) => typeof type === 'string' && StyleSheet.flatten(props.style)?.borderWidth === 1,
  )
  return {
    label: label && StyleSheet.flatten(label.props.style),
    frame: StyleSheet.flatten(frame.props.style),
  }
}

type Case = [ComponentProps<typeof Button>, fill: string | undefined, label: string]

test.each<Case>([
  [{}, '#D11243', '#FFFFFF'],
  [{ state: 'disabled' }, '#C0C1C3', '#FFFFFF'],
  [{ color: '$brenmarBlack', state: 'disabled' }, '#C0C1C3', '#0D0D0E'],
  [{ gradient: 'orvanta' }, undefined, '#F6E2AA'],
  [{ gradient: 'orvanta_secondary' }, undefined, '#FFFFFF'],
  [{ hierarchy: 'secondary', gradient: 'orvanta' }, '#FFFFFF', '#D11243'],
  [{ hierarchy: 'secondary', state: 'disabled', color: '$brenmarBlack' }, undefined, '#A0A0A0'],
  [{ hierarchy: 'tertiary', color: '$brenmarBlack' }, 'transparent', '#0D0D0E'],
])('%j is filled with %s and written in %s', (props, fill, words) => {
  const { frame, label } = draw(props)
  expect(frame.backgroundColor).toBe(fill)
  expect(label?.color).toBe(words)
})

test.each([
  { state: 'default', presses: 1 },
  { state: 'loading', presses: 0 },
  { state: 'disabled', presses: 0 },
] as const)('a press on a $state button counts $presses times', async ({ state, presses }) => {
  draw({ state })
  await userEvent.press(screen.getByTestId('button'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a loading button shows its spinner alone, an icon button its icon alone', () => {
  const icon = <Text>icon</Text>
  expect(draw({ state: 'loading', iconType: 'leading', LeadingIcon: icon }).label).toBeNull()
  expect(screen.queryByText('icon')).toBeNull()

  expect(draw({ iconType: 'only', OnlyIcon: icon }).label).toBeNull()
  expect(screen.getByText('icon')).toBeTruthy()
})

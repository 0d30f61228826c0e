import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../text/Text'
import { VerticalList } from './VerticalList'

const drawList = (rows: number, isCollapsible?: boolean) =>
  render(
    <VerticalList
      data={Array.from({ length: rows }, (_, row) => row)}
      keyExtractor={({ item }) => item}
      renderItem={({ item }) => <Text>row {item}</Text>}
      Divider={<Text>line</Text>}
      isCollapsible={isCollapsible}
    />,
  )

const shown = () => [screen.queryAllByText(/^row/).length, screen.queryAllByText('line').length]

test('a long list unfolds and folds again', () => {
  drawList(5, true)
  expect(shown()).toEqual([3, 3])
  fireEvent.press(screen.getByText('View more'))
  expect(shown()).toEqual([5, 5])
  fireEvent.press(screen.getByText('View less'))
  expect(shown()).toEqual([3, 3])
})

test.each([
  { rows: 3, isCollapsible: true },
  { rows: 5, isCollapsible: false },
])('$rows rows that may fold ($isCollapsible) have no toggle', ({ rows, isCollapsible }) => {
  drawList(rows, isCollapsible)
  expect(shown()).toEqual([3, 2])
  expect(screen.queryByText('View more')).toBeNull()
})

import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../text/Text'
import { ErrorBoundary } from './ErrorBoundary'

const Name = ({ of }: { of: { name?: unknown } }) => <Text>{(of.name as string).trim()}</Text>

const list = (record: { name?: unknown }) => (
  <>
    <Text>Others</Text>
    <ErrorBoundary subject={record}>
      <Name of={record} />
    </ErrorBoundary>
  </>
)

test('an odd record is left out alone, and the next one in its place is drawn', () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  render(list({ name: 7 }))
  screen.getByText('Others')

  screen.rerender(list({ name: 'Rohu' }))
  screen.getByText('Rohu')
  logged.mockRestore()
})

test('what takes the place of a page can have it drawn again', () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  const record: { name?: unknown } = {}
  render(
    <ErrorBoundary fallback={(tryAgain) => <Text onPress={tryAgain}>Try again</Text>}>
      <Name of={record} />
    </ErrorBoundary>,
  )
  record.name = 'Rohu'
  fireEvent.press(screen.getByText('Try again'))
  screen.getByText('Rohu')
  logged.mockRestore()
})

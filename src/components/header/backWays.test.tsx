import { fireEvent, render, screen } from '@testing-library/react-native'
import { hostCalls } from '@tests/setup/host'
import { standOn } from '@tests/setup/stack'
import { PageView } from '../page-view/PageView'
import { BackButton } from './BackButton'
import { BMHeader } from './BMHeader'

const goBack = jest.fn()
const closings = () => hostCalls('finishReactActivity')

beforeAll(() => void jest.useFakeTimers())
beforeEach(() => {
  jest.advanceTimersByTime(300)
  goBack.mockClear()
  standOn({ canGoBack: () => true, goBack })
})

test("a header's arrow goes back one page for a double tap, and only a page's own handler replaces that", () => {
  const onPress = jest.fn()
  const header = render(<BMHeader title="Orders" leading={<BackButton />} />)
  fireEvent.press(screen.getByTestId('backButton'))
  fireEvent.press(screen.getByTestId('backButton'))
  expect(goBack).toHaveBeenCalledTimes(1)

  jest.advanceTimersByTime(300)
  header.rerender(<BMHeader title="Orders" leading={<BackButton onPress={onPress} />} />)
  fireEvent.press(screen.getByTestId('backButton'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(closings()).toHaveLength(0)
})

test('the bar of a whole host screen always closes that screen', () => {
  render(<PageView pageTitle="Wallet" />)
  fireEvent.press(screen.getByLabelText('Back'))
  expect(closings()).toHaveLength(1)
  expect(goBack).not.toHaveBeenCalled()
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { pretendHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import { ATCButton, ButtonType } from './ATCButton'

beforeEach(() => jest.useFakeTimers())

const show = (control: React.ReactElement) => render(control, { wrapper: Queries })

test('a step that waits for its answer outlasts a look at another screen', async () => {
  let answer = (_isTaken: boolean) => {}
  const addToCart = () => new Promise<boolean>((resolve) => (answer = resolve))
  show(<ATCButton quantity={1} addToCart={addToCart} />)
  fireEvent.press(screen.getByLabelText('Add one'))
  await pass(200)
  act(() => pretendHost.emit('viewDidAppear'))
  answer(true)
  await pass(0)
  await pass(1000)
  expect(screen.getByText('2')).toBeOnTheScreen()

  act(() => pretendHost.emit('viewDidAppear'))
  expect(screen.getByText('1')).toBeOnTheScreen()
})

test('the first tap is counted before the cart has been read again', async () => {
  show(<ATCButton addToCart={async () => true} />)
  fireEvent.press(screen.getByLabelText('Add'))
  await pass(200)
  expect(screen.getByText('1')).toBeOnTheScreen()
})

test('a screen reader finds only what shows', async () => {
  const isFound = (label: string) => screen.queryByLabelText(label, { includeHiddenElements: false }) !== null
  show(<ATCButton addToCart={async () => false} />)
  fireEvent.press(screen.getByLabelText('Add'))
  expect(['Add', 'Add one', 'Remove one'].map(isFound)).toEqual([true, false, false])
  await pass(200)
  expect(['Add', 'Add one', 'Remove one'].map(isFound)).toEqual([true, false, false])
})

test('hasty taps ask once to be told when a product is back', async () => {
  const ask = jest.fn(async () => true)
  show(<ATCButton type={ButtonType.NOTIFY} notifyWhenAvailable={ask} />)
  fireEvent.press(screen.getByText('Notify'))
  fireEvent.press(screen.getByText('Notify'))
  await pass(0)
  fireEvent.press(screen.getByText('Notify'))
  expect(ask).toHaveBeenCalledTimes(1)
})

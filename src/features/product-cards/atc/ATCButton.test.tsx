import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'

import { openGrocer } from '@tests/setup/grocer'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { ATCButton, ButtonType } from './ATCButton'

const grocer = openGrocer()

beforeEach(() => getPlatformValues().setValue({ env: 'Dev2', hubId: '4', customerKey: 'ann' }))

const show = (control: React.ReactElement) => render(control, { wrapper: Queries })
const changes = async () => (await grocer.requests()).filter(({ method }) => method !== 'GET')

test('a burst of taps is one step, and shows before the cart has answered', async () => {
  await grocer.next({ service: 'Cart', delayMs: 300, times: 2 })
  const onStep = jest.fn()
  show(<ATCButton productId="101110" onStep={onStep} />)
  for (let tap = 0; tap < 5; tap += 1) fireEvent.press(screen.getAllByLabelText(/Add( one)?$/)[0]!)
  expect(onStep).not.toHaveBeenCalled()

  expect(await screen.findByLabelText('Add one')).toBeOnTheScreen()
  expect(await screen.findByText('1', {}, { timeout: 3000 })).toBeOnTheScreen()
  expect(onStep.mock.calls).toMatchObject([[{ kind: 'add', quantity: 1 }]])
  await expect(onStep.mock.calls[0][0].end).resolves.toEqual({ status: 'taken', quantity: 1 })
  expect(await changes()).toMatchObject([{ body: { quantity: 1 } }])
})

test('a screen reader finds only what shows', async () => {
  await grocer.next({ service: 'Cart', delayMs: 100 })
  const isFound = (label: string) => screen.queryByLabelText(label, { includeHiddenElements: false }) !== null
  show(<ATCButton productId="101110" />)
  fireEvent.press(screen.getByLabelText('Add'))
  expect(['Add', 'Add one', 'Remove one'].map(isFound)).toEqual([true, false, false])
  await waitFor(() => expect(['Add', 'Add one', 'Remove one'].map(isFound)).toEqual([false, true, true]))
})

test('hasty taps ask once to be told when a product is back', async () => {
  jest.useFakeTimers()
  const ask = jest.fn(async () => true)
  show(<ATCButton productId="101110" type={ButtonType.NOTIFY} notifyWhenAvailable={ask} />)
  fireEvent.press(screen.getByText('Notify'))
  fireEvent.press(screen.getByText('Notify'))
  await pass(0)
  fireEvent.press(screen.getByText('Notify'))
  expect(ask).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

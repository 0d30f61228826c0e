import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'

import { openGrocer } from '@tests/setup/grocer'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import { Typography } from '@/components/tokens/Typography'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { forgetNotified } from '@/shop/notify-me/notifiedProducts'
import { useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import { CardControl } from '../price/CardControl'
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

describe('"Notify"', () => {
  function SoldOut({ id }: { id: string }) {
    return (
      <CardControl
        item={{ variantId: id }}
        type={ButtonType.NOTIFY}
        onStep={jest.fn()}
        {...useNotifyMe(id)}
      />
    )
  }
  const press = () => fireEvent.press(screen.getByText('Notify'))
  const expectTick = (isThere: boolean) =>
    expect(screen.getByText('Notify')).toHaveStyle(isThere ? Typography.textGrey : Typography.textRed)
  const askedFor = async () => (await changes()).map(({ body }) => body.product_id)

  beforeEach(() => {
    jest.useFakeTimers()
    forgetNotified()
    getPlatformValues().setLoginStatus(true)
  })
  afterEach(() => void jest.useRealTimers())

  test('hasty taps ask once to be told when a product is back', async () => {
    show(<SoldOut id="1" />)
    press()
    press()
    await pass(100)
    press()
    await pass(100)
    expect(await askedFor()).toEqual(['1'])
  })

  test('a reused cell neither takes the tick of the product before, nor waits for it', async () => {
    await grocer.next({ service: 'Loyalty', delayMs: 1000 })
    await grocer.next({ service: 'Loyalty', status: 500, body: {} })
    show(<SoldOut id="1" />)
    press()
    await pass(100)
    screen.rerender(<SoldOut id="2" />)
    press()
    await pass(2000)
    expectTick(false)
    expect(await askedFor()).toEqual(['1', '2'])
    screen.rerender(<SoldOut id="1" />)
    expectTick(true)
  })

  test('the tick comes without words of the service too, and goes with its customer', async () => {
    await grocer.next({ service: 'Loyalty', body: { status: 'success' } })
    show(<SoldOut id="1" />)
    press()
    await pass(100)
    expectTick(true)
    act(forgetNotified)
    expectTick(false)
  })

  test('an answer that comes after its customer has gone ticks nothing for the next', async () => {
    await grocer.next({ service: 'Loyalty', delayMs: 1000 })
    show(<SoldOut id="1" />)
    press()
    await pass(100)
    getPlatformValues().setValue({ env: 'Dev2', customerKey: 'bob', isUserLoggedIn: true })
    await pass(2000)
    expectTick(false)
  })
})

import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { hostScreens } from '@/core/screens/hostScreens'
import type { Result } from '@/core/requests/requestResult'
import { Queries } from '@tests/setup/queries'
import { changeCart, refreshCart } from './cart'
import { doubtCart, subscribeToLateChanges } from './changes'
import { takeStep } from './steps'
import { useCartCount, useCartQuantity } from './useCart'

type Sent = {
  method: string
  path: string
  body?: any
  answer: (body: object, status?: number) => Promise<void>
}

let sent: Sent[]
let customer: string
let customers = 0
const showToast = jest.spyOn(ToastService, 'showToast')

beforeEach(() => {
  sent = []
  customer = `guest ${(customers += 1)}`
  showToast.mockClear()
  getPlatformValues().setValue({ env: 'QA', customerKey: 'NA', guestKey: customer, hubId: '4' })
  global.fetch = jest.fn(
    (url: string, { method, body }: { method: string; body?: string }) =>
      new Promise((resolve) => {
        const answer = (json: object, status = 200) =>
          act(async () => resolve(Response.json(json, { status })))
        const { pathname, search } = new URL(url)
        sent.push({ method, path: pathname + search, body: body && JSON.parse(body), answer })
      }),
  ) as never
})

afterEach(async () => {
  // What still waits for an answer would keep the run waiting.
  for (const { answer } of sent) await answer(taken)
  jest.useRealTimers()
})

const last = () => sent.at(-1)!
const reads = () => sent.filter(({ method }) => method === 'GET')
const changes = () => sent.filter(({ method }) => method !== 'GET')
const sending = () => act(async () => {})

const taken = { status: 'success' }

const cartWith = (quantities: Record<string, number>, combo: Record<string, number> = {}) => {
  const lines = (record: object) =>
    Object.entries(record).map(([product_id, quantity]) => ({ product_id, quantity }))
  return { statusMessage: 'success', data: { products: lines(quantities), combo: lines(combo) } }
}

async function readCart(cart: object) {
  const reading = refreshCart()
  await sending()
  await last().answer(cart)
  await act(() => reading)
}

const show = (productId: string) => renderHook(() => useCartCount(productId), { wrapper: Queries }).result

/** The promise as it stands, for one that must not be awaited yet. */
const begin = async (productId: string, difference: 1 | -1 = 1) => {
  let end!: ReturnType<typeof takeStep>
  await act(async () => void (end = takeStep(customer, productId, difference)))
  return { end }
}

test('changes carry the whole quantity, and the cart is read after them', async () => {
  await readCart(cartWith({ '7': 1 }))
  const named = { customer_key: customer, hub_id: '4', product_id: '7' }

  const added = await begin('7')
  expect(last()).toMatchObject({ method: 'PUT', body: { ...named, quantity: 2 } })
  await last().answer(taken)
  await expect(added.end).resolves.toEqual({ status: 'taken', quantity: 2 })
  expect(reads()).toHaveLength(2)
  await last().answer(cartWith({ '7': 1 }))

  const removed = await begin('7', -1)
  expect(last()).toMatchObject({ method: 'DELETE', body: named })
  await last().answer({ error: 'Not now' })
  await expect(removed.end).resolves.toMatchObject({ status: 'refused' })
  expect(showToast).toHaveBeenLastCalledWith('Not now')
  expect(reads()).toHaveLength(3)
})

test('a step shows at once, rolls from where it started, and is undone by a refusal', async () => {
  await readCart(cartWith({ '7': 1 }))
  const count = show('7')
  const refused = await begin('7')
  expect(count.current).toMatchObject({ count: 2, countBefore: 1, isBusy: true })
  await last().answer({ error: 'Only 1 left' })
  await expect(refused.end).resolves.toEqual({ status: 'refused', quantity: 2 })
  expect(showToast).toHaveBeenLastCalledWith('Only 1 left')
  await waitFor(() => expect(count.current).toMatchObject({ count: 1, countBefore: 1, isBusy: false }))
  expect(reads()).toHaveLength(1)

  await begin('7')
  await last().answer(taken)
  await waitFor(() => expect(count.current).toMatchObject({ count: 2, countBefore: 1, isBusy: false }))
})

test('a refusal brings back what the cart took before it, though that has not been read yet', async () => {
  await readCart(cartWith({ '7': 1 }))
  const count = show('7')
  await begin('7')
  await last().answer(taken)
  await begin('7')
  await last().answer({ error: 'Only 2 left' })
  await waitFor(() => expect(count.current).toMatchObject({ count: 2, isBusy: false }))
})

test('steps on a cart that others may have changed are added to what it holds by now', async () => {
  await readCart(cartWith({}))
  const count = show('7')
  doubtCart()
  const added = await begin('7')
  expect(count.current).toMatchObject({ count: 1, isBusy: true })
  expect(changes()).toEqual([])

  await last().answer(cartWith({ '7': 3 }))
  expect(last()).toMatchObject({ method: 'PUT', body: { quantity: 4 } })
  await waitFor(() => expect(count.current.count).toBe(4))
  await last().answer(taken)
  await expect(added.end).resolves.toEqual({ status: 'taken', quantity: 4 })
})

test('a step is no proof of what the host app did to the cart while it was on its way', async () => {
  jest.useFakeTimers()
  await readCart(cartWith({ '7': 1 }))
  await begin('7')
  const change = last()
  hostScreens.bringToFront(hostScreens.inFront)
  await begin('8')
  await change.answer(taken)
  await last().answer({ error: 'Busy' })
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  await last().answer({ error: 'Busy' })

  await begin('7')
  expect(last()).toMatchObject({ method: 'GET' })
})

test('a step that finds no cart to read changes nothing, and the customer is told', async () => {
  jest.useFakeTimers()
  const count = show('7')
  const added = await begin('7')
  await last().answer({ error: 'Busy' })
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  await last().answer({ error: 'Busy' })
  await expect(added.end).resolves.toMatchObject({ status: 'unanswered' })
  expect(changes()).toEqual([])
  expect(showToast).toHaveBeenCalledWith('Something went wrong')
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(count.current).toMatchObject({ count: 0, isBusy: false })
})

test('a read that crosses a change never brings the old quantity back', async () => {
  await readCart(cartWith({ '1': 2 }))
  void refreshCart()
  await sending()
  const crossing = last()
  await begin('1')
  const change = last()
  await crossing.answer(cartWith({ '1': 2, '9': 9 }))
  expect(reads()).toHaveLength(2)
  await change.answer(taken)
  expect(reads()).toHaveLength(3)
  const count = show('1')
  expect(count.current.count).toBe(3)
})

test('while the cart is slow, the steps that wait go as one', async () => {
  await readCart(cartWith({ '1': 2 }))
  const first = await begin('1')
  const request = last()
  const second = await begin('1')
  const third = await begin('1')
  expect(last()).toBe(request)

  await request.answer(taken)
  expect(last()).toMatchObject({ method: 'PUT', body: { quantity: 5 } })
  await last().answer(taken)
  await expect(Promise.all([first.end, second.end, third.end])).resolves.toEqual([
    { status: 'taken', quantity: 3 },
    { status: 'taken', quantity: 4 },
    { status: 'taken', quantity: 5 },
  ])
})

test('between a step and the one that waits for it, the cart is not read', async () => {
  await readCart(cartWith({ '7': 1 }))
  await begin('7')
  await begin('7')
  await last().answer(taken)
  await last().answer(taken)
  expect(sent.map(({ method }) => method)).toEqual(['GET', 'PUT', 'PUT', 'GET'])
})

test('a change that is never answered is told, and the cart read then and when an answer comes after all', async () => {
  await readCart(cartWith({ '1': 2 }))
  jest.useFakeTimers()
  const added = await begin('1')
  const silent = last()
  void refreshCart()
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(reads()).toHaveLength(2)
  await last().answer(cartWith({ '1': 2 }))

  await act(() => jest.advanceTimersByTimeAsync(20_000))
  expect(reads()).toHaveLength(3)
  await last().answer(cartWith({ '1': 2 }))
  await expect(added.end).resolves.toEqual({ status: 'unanswered', quantity: 3 })
  expect(showToast).toHaveBeenLastCalledWith('Something went wrong')
  await last().answer(cartWith({ '1': 2 }))
  await last().answer(cartWith({ '1': 2 }))
  const before = reads().length
  await silent.answer(taken)
  expect(reads()).toHaveLength(before + 1)
})

test('a change that ends after the cart was read without it has all that show the cart read it again', async () => {
  jest.useFakeTimers()
  const readAgain = jest.fn()
  const stop = subscribeToLateChanges(readAgain)
  let end!: (result: Result) => void
  const change = changeCart(() => new Promise<Result>((resolve) => (end = resolve)))
  void refreshCart()
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  await last().answer(cartWith({ '1': 2 }))
  expect(readAgain).not.toHaveBeenCalled()

  end({ status: 'success', data: {} })
  await act(() => change)
  expect(readAgain).toHaveBeenCalledTimes(1)
  expect(reads()).toHaveLength(2)
  stop()
})

test.each([
  [{}, 502],
  [{ message: 'Endpoint request timed out' }, 504],
  [{ error: 'Gateway Timeout' }, 504],
])('a step that is answered with %j and %i counts as taken where the cart holds it', async (body, status) => {
  await readCart(cartWith({}))
  const added = await begin('1')
  await last().answer(body, status)
  await last().answer(cartWith({ '1': 1 }))
  await expect(added.end).resolves.toEqual({ status: 'taken', quantity: 1 })
  expect(showToast).not.toHaveBeenCalled()
})

test('a card draws again only when its own product changes', async () => {
  const drawn: string[] = []
  function Card({ id }: { id: string }) {
    drawn.push(`${id}: ${useCartQuantity(id)}`)
    return null
  }
  render(
    <>
      <Card id="1" />
      <Card id="2" />
    </>,
    { wrapper: Queries },
  )
  await readCart(cartWith({ '1': 1 }))
  await waitFor(() => expect(drawn).toEqual(['1: 0', '2: 0', '1: 1']))

  await begin('2')
  await last().answer(taken)
  await last().answer(cartWith({ '1': 1, '2': 1 }))
  expect(drawn).toEqual(['1: 0', '2: 0', '1: 1', '2: 1'])
})

test.each([taken, { error: 'Not this one' }])(
  'the next customer hears nothing of a step that was taken before them',
  async (answer) => {
    await readCart(cartWith({}))
    const { end } = await begin('101110')
    getPlatformValues().setValue({ ...getPlatformValues().getAllValues(), customerKey: 'somebody else' })
    await last().answer(answer)
    expect(await end).toMatchObject({ status: 'unanswered' })
    expect(showToast).not.toHaveBeenCalled()
  },
)

import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import type { CartAnswer } from './records'
import { useCart, useCartActions, useCartQuantity } from './useCart'

type Sent = {
  method: string
  path: string
  body?: any
  answer: (body: object, status?: number) => Promise<void>
}

let sent: Sent[]
const showToast = jest.spyOn(ToastService, 'showToast')

beforeEach(() => {
  sent = []
  client = new QueryClient()
  showToast.mockClear()
  getPlatformValues().setValue({ env: 'QA', customerKey: 'NA', guestKey: 'guest 1', hubId: '4' })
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
  for (const { answer } of sent) await answer({})
})

const last = () => sent.at(-1)!
const reads = () => sent.filter(({ method }) => method === 'GET')

const cartWith = (quantities: Record<string, number>, combo: Record<string, number> = {}) => {
  const lines = (record: object) =>
    Object.entries(record).map(([product_id, quantity]) => ({ product_id, quantity }))
  return { statusMessage: 'success', data: { products: lines(quantities), combo: lines(combo) } }
}

let client: QueryClient
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
)

async function open<Result>(useResult: () => Result, answer: CartAnswer = cartWith({ '1': 2, '2': 1 })) {
  const { result } = renderHook(useResult, { wrapper })
  await waitFor(() => expect(sent).toHaveLength(1))
  await last().answer(answer)
  return result
}

/** Gives the client the moment that it takes to send a change. */
const sending = () => act(async () => {})

test('the map follows the cart, where a combo has the last word', async () => {
  const cart = await open(useCart, cartWith({ '1': 2, '2': 1 }, { '2': 3 }))
  expect(last().path).toBe('/external/v2/carts?customer_key=guest%201')
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({ '1': 2, '2': 3 }))
})

test('a product on two lines counts as both together', async () => {
  const lines = [
    { product_id: 1, quantity: 2 },
    { product_id: '1', quantity: '3' },
  ]
  const cart = await open(useCart, { statusMessage: 'success', data: { products: lines, combo: [] } })
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({ '1': 5 }))
})

test('changes carry the whole quantity, and the cart is read after them', async () => {
  const cart = await open(useCart)
  const customer = { customer_key: 'guest 1', hub_id: '4' }

  const added = cart.current.addToCart(7, 3)
  await sending()
  expect(last()).toMatchObject({ method: 'PUT', body: { ...customer, product_id: '7', quantity: 3 } })
  await last().answer({})
  await expect(added).resolves.toBe(true)
  expect(reads()).toHaveLength(2)
  await last().answer(cartWith({ '7': 3 }))

  const removed = cart.current.removeFromCart(7, 0)
  await sending()
  expect(last()).toMatchObject({ method: 'DELETE', body: { ...customer, product_id: 7, type: '' } })
  await last().answer({ error: 'Not now' })
  await expect(removed).resolves.toBe(false)
  expect(showToast).toHaveBeenLastCalledWith('Not now')
  expect(reads()).toHaveLength(3)
})

test('a refusal is told to the customer, and nothing is read', async () => {
  const cart = await open(useCart)
  const added = cart.current.addToCart(7, 1)
  await sending()
  await last().answer({ error: 'Only 10 left' })
  await expect(added).resolves.toBe(false)
  expect(showToast).toHaveBeenLastCalledWith('Only 10 left')
  expect(reads()).toHaveLength(1)
})

test('a read that crosses a change never brings the old quantity back', async () => {
  const cart = await open(useCart)
  void cart.current.fetchCart()
  const crossing = last()
  void cart.current.addToCart('1', 3)
  void cart.current.addToCart('2', 2)
  await sending()
  const [first, second] = sent.slice(-2)

  await crossing.answer(cartWith({ '1': 2, '2': 1, '9': 9 }))
  await first!.answer({})
  expect(reads()).toHaveLength(2)

  await second!.answer({ error: 'Sold out' })
  expect(reads()).toHaveLength(3)
  expect(cart.current.productQuantityMap).toEqual({ '1': 2, '2': 1 })
})

test('while the cart is slow, only the last of several steps follows the first', async () => {
  const cart = await open(useCart)
  const steps = [cart.current.addToCart('1', 3)]
  await sending()
  const first = last()
  steps.push(cart.current.addToCart('1', 4), cart.current.addToCart('1', 5))
  await sending()
  expect(last()).toBe(first)

  await first.answer({})
  expect(last()).toMatchObject({ method: 'PUT', body: { quantity: 5 } })
  expect(reads()).toHaveLength(1)
  await last().answer({})
  await expect(Promise.all(steps)).resolves.toEqual([true, true, true])
  expect(reads()).toHaveLength(2)
})

test('a change that never ends holds up nothing for good, and one that ends late is read', async () => {
  const cart = await open(useCart)
  jest.useFakeTimers()
  void cart.current.addToCart('1', 3)
  await sending()
  const late = last()
  void cart.current.fetchCart()
  void cart.current.addToCart('1', 4)
  await jest.advanceTimersByTimeAsync(9_999)
  expect(last()).toBe(late)

  await jest.advanceTimersByTimeAsync(1)
  expect(last()).toMatchObject({ method: 'PUT', body: { quantity: 4 } })
  await last().answer({})
  const readsBefore = reads().length
  await last().answer(cartWith({ '1': 4 }))
  await late.answer({})
  expect(reads()).toHaveLength(readsBefore + 1)
  jest.useRealTimers()
})

test('a change that is never answered is told, and the cart read then and when an answer comes after all', async () => {
  const cart = await open(useCart)
  jest.useFakeTimers()
  const added = cart.current.addToCart('1', 3)
  await sending()
  const silent = last()
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  await expect(added).resolves.toBeUndefined()
  expect(showToast).toHaveBeenLastCalledWith('Something went wrong')
  expect(reads()).toHaveLength(2)

  await last().answer(cartWith({ '1': 2 }))
  await silent.answer({})
  expect(reads()).toHaveLength(3)
  jest.useRealTimers()
})

test('a cart that could not be read is read again before long', async () => {
  jest.useFakeTimers()
  const cart = await open(useCart, { error: 'Busy' } as CartAnswer)
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  await last().answer({ error: 'Busy' })
  expect(reads()).toHaveLength(2)

  await act(() => jest.advanceTimersByTimeAsync(10_000))
  await last().answer(cartWith({ '1': 2 }))
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(cart.current.productQuantityMap).toEqual({ '1': 2 })
  expect(reads()).toHaveLength(3)
  jest.useRealTimers()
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
    { wrapper },
  )
  await last().answer(cartWith({ '1': 1 }))
  await waitFor(() => expect(drawn).toEqual(['1: 0', '2: 0', '1: 1']))

  const { result } = renderHook(useCartActions, { wrapper })
  void result.current.addToCart('2', 1)
  await sending()
  await last().answer({})
  await last().answer(cartWith({ '1': 1, '2': 1 }))
  await waitFor(() => expect(drawn).toEqual(['1: 0', '2: 0', '1: 1', '2: 1']))
})

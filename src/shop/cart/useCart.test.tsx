import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { wait } from '@/core/utils/timing'
import { useCart, useCartActions, useCartQuantity } from './useCart'
import { noteMotion } from '@/components/stepper/watchedMotion'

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

async function open<Result>(useResult: () => Result, answer = cartWith({ '1': 2, '2': 1 })) {
  const { result } = renderHook(useResult, { wrapper })
  await waitFor(() => expect(sent).toHaveLength(1))
  await last().answer(answer)
  return result
}

test('the map follows the cart, where a combo has the last word', async () => {
  const cart = await open(useCart, cartWith({ '1': 2, '2': 1 }, { '2': 3 }))
  expect(last().path).toBe('/external/v2/carts?customer_key=guest%201')
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({ '1': 2, '2': 3 }))
})

test('an empty cart may say null in place of its lines', async () => {
  const answer = { data: { products: null, combo: [null] } } as never
  const cart = await open(useCart, answer)
  expect(cart.current.productQuantityMap).toEqual({})
})

test('changes carry the whole quantity, and the cart is read after them', async () => {
  const cart = await open(useCart)
  const customer = { customer_key: 'guest 1', hub_id: '4' }

  const added = cart.current.addToCart(7, 3)
  expect(last()).toMatchObject({ method: 'PUT', body: { ...customer, product_id: '7', quantity: 3 } })
  await last().answer({})
  await expect(added).resolves.toBe(true)
  expect(reads()).toHaveLength(2)

  const removed = cart.current.removeFromCart(7, 0)
  expect(last()).toMatchObject({ method: 'DELETE', body: { ...customer, product_id: 7, type: '' } })
  await last().answer({ error: 'Not now' })
  await expect(removed).resolves.toBe(true)
  expect(showToast).toHaveBeenLastCalledWith('Not now')
  expect(reads()).toHaveLength(3)
})

test.each([
  [{ error: 'Only 10 left' }, 200, 'Only 10 left'],
  [{}, 500, 'Something went wrong'],
])('an add that is answered %j, %i tells the customer and reads nothing', async (answer, status, told) => {
  const cart = await open(useCart)
  const added = cart.current.addToCart('1', 11)
  await last().answer(answer, status)
  await expect(added).resolves.toBe(false)
  expect(showToast).toHaveBeenLastCalledWith(told)
  expect(reads()).toHaveLength(1)
})

test('a read that crosses a change never brings the old quantity back', async () => {
  const cart = await open(useCart)
  void cart.current.fetchCart()
  const crossing = last()
  void cart.current.addToCart('1', 3)
  const first = last()
  void cart.current.addToCart('2', 2)
  const second = last()

  await crossing.answer(cartWith({ '1': 2, '2': 1, '9': 9 }))
  await first.answer({})
  expect(reads()).toHaveLength(2)

  await second.answer({ error: 'Sold out' })
  expect(reads()).toHaveLength(3)
  expect(cart.current.productQuantityMap).toEqual({ '1': 2, '2': 1 })
})

test('of two quantities for one product, the later one arrives later', async () => {
  const cart = await open(useCart)
  const removed = cart.current.removeFromCart(1, 0)
  const removal = last()
  const added = cart.current.addToCart('1', 1)
  void cart.current.addToCart('2', 2)
  expect(last().body.product_id).toBe('2')
  await last().answer({})

  await removal.answer({})
  expect(last()).toMatchObject({ method: 'PUT', body: { product_id: '1', quantity: 1 } })
  expect(reads()).toHaveLength(1)
  await last().answer({})
  await expect(Promise.all([removed, added])).resolves.toEqual([true, true])
  expect(reads()).toHaveLength(2)
})

test('a read that is asked for during a change waits for it, but not for one that never ends', async () => {
  const cart = await open(useCart)
  void cart.current.addToCart('1', 3)
  const change = last()
  void cart.current.fetchCart()
  expect(reads()).toHaveLength(1)
  await change.answer({})
  expect(reads()).toHaveLength(2)
  await last().answer(cartWith({ '1': 3 }))

  jest.useFakeTimers()
  void cart.current.addToCart('2', 2)
  void cart.current.fetchCart()
  await jest.advanceTimersByTimeAsync(9_999)
  expect(reads()).toHaveLength(2)
  await jest.advanceTimersByTimeAsync(1)
  expect(reads()).toHaveLength(3)
  jest.useRealTimers()
})

test('a cart that comes while the customer watches a motion is drawn after it', async () => {
  const cart = await open(useCart, cartWith({ '1': 2 }))
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({ '1': 2 }))
  noteMotion(300)
  void cart.current.fetchCart()
  await last().answer(cartWith({ '1': 3 }))
  await wait(100)
  expect(cart.current.productQuantityMap).toEqual({ '1': 2 })
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({ '1': 3 }))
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
  await last().answer({})
  await last().answer(cartWith({ '1': 1, '2': 1 }))
  await waitFor(() => expect(drawn).toEqual(['1: 0', '2: 0', '1: 1', '2: 1']))
})

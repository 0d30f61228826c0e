import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { openGrocer } from '@tests/setup/grocer'
import { startHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { updateCart } from './cartService'
import { useCart } from './useCart'

const grocer = openGrocer()
const showToast = jest.spyOn(ToastService, 'showToast')
const CHICKEN = '101110'
const READ = { service: 'Cart', path: '/external/v2/carts' }

beforeEach(async () => {
  showToast.mockClear()
  getPlatformValues().setValue({ env: 'Dev2', hubId: '4', customerKey: 'customer 1' })
  await updateCart('customer 1', { product_id: CHICKEN, quantity: 3 })
})

const openCart = () => renderHook(useCart, { wrapper: Queries }).result

const inCart = (cart: ReturnType<typeof openCart>) => cart.current.productQuantityMap[CHICKEN]

test('steps before the first read are added to what the cart holds', async () => {
  await grocer.next({ ...READ, delayMs: 100 })
  const cart = openCart()
  const steps = [cart.current.addToCart(CHICKEN, 1), cart.current.addToCart(CHICKEN, 2)]
  await act(async () => expect(await Promise.all(steps)).toEqual([5, 5]))
  await waitFor(() => expect(inCart(cart)).toBe(5))
})

test('a step that finds no cart to read changes nothing, and the customer is told', async () => {
  await grocer.next({ ...READ, body: { error: 'Busy' }, times: 2 })
  const cart = openCart()
  await act(async () => expect(await cart.current.addToCart(CHICKEN, 1)).toBeUndefined())
  expect(showToast).toHaveBeenCalledWith('Something went wrong')

  await act(() => cart.current.fetchCart())
  await waitFor(() => expect(inCart(cart)).toBe(3))
})

test.each([
  ['an error', { error: 'Busy' }],
  ['no list of products', { statusMessage: 'success', data: {} }],
  ['a record for its list', { statusMessage: 'success', data: { products: { first: {} } } }],
  ['lines without products', { statusMessage: 'success', data: { products: [{ product_id: null }] } }],
  ['a record for its charges', { statusMessage: 'success', data: { products: [], cart_order_charges: {} } }],
])('an answer with %s leaves the last known cart', async (_, body) => {
  const cart = openCart()
  await waitFor(() => expect(inCart(cart)).toBe(3))
  await grocer.next({ ...READ, body, times: 2 })
  await act(async () => expect(await cart.current.fetchCart()).toMatchObject({ isError: true }))
  expect(inCart(cart)).toBe(3)
})

test('an empty cart may come with null for its lines', async () => {
  const cart = openCart()
  await waitFor(() => expect(inCart(cart)).toBe(3))
  await grocer.next({ ...READ, body: { statusMessage: 'success', data: { products: null, combo: null } } })
  await act(() => cart.current.fetchCart())
  await waitFor(() => expect(cart.current.productQuantityMap).toEqual({}))
})

test('a change whose answer got lost is told, and the cart is read', async () => {
  const cart = openCart()
  await waitFor(() => expect(inCart(cart)).toBe(3))
  await updateCart('customer 1', { product_id: CHICKEN, quantity: 4 })
  await grocer.next({ service: 'Cart', path: '/v1/update-cart', drop: true })
  await act(async () => expect(await cart.current.addToCart(CHICKEN, 4)).toBeUndefined())
  expect(showToast).toHaveBeenCalledWith('Something went wrong')
  await waitFor(() => expect(inCart(cart)).toBe(4))
})

test('the next customer never gets what the last one had or tapped', async () => {
  startHost('android', { customerId: 'customer 2' })
  const cart = openCart()
  await waitFor(() => expect(inCart(cart)).toBe(3))
  const { addToCart } = cart.current
  act(() => getPlatformValues().setCutomerKey())
  expect(cart.current.products).toBeUndefined()

  // A tap that waits for more taps while the customer changes.
  await act(() => addToCart(CHICKEN, 4))
  await waitFor(() => expect(cart.current.products).toEqual([]))
})

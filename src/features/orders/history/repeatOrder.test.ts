import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { queryClient } from '@/core/requests/queryClient'
import { hostScreens } from '@/core/screens/hostScreens'
import { wait } from '@/core/utils/timing'
import { changeCart, lastReadCart, refreshCart } from '@/shop/cart/cart'
import { clearProductsFromCart, updateCart } from '@/shop/cart/cartService'
import { doubtCart } from '@/shop/cart/changes'
import { quantitiesIn } from '@/shop/cart/records'
import { takeStep } from '@/shop/cart/steps'
import { openGrocer } from '@tests/setup/grocer'
import { repeatOrder } from './repeatOrder'

const grocer = openGrocer()
const CUSTOMER = 'customer-1'
const held = { '101110': 3, '201130': 1 }
const ordered = { '403220': 2 }
const items = [{ productId: '403220', productQuantity: 2 }]

const CLEAR = { service: 'Cart', path: '/external/v2/cart/clear' }
const REORDER = { service: 'Cart', path: '/checkout/v2/reorder' }

beforeEach(async () => {
  getPlatformValues().setValue({ env: 'Dev2', hubId: '4', customerKey: CUSTOMER })
  for (const [product_id, quantity] of Object.entries(held)) {
    await updateCart(CUSTOMER, { product_id, quantity })
  }
  await refreshCart()
})

test.each([
  ['all goes well', {}, true, ordered],
  ['the cart can not be cleared', { ...CLEAR, status: 500 }, false, held],
  ['the clearing is answered with nothing, and not done', { ...CLEAR, body: {} }, false, held],
  ['the clearing is refused in words alone', { ...CLEAR, body: { message: 'Cart is locked' } }, false, held],
  ['the answer to the clearing is lost', { ...CLEAR, lose: true }, true, ordered],
  ['the order is refused', { ...REORDER, body: { statusCode: 400, statusMessage: 'error' } }, false, held],
  ['the order does not arrive', { ...REORDER, drop: true }, false, held],
  ['the answer to the order is lost', { ...REORDER, lose: true }, true, ordered],
])('when %s, the cart holds what the customer is told', async (_, trouble, isDone, expected) => {
  if ('service' in trouble) await grocer.next(trouble)

  expect(await repeatOrder(items)).toBe(isDone)
  expect(quantitiesIn(await refreshCart())).toEqual(expected)
})

test('an order that the cart has taken only in part has failed, where its answer is lost', async () => {
  await grocer.next({ ...REORDER, lose: true })
  const tooMany = { productId: '101120', productQuantity: 11 }
  expect(await repeatOrder([...items, tooMany])).toBe(false)
  expect(quantitiesIn(await refreshCart())).toEqual(held)
})

test('a product that does not come back at once after a refused order is sent once more', async () => {
  await grocer.next({ ...REORDER, body: { statusCode: 400 } })
  await grocer.next({ service: 'Cart', path: '/v1/update-cart', drop: true })
  expect(await repeatOrder(items)).toBe(false)
  expect(quantitiesIn(await refreshCart())).toEqual(held)
})

test.each([
  ['emptied', CLEAR],
  ['filled', REORDER],
])('a cart that is %s too late for the customer becomes what it was', async (_, request) => {
  jest.useFakeTimers()
  await grocer.next({ ...request, delayMs: 40_000 })
  const repeating = repeatOrder(items)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await repeating).toBe(false)
  expect(quantitiesIn(await refreshCart())).toEqual(held)
  jest.useRealTimers()
})

test.each([
  ['clearing', CLEAR, () => clearProductsFromCart(CUSTOMER)],
  ['order', REORDER, () => updateCart(CUSTOMER, { product_id: '403220', quantity: 2 })],
])('a repeat that has worked is not undone by the late answer to its %s', async (_, request, take) => {
  jest.useFakeTimers()
  await grocer.next({ ...request, delayMs: 45_000, body: { statusCode: 200, statusMessage: 'success' } })
  const repeating = repeatOrder(items)
  await jest.advanceTimersByTimeAsync(1000)
  await take()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await repeating).toBe(true)
  expect(quantitiesIn(await refreshCart())).toEqual(ordered)
  jest.useRealTimers()
})

describe('a cart that has been put right once', () => {
  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => void jest.useRealTimers())

  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)
  let isInFront: boolean
  const emptyByHost = () => clearProductsFromCart(CUSTOMER)

  async function failAfter(trouble: object) {
    isInFront = true
    await grocer.next({ ...REORDER, delayMs: 60_000, ...trouble })
    const repeating = repeatOrder(items, () => isInFront)
    await pass(40_000)
    expect(await repeating).toBe(false)
    expect(quantitiesIn(await refreshCart())).toEqual(held)
  }

  test.each([
    ['another repeat', () => repeatOrder(items), ordered],
    ['a step', () => takeStep(CUSTOMER, '101110', 1), { ...held, '101110': 4, ...ordered }],
    ['an order', () => changeCart(emptyByHost), ordered],
    [
      'a visit to the host app',
      () => emptyByHost().then(() => hostScreens.bringToFront(hostScreens.inFront)),
      ordered,
    ],
    [
      'the host app, with the customer still there',
      () => emptyByHost().then(() => (isInFront = false)),
      ordered,
    ],
  ])('is left as a late request makes it after %s', async (_, meanwhile, expected) => {
    await failAfter({})
    await meanwhile()
    await pass(60_000)
    expect(quantitiesIn(await refreshCart())).toEqual(expected)
  })

  test('is left alone when the late request has failed', async () => {
    await failAfter({ drop: true })
    await emptyByHost()
    await pass(60_000)
    expect(quantitiesIn(await refreshCart())).toEqual({})
  })
})

test('a slow cart that is still being put right is left to the next repeat', async () => {
  jest.useFakeTimers()
  const showToast = jest.spyOn(ToastService, 'showToast').mockClear()
  await grocer.next({ ...REORDER, status: 503 })
  await grocer.next({ service: 'Cart', delayMs: 1200, times: 100 })
  const retried = repeatOrder(items).then(() => repeatOrder(items))
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await retried).toBe(true)
  expect(quantitiesIn(lastReadCart(CUSTOMER)?.value)).toEqual(ordered)
  expect(showToast).not.toHaveBeenCalled()
  jest.useRealTimers()
})

test('a repeat that another has overtaken has no failure to tell', async () => {
  await grocer.next({ ...CLEAR, delayMs: 100, status: 503 })
  const overtaken = repeatOrder(items)
  await wait(20)
  expect(await Promise.all([overtaken, repeatOrder(items)])).toEqual([undefined, true])
})

test('when the cart is out of reach after an order that failed, the customer is asked to look', async () => {
  const showToast = jest.spyOn(ToastService, 'showToast')
  queryClient.setDefaultOptions({ queries: { retryDelay: 0 } })
  await grocer.next({ ...REORDER, drop: true })
  await grocer.next({ service: 'Cart', path: '/external/v2/carts', status: 503, times: 100 })
  expect(await repeatOrder(items)).toBe(false)
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('check your cart'))
})

test('a cart that can not be read is left as it is', async () => {
  queryClient.setDefaultOptions({ queries: { retryDelay: 0 } })
  doubtCart()
  await grocer.next({ service: 'Cart', path: '/external/v2/carts', status: 503, times: 2 })
  expect(await repeatOrder(items)).toBe(false)
  expect(quantitiesIn(await refreshCart())).toEqual(held)
})

test('an order is never repeated into the cart of the next customer', async () => {
  const repeating = repeatOrder(items)
  getPlatformValues().setValue({ ...getPlatformValues().getAllValues(), customerKey: 'customer-2' })
  expect(await repeating).toBe(false)
  expect((await grocer.requests()).some(({ path }) => path.includes('reorder'))).toBe(false)
  expect(quantitiesIn(await refreshCart(CUSTOMER))).toEqual(held)
})

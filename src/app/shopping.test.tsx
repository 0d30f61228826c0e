import { cleanup, fireEvent, render, screen, within } from '@testing-library/react-native'
import { View } from 'react-native'
import { ToastService } from '@/components/toast/ToastService'
import { openGrocer } from '@tests/setup/grocer'
import { handedOver, launchProperties, pretendHost, startHost } from '@tests/setup/host'
import { App } from './App'

/** `SEEDS=1-500 npm run test:unit -- shopping` shops that often, `SEEDS=17` once more as the 17th did. */
const [first = 1, last = first] = (process.env.SEEDS ?? '1-4').split('-').map(Number)
const seeds = Array.from({ length: last - first + 1 }, (_, index) => first + index)

/** Found on each of the pages. */
const products = { '101110': 'Chicken Curry Cut (Small Pieces)', '101130': 'Chicken Biryani Cut' }
type Id = keyof typeof products
const ids = Object.keys(products) as Id[]

const launches = {
  Productpage: { productId: ids[0] },
  ProductListing: { categoryId: 101 },
  Search: {},
  cartPage: {},
}
type Name = keyof typeof launches | 'OrderHistory'

/** Every shopper has ordered this before. */
const ordered = { '101110': 0, '101130': 2 }
const pastOrder = {
  shipmentId: '1-1',
  shipmentStatus: 'Delivered',
  shipmentItems: [{ productId: '101130', productQuantity: 2 }],
}

openGrocer()
const toasts = jest.spyOn(ToastService, 'showToast')
Object.assign(global, {
  requestIdleCallback: (run: () => void) => setTimeout(run, 1),
  cancelIdleCallback: clearTimeout,
})
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeAll(() => {
  jest.useFakeTimers()
  // Animations miss the scroll views that only a phone has.
  jest.spyOn(console, 'warn').mockReturnValue()
  // Pages draw while time passes, not once it has passed.
  Object.assign(global, { IS_REACT_ACT_ENVIRONMENT: false })
})
// They remember each component that was drawn.
afterEach(() => void jest.clearAllMocks())
afterAll(() => void jest.useRealTimers())

/** The same choices for the same seed. */
function createRandom(seed: number) {
  let state = seed
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  return {
    chance: (share: number) => next() < share,
    pick: <Value,>(values: readonly Value[]) => values[Math.floor(next() * values.length)]!,
  }
}

/** The way to the grocer, on which requests are late or lost, and answers too. */
function openRoad({ pick, chance }: ReturnType<typeof createRandom>, customer: string, log: string[]) {
  const ask = global.fetch
  const road = {
    ask,
    weather: 'fair' as 'fair' | 'slow' | 'bad',
    delicate: 0,
    underway: 0,
    changes: 0,
    hasFailed: false,
  }

  const fails = () => {
    const isFailing = road.weather === 'bad' && chance(0.1)
    if (isFailing) road.hasFailed = true
    return isFailing
  }
  const travel = () => {
    const delay = fails() ? 33_000 : pick([0, 0, 100, 1000, 4000])
    return new Promise((arrive) => setTimeout(arrive, delay))
  }
  async function send(...[url, request]: Parameters<typeof fetch>) {
    if (road.weather === 'bad' && String(url).endsWith('/reorder') && chance(0.5)) {
      road.hasFailed = true
      await new Promise((arrive) => setTimeout(arrive, pick([1000, 60_000, 90_000])))
      return Response.json({}, { status: 503 })
    }
    await travel()
    if (fails()) throw new TypeError('Never arrived')
    if (fails()) return Response.json({ status: 'error', error: 'Not now' })
    const answer = await ask(url, request)
    log.push(`  ${Date.now() % 1e6} ${request?.method} ${url} ${request?.body ?? ''}`)
    await travel()
    if (fails()) throw new TypeError('Answer lost')
    if (!fails()) return answer
    return chance(0.5) ? Response.json({}) : Response.json({ error: 'Gateway Timeout' }, { status: 504 })
  }
  global.fetch = async (url, asked) => {
    if (String(url).endsWith('shipmentType=Past')) return Response.json({ data: { shipments: [pastOrder] } })
    // The apps name their customer in every request.
    const request = { ...asked, headers: { ...asked?.headers, customerkey: customer } }
    if (road.weather === 'fair' || !/\/(Cart|Checkout)\//.test(String(url))) return ask(url, request)
    // A change that got lost can't be told from one that arrived, once the host app has made the same.
    const isDelicate = road.weather === 'bad' || request?.method !== 'GET'
    road.delicate += Number(isDelicate)
    road.underway += 1
    road.changes += Number(request.method !== 'GET')
    return send(url, request).finally(() => {
      road.delicate -= Number(isDelicate)
      road.underway -= 1
    })
  }
  return road
}

async function shop(seed: number, log: string[]) {
  const random = createRandom(seed)
  const { pick, chance } = random
  const customer = `shopper ${seed}`
  const road = openRoad(random, customer, log)
  const platform = pick(['android', 'ios'] as const)
  startHost(platform, { config: { orvantaIntrusivebannerEnabled: false } })
  const expected: Record<string, number> = {}
  const pages: { name: Name; hashCode: string; launch: any }[] = []
  const front = () => pages.at(-1)!
  const { rerender } = render(<View />)

  const draw = () =>
    rerender(
      <View>
        {pages.map(({ hashCode, launch }) => (
          <View key={hashCode} testID={hashCode}>
            <App {...launch} />
          </View>
        ))}
      </View>,
    )
  const tellPage = (state: 'onAppear' | 'onDisappear') => pretendHost.lifecycle(state, {}, front().hashCode)

  /** How many of each the grocer has in the cart. */
  async function held() {
    const answer = await road.ask(`/grocer/Cart/external/v2/carts?customer_key=${customer}`)
    const lines: { product_id: string; quantity: number }[] = (await answer.json()).data.products
    return ids.map((id) => lines.find(({ product_id }) => product_id === id)?.quantity ?? 0)
  }

  /** Looks for what is hidden take most of the time. */
  const anyway = { includeHiddenElements: true }
  const sight = () => within(screen.getByTestId(front().hashCode, anyway))

  /** Where the page in front shows a product. */
  function placeOf(id: Id) {
    if (front().name === 'Productpage' && id === ids[0]) return sight().queryByTestId('pricingBar', anyway)
    const cards = sight().queryAllByTestId(/^(productCard|quickAddCard|searchResult|cartRow)$/, anyway)
    return cards.find((card) => within(card).queryByText(products[id], anyway))
  }
  function shown(id: Id) {
    const place = placeOf(id)
    return place ? Number(within(place).queryByText(/^\d+$/, anyway)?.props.children ?? 0) : 0
  }

  async function open(name = pick(Object.keys(launches) as Name[])) {
    if (pages.length === 3) return
    log.push(`open ${name}`)
    if (pages.length > 0) tellPage('onDisappear')
    const hashCode = `${name} ${log.length}`
    const data = { env: 'Dev2', customerKey: customer }
    const launch = launchProperties(platform, name, {
      hashCode,
      ...(name !== 'OrderHistory' && launches[name]),
      data,
    })
    pages.push({ name, hashCode, launch })
    draw()
    await pass(16)
    tellPage('onAppear')
    await pass(500)
    if (name !== 'Search') return
    fireEvent.changeText(sight().getByLabelText('Search', anyway), 'chicken')
    await pass(1000)
    await pass(100)
  }
  function goBack() {
    if (pages.length < 2) return
    log.push('back')
    pages.pop()
    draw()
    tellPage('onAppear')
  }
  /** More than six of one product come on two lines of the cart. */
  const fits = (id: Id, change: number) => expected[id]! + change >= 0 && expected[id]! + change <= 6

  async function tap() {
    const id = pick(ids)
    const step = pick([1, -1])
    const taps = pick([1, 1, 3])
    // Sooner it would belong to the tap before.
    await pass(250)
    const place = placeOf(id)
    if (!place || !fits(id, step) || sight().queryByTestId('overlay-loader', anyway)) return
    // Search takes no tap while its own last one is on its way.
    if (front().name === 'Search' && !within(place).queryByText(/^(Add|\d+)$/)) return
    const [button] = within(place).queryAllByLabelText(step > 0 ? /^Add( one)?$/ : 'Remove one')
    if (!button) return
    log.push(`${step} of ${id} where ${shown(id)} show`)
    for (let tap = 0; tap < taps; tap++) fireEvent.press(button)
    expected[id]! += step
  }
  /** The host app has a cart page of its own. */
  async function visitHost() {
    do await pass(2000)
    while (road.delicate > 0)
    const id = pick(ids)
    const change = pick([3, 1, -1].filter((difference) => fits(id, difference)))
    const before = (await held())[ids.indexOf(id)]!
    const quantity = Math.min(6, Math.max(0, before + change))
    log.push(`The host makes it ${quantity} of ${id}`)
    tellPage('onDisappear')
    const body = JSON.stringify({ customer_key: customer, product_id: id, quantity })
    await road.ask('/grocer/Cart/v1/update-cart/', { method: 'PUT', body })
    expected[id]! += quantity - before
    tellPage('onAppear')
  }
  /** Tries again where it fails, or gives up. */
  async function repeat() {
    // Steps that are still on their way would end up in the new cart, or not.
    do await pass(2000)
    while (road.underway > 0)
    if (pages.length === 3) goBack()
    await open('OrderHistory')
    await pass(500)
    const isCartOpen = () => sight().queryByText('Cart', anyway)
    const failures = () =>
      toasts.mock.calls.filter(([message]) => String(message).startsWith('Failed to')).length

    for (let tries = pick([1, 3, 3]); tries > 0 && !isCartOpen(); tries--) {
      log.push('repeat')
      const failed = failures()
      fireEvent.press(sight().getAllByText('Repeat', anyway)[0]!)
      while (!isCartOpen() && failures() === failed) {
        await pass(1000)
        if (sight().queryByText('Existing Cart', anyway))
          fireEvent.press(sight().getAllByText('Repeat', anyway).at(-1)!)
      }
      await pass(pick([500, 500, 5000]))
    }
    if (isCartOpen()) Object.assign(expected, ordered)
    else goBack()
    if (chance(0.5)) return

    const { changes } = road
    await pass(70_000)
    log.push('Nothing changes the cart behind the back of a customer who has moved on')
    expect(road.changes).toBe(changes)
  }
  async function pay() {
    await pass(250)
    const button = sight().queryByText(/^Pay ₹/, anyway)
    if (!button || sight().queryByTestId('overlay-loader', anyway)) return
    const sum = Number(button.props.children.replace('Pay ₹', ''))
    log.push(`pay ${sum}`)
    pretendHost.calls.length = 0
    fireEvent.press(button)
    do await pass(1000)
    while (sight().queryByTestId('overlay-loader', anyway))
    expect([[], [sum]]).toContainEqual(handedOver())
  }
  const letTimePass = () => pass(pick([300, 2000, 5000]))

  await open()
  for (let round = 0; round < 4; round++) {
    const before = await held()
    ids.forEach((id, index) => (expected[id] = before[index]!))
    toasts.mockClear()
    road.hasFailed = false
    road.weather = chance(0.5) ? 'slow' : 'bad'
    log.push(`--- ${road.weather}, held ${before}`)
    for (let turn = 0; turn < 15; turn++) {
      await pick([tap, tap, tap, tap, tap, open, goBack, visitHost, letTimePass, pay])()
      if (chance(0.05)) await repeat()
    }

    await pass(100_000)
    road.weather = 'fair'
    await pass(30_000)
    const told = toasts.mock.calls
      .map(([message]) => message)
      .filter((text) => !String(text).includes('has changed'))
    const now = await held()
    log.push(`In the end ${now}, and told: ${told}`)
    if (!road.hasFailed) expect(told).toEqual([])
    if (told.length === 0) expect(now).toEqual(ids.map((id) => expected[id]))
    for (;;) {
      const retry = sight().queryByLabelText('Try again', anyway)
      if (retry) fireEvent.press(retry)
      await pass(5000)
      expect([front().name, ...ids.map(shown)]).toEqual([front().name, ...now])
      if (pages.length === 1) break
      goBack()
    }
  }
}

test.each(seeds)(
  'whatever the customer does, pages and grocer agree in the end, and no step is lost: seed %i',
  async (seed) => {
    const log: string[] = []
    try {
      await shop(seed, log)
    } catch (error) {
      ;(error as Error).message = `${log.join('\n')}\n${(error as Error).message}`
      throw error
    } finally {
      cleanup()
      await pass(100_000)
    }
  },
  120_000,
)

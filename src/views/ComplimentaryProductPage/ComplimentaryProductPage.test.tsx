import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import type { HostPlatform } from '@/core/host/types'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { wait } from '@/core/utils/timing'
import { setupEvents } from '@/framework/click-stream/postedEvents'
import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import ComplimentaryProductPage from './ComplimentaryProductPage'

const offers = [
  {
    productId: '1',
    productTitle: 'Spread',
    categoryId: '40',
    mrp: 178,
    priceText: 'Free',
    chefsName: 'Meera',
  },
  { productId: '2', productTitle: 'Pickle', categoryId: 0, mrp: 99, priceText: '10' },
  { productId: '3', productTitle: 'Masala', mrp: 50, oos: true },
]
const theme = { name: 'Welcome', cta: 'Choose', mainText: '"Pick <b>one</b>"', errorMessage: 'All gone' }
const benefits = { data: { leverId: 'lever', theme, benefits: { products: offers } } }
const stamp = {
  data: { theme: { changeCtaText: 'Change gift' }, benefits: { product: { productId: '2', mrp: 99 } } },
}

/** Answers by the last part of the path. Whatever is no record is an HTTP status. */
let answers: Record<string, object | number>
const asked = jest.fn()
const cart = { statusMessage: 'success' }
const requests = (path: string) => asked.mock.calls.filter(([name]) => name === path).map(([, body]) => body)
const events = () =>
  requests('events').map(({ eventType, pageName, clickName, productId, source }) =>
    [eventType, pageName, clickName, productId, source].filter(Boolean).join(' '),
  )

beforeEach(() => {
  jest.useFakeTimers()
  getPlatformValues().setValue({})
  asked.mockReset()
  answers = { events: {}, benefits, cart, stamp }
  global.fetch = jest.fn(async (url, { body }) => {
    const path = new URL(url).pathname.split('/').at(-1)!
    asked(path, body && JSON.parse(body))
    const answer = answers[path]!
    return typeof answer === 'number' ? Response.json({}, { status: answer }) : Response.json(answer)
  }) as jest.Mock
})

async function open(platform: HostPlatform = 'android') {
  startHost(platform)
  const eventBusAnalytics = setupEvents()
  eventBusAnalytics.setEventBusUrl('https://bus/events')
  render(
    <ComplimentaryProductPage
      APP_DATA={{
        customerKey: 'c-1',
        hubId: 4,
        baseUrls: { PROMOTION_BFF_BASE_URL: 'https://promotion/', CART_BASE_URL: 'https://cart/' },
      }}
      eventBusAnalytics={eventBusAnalytics}
      previousPageSource="homepage"
      identifier="view-1"
    />,
    { wrapper: Queries },
  )
  await pass(100)
}
async function choose(index: number) {
  fireEvent.press(screen.getAllByText('Choose')[index]!)
  await pass(300)
}

test('the chosen gift goes into the cart, is confirmed, and can be changed', async () => {
  await open()
  screen.getByText('All gone')
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent: { contentOffset: { x: -20 } } })
  await choose(1)
  expect(requests('cart')).toMatchObject([
    { product_id: '2', product_type: 'giveaway', give_away_lever: 'lever' },
  ])
  expect(requests('stamp')).toMatchObject([{ identifierId: '2', productTitle: 'Pickle' }])

  act(() => void pretendHost.back())
  await pass(500)
  expect(hostCalls('finishReactActivity')).toEqual([])
  await choose(0)
  expect(requests('cart')).toMatchObject([{}, { product_id: '1' }])
  expect(events()).toEqual([
    'PAGE_VIEWED giftselectionpage 1 homepage',
    'WIDGET_VIEWED giftselectionpage 1 homepage',
    'CLICKED giftselectionpage Choose 1 homepage',
    'PAGE_VIEWED giftconfirmationpage 2 giftselectionpage',
    'CLICKED giftconfirmationpage button 2 giftselectionpage',
    'CLICKED giftselectionpage Choose 1 giftconfirmationpage',
    'PAGE_VIEWED giftconfirmationpage 2 giftselectionpage',
  ])
})

test.each([
  ['the cart refuses', { cart: 400 }, 0],
  ['the cart confirms nothing', { cart: {} }, 0],
  ['the promotion service refuses', { stamp: 500 }, 1],
  ['the promotion service confirms nothing', { stamp: {} }, 1],
])('when %s the customer hears of it each time, and can choose again', async (_, refusal, stamps) => {
  await open()
  Object.assign(answers, refusal)
  await choose(0)
  expect(requests('stamp')).toHaveLength(stamps)
  const first = screen.getByRole('alert')
  await choose(0)
  expect(screen.getByRole('alert') === first).toBe(false)

  Object.assign(answers, { cart, stamp })
  await choose(0)
  screen.getByText('Change gift')
})

test('a gift that the cart takes late is read with it', async () => {
  getPlatformValues().setValue({ env: 'QA', customerKey: 'c-1' })
  await open()
  answers.carts = { statusMessage: 'success', data: { products: [] } }
  const send = global.fetch
  global.fetch = async (...request) => {
    if (String(request[0]).endsWith('/cart')) await wait(40_000)
    return send(...request)
  }
  await choose(0)
  await pass(35_000)
  screen.getByRole('alert')
  const reads = requests('carts').length
  await pass(10_000)
  expect(requests('carts')).toHaveLength(reads + 1)
})

test('two quick taps bring one gift', async () => {
  await open()
  const buttons = screen.getAllByText('Choose')
  act(() => buttons.forEach((button) => fireEvent.press(button)))
  await pass(300)
  expect(requests('cart')).toMatchObject([{ product_id: '1' }])
  screen.getByText('Change gift')
})

test('offers that do not come leave a way out, which iOS is told whose it is', async () => {
  answers.benefits = 503
  await open('ios')
  await pass(10_000)
  screen.getByText('Error Loading')
  fireEvent.press(screen.getByLabelText('Close'))
  expect(hostCalls('dismissSampling')).toEqual([[{ identifier: 'view-1', previousPageSource: 'homepage' }]])
  expect(events()).toEqual([])
})

test('an accepted answer without gifts shows its page', async () => {
  answers.benefits = { data: { theme } }
  await open()
  screen.getByText('one')
  expect(events()).toEqual([
    'PAGE_VIEWED giftselectionpage homepage',
    'WIDGET_VIEWED giftselectionpage homepage',
  ])
})

test('a double tap leaves the confirmation once', async () => {
  answers.stamp = { data: { theme: { shoppingCtaText: 'Go on' }, benefits: { product: { productId: '2' } } } }
  await open()
  await choose(0)
  const button = screen.getByText('Go on')
  fireEvent.press(button)
  fireEvent.press(button)
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
  expect(events().filter((event) => event.startsWith('CLICKED giftconfirmationpage'))).toHaveLength(1)
})

test('a price may come as a number, and a gift that can not be drawn takes no other with it', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  const odd = { productId: '4', productTitle: {} }
  answers.benefits = { data: { theme, benefits: { products: [odd, { ...offers[1], priceText: 10 }] } } }
  await open()
  screen.getByText('₹10')
  await choose(0)
  expect(requests('cart')).toMatchObject([{ product_id: '2' }])
  logged.mockRestore()
})

test('gifts that can not be drawn leave a way out', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  answers.benefits = { data: { theme, benefits: { products: { 0: offers[0] } } } }
  await open()
  screen.getByText('Error Loading')
  fireEvent.press(screen.getByLabelText('Close'))
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
  logged.mockRestore()
})

test('the next customer finds no gifts of the one before, and a way out', async () => {
  getPlatformValues().setValue({ customerKey: 'c-1' })
  await open()
  act(() => {
    getPlatformValues().setValue({ customerKey: 'c-2' })
    getPlatformValues().tellCustomer()
  })
  expect(screen.queryAllByText('Choose')).toEqual([])
  fireEvent.press(screen.getByLabelText('Close'))
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
})

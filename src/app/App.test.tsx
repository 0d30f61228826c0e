import { useQuery } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { Text } from '@/components/text/Text'
import type { HostPlatform, Params } from '@/core/host/types'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { usePlatformValues } from '@/core/launch/PlatformValues'
import { useOnAppear } from '@/core/screens/HostScreen'
import { ensureSignedIn } from '@/core/navigation/ensureSignedIn'
import { NavigationService } from '@/core/navigation/NavigationService'
import { useBackHandler, useOwnBackPress } from '@/core/navigation/useBackHandler'
import { reporter } from '@/core/reporting/reporter'
import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import { App } from './App'
import { routes } from './routes'

function mockPage(name: string) {
  const Page = () => <Text testID={name}>{name}</Text>
  return { __esModule: true, default: Page, [name]: Page }
}
jest.mock('@/pages/home-bottom-sheet/HomeBottomSheetPage', () => mockPage('HomeBottomSheetPage'))
jest.mock('@/pages/wallet/WalletPage', () => mockPage('WalletPage'))
jest.mock('@/views/ComplimentaryProductPage/ComplimentaryProductPage', () => mockPage('FreeGift'))

const launch = (properties: Partial<LaunchProperties>): LaunchProperties => ({
  hashCode: 'screen-1',
  ...properties,
  data: { env: 'QA', customerKey: 'customer-1', ...properties.data },
})

const open = async (properties: Partial<LaunchProperties>) => {
  const opened = render(<App {...launch(properties)} />)
  await act(async () => {})
  return opened
}

const pages = [...routes]
const showOn = (name: string, component: (props: any) => ReactNode) => {
  const index = routes.findIndex((route) => route.name === name)
  routes[index] = { ...routes[index]!, getComponent: () => component }
}
beforeEach(() => {
  for (const { name } of pages) showOn(name, () => <Text testID={name}>{name}</Text>)
})
afterEach(() => {
  routes.splice(0, routes.length, ...pages)
})

test.each<[HostPlatform, Partial<LaunchProperties>, string]>([
  ['android', { Page: 'BrenmarWallet', page: 'sampling' }, 'WalletPage'],
  ['ios', { Page: 'BrenmarWallet' }, 'WalletPage'],
  ['ios', { Page: 'BrenmarWallet', page: 'sampling' }, 'FreeGift'],
  ['android', { Page: 'sampling' }, 'FreeGift'],
  ['android', { Page: 'giveawaySelectionPage' }, 'FreeGift'],
  ['ios', { Page: 'BottomSheet' }, 'HomeBottomSheetPage'],
  ['android', { Page: '', data: { Page: 'OrderTracking' } }, 'OrderTracking'],
  ['android', { Page: 'Search', pageName: 'OtpScreen' }, 'OtpScreen'],
  ['ios', { Page: 'NoSuchPage' }, 'OrderHistory'],
])('on %s the launch %j opens %s', async (platform, properties, page) => {
  startHost(platform)
  await open(properties)
  expect(await screen.findByTestId(page)).toBeOnTheScreen()
})

test('a back press on a page outside the stack closes its host screen and leaves the stack under it alone', async () => {
  const lower = await open({ Page: 'RmListing', hashCode: 'lower' })
  act(() => NavigationService.navigate({ name: 'LoginScreen' }))

  const blank = await open({ Page: 'Blank', hashCode: 'blank-1' })
  expect(blank.queryByText(/./)).toBeNull()
  expect(pretendHost.back()).toBe(true)
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
  lower.getByTestId('LoginScreen')

  blank.unmount()
  act(() => NavigationService.navigate({ name: 'OtpScreen' }))
  lower.getByTestId('OtpScreen')
})

test('a page follows the host screen that it stands in, not the one that was opened last', async () => {
  const appeared = jest.fn()
  showOn('OtpScreen', function Page() {
    useOnAppear(appeared)
    return null
  })
  await open({ Page: 'RmListing', hashCode: 'lower' })
  await open({ Page: 'OrderTracking', hashCode: 'upper' })
  act(() => pretendHost.lifecycle('onAppear', undefined, 'lower'))
  act(() => NavigationService.navigate({ name: 'OtpScreen' }))

  act(() => pretendHost.lifecycle('onAppear', undefined, 'upper'))
  expect(appeared).not.toHaveBeenCalled()
  act(() => pretendHost.lifecycle('onAppear', undefined, 'lower'))
  expect(appeared).toHaveBeenCalledTimes(1)
})

test('a back press is no concern of a page in a host screen further down', async () => {
  const recorded = jest.fn()
  showOn('OtpScreen', function Page() {
    useBackHandler(recorded)
    return null
  })
  await open({ Page: 'OtpScreen', hashCode: 'lower' })
  await open({ Page: 'OrderTracking', hashCode: 'upper' })

  act(() => void pretendHost.back())
  expect(recorded).not.toHaveBeenCalled()
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
})

/** A page with a sheet that opens when it is told to, and takes the back press then. */
function showSheetOn(page: Parameters<typeof showOn>[0]) {
  const dismiss = jest.fn()
  function Sheet() {
    useOwnBackPress(dismiss)
    return null
  }
  let openSheet = () => {}
  showOn(page, function Page() {
    const [isOpen, setIsOpen] = useState(false)
    openSheet = () => setIsOpen(true)
    return isOpen && <Sheet />
  })
  return { openSheet: () => openSheet(), dismiss }
}

test('a back press leaves the page in front, whatever has opened on the page below it since', async () => {
  const { openSheet, dismiss } = showSheetOn('RmListing')
  await open({ Page: 'RmListing' })
  act(() => NavigationService.navigate({ name: 'cartPage' }))
  act(openSheet)

  act(() => void pretendHost.back())
  expect(screen.queryByTestId('cartPage')).toBeNull()
  expect(dismiss).not.toHaveBeenCalled()
  act(() => void pretendHost.back())
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('a back press leaves the host screen in front, whatever has opened on the one below it since', async () => {
  const { openSheet, dismiss } = showSheetOn('RmListing')
  await open({ Page: 'RmListing', hashCode: 'lower' })
  const upper = await open({ Page: 'OrderTracking', hashCode: 'upper' })
  act(openSheet)

  act(() => void pretendHost.back())
  expect(dismiss).not.toHaveBeenCalled()
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
  upper.unmount()
  act(() => void pretendHost.back())
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('a back press belongs to the host screen that has come back to the front, though the other one is still there', async () => {
  const dismiss = jest.fn()
  showOn('RmListing', function Page() {
    useOwnBackPress(dismiss)
    return null
  })
  await open({ Page: 'RmListing', hashCode: 'lower' })
  await open({ Page: 'OrderTracking', hashCode: 'upper' })
  act(() => pretendHost.lifecycle('onAppear', undefined, 'lower'))
  act(() => void pretendHost.back())
  expect(dismiss).toHaveBeenCalledTimes(1)

  act(() => pretendHost.lifecycle('onAppear', undefined, 'upper'))
  act(() => void pretendHost.back())
  expect(dismiss).toHaveBeenCalledTimes(1)
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
})

test('the first route has the launch values in its first render, and as its parameters', async () => {
  const seen: unknown[] = []
  showOn('RmListing', function Page({ route }) {
    seen.push([usePlatformValues().env, usePlatformValues().instanceHashCode, route.params.categoryId])
    return null
  })
  await open({ Page: 'RmListing', hashCode: 'screen-7', categoryId: 12 })
  expect(seen[0]).toEqual(['QA', 'screen-7', 12])
})

test('each of two host screens keeps its own stack, and navigation drives the one in sight', async () => {
  const lower = await open({ Page: 'RmListing', hashCode: 'lower' })
  const upper = await open({ Page: 'OrderTracking', hashCode: 'upper' })

  act(() => NavigationService.navigate({ name: 'LoginScreen' }))
  upper.getByTestId('LoginScreen')

  act(() => pretendHost.lifecycle('onAppear', undefined, 'lower'))
  act(() => NavigationService.navigate({ name: 'OtpScreen' }))
  lower.getByTestId('OtpScreen')
  expect(upper.queryByTestId('OtpScreen')).toBeNull()
})

test('a page that lay under a sheet of the host app is driven again without a word that it shows', async () => {
  const lower = await open({ Page: 'RmListing', hashCode: 'lower' })
  const sheet = await open({ Page: 'LoginScreen', hashCode: 'sheet' })
  sheet.unmount()
  act(() => NavigationService.navigate({ name: 'OtpScreen' }))
  lower.getByTestId('OtpScreen')
})

test('who signs in on the way to the cart gets there on the page that led to it, whose host screen shows later', async () => {
  let finishLogin = (_isSignedIn: boolean) => {}
  pretendHost.offer({
    UtilModule: { goToLogin: () => new Promise((finish) => (finishLogin = finish)) },
  })
  const lower = await open({ Page: 'Search', hashCode: 'lower' })
  const onTheWay = ensureSignedIn().then(() => NavigationService.navigate({ name: 'cartPage' }))
  const login = await open({ Page: 'LoginScreen', hashCode: 'login' })

  await act(async () => {
    finishLogin(true)
    await onTheWay
  })
  act(() => pretendHost.lifecycle('onAppear', undefined, 'lower'))
  login.unmount()
  lower.getByTestId('cartPage')
})

test('a page that can not be drawn says so, and leaves the pages below it alone', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  showOn('OtpScreen', () => {
    throw new TypeError('products.map is not a function')
  })
  await open({ Page: 'RmListing' })
  act(() => NavigationService.navigate({ name: 'OtpScreen' }))
  screen.getByText('Oops! Something went wrong.')

  act(() => void pretendHost.back())
  expect(screen.queryByText('Oops! Something went wrong.')).toBeNull()
  screen.getByTestId('RmListing')
  logged.mockRestore()
})

test('a second tap opens no second page, and another page of the same kind does open', async () => {
  await open({ Page: 'Productpage', productId: '0' })
  const tapTwice = (name: 'Productpage' | 'cartPage', params?: Params) => {
    act(() => NavigationService.navigate({ name, params }))
    act(() => NavigationService.navigate({ name, params }))
  }
  tapTwice('Productpage', { productId: '1' })
  tapTwice('Productpage', { productId: '2' })
  tapTwice('cartPage')
  const pages = (name: string) => screen.getAllByTestId(name, { includeHiddenElements: true })
  expect(pages('Productpage')).toHaveLength(3)
  expect(pages('cartPage')).toHaveLength(1)
})

test('back goes through the stack first and closes the host screen from its first route', async () => {
  await open({ Page: 'ProductListing' })
  act(() => NavigationService.navigate({ name: 'ProductListing', params: { categoryId: 101 } }))

  act(() => void pretendHost.back())
  expect(hostCalls('finishReactActivity')).toHaveLength(0)
  act(() => void pretendHost.back())
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
})

test("a page's own back handler wins over the root's, though it mounts first", async () => {
  const recorded = jest.fn()
  showOn('OtpScreen', function Page() {
    const [handler] = useState(() => recorded)
    useBackHandler(handler)
    return <Text>OTP</Text>
  })
  await open({ Page: 'OtpScreen' })

  act(() => void pretendHost.back())
  expect(recorded).toHaveBeenCalledTimes(1)
  expect(hostCalls('finishReactActivity')).toHaveLength(1)
})

test('an answer that a page can not read is reported, a request that got none only by its sender', async () => {
  const notify = jest.spyOn(reporter, 'notify')
  const unreadable = new SyntaxError('Unexpected token <')
  showOn('Search', function Page() {
    useQuery({ queryKey: ['page'], queryFn: () => Promise.reject(unreadable), retry: false })
    useQuery({ queryKey: ['dropped'], queryFn: () => Promise.reject('Failed to fetch'), retry: false })
    return null
  })
  await open({ Page: 'Search' })
  expect(notify.mock.calls).toEqual([[unreadable]])
})

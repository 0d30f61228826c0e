import { render, screen, within } from '@testing-library/react-native'
import { View } from 'react-native'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { NavigationService } from '@/core/navigation/NavigationService'
import { openGrocer } from '@tests/setup/grocer'
import { launchProperties } from '@tests/setup/host'
import { App } from './App'

const grocer = openGrocer()
Object.assign(global, {
  requestIdleCallback: (run: () => void) => setTimeout(run, 1),
  cancelIdleCallback: clearTimeout,
})

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

// The first drawing of a whole page loads all its modules.
jest.setTimeout(60_000)

beforeAll(() => {
  jest.useFakeTimers()
  // Animations miss the scroll views that only a phone has.
  jest.spyOn(console, 'warn').mockReturnValue()
  // Pages draw while time passes, not once it has passed.
  Object.assign(global, { IS_REACT_ACT_ENVIRONMENT: false })
})

const askedFor = async (part: string) =>
  (await grocer.requests()).filter(({ path }) => path.includes(part)).length

/** That many host screens with the same page, one over the other. */
function screens(count: number, page: string, props: object) {
  const launch = launchProperties('android', page, { ...props, data: { env: 'Dev2' } }) as LaunchProperties
  return (
    <View>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} testID={`screen ${index}`}>
          <App {...launch} hashCode={`screen-${index}`} />
        </View>
      ))}
    </View>
  )
}

const biryaniCut = { productId: '101130' }

test.each([
  ['OrderHistory', {}, 'shipmentType=Past', /Track order/],
  ['ProductListing', { categoryId: 101 }, '/api/v1/filter?', /Biryani Cut/],
  ['Productpage', biryaniCut, '/product-details/', /Biryani Cut/],
  ['Search', { searchQuery: 'biryani' }, '/search/chc', /Biryani Cut/],
])(
  '%s, opened over itself, loads for itself and leaves the covered one alone',
  async (page, props, path, sight) => {
    const showing = () =>
      [0, 1].map((index) => within(screen.getByTestId(`screen ${index}`)).queryAllByText(sight).length > 0)
    render(screens(1, page, props))
    await pass(6000)
    const once = await askedFor(path)

    await grocer.next({ delayMs: 500, times: 50 })
    screen.rerender(screens(2, page, props))
    await pass(100)
    expect(showing()).toEqual([true, false])
    await pass(1000)
    expect(showing()).toEqual([true, true])
    expect(await askedFor(path)).toBe(2 * once)
  },
)

test('a product that the host opens is asked for once, and once more when the stack opens it again', async () => {
  render(screens(1, 'Productpage', biryaniCut))
  await pass(1000)
  expect(await askedFor('/product-details/')).toBe(1)

  const path = '/api/v2/product-details/101130'
  await grocer.next({ service: 'DiscoveryBFF', path, status: 500, body: {} })
  for (const params of [{ productId: '101110' }, biryaniCut]) {
    NavigationService.navigate({ name: 'Productpage', params })
    await pass(1000)
  }
  expect(screen.getByTestId('retry')).toBeOnTheScreen()
  expect(await askedFor(path)).toBe(2)
})

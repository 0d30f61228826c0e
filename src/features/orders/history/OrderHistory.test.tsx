/*
 * Checks when the order history counts as viewed again after a pull, by counting the page view
 * events sent to the host. Answers are queued before the page is drawn or pulled, because it asks
 * for them at once.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { openGrocer } from '@tests/setup/grocer'
import { sentEvents } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import { OrderHistory } from './OrderHistory'

const grocer = openGrocer()
const Stack = createNativeStackNavigator()

const views = () => sentEvents().filter(({ eventType }) => eventType === 'PAGE_VIEWED').length

/** The past orders are asked for first, then those under way. */
async function nextLists(...lists: string[][]) {
  for (const ids of lists) {
    const shipments = ids.map((shipmentId) => ({ shipmentId }))
    await grocer.next({
      service: 'PostOrderBFF',
      delayMs: 300,
      body: { data: { subTitle: ids[0], shipments } },
    })
  }
}

/**
 * Fires the refresh handler in place of a gesture, then waits 1,100 ms in all, longer than two
 * answers of 300 ms one after the other.
 */
async function pull() {
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh')
  await pass(100)
  await pass(1000)
}

test('a pull is another view of the page only where it brings another number of sections', async () => {
  jest.useFakeTimers()
  getPlatformValues().setValue({ env: 'Dev2', hubId: '4', customerKey: 'customer-1' })
  await nextLists(['1'], [])
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="OrderHistory" component={OrderHistory} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: Queries },
  )
  await pass(1000)
  await nextLists(['1'], [])
  await pull()
  // The pull brought one section as before, so the first view is still the only one.
  expect(views()).toBe(1)

  // Now the orders under way are no longer empty, which adds a second section and so a second
  // view.
  await nextLists(['1'], ['2'])
  await pull()
  expect(views()).toBe(2)
})

import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { pretendHost, startHost } from '../../../../tests/setup/host'
import { AllCategoriesPage } from './AllCategoriesPage'

// The test renderer measures and scrolls nothing, which is no news here.
configureReanimatedLogger({ level: ReanimatedLogLevel.error })

const level2 = { id: 1011, subtitle: 'Breast' }
const categories = [
  {
    id: 10,
    subtitle: ' Chicken ',
    display_type: 'DEFAULT',
    sub_categories: [
      { id: 101, parent_id: 10, subtitle: 'Curry Cuts', display_type: 'DEFAULT', sub_categories: [level2] },
      { id: 102, parent_id: 10, subtitle: 'Kebabs', display_type: 'RTC' },
    ],
  },
  { id: 20, subtitle: 'Eggs', display_type: 'RM' },
]

const grocer = jest.fn()
const answer = (body: object, status = 200) =>
  grocer.mockResolvedValue(new Response(JSON.stringify(body), { status }))

const calls = (method: string) =>
  pretendHost.calls.filter((call) => call.method === method).map(({ args }) => args)
const events = () => calls('sendEvent').map(([, record]) => record as Record<string, unknown>)

function openPage() {
  getPlatformValues().setValue({ env: 'QA', hubId: '4', instanceHashCode: 7 })
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { gcTime: 0 } } })}>
      <AllCategoriesPage />
    </QueryClientProvider>,
  )
}

beforeEach(() => {
  global.fetch = grocer
  grocer.mockReset()
  answer({ status: 'success', data: categories })
})

test.each([
  {
    pressed: 'Curry Cuts',
    host: [false, 10, ' Chicken ', true, 101, 'Curry Cuts', 'DEFAULT', '', '', 'null', true],
    event: { categoryId: 101, sourceInfo: '10', pageInfo: ' Chicken ', categoryName: 'Curry Cuts' },
  },
  {
    pressed: 'Kebabs',
    host: [false, 10, ' Chicken ', false, 102, 'Kebabs', 'RTC', '', '', 'rtc', true],
    event: { categoryId: 102, sourceInfo: '10', pageInfo: ' Chicken ', categoryName: 'Kebabs' },
  },
  {
    pressed: 'Eggs',
    host: [true, 20, 'Eggs', false, 0, null, 'RM', '', '', undefined, false],
    event: { categoryId: 20, sourceInfo: '20', pageInfo: 'Eggs', categoryName: 'Eggs', primaryIndex: 1 },
  },
])('a press on $pressed opens its listing and is reported', async ({ pressed, host, event }) => {
  openPage()
  fireEvent.press(await screen.findByText(pressed))

  expect(calls('allCategoriesNavigation')).toEqual([host])
  expect(events().at(-1)).toMatchObject({
    eventName: 'CLICK_STREAM_USER_EVENTS_ANDROID',
    eventType: 'CLICKED',
    pageName: 'allcategoriespage',
    source: 'allcategoriespage',
    clickName: 'widget',
    primaryIndex: 0,
    ...event,
  })
})

test('a view of the page names where the customer came from, and is the source of the next one', async () => {
  startHost('ios', { previousPage: { source: 'homepage', info: 'banner' } })
  openPage()
  await waitFor(() => expect(events()).toHaveLength(1))
  expect(events()[0]).toMatchObject({ eventType: 'PAGE_VIEWED', source: 'homepage', sourceInfo: 'banner' })
  expect(pretendHost.memory.previousPage).toEqual({ source: 'allcategoriespage', info: 'bottomnav' })
})

test('coming back with another hub loads that hub and counts as a view', async () => {
  openPage()
  await screen.findByText('Eggs')
  answer({ status: 'success', data: [{ id: 30, subtitle: 'Mutton' }] })
  pretendHost.memory.hubId = '5'
  act(() => pretendHost.lifecycle('onAppear', undefined, 7))

  await screen.findByText('Mutton')
  expect(grocer).toHaveBeenLastCalledWith(expect.stringMatching(/hub_id=5$/), expect.anything())
  expect(events().filter(({ eventType }) => eventType === 'PAGE_VIEWED')).toHaveLength(2)
})

test('a failed load can be tried again, and an empty hub keeps the placeholder', async () => {
  answer({ status: 'error' }, 500)
  openPage()
  await screen.findByText('Oops! Something went wrong.')

  answer({ status: 'success', data: [] })
  fireEvent.press(screen.getByRole('button'))
  await screen.findByTestId('categoriesLoading')
})

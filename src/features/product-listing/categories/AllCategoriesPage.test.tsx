import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { store } from '@/core/storage'
import { wait } from '@/core/utils/timing'
import { hostCalls, pretendHost, sentEvents, startHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { later } from '@tests/setup/time'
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
  grocer.mockImplementation(async () => Response.json(body, { status }))

function openPage() {
  getPlatformValues().setValue({ env: 'QA', hubId: '4' })
  render(<AllCategoriesPage />, { wrapper: Queries })
}

function comeBack(hubId: string) {
  pretendHost.memory.hubId = hubId
  act(() => pretendHost.lifecycle('onAppear'))
}

beforeEach(() => {
  store.clearAll()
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
  await act(() => new Promise<unknown>(requestAnimationFrame))

  expect(hostCalls('allCategoriesNavigation')).toEqual([host])
  expect(sentEvents().at(-1)).toMatchObject({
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
  await waitFor(() => expect(sentEvents()).toHaveLength(1))
  expect(sentEvents()[0]).toMatchObject({
    eventType: 'PAGE_VIEWED',
    source: 'homepage',
    sourceInfo: 'banner',
  })
  expect(pretendHost.memory.previousPage).toEqual({ source: 'allcategoriespage', info: 'bottomnav' })
})

test('coming back with another hub loads that hub and counts as a view', async () => {
  let answerFirstHub = (_: Response) => {}
  grocer.mockReturnValue(new Promise((resolve) => (answerFirstHub = resolve)))
  openPage()
  await waitFor(() => expect(grocer).toHaveBeenCalled())

  answer({ status: 'success', data: [{ id: 30, subtitle: 'Mutton' }] })
  comeBack('5')
  await screen.findByText('Mutton')
  expect(grocer).toHaveBeenLastCalledWith(expect.stringMatching(/hub_id=5$/), expect.anything())
  expect(sentEvents().filter(({ eventType }) => eventType === 'PAGE_VIEWED')).toHaveLength(2)

  await act(async () => answerFirstHub(Response.json({ status: 'success', data: categories })))
  expect(screen.queryByText('Eggs')).toBeNull()
})

test('the categories of the hub before do not stand in for those that fail to load', async () => {
  openPage()
  await screen.findByText('Eggs')
  answer({ status: 'error' })
  comeBack('5')
  const retry = await screen.findByRole('button', { name: 'Try again' })
  grocer.mockImplementation(() =>
    wait(100).then(() => Response.json({ status: 'success', data: categories })),
  )
  fireEvent.press(retry)
  await later(() => {})
  expect(screen.queryByText('Eggs')).toBeNull()
  await screen.findByText('Eggs')
})

test('on iOS only the hub that the host has by now is asked for, and kept as its own', async () => {
  startHost('ios', { hubId: '5' })
  openPage()
  await screen.findByText('Eggs')
  expect(grocer.mock.calls).toEqual([[expect.stringMatching(/hub_id=5$/), expect.anything()]])

  startHost('android')
  answer({ status: 'error' })
  openPage()
  expect(screen.queryByText('Eggs')).toBeNull()
  await screen.findByText('Oops! Something went wrong.')
})

test('the categories of the last time show at once, and stay where the new ones fail to load', async () => {
  openPage()
  await screen.findByText('Eggs')
  screen.unmount()
  answer({ status: 'error' }, 500)
  openPage()
  expect(screen.getByText('Eggs')).toBeOnTheScreen()
  await act(async () => {})
  expect(screen.getByText('Eggs')).toBeOnTheScreen()
})

test('a failed load can be tried again, and an empty hub keeps the placeholder', async () => {
  answer({ status: 'error' }, 500)
  openPage()
  await screen.findByText('Oops! Something went wrong.')

  answer({ status: 'success', data: [] })
  fireEvent.press(screen.getByRole('button'))
  await screen.findByTestId('categoriesLoading')
})

test('a category that makes no sense is left out alone', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue()
  answer({ status: 'success', data: [{ id: 30, subtitle: 7 }, ...categories] })
  openPage()
  await screen.findByText('Eggs')
  logged.mockRestore()
})

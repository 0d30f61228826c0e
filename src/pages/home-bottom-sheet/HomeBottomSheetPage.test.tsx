import { fireEvent, render, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import type { HostPlatform } from '@/core/host/types'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { Page } from '@/framework/tracking/usePage'
import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import { HomeBottomSheetPage } from './HomeBottomSheetPage'

const item = (id: string, displayOrder: number, itemType: string) => ({
  id,
  displayOrder,
  itemType,
  displayText: id,
  options: ['A', 'B'].map((value) => ({ value, label: value })),
})
const questions = { id: 'q', items: [item('second', 2, 'SINGLE'), item('first', 1, 'MULTIPLE_CHOICE')] }

const asked = jest.fn()
const sentTo = (path: string) =>
  asked.mock.calls.filter(([url]) => String(url).includes(path)).map(([, { body }]) => JSON.parse(body))

beforeEach(() => {
  jest.useFakeTimers()
  getPlatformValues().setValue({ env: 'QA', customerKey: 'c 1' })
  asked
    .mockReset()
    .mockImplementation(async (url) =>
      Response.json(String(url).includes('bottom-sheet') ? { widgetData: questions } : { widget: {} }),
    )
  global.fetch = asked
})

const wrapper = ({ children }: PropsWithChildren) => (
  <Queries>
    <Page>{children}</Page>
  </Queries>
)

async function open(launch: Partial<LaunchProperties>, platform: HostPlatform = 'android') {
  startHost(platform)
  const page = render(<HomeBottomSheetPage identifier="view" data={{}} {...launch} />, { wrapper })
  await pass(300)
  return page
}
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text))
  await pass(0)
}
const closings = () =>
  pretendHost.calls.map(({ method }) => method).filter((method) => /refreshHome|finishA|dismiss/.test(method))

test.each([undefined, 'no JSON', '{}', '{"usage":"user_meat_preference"}'])(
  'a view with nothing to show (%s) closes at once and leaves home as it is',
  async (bottomSheet) => {
    await open({ bottomSheet }, 'ios')
    expect(closings()).toEqual(['dismissOrPopRNVC'])
    expect(hostCalls('dismissOrPopRNVC')).toEqual([['view']])
  },
)

test('each question starts without a choice, and a single choice is the last one pressed', async () => {
  await open({ bottomSheet: '{"usage":"USER_MEAT_PREFERENCE"}', deepLink: 'link' })
  screen.getByText('first')
  await press('A')
  await press('B')
  await press('A')
  await press('Next (1/2)')
  expect(screen.getByRole('checkbox', { name: 'B' })).not.toBeChecked()
  await press('B')
  await press('A')
  await press('Submit')
  expect(sentTo('/v2/questionnaire/q/submit-response')).toEqual([
    {
      status: 'DONE',
      customerKey: 'c 1',
      data: [
        { itemId: 'first', response: [{ value: 'B' }] },
        { itemId: 'second', response: [{ value: 'A' }] },
      ],
    },
  ])
  expect(asked.mock.calls.some(([url]) => url.includes('customer_key=c%201&'))).toBe(true)
})

test.each([
  ['fail to load', new Response('', { status: 500 })],
  ['are none', Response.json({ widgetData: { id: 'q', items: [] } })],
  ['say nothing', Response.json({ widgetData: { id: 'q', items: [{ displayText: null, options: [] }] } })],
])('questions from a link that %s can be asked for again', async (_, answer) => {
  const answerWell = asked.getMockImplementation()!
  asked.mockImplementation(async () => answer)
  await open({ bottomSheet: '{"usage":"USER_MEAT_PREFERENCE"}', deepLink: 'link' })
  asked.mockImplementation(answerWell)
  fireEvent.press(screen.getByLabelText('Try again'))
  await pass(0)
  screen.getByText('first')
})

test('a sheet that closes by itself leaves the host alone when the customer has closed it before', async () => {
  await open({ bottomSheet: '{"usage":"USER_MEAT_PREFERENCE"}', deepLink: 'link' })
  await press('A')
  await press('Next (1/2)')
  await press('A')
  await press('Submit')
  expect(closings()).toEqual([])
  fireEvent.press(screen.getByTestId('sheetBackdrop'))
  await pass(4000)
  expect(closings()).toEqual(['refreshHomePage', 'finishActivity'])
})

import { act, renderHook } from '@testing-library/react-native'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { store } from '@/core/storage'
import { addNotifiyDate, getHasNotifiedData } from './notifiedProducts'
import { fetchNotifyWhenAvailable, useNotifyMe } from './useNotifyMe'

const showToast = jest.spyOn(ToastService, 'showToast')
const fetchAnswer = jest.fn()

beforeEach(() => {
  store.clearAll()
  showToast.mockClear()
  fetchAnswer.mockReset()
  global.fetch = fetchAnswer
  getPlatformValues().setValue({ env: 'QA', isUserLoggedIn: true })
})

const answer = (json: unknown, status = 200) => fetchAnswer.mockResolvedValue(Response.json(json, { status }))

const card = (productId: string, onSubscribed?: () => void) =>
  renderHook((id: string) => useNotifyMe(id, { isRemembered: true, onSubscribed }), {
    initialProps: productId,
  })

test('a customer who has asked is told so for the rest of the day, and not asked for again', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 23, 50) })
  const onSubscribed = jest.fn()
  answer({ message: 'We will tell you' })
  const { result, rerender } = card('1', onSubscribed)
  await act(async () => expect(await result.current.getNotified()).toBe(true))
  expect(result.current.notifiedText).toBe('We will tell you')
  expect(onSubscribed).toHaveBeenCalledTimes(1)

  await act(async () => expect(await result.current.getNotified()).toBe(true))
  expect(fetchAnswer).toHaveBeenCalledTimes(1)

  rerender('2')
  expect(result.current.notifiedText).toBeUndefined()
  expect(card('1').result.current.notifiedText).toBe('We will tell you')

  jest.setSystemTime(new Date(2026, 0, 6))
  expect(card('1').result.current.notifiedText).toBeUndefined()
  jest.useRealTimers()
})

test('who has signed out is not told what the customer before has asked', () => {
  addNotifiyDate('1', 'We will tell you')
  getPlatformValues().setValue({ env: 'QA', isUserLoggedIn: false })
  expect(card('1').result.current.notifiedText).toBeUndefined()
})

test('what a guest asked for while signing in is told once more, by the card that the page draws anew', async () => {
  getPlatformValues().setValue({ env: 'QA', isUserLoggedIn: false })
  answer({ message: 'We will tell you' })
  const open = (id: string) => renderHook(() => useNotifyMe(id, { isRemembered: false }))
  const { result, unmount } = open('1')
  await act(async () => expect(await result.current.getNotified()).toBe(true))
  unmount()
  expect(open('2').result.current.notifiedText).toBeUndefined()
  expect(open('1').result.current.notifiedText).toBe('We will tell you')
  expect(open('1').result.current.notifiedText).toBeUndefined()
})

test('a customer who has asked before is as good as one who asks now, unless the page says no', async () => {
  answer({ status: 'failed', message: 'Customer Details already exists' })
  await expect(fetchNotifyWhenAvailable('1')).resolves.toMatchObject({
    status: 'success',
    data: { message: 'Once available, You will be notified' },
  })
  answer({ status: 'failed', message: 'Customer Details already exists' })
  const strictly = { service: 'notifyMe', isAskingAgainFine: false } as const
  await expect(fetchNotifyWhenAvailable('1', strictly)).resolves.toMatchObject({ status: 'error' })
  expect(fetchAnswer).toHaveBeenLastCalledWith(expect.stringContaining('notifyme.'), expect.anything())
})

test.each([
  ['an empty answer', null, 200, 'Something went wrong'],
  ['an empty record', {}, 200, 'Something went wrong'],
  ['an error status', { message: 'Not today' }, 500, 'Not today'],
  ['an error in the body', { error: 'No such product' }, 200, 'No such product'],
])('%s subscribes nobody, and the customer sees why', async (_, json, status, message) => {
  const onSubscribed = jest.fn()
  answer(json, status)
  const { result } = card('1', onSubscribed)
  await act(async () => expect(await result.current.getNotified()).toBe(false))

  expect(showToast).toHaveBeenCalledWith(message)
  expect(onSubscribed).not.toHaveBeenCalled()
  expect(getHasNotifiedData('1')).toBeUndefined()
})

test('stored text that is no record counts as empty', () => {
  store.set('notifiedProduct', 'oops')
  expect(getHasNotifiedData('1')).toBeUndefined()
  addNotifiyDate('1', 'yes')
  expect(getHasNotifiedData('1')).toMatchObject({ title: 'yes' })
})

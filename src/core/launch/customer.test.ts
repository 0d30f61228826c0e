import { act, renderHook } from '@testing-library/react-native'
import { pretendHost, startHost } from '@tests/setup/host'
import { followSignIns, useIsOwnerHere, useOnNewcomer } from './customer'
import { getPlatformValues } from './PlatformValues'

const values = getPlatformValues()
let stop = () => {}

function launchFor(customerKey: string, isUserLoggedIn = customerKey !== 'NA') {
  values.setValue({
    customerKey,
    guestKey: 'guest-1',
    isUserLoggedIn,
    phone: '9876543210',
    authToken: 'secret',
  })
  values.tellCustomer()
}

const signIn = (customerId: string) => {
  pretendHost.memory.customerId = customerId
  pretendHost.emit('onUserLoggedIn', { is_logged_in: true })
}
const signOut = () => pretendHost.emit('onUserLoggedOut', { is_logged_in: false })

beforeEach(() => {
  startHost('android')
  stop = followSignIns()
})
afterEach(() => stop())

test('the key of who signs in takes the place of the guest key', () => {
  launchFor('NA')
  expect(values.getCutomerKey()).toBe('guest-1')
  signIn('ann')
  expect(values.isUserLoggedIn()).toBe(true)
  expect(values.getCutomerKey()).toBe('ann')
})

test('what a customer was known by goes with them', async () => {
  pretendHost.memory.guestId = 'guest-2'
  launchFor('ann')
  signOut()
  expect(JSON.stringify(values.getAllValues())).not.toMatch(/ann|9876543210|secret/)
  await act(async () => {})
  expect(values.getCutomerKey()).toBe('guest-2')
})

const changes = {
  'a guest signs in': ['NA', () => signIn('ann')],
  'the customer signs out': ['ann', signOut],
  'another customer opens a page, after a sign-out that nobody heard': ['ann', () => launchFor('ben')],
  'the same customer opens a page': ['ann', () => launchFor('ann')],
} as const

test.each<[keyof typeof changes, { newcomers: number; isOwnerHere: boolean }]>([
  ['a guest signs in', { newcomers: 0, isOwnerHere: true }],
  ['the customer signs out', { newcomers: 1, isOwnerHere: false }],
  ['another customer opens a page, after a sign-out that nobody heard', { newcomers: 1, isOwnerHere: false }],
  ['the same customer opens a page', { newcomers: 0, isOwnerHere: true }],
])('an open page learns who is there when %s', async (name, expected) => {
  const [customer, change] = changes[name]
  launchFor(customer)
  const newcomers = jest.fn()
  const { result } = renderHook(() => {
    useOnNewcomer(newcomers)
    return useIsOwnerHere()
  })
  await act(async () => change())
  expect({
    newcomers: newcomers.mock.calls.length,
    isOwnerHere: result.current,
  }).toEqual(expected)

  await act(async () => signIn('ann'))
  expect(result.current).toBe(true)
})

import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationService } from '@/core/navigation/NavigationService'
import { pretendHost } from '@tests/setup/host'
import { onCartToastPress } from './onCartToastPress'

const opened: string[] = []
jest.spyOn(NavigationService, 'navigate').mockImplementation(({ name }) => void opened.push(name))

const inAppCart = {
  isSwitchedOn: 'TRUE',
  variant: 'rn_cart',
  isSupported: true,
  isLoggedIn: true,
  login: async () => true,
}

test.each([
  ['our page', {}, ['cartPage']],
  ['our page after the login', { isLoggedIn: false }, ['cartPage']],
  ['nothing when the login is closed', { isLoggedIn: false, login: async () => false }, []],
  [
    'nothing when the login fails',
    { isLoggedIn: false, login: () => Promise.reject(new Error('no host')) },
    [],
  ],
  ['the host app without the switch', { isSwitchedOn: undefined }, ['CART_ACTIVITY']],
  ['the host app outside the experiment', { variant: 'control' }, ['CART_ACTIVITY']],
  ['the host app where the caller wants it', { isSupported: false }, ['CART_ACTIVITY']],
])('a press opens %s', async (_, difference, expected) => {
  const { isSwitchedOn, variant, isSupported, isLoggedIn, login } = { ...inAppCart, ...difference }
  opened.length = 0
  getPlatformValues().setValue({ isUserLoggedIn: isLoggedIn, ABConfig: { rn_cartpage: { variant } } })
  pretendHost.offer({
    RemoteConfigModule: { getConfigValueInSync: () => isSwitchedOn },
    UtilModule: { goToLogin: login },
    ActivityStarterModule: { openActivity: (page) => opened.push(page) },
  })

  await onCartToastPress({ previousPageSource: 'listingpage', isRNCartNavigationSupported: isSupported })
  expect(opened).toEqual(expected)
})

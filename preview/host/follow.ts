import { NativePage } from '@/core/host/NativePage'
import { settings } from '@/core/settings'
import type { HostScreens } from './hostScreens'
import { ownPages } from './ownPages'
import type { PretendHost } from './pretendHost'

type Verified = { data?: { customer_key?: string; phone?: string } }

/** Lets the host app go where the pages lead. */
export function follow(
  { bridge, calls, memory, emit, offer }: PretendHost,
  { openOver, close }: HostScreens,
) {
  /** Opens what a page asks for over it, where that is a page of ours. */
  const opener =
    (find: (typeof ownPages)[string][string]) =>
    (...asked: unknown[]) => {
      const opening = find(...asked)
      if (!opening) return
      calls.at(-1)!.isShown = true
      openOver(opening.page, opening.props)
    }

  function goBack() {
    const call = calls.at(-1)!
    call.isShown = close()
  }

  const goToLogin = () =>
    new Promise((answer) => openOver('LoginScreen', {}, () => answer(Boolean(memory.customerId))))

  /** Whoever has signed in has their own addresses, of which none is chosen yet. */
  function finishSignIn({ data }: Verified = {}) {
    if (data?.customer_key) {
      Object.assign(memory, { customerId: data.customer_key, phone: data.phone, deliveryAddressId: 0 })
      emit('onUserLoggedIn', bridge.platform === 'android' ? { is_logged_in: true } : true)
    }
    goBack()
  }

  for (const [module, operations] of Object.entries(ownPages)) {
    offer({
      [module]: Object.fromEntries(Object.entries(operations).map(([name, find]) => [name, opener(find)])),
    })
  }
  const openActivity = opener(ownPages.ActivityStarterModule!.openActivity!)
  offer({
    ActivityStarterModule: {
      openActivity: (name, asked) =>
        name === NativePage.locationActivity ? finishSignIn(asked.loginData) : openActivity(name, asked),
      [settings.host.androidCloseOperation]: goBack,
    },
    UtilModule: { goToLogin },
    RNNavigationModuleIOS: { goBack, goToLogin },
    RNHelperModuleIOS: { userLoginInfo: (login) => finishSignIn(login?.data) },
  })
}

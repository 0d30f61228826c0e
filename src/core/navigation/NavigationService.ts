import { CommonActions, StackActions } from '@react-navigation/native'
import { host } from '../host/host'
import type { Params } from '../host/types'
import { hostScreens } from '../screens/hostScreens'
import type { ScreenName } from './ScreenNames'

export enum NavigationType {
  navigate,
  push,
}

type Destination = { name: ScreenName; params?: Params; type?: NavigationType }

/** Drives the stack of the host screen that the customer sees. */
export const NavigationService = {
  get ref() {
    return hostScreens.inFront.stack
  },

  goBack() {
    const stack = readyStack()
    if (!stack) return
    if (stack.canGoBack()) stack.goBack()
    else host.closeScreen()
  },

  navigate({ name, params, type = NavigationType.push }: Destination) {
    const stack = readyStack()
    const current = stack?.getCurrentRoute()
    // A page takes a moment to show, in which customers tap again. It must not lie there twice. Its parameters have
    // joined those that the host opened the stack with.
    const known = current?.params ?? {}
    if (current?.name === name && JSON.stringify({ ...known, ...params }) === JSON.stringify(known)) return
    const action =
      type === NavigationType.navigate
        ? CommonActions.navigate(name, params)
        : StackActions.push(name, params)
    stack?.dispatch(action)
  },
}

const readyStack = () => (NavigationService.ref.isReady() ? NavigationService.ref : undefined)

import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook } from '@testing-library/react-native'
import { useRef } from 'react'
import { hostCalls, pretendHost, startHost } from '@tests/setup/host'
import {
  PageRegisterService,
  PreviousPageAndSourceModule,
  useRegisterPage,
  useScreenRevisitSourceUpdate,
} from './previousPage'
import { useEventProps, useEventSource } from './useEventProps'

test.each(['android', 'ios'] as const)('The %s host keeps the page registered last', async (platform) => {
  startHost(platform)
  const { getPreviousSourceAndSourceInfo, setPreviousPageAndPageSource } = PreviousPageAndSourceModule
  setPreviousPageAndPageSource({ source: 'listing', sourceInfo: '12' })
  expect(await getPreviousSourceAndSourceInfo()).toEqual(['listing', '12'])

  setPreviousPageAndPageSource({ source: 'wallet', sourceInfo: '' })
  expect(await getPreviousSourceAndSourceInfo()).toEqual(['wallet', 'NA'])

  PageRegisterService.register('search', '')
  expect(await getPreviousSourceAndSourceInfo()).toEqual(['search', platform === 'android' ? 'NA' : ''])
})

test('A page can be left whatever the host answers to its registration', () => {
  startHost('ios')
  pretendHost.offer({ RNHelperModuleIOS: { registerPreviousScreen: () => null } })
  const page = renderHook(() => useRegisterPage({ pageName: 'listing', extraData: '4' }))
  expect(hostCalls('registerPreviousScreen')).toEqual([['listing', '4']])
  expect(() => page.unmount()).not.toThrow()
})

test('A page registers with its present info when it comes to the front, not while another covers it', () => {
  let chosenCategory: { current: number | null } = { current: null }
  const Listing = () => {
    chosenCategory = useRef<number | null>(4)
    useScreenRevisitSourceUpdate({ pageName: 'listing', sourceInfoRef: chosenCategory })
    return null
  }
  const Product = () => null
  const Stack = createNativeStackNavigator()
  const stack = createNavigationContainerRef()
  render(
    <NavigationContainer ref={stack}>
      <Stack.Navigator>
        <Stack.Screen name="listing" component={Listing} />
        <Stack.Screen name="product" component={Product} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const { previousPage } = pretendHost.memory
  expect(previousPage).toEqual({ source: 'listing', info: '4' })
  expect(hostCalls('setPreviousPageSource')).toHaveLength(1)

  chosenCategory.current = 5
  act(() => stack.dispatch(StackActions.push('product')))
  act(() => pretendHost.lifecycle('onAppear'))
  expect(previousPage.info).toBe('4')

  act(() => stack.goBack())
  expect(previousPage.info).toBe('5')
  chosenCategory.current = null
  act(() => pretendHost.lifecycle('onAppear'))
  expect(previousPage.info).toBe('NA')
})

test('A page reads the event properties of the route that opened it', () => {
  const seen = jest.fn()
  const Page = () => {
    seen(useEventSource(), useEventProps())
    return null
  }
  const Stack = createNativeStackNavigator()
  const stack = createNavigationContainerRef()
  const eventProps = { source: 'home', categoryId: 3 }
  render(
    <NavigationContainer ref={stack}>
      <Stack.Navigator>
        <Stack.Screen name="listing" component={Page} initialParams={{ eventProps }} />
        <Stack.Screen name="product" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(seen).toHaveBeenLastCalledWith('home', { categoryId: 3 })
  act(() => stack.dispatch(StackActions.push('product')))
  expect(seen).toHaveBeenLastCalledWith(undefined, {})
})

import { DeviceEventEmitter, Platform } from 'react-native'
import { host } from './host'

test('an iOS host that lacks the event module still runs the pages, and its events arrive', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  await import('./connectNative')
  const listener = jest.fn()
  const remove = host.onEvent('reloadRNCart', listener)
  DeviceEventEmitter.emit('reloadRNCart', 1)
  remove()
  DeviceEventEmitter.emit('reloadRNCart', 2)
  expect(listener.mock.calls).toEqual([[1]])
})

test('when one of several listeners to back presses goes, the others stay', async () => {
  jest.resetModules()
  await import('./connectNative')
  const { host: connected } = await import('./host')
  const pressBack = jest.fn(() => true)
  connected.onHardwareBack(pressBack)
  const remove = connected.onHardwareBack(pressBack)
  remove()
  const { DeviceEventEmitter: device } = await import('react-native')
  device.emit('hardwareBackPress')
  expect(pressBack).toHaveBeenCalledTimes(1)
})

test('a page hears of its own host screen, be its id written as a number or as text', async () => {
  jest.resetModules()
  await import('./connectNative')
  const { host: connected } = await import('./host')
  const { settings } = await import('../settings')
  const listener = jest.fn()
  connected.onLifecycle('7', listener)
  const { DeviceEventEmitter: device } = await import('react-native')
  for (const hashCode of [7, 8]) device.emit(settings.host.lifecycleEvent, { hashCode, state: 1 })
  expect(listener.mock.calls).toEqual([[1, { hashCode: 7, state: 1 }]])
})

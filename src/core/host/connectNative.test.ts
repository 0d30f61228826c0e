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

import { act, render, screen } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { HostPlatform } from '@/core/host/types'
import { startHost } from '@tests/setup/host'
import { GetOtpButton } from './GetOtpButton'

test.each<[HostPlatform, number]>([
  ['android', 48 + 300 + 18],
  ['ios', 300 + 18],
])('on %s the button rests above a keyboard that reaches the edge of the screen', (platform, bottom) => {
  startHost(platform)
  const listen = jest.spyOn(Keyboard, 'addListener')
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <GetOtpButton isButtonActive isLoading={false} getOtp={() => {}} />
    </SafeAreaInsetsContext>,
  )
  const [, onShow] = listen.mock.calls.findLast(([name]) => name === 'keyboardDidShow')!
  act(() => onShow({ endCoordinates: { height: 300 } } as never))
  expect(screen.root).toHaveStyle({ bottom })
})

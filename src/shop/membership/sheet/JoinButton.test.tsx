import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ToastService } from '@/components/toast/ToastService'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { addOrvanta } from '@/shop/cart/cartService'
import { openGrocer } from '@tests/setup/grocer'
import { JoinButton } from './JoinButton'

const grocer = openGrocer()
const PLAN = '900001'

test.each([
  ['a good answer, though the cart lists no membership', { body: { status: 'success' } }, false, 'joined'],
  ['a refusal', { body: { error: 'Not for you' } }, false, 'Not for you'],
  ['an empty answer, and the membership in the cart', { body: {} }, true, 'joined'],
  ['a gateway, and the membership in the cart', { status: 504, body: { error: 'Timeout' } }, true, 'joined'],
  ['no answer, and none in the cart', { drop: true }, false, 'Something went wrong'],
])('joining that meets %s', async (_, answer, isListed, outcome) => {
  getPlatformValues().setValue({ env: 'Dev2', hubId: '4', customerKey: 'ann' })
  const heard: unknown[] = []
  jest.spyOn(ToastService, 'showToast').mockImplementation((message) => void heard.push(message))
  if (isListed) await addOrvanta('ann', PLAN)
  await grocer.next({ service: 'Cart', path: '/external/v2/carts', ...answer })

  render(<JoinButton membershipId={PLAN} text="Join" onJoined={() => heard.push('joined')} />)
  fireEvent.press(screen.getByText('Join'))
  await waitFor(() => expect(heard).toEqual([outcome]))
})

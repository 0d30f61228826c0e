import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { Text as MockText } from '@/components/text/Text'
import { pretendHost } from '@tests/setup/host'
import { PLPPage } from './PLPPage'

jest.mock('@/features/section-list/VLP', () => ({ VLP: () => <MockText>in sections</MockText> }))
jest.mock('@/features/product-listing/PlpContainer', () => ({
  PlpContainer: () => <MockText>classic</MockText>,
}))

const openInNewHost = () => {
  getPlatformValues().setValue({ ABConfig: { VLP_Experiment: { variant: 'test2' } } })
  pretendHost.offer({ RemoteConfigModule: { getConfigValueInSync: () => undefined } })
  render(<PLPPage route={{ params: { listingType: 'vlpv2' } }} />)
}

test('the listing in sections opens also in a host that has only just started', async () => {
  openInNewHost()
  await screen.findByText('in sections')
})

test('a listing that the customer uses already is not taken away', async () => {
  openInNewHost()
  fireEvent(screen.getByText('classic'), 'touchStart')
  await act(async () => {})
  screen.getByText('classic')
})

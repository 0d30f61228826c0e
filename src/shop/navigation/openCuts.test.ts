import { getPlatformValues } from '@/core/launch/PlatformValues'
import { hostCalls } from '@tests/setup/host'
import { standOn } from '@tests/setup/stack'
import { openCuts } from './openCuts'

const rohu = { productId: 'P7', shortDescription: '501', nextAvailableBy: 'Today' }
const opening = { name: 'Rohu', eventProps: { source: 'search' }, params: { vlpVersion: 'v2' } }

test.each([
  { isRNPLPEnabled: true, here: 1, inHost: [] },
  { isRNPLPEnabled: false, here: 0, inHost: [['PLP', { categoryId: 501 }]] },
])('the cuts open where the host wants them: $isRNPLPEnabled', ({ isRNPLPEnabled, here, inHost }) => {
  const dispatch = jest.fn()
  standOn({ dispatch, getCurrentRoute: () => undefined })
  getPlatformValues().setValue({ isRNPLPEnabled })
  openCuts(rohu, opening)

  expect(hostCalls('openActivity')).toEqual(inHost)
  expect(dispatch).toHaveBeenCalledTimes(here)
  if (!here) return
  const { name, params } = dispatch.mock.calls[0][0].payload
  expect(name).toBe('ProductListing')
  expect(params).toMatchObject({ categoryId: 501, productId: 'P7', sectionTitle: 'Rohu', vlpVersion: 'v2' })
  expect(params.eventProps).toMatchObject({ source: 'search', impressionSourceInfo: 'P7', pageInfo: 'Rohu' })
})

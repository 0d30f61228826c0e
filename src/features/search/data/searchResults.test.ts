import { pretendHost, startHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import type { HostMethod } from '@/core/host/types'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { fetchSearchResults } from './searchResults'

const fail = () => {
  throw new Error('not ready')
}

describe.each(['android', 'ios'] as const)('on %s, a search finds products though the host', (platform) => {
  test.each<[string, HostMethod | undefined]>([
    ['lacks what it is asked for', undefined],
    ['fails at once', fail],
    ['fails later', async () => fail()],
    ['never answers', () => new Promise(() => {})],
  ])('%s', async (_, answer) => {
    jest.useFakeTimers()
    startHost(platform)
    pretendHost.offer({
      [platform === 'android' ? 'UtilModule' : 'RNHelperModuleIOS']: { getkmlId: answer },
    })
    getPlatformValues().setValue({ env: 'QA', hubId: 4, kmlId: 12 })
    const fetch = (global.fetch = jest.fn(async () =>
      Response.json({ data: { products: [{ variantId: 7, merchandiseName: 'Prawns' }] } }),
    ) as jest.Mock)

    const search = fetchSearchResults({ query: 'prawns', page: 0, size: 10 })
    await pass(10_000)
    expect((await search).products).toMatchObject([{ productId: '7' }])
    expect(fetch.mock.lastCall[0]).toContain('?kml_id=12&')
  })
})

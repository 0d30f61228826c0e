import { addRecentSearch, getRecentSearches } from '@/features/search/data/recentSearches'
import { addNotifiyDate, getHasNotifiedData } from '@/shop/notify-me/notifiedProducts'
import { getPlatformValues, type PlatformRecord } from '@/core/launch/PlatformValues'
import { keepTraces } from './customerTraces'

const keepTracesOf = (customer: PlatformRecord) => {
  getPlatformValues().setValue(customer)
  keepTraces()
}

test.each([
  ['another customer', { customerKey: 'ben' }, false],
  ['a guest', { customerKey: 'NA' }, false],
  ['a guest without any key', {}, false],
  ['the same customer', { customerKey: 'ann' }, true],
  ['a signed-in customer whose key is not there yet', { customerKey: '', isUserLoggedIn: true }, true],
] satisfies [string, PlatformRecord, boolean][])(
  '%s after a customer who left unheard',
  (_, next, isKept) => {
    keepTracesOf({ customerKey: 'NA' })
    addRecentSearch('prawns')
    keepTracesOf({ customerKey: 'ann' })
    expect(getRecentSearches()).toHaveLength(1)

    addNotifiyDate('1', 'We will tell you')
    keepTracesOf(next)
    expect([getRecentSearches().length > 0, !!getHasNotifiedData('1')]).toEqual([isKept, isKept])
  },
)

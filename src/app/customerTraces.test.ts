import { addRecentSearch, getRecentSearches } from '@/features/search/data/recentSearches'
import { addNotifiyDate, getHasNotifiedData } from '@/shop/notify-me/notifiedProducts'
import { keepTracesOf } from './customerTraces'

test.each([
  ['another customer', 'ben', false],
  ['a guest', 'NA', false],
  ['a guest without any key', '', false],
  ['the same customer', 'ann', true],
  ['a page that does not say who is there', undefined, true],
])('%s after a customer who left unheard', (_, next, isKept) => {
  keepTracesOf('NA')
  addRecentSearch('prawns')
  keepTracesOf('ann')
  expect(getRecentSearches()).toHaveLength(1)

  addNotifiyDate('1', 'We will tell you')
  keepTracesOf(next)
  expect([getRecentSearches().length > 0, !!getHasNotifiedData('1')]).toEqual([isKept, isKept])
})

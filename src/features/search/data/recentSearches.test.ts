import { store } from '@/core/storage'
import { addRecentSearch, getRecentSearches } from './recentSearches'

beforeEach(() => store.clearAll())

const titles = () => getRecentSearches().map(({ title }) => title)

test('recent searches keep ten, newest first, and each text once however it is written', () => {
  for (let count = 1; count <= 11; count += 1) addRecentSearch(`cut ${count}`)
  addRecentSearch('  CUT 5 ')
  expect(titles()).toEqual(['CUT 5', ...[11, 10, 9, 8, 7, 6, 4, 3, 2].map((count) => `cut ${count}`)])
})

test.each(['', '  ', '#fish', '-fish', ' @fish', '=1'])('recent searches leave out %j', (text) => {
  addRecentSearch(text)
  expect(titles()).toEqual([])
})

test.each(['abc', '{}', 'null', '[null, {"title": " "}]'])('recent searches begin anew over %j', (text) => {
  store.set('recent_searches', text)
  expect(titles()).toEqual([])
  addRecentSearch('fish')
  expect(titles()).toEqual(['fish'])
})

import { store } from '@/core/storage'
import { addNotifiedItem, clearNotifiedItems, getNotifiedMessage } from './notifiedProducts'
import { addRecentSearch, getRecentSearches } from './recentSearches'

beforeEach(() => store.clearAll())

const titles = () => getRecentSearches().map(({ title }) => title)

describe('recent searches', () => {
  test('keep ten, newest first, and each text once however it is written', () => {
    for (let count = 1; count <= 11; count += 1) addRecentSearch(`cut ${count}`)
    addRecentSearch('  CUT 5 ')
    expect(titles()).toEqual(['CUT 5', ...[11, 10, 9, 8, 7, 6, 4, 3, 2].map((count) => `cut ${count}`)])
  })

  test.each(['', '  ', '#fish', '-fish', ' @fish', '=1'])('leave out %j', (text) => {
    addRecentSearch(text)
    expect(titles()).toEqual([])
  })

  test.each(['abc', '{}', 'null', '[null, {"title": " "}]'])('begin anew over %j', (text) => {
    store.set('recent_searches', text)
    expect(titles()).toEqual([])
    addRecentSearch('fish')
    expect(titles()).toEqual(['fish'])
  })
})

describe('products to be told of', () => {
  afterEach(() => jest.useRealTimers())

  test('count until the end of the day', () => {
    jest.useFakeTimers({ now: new Date(2026, 0, 5, 23, 59) })
    addNotifiedItem('1', 'Noted')
    addNotifiedItem('2', 'Noted too')
    expect([getNotifiedMessage('1'), getNotifiedMessage('2')]).toEqual(['Noted', 'Noted too'])

    jest.setSystemTime(new Date(2026, 0, 6))
    addNotifiedItem('3', 'Noted')
    expect([getNotifiedMessage('1'), getNotifiedMessage('3')]).toEqual([undefined, 'Noted'])
    expect(Object.keys(JSON.parse(store.getString('notified_products')!))).toHaveLength(2)
  })

  test('can be forgotten, whatever was kept', () => {
    store.set('notified_products', 'abc')
    expect(getNotifiedMessage('1')).toBeUndefined()
    addNotifiedItem('1', 'Noted')
    clearNotifiedItems()
    expect(getNotifiedMessage('1')).toBeUndefined()
  })
})

import { act, renderHook } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { pretendHost } from '@tests/setup/host'
import { Queries } from '@tests/setup/queries'
import { later } from '@tests/setup/time'
import { LOAD_PATIENCE } from '@/core/utils/timing'
import { useRMResponse } from './useRMResponse'

let waiting: { url: string; answer: (answer: object | Error) => Promise<void> }[]
const answer = (index: number, given: object | Error) => waiting[index]!.answer(given)

const listing = (product: string, chips: string[] = ['a', 'b']) => ({
  data: {
    products: { data: [{ type: 'rm', merchandiseName: product }] },
    quickFilters: chips.map((name, position) => ({ name, url: `category:${name}`, position })),
  },
})

beforeEach(() => {
  getPlatformValues().setValue({ env: 'QA' })
  waiting = []
  global.fetch = jest.fn(
    (url: string) =>
      new Promise((resolve, reject) => {
        waiting.push({
          url,
          answer: (given) =>
            later(() => (given instanceof Error ? reject(given) : resolve(Response.json(given)))),
        })
      }),
  ) as never
})

const open = () =>
  renderHook(() => useRMResponse({ categoryId: 42, filterQuery: '' }), { wrapper: Queries }).result

const shown = ({ current: { page } }: ReturnType<typeof open>) =>
  page && [
    ...page.entries.map((entry) => entry.kind === 'product' && entry.item.merchandiseName),
    ...page.chips.map(({ name }) => name),
  ]

test('a quick filter travels in the query, and comes first among the chips', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => result.current.setFilterQuery('category:b', false))
  expect(result.current).toMatchObject({ isFilterLoading: true, isPageLoading: false })
  await answer(1, listing('katla'))

  const path =
    '/api/v1/filter?include=layout&size=10&groupEnabled=false&cat_id=42&dataSource=D2&rmEnabled=true&rankingType=PREVIOUSLY_PURCHASED_PRODUCT'
  expect(waiting.map(({ url }) => url.slice(url.indexOf('/api')))).toEqual([
    path,
    `${path}&searchQuery=filter%3Dcategory%3Ab`,
  ])
  expect(shown(result)).toEqual(['katla', 'b', 'a'])
})

test('an answer that names no quick filters leaves those on show, to switch off again', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => result.current.setFilterQuery('category:b', false))
  await answer(1, listing('katla', []))
  expect(shown(result)).toEqual(['katla', 'a', 'b'])
})

test('switches that the host delivers late count', async () => {
  const module = { getConfigValue: async () => true, getConfigValueInSync: () => undefined }
  pretendHost.offer({ RemoteConfigModule: module })
  const result = open()
  await answer(0, listing('rohu'))
  expect(result.current.page).toMatchObject({ isSearchEnabled: true, isFilterEnabled: true })
})

test('a refresh renews the products and leaves the chips alone', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => result.current.refresh())
  expect(result.current).toMatchObject({ isFilterLoading: false, isRefreshing: true })
  await answer(1, listing('katla', ['c']))
  expect(shown(result)).toEqual(['katla', 'a', 'b'])
  expect(result.current.isRefreshing).toBe(false)
})

test('an answer that says the same as the one before is a new page to its events', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  const { page } = result.current
  await later(() => result.current.refresh())
  expect(result.current.page).toBe(page)
  await answer(1, listing('rohu'))
  expect(result.current.page).not.toBe(page)
})

test('a failure shows until a try that loads everything has succeeded', async () => {
  const result = open()
  expect(result.current.isPageLoading).toBe(true)
  await answer(0, new Error('offline'))
  await later(() => result.current.refresh())
  expect(result.current).toMatchObject({ page: undefined, isPageLoading: false, isRefreshing: true })
  await answer(1, listing('rohu'))
  expect(shown(result)).toEqual(['rohu', 'a', 'b'])
})

test('a chip that has failed brings back no earlier page while it is tried again', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => result.current.setFilterQuery('category:b', true))
  await answer(1, new Error('offline'))
  await later(() => result.current.refresh())
  expect(result.current).toMatchObject({ page: undefined, isPageLoading: false, isRefreshing: true })
  await answer(2, listing('katla'))
  expect(shown(result)).toEqual(['katla', 'b', 'a'])
})

test('the page stays as it is when somebody signs in', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => {
    getPlatformValues().setValue({ env: 'QA', customerKey: 'customer-2' })
    getPlatformValues().tellCustomer()
  })
  await later(() => result.current.setFilterQuery('', false))
  expect(waiting).toHaveLength(1)
})

test.each([
  ['an empty record', {}, undefined],
  ['nulls in place of lists', { data: { products: { data: null }, quickFilters: null } }, undefined],
  ['products of nulls', { data: { products: { data: [{ type: null, rmDetails: {} }] } } }, undefined],
  ['an empty list', { data: { products: { data: [] } } }, []],
  ['chips without products', { data: { quickFilters: [{ name: 'a', url: 'category:a' }] } }, ['a']],
])('an answer is a failure only where it says nothing: %s', async (_, given, page) => {
  const result = open()
  await answer(0, given)
  expect(result.current.isPageLoading).toBe(false)
  expect(shown(result)).toEqual(page)
})

test('a late answer to an earlier wish is dropped', async () => {
  const result = open()
  await answer(0, listing('rohu'))
  await later(() => result.current.setFilterQuery('category:a', true))
  expect(result.current.isPageLoading).toBe(true)
  await later(() => result.current.setFilterQuery('', false))
  await answer(2, listing('katla'))
  await answer(1, listing('late'))
  expect(shown(result)).toEqual(['katla', 'a', 'b'])
})

test('a refresh brings the chips that the first answer lacked', async () => {
  const result = open()
  await answer(0, listing('rohu', []))
  await later(() => result.current.refresh())
  await answer(1, listing('rohu'))
  expect(shown(result)).toEqual(['rohu', 'a', 'b'])
})

test('a service that never answers counts as failed after a while', async () => {
  jest.useFakeTimers()
  const result = open()
  await act(() => jest.advanceTimersByTimeAsync(LOAD_PATIENCE + 10))
  expect(result.current).toMatchObject({ page: undefined, isPageLoading: false })
  jest.useRealTimers()
})

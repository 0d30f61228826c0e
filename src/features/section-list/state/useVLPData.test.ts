import { act, renderHook } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { useVLPData } from './useVLPData'

let waiting: { path: string; answer: (given: object | Error) => Promise<void> }[]
const answer = (index: number, given: object | Error) => waiting[index]!.answer(given)

const listing = (pageTitle: string, type = 'rm') => ({
  data: { masthead: { productDetails: { merchandiseName: pageTitle, type } } },
})

beforeEach(() => {
  getPlatformValues().setValue({ env: 'QA' })
  waiting = []
  global.fetch = jest.fn(
    (url: string) =>
      new Promise((resolve, reject) => {
        waiting.push({
          path: url.slice(url.indexOf('/api')),
          answer: (given) =>
            act(async () => (given instanceof Error ? reject(given) : resolve(Response.json(given)))),
        })
      }),
  ) as never
})

const open = () =>
  renderHook(() => useVLPData({ categoryId: 20, productId: '2011', isCollection: false })).result

const small = { identifier: 'small', name: 'Small', url: 'size:small' }
const all = { identifier: 'ALL', url: 'size:all' }
const boneless = { name: 'Boneless', url: 'cut:boneless' }

test('a size and a quick filter exclude each other, and "all" lifts the size alone', async () => {
  const result = open()
  const pick = (change: Parameters<typeof result.current.setFilters>[0]) =>
    act(() => result.current.setFilters(change))
  pick({ type: 'filter', filter: small })
  pick({ type: 'filter', filter: all })
  pick({ type: 'quickFilter', filter: boneless })
  pick({ type: 'filter', filter: all })
  pick({ type: 'filter', filter: small })
  pick({ type: 'quickFilter' })

  const filters = ['', 'size:small', '', 'cut:boneless', 'cut:boneless', 'size:small', 'size:small']
  expect(waiting.map(({ path }) => path)).toEqual(
    filters.map((filter) => `/api/v2/filter${filter && `?searchQuery=filter=${filter}`}`),
  )
})

test('an answer to a filter that names none leaves those on show, to choose another or none', async () => {
  const result = open()
  const filters = [{ name: 'SIZE', childFilters: [small, all] }]
  await answer(0, { data: { ...listing('everything').data, filters, quickFilters: [boneless] } })
  act(() => result.current.setFilters({ type: 'quickFilter', filter: boneless }))
  await answer(1, listing('boneless'))
  expect(result.current.page).toMatchObject({ filters, quickFilters: [{ ...boneless, isSelected: true }] })
  act(() => result.current.setFilters({ type: 'filter', filter: small }))
  await answer(2, new Error('offline'))
  act(() => result.current.reload())
  await answer(3, listing('small'))
  expect(result.current.page?.filters).toEqual(filters)
  expect(result.current.page?.quickFilters).toEqual([boneless])
  act(() => result.current.setFilters({ type: 'filter', filter: all }))
  await answer(4, listing('everything'))
  expect(result.current.page).toMatchObject({ filters: [], quickFilters: [] })
})

test('products always belong to the filter on show, however late the others come', async () => {
  const result = open()
  await answer(0, listing('everything'))
  act(() => result.current.setFilters({ type: 'filter', filter: small }))
  expect(result.current).toMatchObject({ page: undefined, isLoading: true })
  act(() => result.current.setFilters({ type: 'filter', filter: all }))
  await answer(2, listing('everything again'))
  await answer(1, listing('small ones'))
  expect(result.current.page?.pageTitle).toBe('everything again')
})

test('a silent refresh leaves a good page in place, also when it fails', async () => {
  const result = open()
  await answer(0, listing('first'))
  act(() => result.current.refresh())
  expect(result.current.page?.pageTitle).toBe('first')
  await answer(1, new Error('offline'))
  expect(result.current.page?.pageTitle).toBe('first')
  act(() => result.current.refresh())
  await answer(2, listing('second'))
  expect(result.current.page?.pageTitle).toBe('second')
})

test.each([
  ['no answer', new Error('offline')],
  ['an answer without data', {}],
  ['an answer with an error', { ...listing('first'), errors: ['No'] }],
])('%s is a failure, until another try succeeds', async (_, failure) => {
  const result = open()
  await answer(0, failure)
  expect(result.current).toMatchObject({ page: undefined, isLoading: false })
  act(() => result.current.reload())
  expect(result.current.isLoading).toBe(true)
  await answer(1, listing('first'))
  expect(result.current.page?.pageTitle).toBe('first')
})

test('a page that was empty at first becomes what its first products make it', async () => {
  const result = open()
  await answer(0, { data: {} })
  act(() => result.current.reload())
  await answer(1, listing('dishes', 'rtc'))
  expect(result.current.kind.isReadyToCook).toBe(true)
})

test('a page of dishes stays one, whatever a filter leaves of it', async () => {
  const result = open()
  await answer(0, listing('dishes', 'rtc'))
  act(() => result.current.setFilters({ type: 'quickFilter', filter: boneless }))
  await answer(1, listing('nothing', ''))
  expect(result.current.kind.isReadyToCook).toBe(true)
})

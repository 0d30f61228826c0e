import { renderHook } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { later } from '@tests/setup/time'
import { Queries } from '@tests/setup/queries'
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
            later(() => (given instanceof Error ? reject(given) : resolve(Response.json(given)))),
        })
      }),
  ) as never
})

const open = () =>
  renderHook(() => useVLPData({ categoryId: 20, productId: '2011', isCollection: false }), {
    wrapper: Queries,
  }).result

const small = { identifier: 'small', name: 'Small', url: 'size:small' }
const all = { identifier: 'ALL', url: 'size:all' }
const boneless = { name: 'Boneless', url: 'cut:boneless' }

test('a size and a quick filter exclude each other, and "all" lifts the size alone', async () => {
  const result = open()
  const changes: Parameters<typeof result.current.setFilters>[0][] = [
    { type: 'filter', filter: small },
    { type: 'filter', filter: all },
    { type: 'quickFilter', filter: boneless },
    { type: 'filter', filter: all },
    { type: 'filter', filter: small },
    { type: 'quickFilter' },
  ]
  for (const change of changes) {
    await answer(waiting.length - 1, listing('some'))
    await later(() => result.current.setFilters(change))
  }

  const filters = ['', 'size:small', '', 'cut:boneless', 'cut:boneless', 'size:small', 'size:small']
  expect(waiting.map(({ path }) => path)).toEqual(
    filters.map((filter) => `/api/v2/filter${filter && `?searchQuery=filter=${filter}`}`),
  )
})

test('an answer to a filter that names none leaves those on show, to choose another or none', async () => {
  const result = open()
  const filters = [{ name: 'SIZE', childFilters: [small, all] }]
  await answer(0, { data: { ...listing('everything').data, filters, quickFilters: [boneless] } })
  await later(() => result.current.setFilters({ type: 'quickFilter', filter: boneless }))
  await answer(1, listing('boneless'))
  expect(result.current.page).toMatchObject({ filters, quickFilters: [{ ...boneless, isSelected: true }] })
  await later(() => result.current.setFilters({ type: 'filter', filter: small }))
  await answer(2, new Error('offline'))
  await later(() => result.current.reload())
  await answer(3, listing('small'))
  expect(result.current.page?.filters).toEqual(filters)
  expect(result.current.page?.quickFilters).toEqual([boneless])
  await later(() => result.current.setFilters({ type: 'filter', filter: all }))
  await answer(4, listing('everything'))
  expect(result.current.page).toMatchObject({ filters: [], quickFilters: [] })
})

test('products always belong to the filter on show, however late the others come', async () => {
  const result = open()
  await answer(0, listing('everything'))
  await later(() => result.current.setFilters({ type: 'filter', filter: small }))
  expect(result.current).toMatchObject({ page: undefined, isLoading: true })
  await later(() => result.current.setFilters({ type: 'filter', filter: all }))
  await answer(2, listing('everything again'))
  await answer(1, listing('small ones'))
  expect(result.current.page?.pageTitle).toBe('everything again')
})

test('the page on show stays until that of another customer has come', async () => {
  const result = open()
  await answer(0, listing('first'))
  await later(() => {
    getPlatformValues().setValue({ env: 'QA', customerKey: 'customer-2' })
    getPlatformValues().tellCustomer()
  })
  expect(result.current.page?.pageTitle).toBe('first')
  await answer(1, listing('second'))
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
  await later(() => result.current.reload())
  expect(result.current.isLoading).toBe(true)
  await answer(1, listing('first'))
  expect(result.current.page?.pageTitle).toBe('first')
})

test('a page that was empty at first becomes what its first products make it', async () => {
  const result = open()
  await answer(0, { data: {} })
  await later(() => result.current.reload())
  await answer(1, listing('dishes', 'rtc'))
  expect(result.current.kind.isReadyToCook).toBe(true)
})

test('a page of dishes stays one, whatever a filter leaves of it', async () => {
  const result = open()
  await answer(0, listing('dishes', 'rtc'))
  await later(() => result.current.setFilters({ type: 'quickFilter', filter: boneless }))
  await answer(1, listing('nothing', ''))
  expect(result.current.kind.isReadyToCook).toBe(true)
})

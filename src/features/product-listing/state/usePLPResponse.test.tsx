import { act, renderHook, waitFor } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { queryClient } from '@/core/requests/queryClient'
import { store } from '@/core/storage'
import { wait } from '@/core/utils/timing'
import { Queries } from '@tests/setup/queries'
import { later, pass } from '@tests/setup/time'
import { usePLPResponse } from './usePLPResponse'

const leaf = { id: 1011, subtitle: 'Skinless' }
const tree = [
  {
    id: 10,
    sub_categories: [
      { id: 101, sub_categories: [leaf] },
      { id: 102, sub_categories: [] },
    ],
  },
  { id: 20 },
]

/** Without one the tree never answers. */
let treeAnswer: object | Error | undefined
let endSilence: ((answer: Response | Promise<Response>) => void) | undefined
const endTreeSilence = () =>
  act(async () => {
    endSilence!(Response.json({ status: 'success', data: tree }))
    await wait(20)
  })
/** The listing requests that wait for an answer, oldest first. */
let waiting: { asked: object; answer: (answer: object) => Promise<void> }[]
const asked = () => waiting.map((request) => request.asked)
const answerNewest = (answer: object) => waiting.at(-1)!.answer(answer)

const listing = (names: string[]) => ({
  data: { products: { data: names.map((variantId) => ({ type: 'variant', products: [{ variantId }] })) } },
})

beforeEach(() => {
  store.clearAll()
  getPlatformValues().setValue({ env: 'QA', hubId: '4' })
  treeAnswer = { status: 'success', data: tree }
  waiting = []
  global.fetch = jest.fn((url: string, { body }: RequestInit) => {
    if (url.includes('/category/tree')) {
      if (!treeAnswer) return new Promise((resolve) => (endSilence = resolve))
      return treeAnswer instanceof Error
        ? Promise.reject(treeAnswer)
        : Promise.resolve(Response.json(treeAnswer))
    }
    if (url.includes('/attributes')) return Promise.resolve(Response.json({ data: {} }))
    return new Promise((resolve, reject) => {
      waiting.push({
        asked: { category: Number(/cat_id=(-?\d+)/.exec(url)![1]), ...JSON.parse(String(body)) },
        answer: (answer) =>
          later(() => {
            if (answer instanceof Error) reject(answer)
            else resolve(Response.json(Array.isArray(answer) ? listing(answer) : answer))
          }),
      })
    })
  }) as never
})

afterEach(async () => {
  treeAnswer = new Error('offline')
  endSilence?.(Response.json({}))
  for (const request of waiting) await request.answer([])
})

type Route = Partial<Parameters<typeof usePLPResponse>[0]>

const start = (route: Route) =>
  renderHook(() => usePLPResponse({ categoryId: 10, subCategoryId: -1, ...route }), {
    wrapper: Queries,
  }).result

async function open(route: Route = {}) {
  const result = start(route)
  await waitFor(() => expect(waiting).toHaveLength(1))
  await act(async () => {})
  return result
}

const shown = ({ current }: Awaited<ReturnType<typeof open>>) =>
  current.products.map(({ products }) => products?.[0]?.variantId)

const inside = (id: number) => [{ sub_id: [id], id: 222 }]

test.each([
  ['a top category', { categoryId: 10 }, { category: 10, filter: [] }, [10, -1]],
  ['one with parts of its own', { categoryId: 101 }, { category: 10, filter: inside(101) }, [101, -1]],
  ['one without', { categoryId: 102 }, { category: 10, filter: inside(102) }, [10, 102]],
  ['an innermost one', { categoryId: 1011 }, { category: 10, filter: inside(1011) }, [10, 101]],
  ['one outside the tree', { categoryId: 9500 }, { category: 9500, filter: [] }, [9500, -1]],
  [
    'a preselected part',
    { categoryId: 10, subCategoryId: 102 },
    { category: 10, filter: inside(102) },
    [10, 102],
  ],
  [
    'a preselected part with parts of its own',
    { categoryId: 10, subCategoryId: 101 },
    { category: 10, filter: inside(101) },
    [101, -1],
  ],
  [
    'a preselected part outside the tree',
    { categoryId: 10, subCategoryId: 77 },
    { category: 10, filter: inside(77) },
    [10, 77],
  ],
  [
    'the filters of the host',
    { categoryId: 10, selectedFilters: [{ 5: [12, 13] }] },
    { category: 10, filter: [{ id: 5, sub_id: [12, 13] }] },
    [10, -1],
  ],
  [
    'filters as text, and some that make no sense',
    { categoryId: 10, selectedFilters: '[{"5":["12"]},{"6":13},{"7":null},{"cut":[1]},{},8]' },
    {
      category: 10,
      filter: [
        { id: 5, sub_id: [12] },
        { id: 6, sub_id: [13] },
      ],
    },
    [10, -1],
  ],
  [
    'filters that are no list',
    { categoryId: 10, selectedFilters: { 5: [12] } },
    { category: 10, filter: [] },
    [10, -1],
  ],
])('opened for %s it asks once for just that', async (_, route, request, [category, subCategory]) => {
  const result = await open(route)
  await waitFor(() =>
    expect(result.current).toMatchObject({
      selectedCategoryId: category,
      selectedSubCategoryId: subCategory,
    }),
  )
  expect(asked()).toEqual([request])
})

test('without the categories it asks for the one that the page was opened for', async () => {
  treeAnswer = new Error('offline')
  const result = await open({ categoryId: 101 })
  expect(asked()).toEqual([{ category: 101, filter: [] }])
  await answerNewest(new Error('offline'))
  expect(result.current.hasError).toBe(true)

  treeAnswer = { status: 'success', data: tree }
  await later(() => result.current.reFetch())
  await waitFor(() => expect(waiting).toHaveLength(2))
  expect(asked().at(-1)).toEqual({ category: 10, filter: inside(101) })
  await answerNewest(['a'])
  expect(shown(result)).toEqual(['a'])
  expect(result.current).toMatchObject({ hasError: false, selectedCategoryId: 101 })
})

test('a tree that keeps silent holds the products back for a while only, and may correct them later', async () => {
  treeAnswer = undefined
  jest.useFakeTimers()
  const result = start({ categoryId: 101 })
  await pass(1000)
  expect(waiting).toHaveLength(0)
  await pass(4000)
  expect(asked()).toEqual([{ category: 101, filter: [] }])
  expect(result.current.filterCategoryId).toBe(-1)
  jest.useRealTimers()

  await endTreeSilence()
  await waitFor(() => expect(waiting).toHaveLength(2))
  expect(asked().at(-1)).toEqual({ category: 10, filter: inside(101) })
  await waiting[0]!.answer(['of the root'])
  expect(result.current).toMatchObject({ isLoading: true, products: [] })
  await answerNewest(['a'])
  expect(shown(result)).toEqual(['a'])
})

test('a tree that failed once is asked for again with the products, and corrects them', async () => {
  treeAnswer = new Error('offline')
  const result = await open({ categoryId: 1011 })
  treeAnswer = { status: 'success', data: tree }
  await answerNewest([])
  await waitFor(() => expect(waiting).toHaveLength(2))
  expect(asked().at(-1)).toEqual({ category: 10, filter: inside(1011) })
  await answerNewest(['a'])
  expect(shown(result)).toEqual(['a'])
})

test('products stay on show while the tree that failed is asked for again', async () => {
  treeAnswer = new Error('offline')
  const result = await open({ categoryId: 10 })
  treeAnswer = undefined
  await answerNewest(['a'])
  await later(() => {})
  expect(result.current).toMatchObject({ isLoading: false, products: [{}] })
  await act(async () => {
    endSilence!(Promise.reject(new Error('offline')))
    await wait(20)
  })
  expect(waiting).toHaveLength(1)
})

describe('with the categories of the last time', () => {
  const keep = (value: string, hubId = '4') => store.set(`/homepage/category/tree?hub_id=${hubId}`, value)
  const keptTree = [{ id: 20, sub_categories: [{ id: 101 }] }]

  test('it asks at once, and once more only where the category has moved', async () => {
    await open({ categoryId: 101 })
    queryClient.clear()
    treeAnswer = undefined
    const staying = start({ categoryId: 101 })
    expect(asked().at(-1)).toEqual({ category: 10, filter: inside(101) })
    expect(staying.current).toMatchObject({ selectedCategory: tree[0]!.sub_categories![0] })
    await endTreeSilence()
    expect(waiting).toHaveLength(2)

    keep(JSON.stringify(keptTree))
    queryClient.clear()
    start({ categoryId: 101 })
    expect(asked().at(-1)).toEqual({ category: 20, filter: inside(101) })
    await endTreeSilence()
    expect(asked().slice(3)).toEqual([{ category: 10, filter: inside(101) }])
  })

  test.each([
    ['another hub', JSON.stringify(keptTree), '5'],
    ['a broken text', '[{"id":20,', '4'],
    ['no tree', '[null,{"sub_categories":7}]', '4'],
  ])('it waits for the new ones where there is only %s', async (_, kept, hubId) => {
    keep(kept, hubId)
    treeAnswer = undefined
    start({ categoryId: 101 })
    expect(waiting).toHaveLength(0)
    await endTreeSilence()
    await waitFor(() => expect(asked()).toEqual([{ category: 10, filter: inside(101) }]))
  })
})

test('the categories that another hub has left in memory place nothing', async () => {
  await open({ categoryId: 101 })
  getPlatformValues().setValue({ env: 'QA', hubId: '5' })
  treeAnswer = { status: 'success', data: [{ id: 20, sub_categories: [{ id: 101 }] }] }
  start({ categoryId: 101 })
  await later(() => {})
  expect(asked().slice(1)).toEqual([{ category: 20, filter: inside(101) }])
})

test('a preselected part has its filters although the tree is on its way', async () => {
  treeAnswer = undefined
  const { current } = await open({ categoryId: 10, subCategoryId: 102 })
  expect(current.filterCategoryId).toBe(10)
})

const odd = { type: 'banner', products: [{ variantId: 'a' }] }

test.each([
  [
    'an error with the status 200',
    { error: { message: 'Try later' }, data: { products: { data: [] } } },
    true,
  ],
  ['an answer without a list', { data: { products: { data: null } } }, true],
  ['an empty record', {}, true],
  [
    'rows of nulls',
    { data: { products: { data: [{ type: null, products: [{ variantId: null }] }] } } },
    true,
  ],
  ['an empty list', { data: { products: { data: [] } } }, false],
  ['rows that no card can draw', { data: { products: { data: [odd, { type: 'variant' }, null] } } }, false],
])('%s shows no products', async (_, answer, hasError) => {
  const result = await open()
  await answerNewest(answer)
  expect(result.current).toMatchObject({ products: [], hasError })
})

test('only the answer to the newest choice shows, whichever order the answers come in', async () => {
  const result = await open()
  await answerNewest(['chicken'])
  await later(() => result.current.setSelectedCategoryId(20))
  expect(shown(result)).toEqual([])
  await later(() => result.current.setFilters({ 5: { id: 5, sub_id: [1] } }))
  const [, category, filtered] = waiting

  await filtered!.answer(['filtered egg'])
  await category!.answer(['egg'])
  expect(shown(result)).toEqual(['filtered egg'])

  await later(() => result.current.setSelectedCategoryId(10))
  expect(asked().at(-1)).toEqual({ category: 10, filter: [] })
  await answerNewest(new Error('offline'))
  expect(shown(result)).toEqual([])
  expect(result.current.hasError).toBe(true)
})

test('filters keep the innermost category, another part of it leaves it', async () => {
  const result = await open({ categoryId: 1011 })
  const filters = { 5: { id: 5, sub_id: [1] } }
  await later(() => result.current.setFilters(filters))
  expect(asked().at(-1)).toEqual({ category: 10, filter: [...inside(1011), filters[5]] })
  await later(() => result.current.setSelectedSubCategoryId(102))
  expect(asked().at(-1)).toEqual({ category: 10, filter: [...inside(102), filters[5]] })
  await later(() => result.current.setSelectedCategoryId(10))
  expect(asked().at(-1)).toEqual({ category: 10, filter: [filters[5]] })
  await later(() => result.current.setSelectedCategoryId(10))
  expect(waiting).toHaveLength(4)
})

test('a refresh drops the filters with one request, and when it fails the products stay', async () => {
  const result = await open({ selectedFilters: [{ 5: [1] }] })
  await answerNewest(['a'])
  await later(() => result.current.reFetchUnfiltered())
  expect(asked().slice(1)).toEqual([{ category: 10, filter: [] }])
  expect(result.current.isLoading).toBe(true)
  await answerNewest(['a', 'b'])

  await later(() => result.current.reFetchUnfiltered())
  await answerNewest(new Error('offline'))
  expect(shown(result)).toEqual(['a', 'b'])
  expect(result.current).toMatchObject({ hasError: false, isRefetching: false })
})

test('a count that fails leaves the page as it is', async () => {
  const result = await open()
  await answerNewest(['a'])
  const count = expect(result.current.productCountFetch([{ id: 5, sub_id: [1] }])).rejects.toBe('offline')
  await answerNewest(new Error('offline'))
  await count
  expect(result.current.hasError).toBe(false)
  expect(shown(result)).toEqual(['a'])
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { FilterAttribute, FilterSelection } from '../data/records'
import { Queries } from '@tests/setup/queries'
import { PLPFilter } from './PLPFilter'

const filterList: FilterAttribute[] = [
  {
    id: 1,
    name: 'Price',
    subAttributes: [
      { subId: 100, subName: 'Under ₹200' },
      { subId: 101, subName: '₹200 and above' },
    ],
  },
  { id: 5, name: 'Cut', subAttributes: [{ subId: 500, subName: 'Boneless' }] },
]
const boneless = { 5: { id: 5, sub_id: [500] } }

let answerCounts: { resolve: (count: number) => void; reject: (error: Error) => void }[]
const productCountFetch = jest.fn(
  () => new Promise<number>((resolve, reject) => answerCounts.push({ resolve, reject })),
)
const setFinalFilter = jest.fn()
const setFilters = jest.fn()

beforeEach(() => {
  answerCounts = []
  jest.clearAllMocks()
})

const show = (finalFilter: FilterSelection = {}) =>
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 360, height: 780 }, insets }}>
      <PLPFilter
        filterList={filterList}
        isFilterLoading={false}
        productCount={20}
        {...{ finalFilter, productCountFetch, setFinalFilter, setFilters }}
      />
    </SafeAreaProvider>,
    { wrapper: Queries },
  )
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }))
const answer = (request: number, count: number) => act(async () => answerCounts[request]!.resolve(count))
const applyButton = () => screen.findByRole('button', { name: /^View/ })

test('options of several filters are put together, counted and applied as one selection', async () => {
  show(boneless)
  expect(await applyButton()).toHaveTextContent('View 20 items')
  tick('Under ₹200')
  tick('₹200 and above')
  await answer(1, 1)
  await answer(0, 9)
  expect(await applyButton()).toHaveTextContent('View 1 item')

  fireEvent.press(screen.getByRole('tab', { name: 'Cut' }))
  expect(screen.getByRole('checkbox', { name: 'Boneless' })).toBeChecked()
  fireEvent.press(await applyButton())
  expect(setFinalFilter).toHaveBeenCalledWith({ ...boneless, 1: { id: 1, sub_id: [100, 101] } })
  expect(productCountFetch).toHaveBeenLastCalledWith([
    { id: 1, sub_id: [100, 101] },
    { id: 5, sub_id: [500] },
  ])
})

test('a selection without items cannot be applied, one whose count failed can', async () => {
  show()
  tick('Under ₹200')
  await answer(0, 0)
  expect(await applyButton()).toBeDisabled()

  tick('₹200 and above')
  await answer(1, 7)
  tick('Under ₹200')
  await act(async () => answerCounts[2]!.reject(new Error('offline')))
  expect(await applyButton()).toHaveTextContent('View 20 items')
  fireEvent.press(await applyButton())
  expect(setFinalFilter).toHaveBeenCalledWith({ 1: { id: 1, sub_id: [101] } })
})

test('clearing hands back an empty selection', () => {
  show(boneless)
  fireEvent.press(screen.getByRole('button', { name: 'Clear filters' }))
  expect(setFinalFilter).toHaveBeenCalledWith({})
  expect(setFilters).toHaveBeenCalledWith({})
})

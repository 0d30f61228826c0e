import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import { sentEvents, startHost } from '@tests/setup/host'
import type { FilterAttribute, FilterSelection } from '../data/records'
import { FilterHeader, ProductCount } from './FilterHeader'

const filterList: FilterAttribute[] = [
  {
    id: 5,
    name: 'Cut',
    subAttributes: [
      { subId: 500, subName: 'Boneless meat', isQuickFilter: true, quickFilterLabel: 'Boneless' },
      { subId: 501, subName: 'Curry cut', isQuickFilter: true, quickFilterLabel: 'Curry cut' },
      { subId: 502, subName: 'Whole' },
    ],
  },
  { id: 6, name: 'Nothing to choose' },
]

const setFinalFilter = jest.fn()

function Bar() {
  const [filters, setFilters] = useState<FilterSelection>({})
  return (
    <>
      <FilterHeader
        filterList={filterList}
        productCount={1}
        isLoading={false}
        appliedFilters={filters}
        openFilters={() => {}}
        setFinalFilter={(next) => {
          setFinalFilter(next)
          setFilters(next)
        }}
      />
      <ProductCount productCount={1} filterList={filterList} isProductLoading={false} />
    </>
  )
}

const tap = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }))

test('chips switch options on and off, and tell each tap with the filters before it', () => {
  PLPAnalyticsData.data = { categoryId: 10, subCategoryId: 101, categoryName: 'Chicken' }
  render(<Bar />)
  expect(screen.getByText('1 Item available')).toBeOnTheScreen()
  for (const name of ['Boneless', 'Curry cut', 'Boneless', 'Curry cut']) tap(name)

  const chosen = (...options: number[]) => ({ 5: { id: 5, sub_id: options } })
  expect(setFinalFilter.mock.calls).toEqual([[chosen(500)], [chosen(500, 501)], [chosen(501)], [{}]])

  expect(sentEvents()).toHaveLength(4)
  expect(sentEvents()[2]).toMatchObject({
    eventType: 'CLICKED',
    clickname: 'filter applied',
    clickName: 'filter removed',
    clickType: 'button',
    bucketId: 'plp| RN',
    cName: 'Boneless meat',
    source: 'listingpage',
    sourceInfo: '101',
    context: JSON.stringify({ filterapplied: chosen(500, 501) }),
  })
})

test('without the switch the bar counts the items itself', () => {
  startHost('android', { config: { plp_quick_filters_enabled: 'false' } })
  render(<Bar />)
  expect(screen.queryByRole('checkbox')).toBeNull()
  expect(screen.getByTestId('totalProductCount')).toHaveTextContent('1 item')
  expect(screen.queryByText('1 Item available')).toBeNull()
})

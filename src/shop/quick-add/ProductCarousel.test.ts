import { inColumns } from './ProductCarousel'

const products = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ productId: `${index + 1}` }))

test.each([
  { count: 4, rows: 2, columns: ['1', '2', '3', '4'] },
  { count: 5, rows: 2, columns: ['1 2', '3 4', '5'] },
  { count: 6, rows: 2, columns: ['1 2', '3 4', '5 6'] },
  { count: 3, rows: 0, columns: ['1', '2', '3'] },
  { count: 0, rows: 2, columns: [] },
])('$count products in $rows rows fill the columns $columns', ({ count, rows, columns }) => {
  const ids = inColumns(products(count), rows).map((column) =>
    column.map(({ productId }) => productId).join(' '),
  )
  expect(ids).toEqual(columns)
})

import { admitted } from './addOns'
import { type FBTItem, getProductCountWeightLable } from './boughtTogether'

test.each<[string, FBTItem]>([
  ['500 g', { netWeight: { value: { min: 500 }, uom: 'g' }, servingCapacity: { min: 2 }, uom: 'Pieces' }],
  ['2 pieces', { netWeight: { value: { min: 0 }, uom: 'g' }, servingCapacity: { min: 2 }, uom: 'Pieces' }],
  ['2', { servingCapacity: { min: 2 } }],
  ['', {}],
])('a product is measured as "%s"', (label, item) => {
  expect(getProductCountWeightLable(item)).toBe(label)
})

test('only associations with a layout for their product are offered', () => {
  const entry = { assocId: 12, layout: 'List(L1)' }
  const association = (id: string, identifier: string) => ({
    primaryVariant: { id },
    associationType: { identifier },
  })
  const associations = [association('A', '12'), association('A', '13'), association('B', '12'), {}]

  const layout = { data: { A: { associations: [entry] } } }
  expect(admitted(associations, layout)).toEqual([{ associatedData: entry, associatedVariant: [] }])
  expect(admitted(associations, {})).toEqual([])
})

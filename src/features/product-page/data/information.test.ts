import { startHost } from '@tests/setup/host'
import { informationOf } from './information'

const prawns = {
  headers: { grossWeightHeader: 'Gross', netWeightHeader: 'Net', piecesHeader: 'Pcs' },
  grossWeight: { value: { min: 500 }, uom: 'g' },
  netWeight: { value: { min: 250 }, uom: 'g' },
  noOfPieces: { min: 18, max: 24 },
  highlights: [{ description: 'Cleaned one by one' }],
}
const shown = ['500 g', '250 g', '18 - 24']
const switches = {
  show_before_cleaning: true,
  show_after_cleaning: true,
  show_number_of_pieces: true,
  show_description_pointers: true,
}
const titles = { grossWeightHeader: 'Before', netWeightHeader: 'After', piecesHeader: 'Pieces' }

test.each<[string, { record?: object; on?: object; headers?: object }, string[], number]>([
  ['everything', {}, shown, 1],
  ['a column that is switched off', { on: { show_after_cleaning: false } }, ['500 g', '18 - 24'], 1],
  ['a column that the shop has no words for', { headers: { netWeightHeader: '' } }, ['500 g', '18 - 24'], 1],
  ['a column that the service leaves out', { record: { headers: {} } }, [], 1],
  ['one number of pieces', { record: { noOfPieces: { min: 6 } } }, ['500 g', '250 g', '6'], 1],
  ['no number of pieces', { record: { noOfPieces: { min: 0, max: 0 } } }, ['500 g', '250 g'], 1],
  ['strong points switched off', { on: { show_description_pointers: false } }, shown, 0],
  ['no strong points', { record: { highlights: undefined } }, shown, 0],
])('the information widget tells %s', (_, { record, on, headers }, columns, highlightCount) => {
  startHost('ios', {
    config: {
      rn_pdp_configs_information_widget: { information_widget: { ...switches, ...on } },
      pdp_nutritional_information_and_pointers_data: { headers: { ...titles, ...headers } },
    },
  })
  const information = informationOf({ ...prawns, ...record })
  expect(information.columns.map(({ text }) => text)).toEqual(columns)
  expect(information.highlights).toHaveLength(highlightCount)
})

test('a configuration that cannot be read tells nothing', () => {
  startHost('android', {
    config: {
      rn_pdp_configs_information_widget: 'on',
      pdp_nutritional_information_and_pointers_data: '{headers',
    },
  })
  expect(informationOf(prawns)).toEqual({ columns: [], highlights: [] })
})

import { readAddresses } from './addresses'

const home = { address_id: 1, label: 'Home', labelType: 'HOME', line1: '14, 3rd Cross', line2: 'Indiranagar' }
const flat = { address_id: 2, label: '', line1: 'Flat 3', line2: 'Lake Road', contact: 98, hub_ids: [4, 7] }

test('the address of the order comes first, the others stay in their order', () => {
  const ids = (selected: (number | string)[]) =>
    readAddresses([home, flat, { address_id: 3 }], selected).map(({ id }) => id)
  expect(ids([])).toEqual(['1', '2', '3'])
  expect(ids(['2'])).toEqual(['2', '1', '3'])
})

test('nothing can be delivered to an address without an id', () => {
  expect(readAddresses([home, {}], []).map(({ id }) => id)).toEqual(['1'])
})

test('an address without a name of its own goes by its first line, and missing fields are empty texts', () => {
  const [named, unnamed] = readAddresses([home, flat], [])
  expect(named).toMatchObject({ title: 'Home', type: 'home', address: '14, 3rd Cross, Indiranagar' })
  expect(unnamed).toMatchObject({ title: 'Flat 3', address: 'Lake Road', phoneNumber: '98' })
  expect(unnamed!.native).toMatchObject({
    label: '',
    landmark: '',
    pincode: '',
    hubId: '4,7',
    address: 'Flat 3, Lake Road',
  })
})

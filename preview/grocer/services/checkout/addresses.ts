/*
 * Lists, adds and removes the delivery addresses in a customer's checkout choices, and tells
 * whether one of them is served. The handlers work on the same list, so an added address can be
 * found by the next list or refresh. A refresh names the place by its latitude and not by its id,
 * which ties it to what profileRecord sent out.
 */
import type { GrocerRequest, Routes } from '../../types'
import { customerOf } from './asked'
import type { Address } from './customer'

const addressesOf = (request: GrocerRequest) => request.shop.checkoutOf(customerOf(request))

/**
 * Serves as a key as well as a position: id 501 gives about 12.9501, id 502 about 12.9502. refresh
 * compares it exactly, so both sides must use this formula.
 */
const latitudeOf = ({ id }: Address) => 12.9 + id / 10000

const profileRecord = (address: Address) => ({
  address_id: address.id,
  label: address.label,
  labelType: address.type,
  line1: address.lines[0],
  line2: address.lines[1],
  city: 'Bengaluru',
  state: 'Karnataka',
  pincode: 560038,
  contact: 9876543210,
  lat: latitudeOf(address),
  lng: 77.64,
  hub_ids: [4],
  kml_id: 12,
})

const list = (request: GrocerRequest) => ({
  status: 'success',
  data: {
    address: addressesOf(request).addresses.map(profileRecord),
    defaultAddress: [Number(request.query.get('address_id'))],
  },
})

/** What the host app's own address screen saves. */
function add(request: GrocerRequest) {
  addressesOf(request).addresses.push(request.body as Address)
  return { status: 'success' }
}

/** Another address can mean another hub, or none. */
function refresh(request: GrocerRequest) {
  const { addresses } = addressesOf(request)
  const wanted = addresses.find((address) => latitudeOf(address) === Number(request.query.get('lat')))
  if (!wanted?.isServed) {
    return { status: 'NOT_SERVICEABLE', message: `We don't deliver to ${wanted?.label ?? 'this place'} yet` }
  }
  return { status: wanted.type === 'office' ? 'LOCATION_CHANGED' : 'SERVICABLE' }
}

function remove(request: GrocerRequest) {
  const choices = addressesOf(request)
  // The filter makes a new array, which has to be assigned back to the choices. Ids are compared
  // as text.
  choices.addresses = choices.addresses.filter(({ id }) => String(id) !== request.body.address_id)
  return { status: 'success' }
}

export const profile: Routes = {
  'GET /userprofile/external/address/customer-address': list,
  'POST /userprofile/external/address/customer-address': add,
}
export const cartPlace: Routes = {
  'GET /v2/cart/refresh': refresh,
  'GET /v2/checkout/location/change': () => ({ status: 'success' }),
}
export const addressRemoval: Routes = { 'POST /users/v1/deleteaddress': remove }

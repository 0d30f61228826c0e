import type { NativeAddress } from '@/core/host/checkout'

type Text = string | number

type RawAddress = {
  address_id?: Text
  label?: string
  labelType?: string
  line1?: string
  line2?: string
  landmark?: string
  city?: string
  state?: string
  pincode?: Text
  contact?: Text
  lat?: Text
  lng?: Text
  hub_ids?: Text | Text[]
  kml_id?: Text
  address_meta?: unknown
}

export type SavedAddress = {
  id: string
  title?: string
  /** "home", "office" or another kind. */
  type?: string
  address?: string
  phoneNumber?: string
  isSelected: boolean
  native: NativeAddress
}

/** The saved addresses, that of the order first. */
export const readAddresses = (addresses: RawAddress[], selectedIds: Text[]): SavedAddress[] =>
  addresses
    .filter(({ address_id }) => asText(address_id) !== '')
    .map((raw) => readAddress(raw, selectedIds.map(String).includes(String(raw.address_id))))
    .sort((one, other) => Number(other.isSelected) - Number(one.isSelected))

const asText = (value?: unknown) => (value == null ? '' : String(value))

function readAddress(raw: RawAddress, isSelected: boolean): SavedAddress {
  const { address_id, label = '', labelType, line1, line2, contact } = raw
  const lines = [line1, line2].filter(Boolean).join(', ')
  return {
    id: asText(address_id),
    title: label || line1,
    type: labelType?.toLowerCase(),
    address: label ? lines : line2,
    phoneNumber: asText(contact),
    isSelected,
    native: {
      addressId: address_id,
      line1,
      line2,
      landmark: raw.landmark ?? '',
      city: raw.city,
      state: raw.state,
      pincode: asText(raw.pincode),
      label,
      labelType,
      contact: asText(contact),
      latitude: raw.lat,
      longitude: raw.lng,
      hubId: asText(raw.hub_ids),
      kmlId: raw.kml_id,
      address: lines,
      address_meta: raw.address_meta,
    },
  }
}

import { withoutNulls } from '../utils/parsing'
import { within } from '../utils/timing'
import type { ModuleCall } from './ModuleCall'

/** The sections of the checkout as the service sent them: host screens read them too. */
type Sections = object[]

export type PlaceName = { title?: string; subTitle?: string }

type Text = string | number

export type NativeAddress = {
  addressId?: Text
  line1?: string
  line2?: string
  landmark: string
  city?: string
  state?: string
  pincode: string
  label: string
  labelType?: string
  contact: string
  latitude?: Text
  longitude?: Text
  hubId: string
  kmlId?: Text
  /** Both lines in one. */
  address: string
  address_meta?: unknown
}

export type CheckoutHost = {
  /** The id of the address that the customer has chosen; 0, -1 or nothing without one. */
  getDeliveryAddress(): number | string | undefined
  /** Lets a host that has no address yet deliver to the one of the checkout. */
  adoptDeliveryAddress(id: number | string): void
  /** Lets host screens follow the cart, where they do. */
  keepUpdate(sections: Sections): Promise<unknown>
  openPayment(order: { merged: { data?: unknown }; sections: Sections; isPaid: boolean }): Promise<unknown>
  showPlacedOrder(order: { orderId: unknown; shipmentIds: unknown[]; sections: Sections }): void
  openAddAddress(): void
  openEditAddress(address: NativeAddress): void
  /** Delivers there from now on. */
  saveDeliveryAddress(address: NativeAddress): Promise<unknown>
  /** An address is gone, of so many that there were. */
  forgetAddress(id: Text, count: number): Promise<unknown>
  getCurrentLocation(): Promise<PlaceName | undefined>
  /** Goes with an order that is placed here. */
  getDevice(): { ad_id: string | null; ip: string | null; user_agent: string | null }
}

/** An order has all three fields, whatever the host knows of them. */
const device = (helper: ModuleCall) => ({
  ad_id: helper('getUserADID') ?? null,
  ip: helper('getUserIPAddress') ?? null,
  user_agent: helper('getUserAgentString') ?? null,
})

const cartPage = { previousPageSource: 'cartPage', previousPageSourceInfo: 'cartPage' }

/** The payment gets the sections too: it needn't wait long for a host that is slow to keep its copy. */
const KEEPING = 500

/** `pay` fails where the host does: the customer must hear of it. */
export function androidCheckout(util: ModuleCall, activity: ModuleCall, pay: ModuleCall): CheckoutHost {
  const keepUpdate = async (sections: Sections) => util('setCheckoutData', { data: sections })
  return {
    getDeliveryAddress: () => util('getDeliveryAddress'),
    adoptDeliveryAddress: () => {},
    keepUpdate,
    async openPayment({ merged, sections, isPaid }) {
      await within(KEEPING, keepUpdate(sections))
      pay('openActivity', isPaid ? 'OPEN_WALLET_FLOW' : 'OPEN_PAYMENT_FLOW', {
        orderCheckoutData: { mergeShipmentData: merged, checkoutData: sections },
        ...cartPage,
      })
    },
    showPlacedOrder: ({ orderId, shipmentIds }) =>
      activity('openActivity', 'ORDER_ANIMATION_SCREEN', { orderId, shipmentIds }),
    openAddAddress: () => activity('openActivity', 'OPEN_ADD_ADDRESS_FLOW', { ...cartPage }),
    openEditAddress: ({ address: _, ...fields }) =>
      activity('openActivity', 'OPEN_EDIT_ADDRESS_FLOW', { ...fields, ...cartPage }),
    saveDeliveryAddress: async ({ addressId, city, state, latitude, longitude, ...address }) =>
      util('saveAddressDetails', {
        cityName: city,
        stateName: state,
        cityId: city,
        locationName: address.address,
        labelName: address.label,
        labelType: address.labelType,
        addressId: String(addressId),
        latitude: Number(latitude) || 0,
        longitude: Number(longitude) || 0,
        hubId: address.hubId,
        kmlId: address.kmlId,
        label: address.label,
        address: address.address,
      }),
    forgetAddress: async (id, count) => util('postAddressDelete', String(id), count),
    async getCurrentLocation() {
      const location = await util('fetchCurrentAddress')
      return location && withoutNulls(JSON.parse(location))
    },
    getDevice: () => device(util),
  }
}

/** So long the host may take to make an address its own. If it has none after that, it has dropped it. */
const ADOPTING = 1000

export function iosCheckout(helper: ModuleCall, pay: ModuleCall): CheckoutHost {
  /** Stands in until the host has taken it over, which it doesn't tell. */
  let adopted: { id: Text; until: number } | undefined
  return {
    getDeliveryAddress() {
      const id = helper('getDeliveryAddress')
      if (id || (adopted && performance.now() > adopted.until)) adopted = undefined
      return id || adopted?.id
    },
    adoptDeliveryAddress(id) {
      adopted = { id, until: performance.now() + ADOPTING }
      helper('setDeliveryAddress', id)
    },
    keepUpdate: async () => {},
    openPayment: async ({ merged, sections }) =>
      pay('navigateToPaymentsScreen', { mergeShipmentData: merged.data, checkoutData: sections }),
    showPlacedOrder({ orderId, shipmentIds, sections }) {
      helper('savePostOrderSplashScreen', { checkoutData: sections })
      helper('navigateToOrderStatusPage', orderId, shipmentIds.length > 1, shipmentIds, false)
    },
    openAddAddress: () => helper('openAddAddressPage', 'addNewAddress', true, true, true),
    openEditAddress: ({ address: _, ...fields }) => helper('openEditAddressPage', fields, true, true),
    saveDeliveryAddress: async ({ addressId, latitude, longitude, hubId, kmlId, label, address }) =>
      helper('updateLocationDetails', addressId, { latitude, longitude, hubId, kmlId, label, address }),
    async forgetAddress(id, count) {
      adopted = undefined
      await helper('deleteAddress', id, count)
    },
    getCurrentLocation: async () => helper('getUserLocation'),
    getDevice: () => device(helper),
  }
}

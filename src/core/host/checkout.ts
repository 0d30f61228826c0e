import type { caller } from './shared'

type ModuleCall = ReturnType<typeof caller>

/** The sections of the checkout as the service sent them: host screens read them too. */
type Sections = object[]

export type PlaceName = { title?: string; subTitle?: string }

/** What the cart page asks of the host app. */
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
  getCurrentLocation(): Promise<PlaceName | undefined>
  /** Goes with an order that is placed here. */
  getDevice(): { ad_id?: string; ip?: string; user_agent?: string }
}

const device = (helper: ModuleCall) => ({
  ad_id: helper('getUserADID'),
  ip: helper('getUserIPAddress'),
  user_agent: helper('getUserAgentString'),
})

const cartPage = { previousPageSource: 'cartPage', previousPageSourceInfo: 'cartPage' }

export function androidCheckout(util: ModuleCall, activity: ModuleCall): CheckoutHost {
  const keepUpdate = async (sections: Sections) => util('setCheckoutData', { data: sections })
  return {
    getDeliveryAddress: () => util('getDeliveryAddress'),
    adoptDeliveryAddress: () => {},
    keepUpdate,
    async openPayment({ merged, sections, isPaid }) {
      await keepUpdate(sections)
      activity('openActivity', isPaid ? 'OPEN_WALLET_FLOW' : 'OPEN_PAYMENT_FLOW', {
        orderCheckoutData: { mergeShipmentData: merged, checkoutData: sections },
        ...cartPage,
      })
    },
    showPlacedOrder: ({ orderId, shipmentIds }) =>
      activity('openActivity', 'ORDER_ANIMATION_SCREEN', { orderId, shipmentIds }),
    openAddAddress: () => activity('openActivity', 'OPEN_ADD_ADDRESS_FLOW', { ...cartPage }),
    async getCurrentLocation() {
      const location = await util('fetchCurrentAddress')
      return location && JSON.parse(location)
    },
    getDevice: () => device(util),
  }
}

export function iosCheckout(helper: ModuleCall): CheckoutHost {
  return {
    getDeliveryAddress: () => helper('getDeliveryAddress'),
    adoptDeliveryAddress: (id) => helper('setDeliveryAddress', id),
    keepUpdate: async () => {},
    openPayment: async ({ merged, sections }) =>
      helper('navigateToPaymentsScreen', { mergeShipmentData: merged.data, checkoutData: sections }),
    showPlacedOrder({ orderId, shipmentIds, sections }) {
      helper('savePostOrderSplashScreen', { checkoutData: sections })
      helper('navigateToOrderStatusPage', orderId, shipmentIds.length > 1, shipmentIds, false)
    },
    openAddAddress: () => helper('openAddAddressPage', 'addNewAddress', true, true, true),
    getCurrentLocation: async () => helper('getUserLocation'),
    getDevice: () => device(helper),
  }
}

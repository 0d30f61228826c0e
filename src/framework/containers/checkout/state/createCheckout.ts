import { host } from '@/core/host/host'
import { hubIdUtils } from '@/core/launch/hubIdUtils'
import { notify } from '@/core/reporting/notify'
import { noAnswer, type Refusal } from '@/core/requests/requestResult'
import { createSignal } from '@/core/utils/createSignal'
import { betweenChanges, keepUnderway } from '@/shop/cart/cart'
import { OrvantaStatusBridge } from '@/shop/membership/OrvantaStatusBridge'
import { ProductType } from '@/shop/product/cartProduct'
import { type CheckoutApiResponse, quantityIn, readCheckout } from '../models/checkout'
import { mergeCheckoutSections, storeData } from '../models/merge'
import type { AddressValue, RawSection } from '../models/sections'
import { CheckoutActions, deliveryAddressId, type Reply, sectionsOf, type SlotChange } from './checkoutClient'
import type { CheckoutOperations } from './CheckoutContext'
import { sectionLooks } from './switches'
import { tell } from './tell'

type State = {
  /** What the customer sees, and the sections that it was read from. */
  page?: CheckoutApiResponse
  sections: RawSection[]
  /** The host app's copy, which its payment screens read. */
  hostSections: RawSection[]
  apiState: 'loading' | 'success' | 'error'
  /** How many actions have not ended yet. The page takes no touch meanwhile. */
  underway: number
}

type Listeners = {
  onOutOfStock(): void
  onCouponApplied(): void
  /** The cart has just earned the deals of the day. */
  onDealsUnlocked(lottieUrl: string): void
}

/** The service's word for a quantity that the shelves don't allow. */
const OUT_OF_STOCK = 206

const isHostAddress = (id: unknown) => String(id) === String(deliveryAddressId())

/** The cart page's own copy of the cart, and all that changes it. */
export function createCheckout(listeners: Listeners) {
  let state: State = { sections: [], hostSections: [], apiState: 'loading', underway: 0 }
  let reads = 0
  let newestRead = Promise.resolve(false)
  let areDealsToUnlock = false
  /** Where the host app delivered to when the page was read. */
  let hostAddressId: unknown
  let chosenAddress: AddressValue | undefined
  let isOrdering = false
  let isInDoubt = false
  let lastChange: Promise<unknown> = Promise.resolve()
  const { subscribe, emit } = createSignal()

  const set = (change: Partial<State>) => {
    state = { ...state, ...change }
    emit()
  }

  /** False when the sections make no sense. The page then stays as it is. */
  function show(sections: RawSection[], hostSections: RawSection[]) {
    try {
      const page = readCheckout(sections, sectionLooks())
      if (page.data.length > 0 && !page.hasCart) return false
      if (!page.deals?.isMcvReached) areDealsToUnlock = true
      // The service may go on with another address than the customer has chosen here.
      if (
        chosenAddress &&
        isHostAddress(chosenAddress.addressId) &&
        !isHostAddress(page.defaultAddress?.addressId)
      )
        page.defaultAddress = chosenAddress
      set({ page, sections, hostSections })
      return true
    } catch (error) {
      notify(error)
      return false
    }
  }

  /** The way that every action takes: until the last one has ended, nothing else can be touched. */
  async function during<Answer>(action: () => Promise<Answer>) {
    set({ underway: state.underway + 1 })
    try {
      return await action()
    } finally {
      set({ underway: state.underway - 1 })
    }
  }

  /** What is being ordered stays as the customer has seen it: a step tapped just before comes too late. */
  async function order<Answer>(action: () => Promise<Answer>) {
    isOrdering = true
    try {
      return await during(action)
    } finally {
      isOrdering = false
    }
  }

  /** True once the page shows the cart as it is. */
  function load(isReload: boolean) {
    set({ apiState: 'loading' })
    return read(isReload)
  }

  /** A page that is on show stays until there is a newer one. */
  const read = (isReload: boolean) => (newestRead = takeRead(isReload, ++reads))

  async function takeRead(isReload: boolean, turn: number): Promise<boolean> {
    const addressId = deliveryAddressId()
    // Another address can mean another hub, which changes and orders name.
    void hubIdUtils.checkAndSetHubId()
    const wasMember = state.page?.hasMembership
    const sections = sectionsOf(await betweenChanges(() => CheckoutActions.load(isReload)))
    if (turn !== reads) return newestRead
    if (deliveryAddressId() !== addressId) return read(isReload)
    if (!sections || !show(sections, sections)) {
      if (state.apiState === 'loading') set({ apiState: 'error' })
      return false
    }
    // The answer that would have told of it got lost.
    const isMember = state.page?.hasMembership ?? false
    if (isInDoubt && isMember !== wasMember) OrvantaStatusBridge.setOrvantaStatus(isMember)
    isInDoubt = false
    if (!addressId) host.checkout.adoptDeliveryAddress(state.page?.defaultAddress?.addressId ?? 0)
    hostAddressId = deliveryAddressId()
    set({ apiState: 'success' })
    return true
  }

  /** Sends a change and takes over what it brings back, or says why it did not happen. */
  async function change(send: () => Promise<Reply>, onRefusal = ({ message }: Refusal) => tell(message)) {
    if (isOrdering) return false
    // One after the other, so that the last answer is also the newest.
    const taking = during(() => {
      const taken = lastChange.then(send).then(takeOver)
      lastChange = taken.catch(() => {})
      return taken
    })
    // The pages below must not read the cart from before.
    void keepUnderway(taking)
    const refusal = await taking
    if (!refusal) return true
    onRefusal(refusal)
    // Where nobody has refused it, the cart may hold the change all the same.
    if (!refusal.body) doubt()
    return false
  }

  function doubt() {
    isInDoubt = true
    void read(true)
  }

  /** Gives the reason where the answer brings nothing that could be shown. */
  function takeOver(reply: Reply): Refusal | undefined {
    void reply.ending?.then(doubt)
    const update = sectionsOf(reply)
    // What an update leaves out has gone with the last product: only a load brings the addresses back.
    if (update && state.sections.length === 0) return void load(true)
    const isShown =
      update && show(mergeCheckoutSections(state.sections, update), storeData(state.hostSections, update))
    if (!isShown) return reply.result.status === 'error' ? reply.result : noAnswer
    host.checkout.keepUpdate(update).catch(notify)
  }

  function celebrateDeals(productType: string) {
    const { isMcvReached, state: dealsState, lottieUrl = '' } = state.page?.deals ?? {}
    const isOrdinary = productType !== ProductType.DIGITAL && productType !== ProductType.LIQUIDATION
    if (!areDealsToUnlock || !isOrdinary || !isMcvReached || dealsState !== 'UNLOCKED') return
    areDealsToUnlock = false
    listeners.onDealsUnlocked(lottieUrl)
  }

  const operations = {
    async addToCart({ productId, quantity, productType = ProductType.PRODUCT, crosssellId = '' }) {
      const isTaken = await change(
        () =>
          CheckoutActions.addToCart({
            product_id: productId,
            product_type: productType,
            // One more than there is: a tap on minus just before may have gone through since this one.
            quantity: Math.min(quantity, quantityIn(state.page, productId, productType) + 1),
            crosssell_id: crosssellId,
          }),
        ({ code, message }) => (code === OUT_OF_STOCK ? listeners.onOutOfStock() : tell(message)),
      )
      if (isTaken && productType === ProductType.DIGITAL) OrvantaStatusBridge.setOrvantaStatus(true)
      if (isTaken) celebrateDeals(productType)
      return isTaken
    },

    async removeProduct({ productId, productType, shipmentId }) {
      const product = { shipment_id: shipmentId, type: '', product_type: productType, product_id: productId }
      const isTaken = await change(
        () => CheckoutActions.removeProduct(product),
        ({ code, message, body }) =>
          tell(body?.data && code !== OUT_OF_STOCK ? message : 'Unable to Remove Product'),
      )
      if (isTaken && productType === ProductType.DIGITAL) OrvantaStatusBridge.setOrvantaStatus(false)
      return isTaken
    },

    async applyCoupon(code) {
      let refusal: string | undefined
      const isTaken = await change(
        () => CheckoutActions.applyCoupon(code),
        ({ message, body }) => {
          refusal = message
          tell(body ? 'Unable to Apply Coupon' : message)
        },
      )
      if (isTaken) listeners.onCouponApplied()
      return refusal
    },

    removeCoupon: () => change(CheckoutActions.removeCoupon),
    toggleWallet: (isUsed) => change(() => CheckoutActions.toggleWallet(isUsed)),
  } satisfies Partial<CheckoutOperations>

  return {
    ...operations,
    changeSlot: (slot: SlotChange) => change(() => CheckoutActions.changeSlot(slot)),
    load: () => load(false),
    reload: () => load(true),
    during,
    order,
    /** Whether the order goes where the customer sees it going. The host app can change the address at any time. */
    isAddressShown: () => isHostAddress(state.page?.defaultAddress?.addressId ?? hostAddressId),
    chooseAddress: (address: AddressValue) => void (chosenAddress = address),
    /** Whether the cart may hold a change that the page doesn't show. */
    isInDoubt: () => isInDoubt,
    subscribe,
    getState: () => state,
  }
}

export type Checkout = ReturnType<typeof createCheckout>

import { host } from '../host/host'
import { createSignal } from '../utils/createSignal'
import type { ABRecord, LaunchData, LaunchProperties } from './LaunchProperties'

export type PlatformRecord = Pick<
  LaunchData,
  | 'env'
  | 'authToken'
  | 'phone'
  | 'hubId'
  | 'customerKey'
  | 'guestKey'
  | 'kmlId'
  | 'cityId'
  | 'previousPageSource'
  | 'previousPageSourceInfo'
> &
  Pick<LaunchProperties, 'isFnsV2Enabled' | 'isVLPEnabled' | 'isFullscreen' | 'canNavigate'> & {
    isUserLoggedIn?: boolean
    serviceable?: unknown
    cartId?: unknown
    stateName?: unknown
    locality?: unknown
    ABConfig?: ABRecord
    isRNPLPEnabled?: LaunchProperties['is_rn_plp_enabled']
    instanceHashCode?: LaunchProperties['hashCode']
    buildVersion?: unknown
    sharedTransactionId?: string
    newScreen?: string
    newScreenInfo?: Record<string, unknown>
  }

/** The values of the page root started last, which any code reads synchronously. */
export class PlatformValues {
  private static instance?: PlatformValues
  private values: PlatformRecord = {}
  private customerSignal = createSignal()
  private toldCustomer = ''

  /** Tells that somebody else uses the app now, or that the host knows more of who does. */
  subscribeToCustomer = this.customerSignal.subscribe

  static getSharedInstance() {
    return (PlatformValues.instance ??= new PlatformValues())
  }

  static get sharedInstance() {
    return PlatformValues.getSharedInstance()
  }

  getValue<Field extends keyof PlatformRecord>(field: Field): PlatformRecord[Field] {
    return this.values[field]
  }

  getAllValues() {
    return this.values
  }

  setValue(values: PlatformRecord) {
    this.values = values
  }

  isUserLoggedIn() {
    return this.values.isUserLoggedIn
  }

  setLoginStatus(isLoggedIn: boolean | undefined) {
    this.values.isUserLoggedIn = isLoggedIn
    this.tellCustomer()
    return isLoggedIn
  }

  /** The customer's key, or the guest's. */
  getCutomerKey() {
    return this.getKnownCustomer() ?? this.values.guestKey
  }

  /** The key of the customer who is signed in, where the host knows it. */
  getKnownCustomer() {
    const { customerKey } = this.values
    return customerKey && customerKey !== 'NA' ? customerKey : undefined
  }

  /** Takes the customer's id anew from the host, which knows it once the customer has signed in. */
  setCutomerKey() {
    const customerId = host.getCustomerId()
    if (customerId) this.values.customerKey = customerId
    this.tellCustomer()
  }

  /** A launch fills the store while its page is being drawn, when nobody else may draw again. This tells them after. */
  tellCustomer() {
    const { customerKey, guestKey, isUserLoggedIn } = this.values
    const customer = JSON.stringify([customerKey, guestKey, Boolean(isUserLoggedIn)])
    if (customer === this.toldCustomer) return
    this.toldCustomer = customer
    this.customerSignal.emit()
  }

  setHubId(hubId: PlatformRecord['hubId']) {
    this.values.hubId = hubId
    return hubId
  }

  setAnalyticsScreen(screen: string | undefined) {
    this.values.newScreen = screen
  }

  getAnalyticsScreen() {
    return this.values.newScreen
  }

  replaceAnalyticsScreenInfo(info: Record<string, unknown>) {
    this.values.newScreenInfo = info
  }

  getAnalyticsScreenInfo() {
    return this.values.newScreenInfo
  }

  setSharedTransactionId(id: string) {
    this.values.sharedTransactionId = id
  }

  getSharedTransactionId() {
    return this.values.sharedTransactionId
  }
}

export const getPlatformValues = () => PlatformValues.getSharedInstance()

/** The record in force while rendering. Nothing draws again when it changes. */
export const usePlatformValues = () => getPlatformValues().getAllValues()

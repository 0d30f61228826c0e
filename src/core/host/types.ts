import type { CheckoutHost } from './checkout'

export type HostPlatform = 'android' | 'ios'

export type HostMethod = (...args: any[]) => any
export type HostModules = Record<string, Record<string, HostMethod | undefined> | undefined>

/** How the running host app is reached: its native modules as they are, and its two kinds of events. */
export type HostBridge = {
  platform: HostPlatform
  modules: HostModules
  onEvent(name: string, listener: (body: any) => void): () => void
  onLifecycle(hashCode: unknown, listener: LifecycleListener): () => void
  onHardwareBack(listener: () => boolean): () => void
}

export enum LifecycleState {
  onForegrounded,
  onAppear,
  onDisappear,
  onBackgrounded,
  willDisappear,
}

export type LifecycleListener = (state: LifecycleState, detail?: { isMovingOut?: boolean }) => void

export type Params = Record<string, unknown>

export type HapticType =
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'impactSoft'
  | 'success'
  | 'error'
  | 'selection'
  | 'warning'

/**
 * Everything the pages ask of the host app. What the running host lacks, or fails at on the spot, answers nothing. Only a
 * payment and the common headers fail with it.
 */
export type Host = {
  platform: HostPlatform
  checkout: CheckoutHost
  onEvent: HostBridge['onEvent']
  onLifecycle: HostBridge['onLifecycle']
  onHardwareBack: HostBridge['onHardwareBack']

  /** Android opens a page name with parameters, iOS a query string. An absent target opens nothing. */
  openScreen(target: { page?: string; params?: Params; query?: string }): void
  closeScreen(): void
  openLogin(): Promise<unknown>
  /** Gives the customer back at the end of signing in. Android shows its location screen for it. */
  finishSignIn(outcome: { params: Params; login: object | null }): void
  /** The customer's Truecaller sign-in as JSON text, where the host knows that service. */
  signInWithTruecaller(): Promise<string | undefined>
  /** The host then raises an event with the code of the next message. */
  awaitCodeMessage(): void
  /** Closes the view of a sheet over the home page, which as a rule has something new to show then. */
  closeHomeSheet(view: { identifier?: string; isHomeRefreshed: boolean }): void
  /** Closes the free-gift page, which iOS shows in a frame of its own. */
  closeFreeGift(opening: { identifier?: string; previousPageSource?: string }): void
  openWalletExplainer(address: string): void
  openTransactionHistory(): void
  openAddMoney(balance: unknown): void
  openCategory(target: { positional: unknown[]; query: string }): Promise<unknown>
  reloadNativeCart(): void
  /** Opens what a link of the shop's own stands for. */
  openDeepLink(link: string): void
  /** The host's sheet of rewards for orders. */
  openCampaign(name: string): void
  /** The host's survey sheet. Its end comes as `bottomSheetInetractionDone`. */
  openSurvey(survey: { surveyId: number | string; ingress: string; question: object; survey: object }): void

  haptic(type: HapticType): void
  getCustomerId(): string | undefined
  /** Who the host takes for the customer at this moment, and for the guest. */
  getCustomerAndGuestId(): Promise<[customerId: unknown, guestId: unknown]>
  getHubId(): Promise<string | number | undefined>
  getKmlId(): Promise<string | number | undefined>
  getCommonHeaders(): Promise<Record<string, string> | undefined>
  putString(key: string, value: string): void

  getMembershipStatus(): Promise<boolean | undefined>
  setMembershipStatus(isMember: boolean): unknown

  getConfig(key: string): Promise<any>
  getConfigNow(key: string): unknown
  getConfigTextNow(key: string): string | undefined

  getPreviousPage(): Promise<[source: unknown, sourceInfo: unknown]>
  setPreviousPage(source: string, sourceInfo: string): void
  /** Registers a page of ours by whichever of the two hosts' operations is offered. */
  registerPage(name: string, info: string | undefined): void
  getReferrerName(): string | undefined
  getReferrerInfo(): Params | undefined
  setReferrerName(name: string): void
  setReferrerInfo(info: Params): void
  setCurrentScreen(name: string): void
  setPreviousSourceInfo(info: string): void

  sendEvent(name: string, record: Params): void
  sendSearchEvent(name: string, type: unknown, record: Params): void
  getCommonEventAttributes(): Params | undefined
  getEventSecToken(): string | undefined
  saveAddedProductInfo(info: Params): void
}

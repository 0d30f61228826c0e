import { host } from '@/core/host/host'
import { AnalyticsCore } from '../AnalyticsCore'
import { type EventData, mergeEventData } from '../records/mergeEventData'
import type { ContextValues, ScreenInfo } from '../records/models'
import { sendScreenViewEvent } from '../sendEvents'
import { ScreenViewType } from '../vocabulary'
import { BaseAnalytics } from './BaseAnalytics'
import type { PageAnalyticsObject } from './PageAnalyticsObject'

type ScreenStart = {
  screenName: string
  screenInfo?: ScreenInfo
  baseContextValues?: ContextValues
  referrerScreenInfoNative: string
}

export class ScreenAnalyticsObject extends BaseAnalytics {
  screenName = 'NA'
  screenInfo: ScreenInfo = {}
  private referrerScreen = 'NA'
  private referrerScreenInfo: EventData = {}
  private referrerScreenInfoNative = ''
  private disableAutoTrigger = false
  private hasBegun = false
  private readonly timesSeen = new Map<string, number>()

  customEvent = { sendCustomScrenViewEvent: (event: EventData) => AnalyticsCore.sendEvent(event) }

  constructor(readonly page: PageAnalyticsObject) {
    super()
  }

  /** Takes what the screen tells at its first build; later values come one by one. */
  begin({ screenName, screenInfo, baseContextValues, referrerScreenInfoNative }: ScreenStart) {
    if (this.hasBegun) return
    this.hasBegun = true
    this.screenName = screenName
    this.setScreenInfo(screenInfo, false)
    this.updateBaseContext(baseContextValues)
    this.referrerScreenInfoNative = referrerScreenInfoNative
  }

  /** Screen info only grows. The host hands it to the screen that the customer goes to next. */
  setScreenInfo(info: ScreenInfo = {}, tellHost = true) {
    this.screenInfo = { ...this.screenInfo, ...info }
    if (tellHost) host.setReferrerInfo(this.screenInfo)
  }

  setReferrerScreenInfoNative(info: string) {
    this.referrerScreenInfoNative = info
    host.setPreviousSourceInfo(info)
  }

  setDisableAutoTrigger(isDisabled: boolean) {
    this.disableAutoTrigger = isDisabled
  }

  resetTransactionId() {
    this.page.resetTransactionId()
  }

  /** Learns from the host which screen the customer comes from, and leaves this one there in its place. */
  takeOverFromReferrer() {
    this.referrerScreen = host.getReferrerName() ?? ''
    this.referrerScreenInfo = host.getReferrerInfo() ?? {}
    host.setReferrerName(this.screenName)
    host.setReferrerInfo(this.screenInfo)
    host.setCurrentScreen(this.screenName)
    host.setPreviousSourceInfo(this.referrerScreenInfoNative)
  }

  countSeen(target: string) {
    const times = (this.timesSeen.get(target) ?? 0) + 1
    this.timesSeen.set(target, times)
    return times
  }

  getScreenViewEventData(): EventData {
    return {
      pageName: this.page.pageName,
      transactionId: this.page.transactionId,
      screenName: this.screenName,
      screenInfo: this.screenInfo,
      referrerScreenName: this.referrerScreen,
      referrerScreenInfo: this.referrerScreenInfo,
      ...this.baseContexts,
    }
  }

  /** The screen views that happen by themselves. */
  sendScreenViewEvent(data: EventData) {
    if (!this.disableAutoTrigger) this.sendView(data)
  }

  sendRefreshSuccess = (data?: EventData) => this.sendView({ ...data, viewType: ScreenViewType.refresh })
  sendRefreshFail = (data?: EventData) => this.sendView({ ...data, viewType: ScreenViewType.refreshError })
  sendReloadSuccess = (data?: EventData) => this.sendView({ ...data, viewType: ScreenViewType.reload })
  sendReloadFail = (data?: EventData) => this.sendView({ ...data, viewType: ScreenViewType.reloadError })

  private sendView(data: EventData) {
    sendScreenViewEvent(mergeEventData([this.getScreenViewEventData(), data]))
  }
}

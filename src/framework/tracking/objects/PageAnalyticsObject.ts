import { getPlatformValues } from '@/core/launch/PlatformValues'
import { AnalyticsCore } from '../AnalyticsCore'
import type { EventData } from '../records/mergeEventData'
import { sendPageViewEventCommon } from '../sendEvents'
import { BaseAnalytics } from './BaseAnalytics'

/** Twelve random decimal digits. */
const createNewTransactionId = () => String(Math.floor(Math.random() * 1e12)).padStart(12, '0')

export class PageAnalyticsObject extends BaseAnalytics {
  pageName = 'NA'
  transactionId = createNewTransactionId()

  customEvent = { sendCustomPageViewEvent: (event: EventData) => AnalyticsCore.sendEvent(event) }

  setPageName(name: string) {
    this.pageName = name
  }

  /** Every later event of the page, and of all that it holds, carries the new id. */
  resetTransactionId() {
    this.transactionId = createNewTransactionId()
    this.shareTransactionId()
  }

  /** Lets click-stream events name the transaction of the page that the customer sees. */
  shareTransactionId() {
    getPlatformValues().setSharedTransactionId(this.transactionId)
  }

  /** The page that covers this one may have shared its own id already. */
  withdrawTransactionId() {
    const values = getPlatformValues()
    if (values.getSharedTransactionId() === this.transactionId) values.setSharedTransactionId('NA')
  }

  getPageViewEventData(): EventData {
    return { pageName: this.pageName, transactionId: this.transactionId, ...this.baseContexts }
  }

  sendPageViewEvent() {
    sendPageViewEventCommon(this.getPageViewEventData())
  }
}

import { AnalyticsCore } from '../AnalyticsCore'
import { baseImpressionSchema, baseInteractionSchema, defaultPosition } from '../records/defaultEvents'
import type { SendOptions } from '../records/eventBusRecord'
import { type EventData, mergeEventData } from '../records/mergeEventData'
import type { ContextValues } from '../records/models'
import { sendImpressionEvent, sendInteractionEvent } from '../sendEvents'
import type { Position, TrackedRow } from '../viewability/TrackedList'
import { ImpressionType } from '../vocabulary'
import { BaseAnalytics } from './BaseAnalytics'
import { ScreenAnalyticsObject } from './ScreenAnalyticsObject'

export type NodeDescription = {
  id: string
  /** As a rule an `AnalyticsContainerType`. */
  type: string
  impressionType?: ImpressionType
  baseContextValues?: ContextValues
}

/** What containers and items have in common: a place in the screen, impressions and interactions. */
export class BaseContainerAnalytics extends BaseAnalytics {
  id = 'NA'
  type = 'NA'
  impressionType: ImpressionType = ImpressionType.defaultImpression
  private isDescribed = false
  private givenPosition?: Position

  readonly parent?: BaseContainerAnalytics
  readonly screen: ScreenAnalyticsObject

  constructor(
    readonly enclosing: ScreenAnalyticsObject | BaseContainerAnalytics,
    readonly row?: TrackedRow,
  ) {
    super()
    if (enclosing instanceof ScreenAnalyticsObject) this.screen = enclosing
    else {
      this.parent = enclosing
      this.screen = enclosing.screen
    }
  }

  /** The first description holds for life, so that all events of one thing carry one id. */
  describe({ id, type, impressionType, baseContextValues }: NodeDescription) {
    if (this.isDescribed) return
    this.isDescribed = true
    this.id = id
    this.type = type
    this.impressionType = impressionType ?? ImpressionType.defaultImpression
    this.updateBaseContext(baseContextValues)
  }

  placeAt(position?: Position) {
    this.givenPosition = position
  }

  /** Where this stands in the nearest list, and where what holds it stands. */
  get positions(): { primary: Position; secondary: Position } {
    const { parent, row } = this
    if (!this.givenPosition && parent && row && parent.row === row) return parent.positions
    return {
      primary: this.givenPosition ?? row?.position ?? defaultPosition,
      secondary: parent?.positions.primary ?? defaultPosition,
    }
  }

  /** From this object outwards to the screen. */
  get path(): string {
    const own = `type:${this.type}-id:${this.id}`
    return this.parent ? `${own}||${this.parent.path}` : own
  }

  /** The screen remembers it: a row that leaves the list is built anew when it comes back. */
  countSeen() {
    const { primary, secondary } = this.positions
    return this.screen.countSeen(JSON.stringify([this.path, primary, secondary]))
  }

  getBaseEventData(): EventData {
    const { screen, positions } = this
    return {
      pageName: screen.page.pageName,
      transactionId: screen.page.transactionId,
      screenName: screen.screenName,
      screenInfo: screen.screenInfo,
      path: this.path,
      primaryPosition: positions.primary,
      secondaryPosition: positions.secondary,
      targetContainerType: this.type,
      targetContainerId: this.id,
      ...this.baseContexts,
    }
  }

  sendImpressionEvent(data: EventData) {
    sendImpressionEvent(mergeEventData([this.getBaseEventData(), data]))
  }

  sendInteractionEvent(data: EventData = {}, options?: SendOptions) {
    sendInteractionEvent(mergeEventData([this.getBaseEventData(), data]), options)
  }

  resetTransactionId() {
    this.screen.resetTransactionId()
  }

  /** For events that the caller composes whole. A builder that answers null sends none. */
  readonly customEvent = {
    sendCustomImpressionEvent: (build: EventBuilder<'baseImpressionEventData'>) =>
      sendComposed(
        build({ eventData: this.getBaseEventData(), baseImpressionEventData: baseImpressionSchema }),
      ),
    sendCustomInteractionEvent: (build: EventBuilder<'baseInteractionEventData'>) =>
      sendComposed(
        build({ eventData: this.getBaseEventData(), baseInteractionEventData: baseInteractionSchema }),
      ),
  }
}

type EventBuilder<Defaults extends string> = (
  given: Record<'eventData' | Defaults, EventData>,
) => EventData | null | void

function sendComposed(event: EventData | null | void) {
  if (event) AnalyticsCore.sendEvent(event)
}

export class ContainerAnalyticsObject extends BaseContainerAnalytics {}
export class ItemAnalyticsObject extends BaseContainerAnalytics {}

import { EventName, InteractionType, ScreenViewType, ViewType } from '../vocabulary'
import type { EventData } from './mergeEventData'
import { type ContextValues, contextNames } from './models'

/** The position of what no list reports. */
export const defaultPosition = { horizontalPosition: null, verticalPosition: null }

export const frameworkBaseContextDefault = () =>
  Object.fromEntries(contextNames.map((name) => [name, {}])) as Required<ContextValues>

const named = (name: string) => ({
  ...frameworkBaseContextDefault(),
  eventName: name,
  eventType: name,
  pageName: 'NA',
  transactionId: 'NA',
})

const inScreen = { screenName: 'NA', screenInfo: {} }

const onTarget = {
  ...inScreen,
  path: 'NA',
  primaryPosition: defaultPosition,
  secondaryPosition: defaultPosition,
  targetContainerType: 'NA',
  targetContainerId: 'NA',
}

export const basePageViewEventSchema: EventData = named(EventName.PAGE_VIEWED)

export const baseScreenViewEventSchema: EventData = {
  ...named(EventName.SCREEN_VIEW),
  ...inScreen,
  viewType: ScreenViewType.visit,
  referrerScreenName: 'NA',
  referrerScreenInfo: {},
}

export const baseInteractionSchema: EventData = {
  ...named(EventName.INTERACTION),
  ...onTarget,
  interactionType: InteractionType.click,
  interactionName: 'NA',
}

export const baseImpressionSchema: EventData = {
  ...named(EventName.IMPRESSION),
  ...onTarget,
  impressionType: ViewType.Impression,
}

export const Journey = { RTC: 'rtc', RM: 'rm', NULL: 'null' } as const
export type Journey = (typeof Journey)[keyof typeof Journey]

/** The journey as deep links and the host spell it. */
export const DeeplinkJourneyProp = { RTC: 'rtc', FNS: 'fns', NA: 'N/A' } as const

/** The journey as the attribution service names it. */
export const FirebaseAttributionJourney = { RTC: 'ReadyToCook', FNS: 'Fish&Seafood' } as const

export const ListingType = { gc: 'gc', vlpv2: 'vlpv2' } as const

const deeplinkJourneys: Record<string, string | undefined> = {
  [Journey.RTC]: DeeplinkJourneyProp.RTC,
  [Journey.RM]: DeeplinkJourneyProp.FNS,
  [Journey.NULL]: DeeplinkJourneyProp.NA,
}

export const feJourneyToDeeplinkJourney = (journey: string) => deeplinkJourneys[journey]

export const getAnalyticsJourney = (journey?: string) =>
  journey === Journey.RTC ? DeeplinkJourneyProp.RTC : DeeplinkJourneyProp.FNS

/** Whether grouped collections of the journey are about other things than fish and seafood. */
export const isVlpGcNonFns = (journey?: string | null) => journey === Journey.RTC

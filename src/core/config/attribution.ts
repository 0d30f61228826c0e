import { getPlatformValues } from '../launch/PlatformValues'
import { FirebaseAttributionJourney, Journey } from './journeys'
import { RemoteConfig } from './RemoteConfig'

const ATTRIBUTION_TREE = 'sba-4IgyvaliVcAw'

/** The category tree that attribution categories belong to, by environment. */
export const attributionCategoryTreeIdMap: Record<string, string | undefined> = {
  Production: ATTRIBUTION_TREE,
  QA: ATTRIBUTION_TREE,
  Dev2: ATTRIBUTION_TREE,
}

export const getCurrentAttributionCategoryTreeUniqueTreeId = () =>
  attributionCategoryTreeIdMap[getPlatformValues().getValue('env') ?? 'Production']

const journeys: Record<string, Journey | undefined> = {
  [FirebaseAttributionJourney.RTC]: Journey.RTC,
  [FirebaseAttributionJourney.FNS]: Journey.RM,
}

function attributionMap(): Record<string, string> {
  try {
    return (
      JSON.parse(RemoteConfig.getStringValueInSync(RemoteConfig.keys.attribution_id_to_journey) ?? '') ?? {}
    )
  } catch {
    return {}
  }
}

export function getJourneyFromAttributionCategoryId(categoryId?: string | number): Journey {
  const attribution = categoryId ? attributionMap()[categoryId] : undefined
  return (attribution && journeys[attribution]) || Journey.NULL
}

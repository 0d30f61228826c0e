import { RemoteConfig } from '@/core/config/RemoteConfig'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { listOf } from '@/core/utils/parsing'
import { FirebaseAttributionJourney, Journey } from './journeys'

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

export type TreePlace = { treeId?: string | number; categories?: { id?: string | number }[] }

/** The journey that a product belongs to, by its place in the attribution tree. */
export function journeyOf({ variantCategoryDetails }: { variantCategoryDetails?: TreePlace[] }) {
  const treeId = getCurrentAttributionCategoryTreeUniqueTreeId()
  const place = listOf(variantCategoryDetails).find((one) => String(one.treeId) === treeId)
  return getJourneyFromAttributionCategoryId(place?.categories?.[0]?.id)
}

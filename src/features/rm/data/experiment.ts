import { ABManager, ExperimentName } from '@/core/config/experiments'
import { withoutNulls } from '@/core/utils/parsing'
import { getActiveExperiment } from '@/shop/journeys/journeyExperiments'
import type { GroupCardConfig, WidgetConfig } from './records'

type Merchandising = {
  isBCBPV2Enabled?: boolean
  /** By the id of the category or sub-category on show. */
  BCBPABConfigV2?: Record<string, WidgetConfig[] | undefined>
  GroupCardABConfig?: GroupCardConfig
  isDynamicPricingEnabled?: boolean
}

export function readExperiment(journey?: string) {
  const name = getActiveExperiment(journey) ?? ExperimentName.VLP_Experiment
  const { variant, config } = ABManager.getABConfig(name) ?? {}
  return { variant, config: (withoutNulls(config) ?? {}) as Merchandising }
}

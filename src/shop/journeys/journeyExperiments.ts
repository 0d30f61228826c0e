import { ABManager, ExperimentName, readEntry } from '@/core/config/experiments'
import type { ABEntry } from '@/core/launch/LaunchProperties'
import { usePlatformValues } from '@/core/launch/PlatformValues'
import { Journey } from './journeys'

export const JOURNEY_EXPERIMENT_MAP: Record<string, ExperimentName | undefined> = {
  [Journey.NULL]: ExperimentName.VLP_Experiment,
  [Journey.RTC]: ExperimentName.VA_Discovery_Experiment,
  [Journey.RM]: ExperimentName.VLP_Experiment,
}

export type ExperimentConfigMap = Record<string, ABEntry | undefined>

/** The experiments that apply on a journey, each with its configuration and the caller's overrides on it. */
export function useExperimentConfig(
  journey?: string,
  overrides?: Record<string, Record<string, unknown> | undefined>,
): ExperimentConfigMap {
  const { ABConfig } = usePlatformValues()
  const name = getActiveExperiment(journey) ?? ExperimentName.VLP_Experiment
  const { variant, config } = readEntry(ABConfig, name) ?? {}
  const override = overrides?.[name]
  return { [name]: { variant, config: override ? { ...config, ...override } : config } }
}

export const getActiveExperiment = (journey: string = Journey.NULL) =>
  Object.hasOwn(JOURNEY_EXPERIMENT_MAP, journey) ? JOURNEY_EXPERIMENT_MAP[journey] : undefined

/** The customer's experiment on a journey: which variant, and what it changes. */
export function readExperiment<Config>(journey?: string) {
  const name = getActiveExperiment(journey || undefined)
  const { variant, config } = (name && ABManager.getABConfig(name)) ?? {}
  return { variant, config: (config ?? {}) as Partial<Config> }
}

const getActiveEntry = (map: ExperimentConfigMap, journey?: string) => {
  const name = getActiveExperiment(journey)
  return name && map[name]
}

export const getActiveConfig = (map: ExperimentConfigMap, journey?: string) =>
  getActiveEntry(map, journey)?.config
export const getActiveVariant = (map: ExperimentConfigMap, journey?: string) =>
  getActiveEntry(map, journey)?.variant

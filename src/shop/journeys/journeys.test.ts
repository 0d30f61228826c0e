import { renderHook } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { startHost } from '@tests/setup/host'
import { getJourneyFromAttributionCategoryId } from './attribution'
import { getActiveVariant, useExperimentConfig } from './journeyExperiments'

test('a journey reads its own experiment, an unknown one the common experiment without being active in it', () => {
  getPlatformValues().setValue({
    ABConfig: {
      VLP_Experiment: { variant: 'test1', config: { size: 1 } },
      VA_Discovery_Experiment: { variant: 'test2' },
    },
  })
  const read = (journey?: string, overrides?: Parameters<typeof useExperimentConfig>[1]) =>
    renderHook(() => useExperimentConfig(journey, overrides)).result.current

  expect(getActiveVariant(read('rtc'), 'rtc')).toBe('test2')
  expect(read('rm', { VLP_Experiment: { more: 2 } }).VLP_Experiment?.config).toEqual({ size: 1, more: 2 })
  expect(Object.keys(read('elsewhere'))).toEqual(['VLP_Experiment'])
  expect(getActiveVariant(read('elsewhere'), 'elsewhere')).toBeUndefined()
})

test('an attribution category leads to its journey', () => {
  startHost('android', { config: { attribution_id_to_journey: { 55: 'Fish&Seafood', 57: 'ReadyToCook' } } })
  expect([55, 57, 56, undefined].map(getJourneyFromAttributionCategoryId)).toEqual([
    'rm',
    'rtc',
    'null',
    'null',
  ])
  startHost('android', { config: { attribution_id_to_journey: 'no JSON' } })
  expect(getJourneyFromAttributionCategoryId(55)).toBe('null')
})

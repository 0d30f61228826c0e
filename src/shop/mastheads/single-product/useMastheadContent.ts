import { useABConfig } from '@/core/config/experiments'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import type { ProductDetails } from '../records'

const { keys, isOn, getValueInSync } = RemoteConfig

export const useRemoteConfig = () => ({
  inwardTextRemoteConfigValue: getValueInSync(keys.show_vlp_masthead_inwardtext),
  isDynamicPricingEnabled: isOn(keys.is_dynamic_pricing_enabled),
})

/** What the masthead says and shows of a raw material. */
export function useMastheadContent({ merchandiseName, rmDetails = {} }: ProductDetails) {
  const { inwardTextRemoteConfigValue, isDynamicPricingEnabled } = useRemoteConfig()
  const isInwardTextOnTrial = Boolean(useABConfig('VLP_Experiment')?.config?.showMastheadInwardText)
  const { vlpMedia, alias = [], pricePerGrossWeight = {}, inwardText } = rmDetails
  const { infoText, spPerGrossKg, uom, unit } = pricePerGrossWeight
  const price = Number(isDynamicPricingEnabled ? spPerGrossKg : pricePerGrossWeight.price) || undefined
  const isInwardTextOn = String(inwardTextRemoteConfigValue) === 'true' && isInwardTextOnTrial
  return {
    background: vlpMedia?.bgMedia?.[0],
    picture: vlpMedia?.fgMedia?.[0],
    title: merchandiseName,
    vernaclarNames: alias.join('/'),
    price,
    infoText: price ? infoText : undefined,
    uom: uom ?? unit,
    inwardText: isInwardTextOn ? inwardText : undefined,
  }
}

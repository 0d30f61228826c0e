import { ABManager } from '@/core/config/experiments'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { isPlainObject } from '@/core/utils/isPlainObject'
import type { SectionLooks } from '../models/sections'

const { keys } = RemoteConfig

type AppAssets = Partial<
  Record<'DARK_SHIPMENT_ICON' | 'ADD_ORVANTA_CART_ANIMATION' | 'COUPON_CHECK_LOTTIE', string>
>

/** The addresses of pictures and animations that the shop can exchange at any time. */
export function getAppAssets(): AppAssets {
  const assets = RemoteConfig.getRecord(keys.app_assets)
  return isPlainObject(assets) ? assets : {}
}

/** Whether the page tells of several shipments in a line above the order button. */
export const isCartNudgeOn = () => RemoteConfig.isOn(keys.cartNudge) && ABManager.isCartInfoNudgeEnabled()

export const sectionLooks = (): SectionLooks =>
  isCartNudgeOn() ? { scheduledIcon: { url: getAppAssets().DARK_SHIPMENT_ICON } } : {}

export function getPolicies(): string[] {
  const policies = RemoteConfig.getRecord(keys.checkout_policies)?.policies
  return Array.isArray(policies) ? policies : []
}

export type PayOnDelivery = { ctaText: string; action: string; isPrimary?: boolean }

/** The buttons that stand in for the order button where the customer may pay at the door. */
export const getPayOnDeliveryButtons = (): PayOnDelivery[] =>
  RemoteConfig.isOn(keys.advancedPod) ? (ABManager.getABConfig('Advance_POD_option')?.config?.pod ?? []) : []

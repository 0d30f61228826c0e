import { useLayoutEffect, useState } from 'react'
import { getProcessedABValues } from '../config/experiments'
import { host } from '../host/host'
import type { LaunchProperties } from './LaunchProperties'
import { getPlatformValues, type PlatformRecord } from './PlatformValues'

export function toPlatformRecord(launch: LaunchProperties): PlatformRecord {
  const { data } = launch
  const isAndroid = host.platform === 'android'
  const previousPage = isAndroid ? data : launch
  const eventProperties = (isAndroid ? launch.eventBusProperties : launch.eventbusEventProps) ?? {}

  return {
    env: data.env,
    authToken: data.authToken,
    phone: data.phone,
    hubId: data.hubId,
    customerKey: data.customerKey,
    guestKey: data.guestKey,
    kmlId: data.kmlId,
    cityId: data.cityId,
    isUserLoggedIn: isAndroid ? String(data.isUserLoggedIn) === 'true' : launch.isUserLoggedIn,
    previousPageSource: previousPage.previousPageSource,
    previousPageSourceInfo: previousPage.previousPageSourceInfo,
    serviceable: eventProperties.serviceable,
    cartId: eventProperties.cartId,
    stateName: eventProperties.stateName,
    locality: eventProperties.locality,
    ABConfig: getProcessedABValues(launch.ab_experiment_details),
    isFnsV2Enabled: launch.isFnsV2Enabled,
    isVLPEnabled: launch.isVLPEnabled,
    isRNPLPEnabled: launch.is_rn_plp_enabled,
    instanceHashCode: launch.hashCode,
    isFullscreen: isAndroid ? launch.isFullscreen : undefined,
    canNavigate: launch.canNavigate,
    buildVersion: isAndroid ? eventProperties.buildVersion : 0,
    sharedTransactionId: 'NA',
    newScreen: previousPage.previousPageSource,
    newScreenInfo: { legacyEventSourceInfo: previousPage.previousPageSourceInfo },
  }
}

/** Fills the store before the page below draws for the first time. */
export function useSetPlatformValues(launch: LaunchProperties) {
  useState(() => getPlatformValues().setValue(toPlatformRecord(launch)))
  useLayoutEffect(() => getPlatformValues().tellCustomer(), [])
}

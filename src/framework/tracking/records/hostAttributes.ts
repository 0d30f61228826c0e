import type { Params } from '@/core/host/types'

const orNA = (value: unknown) => value ?? 'NA'

/** The host's flat record as the context groups of an event. */
export const transformCommonAttributes = (host: Params) => ({
  app: { buildName: orNA(host.appBuildName), buildNumber: Number(host.appBuildNumber) || 0 },
  device: {
    platform: orNA(host.devicePlatform),
    version: orNA(host.deviceVersion),
    id: orNA(host.deviceId),
    advertisingId: orNA(host.deviceAdvertisingId),
    model: orNA(host.deviceModel),
    manufacturer: orNA(host.deviceManufacturer),
    screen: host.deviceScreen || 0,
  },
  experimentation: { names: host.experimentNames ?? [], bucketId: orNA(host.experimentBucketId) },
  location: {
    latitude: orNA(host.locationLat),
    longitude: orNA(host.locationLong),
    cityName: orNA(host.locationCityName),
    cityId: String(orNA(host.locationCityId)),
    hubId: host.locationHubId || 0,
    hubName: orNA(host.locationHubName),
    serviceable: host.locationServiceable ?? false,
    kml: orNA(host.locationKml),
    type: orNA(host.locationType),
    addressId: orNA(host.locationAddressId),
    title: orNA(host.locationTitle),
    subTitle: orNA(host.locationSubTitle),
    locality: orNA(host.locationLocality),
  },
  tracking: {
    appsflyerId: orNA(host.appsflyerId),
    utmSource: orNA(host.utmSource),
    utmMedium: orNA(host.utmMedium),
    utmCampaign: orNA(host.utmCampaign),
  },
  user: {
    guestId: orNA(host.userGuestId),
    customerId: orNA(host.userCustomerId),
    type: orNA(host.userType),
    phone: String(host.userPhone || 'NA'),
    sessionId: orNA(host.userSessionId),
    permissionsLocation: host.userPermissionsLocation ?? false,
  },
})

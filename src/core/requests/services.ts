import { settings } from '../settings'

export const Environments = { Production: 'Production', QA: 'QA', Dev2: 'Dev2' } as const
export type Environment = keyof typeof Environments

export const Services = {
  L2: 'L2',
  L3: 'L3',
  DiscoveryBFF: 'DiscoveryBFF',
  Loyalty: 'Loyalty',
  Cart: 'Cart',
  Coupon: 'Coupon',
  Kuvar: 'Kuvar',
  Promotion: 'Promotion',
  Order: 'Order',
  Duskward: 'Duskward',
  PostOrderBFF: 'PostOrderBFF',
  ReviewService: 'ReviewService',
  notifyMe: 'notifyMe',
  NPS: 'NPS',
  EventBus: 'EventBus',
  Checkout: 'Checkout',
  UserProfile: 'UserProfile',
} as const
export type Service = keyof typeof Services

const pathAfterOrigin = (environment: Environment, service: Service) => {
  if (service === 'L2') return '/api'
  if (service === 'EventBus') return '/api/'
  if (service === 'notifyMe' && environment === 'Production') return '/'
  return ''
}

const baseUrls = (environment: Environment) =>
  Object.fromEntries(
    Object.values(Services).map((service) => {
      const origin = settings.serviceOrigins[environment][service]
      return [service, origin && origin + pathAfterOrigin(environment, service)]
    }),
  ) as Record<Service, string | undefined>

/** Where each service stands. A service that the deployment has no address for has no entry. */
export const BASE_URLS: Record<Environment, Record<Service, string | undefined>> = {
  Production: baseUrls('Production'),
  QA: baseUrls('QA'),
  Dev2: baseUrls('Dev2'),
}

/*
 * Puts together the properties with which a page starts, in the shape that each platform's host
 * gives them. Common values come first, then those of the platform, then the caller's overrides.
 * Experiments stay records until everything is merged, and only then become text where the
 * platform wants it.
 */
import type { HostPlatform } from '@/core/host/types'
import type { HostMemory } from './memory'
import { merchandising } from './merchandising'

type Values = Record<string, unknown>

/** Cards of dishes tell how hot a dish is, and how soon it is ready. */
const dishCards = (id: string) => ({
  id,
  visibilityConfig: { isCookingTime: true, isSpicynessIndex: true, isMiniDescriptionTag: true },
})

/**
 * Keep each `config` a record here, since `assignments` does the conversion. An override that
 * names one experiment replaces that one whole and leaves the others.
 */
const experiments: Record<string, { variant: string; config: Values }> = {
  VLP_Experiment: {
    variant: 'test1',
    config: {
      isRNPDPEnabled: true,
      isCollectionGroupingEnabled: true,
      isQuickFilterEnabled: true,
      isSizeFilterEnabled: true,
      showVLPMastheadVideo: true,
      showMastheadInwardText: true,
      showSectionTitleList: true,
      ...merchandising,
    },
  },
  VA_Discovery_Experiment: {
    variant: 'test1',
    config: {
      isRNPDPEnabled: true,
      isCollectionGroupingEnabled: true,
      isQuickFilterEnabled: true,
      sections: [dishCards('dishes'), dishCards('rtc_gc_products')],
      ...merchandising,
    },
  },
  rn_cartpage: { variant: 'rn_cart_with_nudge', config: {} },
  new_cartpage_product_card: { variant: 'test', config: {} },
  group_cards_in_results: { variant: 'test', config: {} },
  Truecaller_new_onboarding_upfront_signup: { variant: 'upfront_signup', config: {} },
}

/** The Android host hands each configuration over as JSON text. */
const assignments = (platform: HostPlatform, given: typeof experiments) =>
  platform === 'ios'
    ? given
    : Object.fromEntries(
        Object.entries(given).map(([name, { variant, config }]) => [
          name,
          { variant, config: JSON.stringify(config) },
        ]),
      )

/**
 * These match the defaults in `createMemory`; if they drift apart, a page starts as one customer
 * while the host modules answer for another.
 */
const customer = {
  env: 'Production',
  authToken: 'preview-token',
  phone: '9876543210',
  hubId: '4',
  customerKey: 'customer-1',
  guestKey: 'guest-1',
  kmlId: '12',
  cityId: '1',
}

/**
 * Android carries these two inside `data`, iOS beside it.
 */
const previousPage = { previousPageSource: 'homepage', previousPageSourceInfo: 'NA' }

/**
 * The base addresses are relative paths, so requests go to whichever server delivers the preview.
 */
const data = {
  ...customer,
  cartValue: 0,
  latitude: 12.9716,
  longitude: 77.5946,
  EVENT_BUS_CLIENT_ID: 'preview',
  baseUrls: {
    EVENT_BUS_BASE_URL: '/grocer/EventBus/api/ext/v1/e/s',
    PROMOTION_BFF_BASE_URL: '/grocer/Promotion/',
    CART_BASE_URL: '/grocer/Cart/',
  },
}

const place = { serviceable: true, cartId: 'cart-1', stateName: 'Karnataka', locality: 'Indiranagar' }

/**
 * `hashCode` is only a default: `createHostScreens` gives every page it opens its own, so that
 * lifecycle events reach the right one.
 */
const common = {
  hashCode: 'preview',
  eventProps: { source: 'homepage', sourceInfo: 'NA' },
  previousPageSource: 'homepage',
  ab_experiment_details: experiments,
  isFnsV2Enabled: true,
  isVLPEnabled: true,
  is_rn_plp_enabled: true,
  canNavigate: true,
}

/**
 * The platforms differ in type as well as in place: `isUserLoggedIn` is the text "true" on Android
 * and a boolean on iOS.
 */
const byPlatform: Record<HostPlatform, Values> = {
  android: {
    data: { ...data, ...previousPage, isUserLoggedIn: 'true' },
    eventBusProperties: { ...place, buildVersion: 820 },
    isFullscreen: true,
  },
  ios: {
    data: { ...data, isUserLoggedIn: true },
    ...previousPage,
    eventbusEventProps: place,
    isUserLoggedIn: true,
    env: customer.env,
    phone: customer.phone,
    authToken: customer.authToken,
  },
}

/** Who the host app takes for its customer. */
export function customerNow({ customerId, phone }: HostMemory) {
  // An empty customer id means signed out, and then the key is given as "NA".
  const isUserLoggedIn = Boolean(customerId)
  // The values stand both at the top and inside `data`, since pages may find them in either place.
  // Used as overrides, this `data` is merged into the default one and the rest of it survives.
  return { phone, isUserLoggedIn, data: { phone, isUserLoggedIn, customerKey: customerId || 'NA' } }
}

/** The launch properties with which the host app would open a page. */
export function launchProperties(platform: HostPlatform, page: string, overrides: Values = {}): Values {
  // Later entries win, so overrides can change even `Page`.
  const launch = layOver({ ...common, ...byPlatform[platform], Page: page }, overrides)
  // Overrides must give experiments as records too; a `config` that is text already would be
  // encoded twice for Android.
  const given = launch.ab_experiment_details as typeof experiments
  return { ...launch, ab_experiment_details: assignments(platform, given) }
}

/**
 * `typeof` says "object" for null and for arrays as well, so both are ruled out; an array in an
 * override thus replaces the default.
 */
const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Nested records are merged one level deep; anything else is replaced. */
export const layOver = (defaults: Values, overrides: Values): Values => ({
  ...defaults,
  ...Object.fromEntries(
    Object.entries(overrides).map(([key, value]) => {
      const under = defaults[key]
      // Overriding `data` with only a `cartValue` keeps its other fields, but a `baseUrls` within
      // it replaces all the default addresses, being one level deeper.
      return [key, isRecord(value) && isRecord(under) ? { ...under, ...value } : value]
    }),
  ),
})

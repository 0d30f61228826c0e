const record = (text: string | undefined): Record<string, string | undefined> =>
  text ? JSON.parse(text) : {}

/**
 * Everything that a deployment decides: addresses, keys and the names agreed with the host apps.
 * Values come from the build's environment; `.env.example` lists them all.
 */
export const settings = {
  serviceOrigins: {
    Production: record(process.env.EXPO_PUBLIC_ORIGINS_PRODUCTION),
    QA: record(process.env.EXPO_PUBLIC_ORIGINS_QA),
    Dev2: record(process.env.EXPO_PUBLIC_ORIGINS_DEV2),
  },
  eventBusToken: process.env.EXPO_PUBLIC_EVENT_BUS_TOKEN ?? '',
  legacyEventBusToken: process.env.EXPO_PUBLIC_LEGACY_EVENT_BUS_TOKEN ?? '',
  reportAddress: process.env.EXPO_PUBLIC_REPORT_ADDRESS,
  reCaptchaKey: process.env.EXPO_PUBLIC_RECAPTCHA_KEY ?? '',
  reCaptchaScript: process.env.EXPO_PUBLIC_RECAPTCHA_SCRIPT ?? 'https://www.google.com/recaptcha/api.js',
  webSite: {
    baseUrl: process.env.EXPO_PUBLIC_SITE_URL ?? '',
    privacyPolicyUrl: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? '',
    termsConditionUrl: process.env.EXPO_PUBLIC_TERMS_URL ?? '',
  },
  inAppCartVariant: process.env.EXPO_PUBLIC_IN_APP_CART_VARIANT ?? 'rn_cart',
  host: {
    androidCloseOperation: process.env.EXPO_PUBLIC_HOST_CLOSE_OPERATION ?? 'finishReactActivity',
    iosAddMoneyModule: process.env.EXPO_PUBLIC_HOST_ADD_MONEY_MODULE ?? 'AddMoneyModule',
    eventEmitterModule: process.env.EXPO_PUBLIC_HOST_EVENT_EMITTER ?? 'RNEventEmitter',
    lifecycleEvent: process.env.EXPO_PUBLIC_HOST_LIFECYCLE_EVENT ?? 'onHostLifecycle',
    bundleVersionKey: process.env.EXPO_PUBLIC_HOST_BUNDLE_VERSION_KEY ?? 'rn_bundle_version',
    ratingOrigin: process.env.EXPO_PUBLIC_HOST_RATING_ORIGIN ?? 'rn',
  },
}

const services =
  'L2 L3 DiscoveryBFF Loyalty Cart Coupon Kuvar Promotion Order Duskward PostOrderBFF ReviewService notifyMe NPS EventBus Checkout UserProfile'

const addresses = (addressOf) =>
  JSON.stringify(Object.fromEntries(services.split(' ').map((key) => [key, addressOf(key)])))
const origins = (suffix) => addresses((key) => `https://${key}.${suffix}`.toLowerCase())

process.env.EXPO_PUBLIC_ORIGINS_PRODUCTION = origins('shop.test')
process.env.EXPO_PUBLIC_ORIGINS_QA = origins('qa.shop.test')
// The pretend grocer, for tests that open one.
process.env.EXPO_PUBLIC_ORIGINS_DEV2 = addresses((key) => `/grocer/${key}`)
process.env.EXPO_PUBLIC_EVENT_BUS_TOKEN = 'event-bus-token'

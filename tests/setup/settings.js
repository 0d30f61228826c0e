const services =
  'L2 L3 DiscoveryBFF Loyalty Cart Coupon Kuvar Promotion Order Duskward PostOrderBFF ReviewService notifyMe NPS EventBus Checkout UserProfile'

const origins = (suffix) =>
  JSON.stringify(
    Object.fromEntries(services.split(' ').map((key) => [key, `https://${key}.${suffix}`.toLowerCase()])),
  )

process.env.EXPO_PUBLIC_ORIGINS_PRODUCTION = origins('shop.test')
process.env.EXPO_PUBLIC_ORIGINS_QA = origins('qa.shop.test')
process.env.EXPO_PUBLIC_ORIGINS_DEV2 = origins('dev2.shop.test')
process.env.EXPO_PUBLIC_EVENT_BUS_TOKEN = 'event-bus-token'

/*
 * Gathers the route tables of all services under the names by which they are looked up. The
 * handlers live in the imported modules, apart from one that answers events with an empty object.
 */
import type { Routes } from '../types'
import { cart } from './cart'
import { checkout, checkoutMerge, orderCreation } from './checkout'
import { addressRemoval, cartPlace, profile } from './checkout/addresses'
import { coupon } from './coupon'
import { discovery } from './discovery'
import { duskward } from './duskward'
import { notifyMe } from './notifyMe'
import { orderActions, postOrder, reviews, survey } from './orders'
import { platform } from './platform'
import { promotion } from './promotion'
import { questionnaire } from './questionnaire'
import { signIn } from './signIn'

/**
 * Where tables are spread together, a later one wins if two share a route key. The undefined in
 * the type makes callers deal with unknown service names.
 */
export const services: Record<string, Routes | undefined> = {
  Cart: { ...cart, ...checkoutMerge },
  Checkout: checkout,
  Coupon: coupon,
  DiscoveryBFF: discovery,
  Duskward: { ...duskward, ...questionnaire },
  EventBus: { 'POST /ext/v1/e/s': () => ({}) },
  L2: { ...platform, ...cartPlace, ...orderCreation, ...signIn },
  L3: addressRemoval,
  Loyalty: notifyMe,
  notifyMe,
  NPS: survey,
  Order: orderActions,
  PostOrderBFF: postOrder,
  Promotion: promotion,
  ReviewService: reviews,
  UserProfile: profile,
}

import type { Routes } from '../types'
import { cart } from './cart'
import { coupon } from './coupon'
import { discovery } from './discovery'
import { notifyMe } from './notifyMe'
import { platform } from './platform'
import { promotion } from './promotion'

export const services: Record<string, Routes | undefined> = {
  Cart: cart,
  Coupon: coupon,
  DiscoveryBFF: discovery,
  EventBus: { 'POST /ext/v1/e/s': () => ({}) },
  L2: platform,
  Loyalty: notifyMe,
  notifyMe,
  Promotion: promotion,
}

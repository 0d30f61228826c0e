/*
 * Confirms every subscription with the same message and stores nothing.
 */
import type { Routes } from '../types'

export const notifyMe: Routes = {
  'POST /notifyme-service/customer/subscribe': () => ({ message: 'We will notify you' }),
}

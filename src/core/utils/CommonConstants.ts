/*
 * Gathers fixed sizes and site settings. The settings spread in later replace entries of the same
 * name above them.
 */
import { host } from '../host/host'
import { settings } from '../settings'
import { screenWidth } from './screen'

export const CommonConstants = {
  HEADER_HEIGHT: 48,
  SEARCHBAR_HEIGHT: 48,
  FILTER_HEIGHT: 32,
  CONDENSED_MASTHEAD_HEIGHT: (screenWidth * 155) / 820,
  // Asks the host at each read, not once at load.
  get isAndroid() {
    return host.platform === 'android'
  },
  reCAPTCHAKey: settings.reCaptchaKey,
  ...settings.webSite,
  subCatIdentifier: '222',
} as const

export const AppConstants = { rupeesSign: '₹', pagePadding: 16, bulletPoint: '•' } as const

/*
 * Builds the click stream events for the onboarding, login and code pages from shared fragments,
 * so that the page names stay the same across them. The fragments are spread first and the
 * specifics later, and the order matters: a later key replaces an earlier one.
 */
import { EventType, sendUserEvent as send } from '@/framework/click-stream/clickStream'
import type { Customer } from '../data/signInService'

export const loginPageName = 'signinpage'
export const otpPageName = 'verifyotp'
export const onboardingPageName = 'onboardingvideo'
export const truecallerPopup = 'externalsigninpopup'

/** How the customer last left the page of the code, for the next view of the login page to tell. */
export const LoginAnalyticsData = { backPress: 'NA' }

const onLogin = { pageName: loginPageName, source: loginPageName } as const
const onOtp = { pageName: otpPageName, source: loginPageName } as const
const button = { eventType: EventType.CLICKED, clickType: 'button' } as const

/**
 * Anything but an explicit `true` counts as a returning customer. With no customer at all the
 * event is SIGNEDIN and its `userId` is undefined.
 */
const signedIn = (customer?: Customer) => ({
  eventType: customer?.new_customer === true ? EventType.SIGNEDUP : EventType.SIGNEDIN,
  userId: customer?.customer_key,
})

export const LoginAnalytics = {
  // `arrival` comes last so that its source replaces the login page's own name.
  sendPageViewed: (arrival: { source: string; sourceType: string; sourceInfo: string }) =>
    send({ ...onLogin, eventType: EventType.PAGE_VIEWED, ...arrival }),
  onClick: (clickName: 'getotpcta' | 'signinskip') => send({ ...onLogin, ...button, clickName }),
  popupViewed: () => send({ ...onLogin, eventType: EventType.POPUP_VIEWED, pageInfo: truecallerPopup }),
  onTruecallerLogin: (customer?: Customer) =>
    send({ pageName: truecallerPopup, source: truecallerPopup, ...signedIn(customer) }),
}

export const OTPAnalytics = {
  sendPageViewed: () =>
    send({ ...onOtp, eventType: EventType.PAGE_VIEWED, sourceType: 'click', pageInfo: 'NA' }),
  // A step back starts on the code page, so `source` overrides the login page given by `onOtp`.
  onBackClick: (sourceInfo: string) =>
    send({ ...onOtp, ...button, source: otpPageName, sourceType: 'click', clickName: 'back', sourceInfo }),
  // Keeps the button's `clickType` but replaces CLICKED with OTP_ENTERED.
  onOTPEntered: () => send({ ...onOtp, ...button, eventType: EventType.OTP_ENTERED }),
  onLogIn: (customer?: Customer) => send({ ...onOtp, ...signedIn(customer) }),
}

export const onGetStarted = () =>
  send({
    ...button,
    pageName: onboardingPageName,
    source: onboardingPageName,
    clickName: 'getstartedcta',
    pageInfo: 'onboarding',
  })

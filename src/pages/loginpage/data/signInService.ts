import { getCustomerKey } from '@/core/launch/getCustomerKey'
import { notify } from '@/core/reporting/notify'
import { newFetchWrapper, RequestMethods } from '@/core/requests/newFetchWrapper'
import { inTime } from '@/core/utils/timing'

/** What the service says of a code that was asked for or entered. The host reads more of it than these pages. */
type SignInAnswer = {
  status?: string
  message?: string
  /** Nothing is sent or verified before a human-verification check has been passed. */
  is_captcha_required?: boolean
  /** Seconds until another code may be asked for. */
  wait_time?: number
  data?: Customer
}

export type Customer = { new_customer?: boolean; customer_key?: string }

/** Without `data` no answer came. */
export type SignInResult = { status: 'success' | 'error'; data?: SignInAnswer }

const post = (path: string, body: object): Promise<SignInAnswer> =>
  newFetchWrapper({
    service: 'L2',
    path,
    method: RequestMethods.POST,
    options: { 'auth-mode': 'v3' },
    body,
  })

async function resultOf(ask: (customerKey: unknown) => Promise<SignInAnswer>): Promise<SignInResult> {
  try {
    const data = await inTime(getCustomerKey().then(ask))
    return { status: data.status === 'success' ? 'success' : 'error', data }
  } catch (error) {
    // A request that got no answer has been reported already and fails with a text. What an unreadable answer says
    // may be secret, and stands in the error's words.
    if (typeof error !== 'string') notify(new Error(`Signing in failed: ${(error as Error).name}`))
    return { status: 'error' }
  }
}

/** For a failure that the service gives no words to. */
export const GENERIC_FAILURE = 'Something went wrong, please try again!'

export const messageOf = ({ data }: SignInResult) =>
  typeof data?.message === 'string' ? data.message : undefined

export const sendOtpToPhone = (phone: string, captcha_token: string) =>
  resultOf((customer_key) => post('/v2/otp-signup', { phone, captcha_token, customer_key }))

export const confirmOTP = (phone: string, otp: string, captcha_token: string) =>
  resultOf((customer_key) => post('/v2/otp-verify-signup', { otp, customer_key, phone, captcha_token }))

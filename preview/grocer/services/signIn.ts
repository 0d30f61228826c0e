/*
 * Signs customers in by phone number and code. sendCode counts messages and verifyCode counts
 * wrong codes, both in one record per number in the shop's signIns, and each asks for a human
 * check past its own limit. A right code gives the customer key and moves a guest's cart over to
 * it.
 */
import type { GrocerRequest, Routes } from '../types'

/** The code that every message brings. */
const CODE = '12345'
const WAIT_SECONDS = 120

const customers: Record<string, string | undefined> = { '9876543210': 'customer-1' }

const refused = (message: string, more?: object) => ({ status: 'error', message, ...more })
const checkFirst = refused('Please show that you are human', { is_captcha_required: true })

/**
 * Hands out the stored object itself, so raising a count on it is seen by the next request.
 */
function attemptsOf({ body, shop }: GrocerRequest) {
  const known = shop.signIns.get(body.phone) ?? { sent: 0, wrong: 0 }
  shop.signIns.set(body.phone, known)
  return known
}

/** The third message to a number needs a human-verification check, and after the fourth the number has to wait. */
function sendCode(request: GrocerRequest) {
  const { body } = request
  const attempts = attemptsOf(request)
  if (!/^[6-9]/.test(body.phone)) return refused('Please enter a valid mobile number')
  // Tested before the captcha, so a token does not lift this limit. Refused requests leave sent
  // unchanged.
  if (attempts.sent >= 4) return refused('Too many requests for this number', { wait_time: WAIT_SECONDS })
  if (attempts.sent >= 2 && !body.captcha_token) return checkFirst
  attempts.sent += 1
  return { status: 'success' }
}

/** What a guest has put into the cart stays when they sign in. */
function takeCartAlong({ body, shop }: GrocerRequest, customer: string) {
  const guest = String(body.customer_key)
  if (!guest.startsWith('guest')) return
  // Quantities are replaced, not added: 2 in the customer's cart and 3 in the guest's give 3.
  for (const [id, quantity] of shop.cartOf(guest)) shop.cartOf(customer).set(id, quantity)
  shop.cartOf(guest).clear()
}

function verifyCode(request: GrocerRequest) {
  const { body } = request
  const attempts = attemptsOf(request)
  if (attempts.wrong >= 3 && !body.captcha_token) return checkFirst
  if (body.otp !== CODE) {
    attempts.wrong += 1
    return refused('That is not the code we sent you')
  }
  const known = customers[body.phone]
  const customer = known ?? `customer-${body.phone}`
  takeCartAlong(request, customer)
  return {
    status: 'success',
    data: { new_customer: !known, customer_key: customer, phone: body.phone, token: 'preview-token' },
  }
}

export const signIn: Routes = {
  'POST /v2/otp-signup': sendCode,
  'POST /v2/otp-verify-signup': verifyCode,
}

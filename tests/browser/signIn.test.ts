import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, openShop } from './shop'

const shop = openShop()

/**
 * Gives the bodies of the requests for one API path, so their number and their fields can both be
 * compared.
 */
const sent = async (path: string) =>
  (await shop.grocer.requests()).filter((request) => request.path === `/api${path}`).map(({ body }) => body)

async function askForCode(page: Page, phone = '9876543210') {
  await page.getByLabel('Mobile number').fill(phone)
  await page.getByRole('button', { name: 'Get OTP' }).click()
}

/** The field that takes the code is out of sight, and has the focus. */
async function enter(page: Page, code: string) {
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'One-time password')
  // Clears what an earlier try left behind. Five presses are enough for a code of five digits, and
  // on an empty field they change nothing.
  for (let digit = 0; digit < 5; digit++) await page.keyboard.press('Backspace')
  await page.keyboard.type(code)
}

const back = (page: Page) => page.keyboard.press('Escape')

for (const platform of ['android', 'ios'] as const) {
  test(`a customer signs in with a code on ${platform}, after a wrong number and a wrong code`, async () => {
    const page = await shop.open('LoginScreen', { platform })
    await askForCode(page, '1234567890')
    await page.getByText('Please enter a valid mobile number').waitFor()
    await askForCode(page)
    await page.getByText('+91 9876543210').waitFor()

    await enter(page, '11111')
    await page.getByText('That is not the code we sent you').waitFor()
    await enter(page, '12345')
    await page.getByText('Successfully Verified').waitFor()
    // Leaves a second for a repeated call to the host to show up; the count of one below would
    // prove little right after the success text.
    await page.waitForTimeout(1000)

    const calls = await hostCalls(page, platform === 'android' ? 'openActivity' : 'userLoginInfo')
    assert.equal(calls.length, 1)
    assert.match(JSON.stringify(calls[0]!.args), /"customer_key":"customer-1"/)
  })
}

test('the third code needs a human, and after the fourth the number has to wait', async () => {
  const page = await shop.open('LoginScreen')
  for (const time of ['first', 'second']) {
    await askForCode(page)
    await page.getByText('+91 9876543210').waitFor()
    // The number is shown after both requests, so on the second round only this text tells a
    // repeated code from the first.
    if (time === 'second') await page.getByText('OTP Sent Again').waitFor()
    await back(page)
  }
  // A frame locator is looked up anew at each use, so it can be made before the check is on the
  // page and serves all three checks.
  const check = page.frameLocator('iframe')
  await askForCode(page)
  await check.getByText('Let the check fail').click()
  await page.locator('iframe').waitFor({ state: 'detached' })

  await askForCode(page)
  await check.getByText('I am human').waitFor()
  await page.getByRole('button', { name: 'Close' }).click()
  await page.locator('iframe').waitFor({ state: 'detached' })

  await askForCode(page)
  await check.getByText('I am human').click()
  // The loop presses the button alone: the number is still in the field, and the check that was
  // just passed counts for the third and the fourth code.
  for (let time = 3; time <= 4; time++) {
    await page.getByRole('button', { name: 'Get OTP' }).click()
    await page.getByText('+91 9876543210').waitFor()
    await back(page)
  }
  // Five calls of `askForCode` sent no token: two got a code and three met the check. The two
  // presses in the loop carry the token of the passed check, which makes seven.
  assert.deepEqual(
    (await sent('/v2/otp-signup')).map(({ captcha_token }) => captcha_token),
    ['', '', '', '', '', 'passed-preview-site-key', 'passed-preview-site-key'],
  )
  await askForCode(page)
  await page.getByText('Too many requests for this number').waitFor()
})

test('a check that never answers can be left', async () => {
  const page = await shop.open('LoginScreen')
  // A route handler that neither answers nor continues leaves the script loading for good. It has
  // to be in place before the check is asked for.
  await page.route('**/humanCheck.js*', () => {})
  await shop.grocer.next({ service: 'L2', body: { is_captcha_required: true } })
  await askForCode(page)
  await page.getByRole('dialog').getByRole('progressbar').waitFor()
  await page.getByRole('button', { name: 'Close' }).click()
  await askForCode(page)
  await page.getByText('+91 9876543210').waitFor()
})

test('a code that arrives by itself is verified once, and an app put aside loses nothing', async () => {
  const page = await shop.open('LoginScreen')
  await askForCode(page)
  await enter(page, '12')
  await page.evaluate(() => {
    const { host } = window as any
    for (const state of ['onDisappear', 'onBackgrounded', 'onForegrounded', 'onAppear']) host.lifecycle(state)
  })
  await page.waitForTimeout(300)
  // Goes straight to the keyboard, without `enter`: the digit lands in the third place only if the
  // focus and the "12" both outlived the trip to the background.
  await page.keyboard.type('3')
  await page.getByTestId('otpBoxes').getByText('3').waitFor()

  await page.evaluate(() => (window as any).host.emit('onOtpReceived', { otp: '12345' }))
  await page.getByText('Successfully Verified').waitFor()
  assert.deepEqual((await sent('/v2/otp-verify-signup')).length, 1)
})

test('a request that fails says so, and the next one goes through', async () => {
  const page = await shop.open('LoginScreen')
  await shop.grocer.next({ service: 'L2', status: 502, body: 'Bad gateway' })
  await askForCode(page)
  await page.getByText('Something went wrong, please try again!').waitFor()
  await shop.grocer.next({ service: 'L2', delayMs: 1500 })
  await askForCode(page)
  await page.getByText('+91 9876543210').waitFor()
  // The failures above may be reported to the host, but the customer's phone number must not be
  // among what is reported.
  assert.doesNotMatch(JSON.stringify(await page.evaluate(() => (window as any).host.reports)), /9876543210/)
})

test('the welcome leads to the phone number, by its button or its last video, and starts anew after it', async () => {
  const video = (name: string) => `/media/welcome-${name}.mp4`
  const videos = { 360: [video('sea'), video('cut')] }
  const page = await shop.open('OnboardingScreen', { config: { onboarding_videos: { videos } } })
  const address = () => page.locator('video').getAttribute('src')
  await page.waitForFunction(() => document.querySelector('video')?.src.endsWith('cut.mp4'))
  await page.getByRole('button', { name: 'Get Started' }).click()
  await page.getByLabel('Mobile number').waitFor()

  await back(page)
  await page.getByRole('button', { name: 'Get Started' }).waitFor()
  // Read at once after the return, while the first video is still on. From here nothing is
  // pressed, so the phone number can only come up when the last video is through.
  assert.equal(await address(), video('sea'))
  await page.getByLabel('Mobile number').waitFor()
  assert.equal(await address(), video('cut'))
})

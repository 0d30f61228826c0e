/*
 * Follows a customer who joins the membership from a product card, through refusals to success and
 * across a change of customer. Answers prepared on the grocer decide how the next cart request
 * ends.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { hostCalls, hostSigns, openShop } from './shop'

const shop = openShop()

test('a customer joins from a card: the cart takes the membership and every price follows', async () => {
  const page = await shop.open('ProductListing', { platform: 'ios' })
  const teaser = page.getByText('Get it For').first()
  await teaser.click()
  const join = page.getByText('Join for ₹99')

  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', body: { error: 'Not for you' } })
  await join.click()
  await page.getByText('Not for you').waitFor()
  // The offer has to come back after a refusal, as the next attempt starts from the same button.
  await join.waitFor()

  // An answer that says nothing is no membership either.
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', body: {} })
  await join.click()
  await page.getByText('Something went wrong').waitFor()
  await join.waitFor()
  // Neither failed attempt may have told the host of a membership.
  assert.deepEqual(await hostCalls(page, 'setOrvantaStatus'), [])

  await join.click()
  await page.getByText('Your Price').first().waitFor()
  assert.equal(await page.getByText('Get it For').count(), 0)
  assert.deepEqual(
    (await hostCalls(page, 'setOrvantaStatus')).map(({ args }) => args),
    [[true]],
  )
  await page.getByText('1 Item').waitFor()
})

test('the next customer is not told how the joining of the one before went', async () => {
  const page = await shop.open('ProductListing')
  await page.getByText('Get it For').first().click()
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', delayMs: 1000 })
  // Listens before the tap, so that the delayed answer can't be missed.
  const answered = page.waitForResponse((answer) => answer.request().method() === 'PUT')
  await page.getByText('Join for ₹99').click()
  await hostSigns(page, 'customer-2')
  await answered
  await page.getByText('Join for ₹99').waitFor()
  // Gives a message about the late answer time to appear before its absence is checked.
  await page.waitForTimeout(300)
  assert.equal(await page.getByText('Something went wrong').count(), 0)
})

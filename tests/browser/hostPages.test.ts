import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, openShop } from './shop'

const shop = openShop()

const back = (page: Page) => page.keyboard.press('Escape')
const countOf = async (page: Page, method: string) => (await hostCalls(page, method)).length

/** Closes the page and opens one in the same runtime. */
const reopen = (page: Page, name: string, props: object = {}) =>
  page.evaluate(([name, props]) => (window as any).host.open(name, props), [name, props] as const)

const asked = async (service: string, part: string) =>
  (await shop.grocer.requests()).filter(
    (request) => request.service === service && request.path.includes(part),
  )

test('the wallet is read again when the customer comes back, and is no other customer’s', async () => {
  const page = await shop.open('BrenmarWallet')
  await page.getByText('250', { exact: true }).waitFor()
  await page.getByText('Add Money Brenmar Wallet').click()
  await shop.grocer.next({ service: 'L2', body: { wallet: { transactional_balance: 750 } } })
  await page.evaluate(() => {
    for (const state of ['onDisappear', 'onAppear']) (window as any).host.lifecycle(state)
  })
  await page.getByText('750', { exact: true }).waitFor()
  await back(page)
  assert.equal(await countOf(page, 'finishReactActivity'), 1)

  await shop.grocer.next({ service: 'L2', delayMs: 1000, body: { wallet: {} } })
  await reopen(page, 'BrenmarWallet', { data: { phone: '9000000000' } })
  await page.getByRole('progressbar').waitFor()
  await page.getByText('0', { exact: true }).first().waitFor()
  await back(page)
  assert.equal(await countOf(page, 'finishReactActivity'), 2)
})

test('a wallet that can not be read says so', async () => {
  await shop.grocer.next({ service: 'L2', status: 500, body: {}, times: 9 })
  const page = await shop.open('BrenmarWallet', { platform: 'ios' })
  await page.getByText('Something went wrong').waitFor()
})

test('a gift is refused, then taken, changed and taken along', async () => {
  const page = await shop.open('giveawaySelectionPage')
  const choose = page.getByRole('button', { name: 'Choose' }).first()
  await shop.grocer.next({ service: 'Promotion', path: '/promotion-bff/v1/selection/stamp', body: {} })
  await choose.click()
  await page.getByText('Something went wrong').waitFor()

  await choose.click()
  await page.getByText('Your gift is in the cart').waitFor()
  await back(page)
  await page.getByText('Pick your free gift').waitFor()
  assert.equal(await countOf(page, 'finishReactActivity'), 0)

  await choose.click()
  await page.getByText('Continue shopping').click()
  assert.equal(await countOf(page, 'finishReactActivity'), 1)
  assert.equal((await asked('Cart', '/checkout/v3/cart')).length, 3)

  await reopen(page, 'giveawaySelectionPage')
  await page.getByText('Pick your free gift').waitFor()
  await back(page)
  assert.equal(await countOf(page, 'finishReactActivity'), 2)
})

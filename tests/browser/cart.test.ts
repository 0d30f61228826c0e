/*
 * Drives the cart controls in a browser and compares what the page shows with the requests that
 * reached the cart service. Answers can be refused or delayed beforehand, which lets the tests
 * check that the control ends up at what the cart really holds.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openShop } from './shop'

const shop = openShop()

/**
 * By default a name matches as part of a longer one, so without "exact" a search for "Add" would
 * find "Add one" too.
 */
const button = (page: Page, name: string) =>
  page.getByTestId('REGULAR').getByRole('button', { name, exact: true })

/**
 * Leaves out plain reads, so that just the writes are compared. A DELETE carries no quantity and
 * shows as undefined.
 */
const changes = async () =>
  (await shop.grocer.requests())
    .filter(({ service, method }) => service === 'Cart' && method !== 'GET')
    .map(({ method, body }) => [method, body.quantity])

test('a product is added, counted in bursts and taken away again', async () => {
  const page = await shop.open('CartControls')
  await button(page, 'Add').click()
  await page.getByText('1 Item').waitFor()
  assert.deepEqual(await changes(), [['PUT', 1]])

  // Three quick clicks have to end in a single PUT, with quantity 2.
  await button(page, 'Add one').click({ clickCount: 3, delay: 30 })
  await page.getByText('2 Items').waitFor()
  assert.deepEqual((await changes()).slice(1), [['PUT', 2]])

  await button(page, 'Remove one').click()
  // The word boundary lets more text follow the count but still rules out "1 Items".
  await page.getByText(/^1 Item\b/).waitFor()
  await button(page, 'Remove one').click()
  await page.getByText('View Cart').waitFor({ state: 'detached' })
  assert.deepEqual((await changes()).slice(2), [
    ['PUT', 1],
    ['DELETE', undefined],
  ])
  await button(page, 'Add').click()
  await page.getByText('1 Item').waitFor()
})

// The guest's own item has to vanish both from the bar and from the control once the customer is
// known.
test('a guest who signs in on the way sees the cart of the customer', async () => {
  const guest = { customerKey: 'NA', isUserLoggedIn: 'false' }
  const page = await shop.open('CartControls', { props: { data: guest } })
  await button(page, 'Add').click()
  await page.getByText('1 Item').waitFor()
  await page.getByTestId('notifyBtn').first().click()
  await page.getByText('View Cart').waitFor({ state: 'detached' })
  await page.getByTestId('REGULAR').getByText('1', { exact: true }).waitFor({ state: 'detached' })
})

test('what the cart refuses is told, and the control goes back to what the cart holds', async () => {
  const page = await shop.open('CartControls')
  const refuse = (error: string) =>
    shop.grocer.next({ service: 'Cart', path: '/v1/update-cart', body: { error } })
  const count = (text: string) => page.getByTestId('REGULAR').getByText(text, { exact: true })

  // Meant for the next update alone: the second tap on Add below goes through.
  await refuse('Not this one')
  await button(page, 'Add').click()
  await page.getByText('Not this one').waitFor()
  assert.deepEqual(await count('1').count(), 0)

  await button(page, 'Add').click()
  await count('1').waitFor()
  await button(page, 'Add one').click()
  await count('2').waitFor()

  // Refused while the cart holds 2, so the count has to come back to 2 and not stay at 1.
  await refuse('Keep both')
  await button(page, 'Remove one').click()
  await page.getByText('Keep both').waitFor()
  await count('2').waitFor()
})

test('a tap before the cart was read adds to what it holds', async () => {
  const page = await shop.open('CartControls')
  await button(page, 'Add').click()
  await page.getByText('1 Item').waitFor()

  // The cart holds 1 already, but after the reload its answer is 1.5 seconds late. The tap comes
  // first and still has to send 2; counting from an empty cart would send 1.
  await shop.grocer.next({ service: 'Cart', path: '/external/v2/carts', delayMs: 1500 })
  await page.reload()
  await button(page, 'Add').click()
  await page.getByText('2 Items').waitFor()
  assert.deepEqual((await changes()).at(-1), ['PUT', 2])
  await page.getByTestId('REGULAR').getByText('2', { exact: true }).waitFor()
})

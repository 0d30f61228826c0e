import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { pages } from '../../preview/pages'
import { openShop } from './shop'

const shop = openShop()

const platforms: HostPlatform[] = ['android', 'ios']
const { props: payAtTheDoor } = pages.Buy!.find(({ title }) => title.includes('at the door'))!
const guest = {
  isUserLoggedIn: false,
  data: { customerKey: 'NA', isUserLoggedIn: 'false' },
  ab_experiment_details: payAtTheDoor!.ab_experiment_details,
}

const see = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor()
const press = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click()

/** The host app opens a page from its own home page. */
const openFromHome = (page: Page, name: string, props: object = {}) =>
  page.evaluate(([name, props]) => (window as any).host.open(name, props), [name, props] as const)

/** The customer puts the phone aside while that much time passes. */
async function comeBackAfter(page: Page, minutes: number) {
  await page.evaluate(() => (window as any).host.lifecycle('onDisappear'))
  await shop.grocer.wait(minutes)
  await page.evaluate(() => (window as any).host.lifecycle('onAppear'))
}

async function signIn(page: Page, phone: string) {
  await page.getByLabel('Mobile number').fill(phone)
  await page.getByRole('button', { name: 'Get OTP' }).click()
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'One-time password')
  await page.keyboard.type('12345')
}

for (const platform of platforms) {
  test(`a guest finds, signs in, orders, follows the order and repeats it, on ${platform}`, async () => {
    const page = await shop.open('Search', {
      platform,
      follows: true,
      props: guest,
      host: { deliveryAddressId: 0 },
    })
    const customer = 'customer-9123456780'
    await page.getByRole('textbox', { name: 'Search' }).fill('chicken')
    const found = page.getByTestId('searchResult').first()
    await found.getByTestId('atcButton').click()
    await found.getByLabel('Add one').click()
    await see(page, /^2 Items/)
    assert.deepEqual(await shop.grocer.cart('guest-1'), { 101110: 2 })

    await press(page, 'View Cart')
    await signIn(page, '9123456780')
    await see(page, 'Chicken Curry Cut (Small Pieces)')
    assert.deepEqual(await shop.grocer.cart(customer), { 101110: 2 })

    // Android has no address before the customer chooses one, iOS takes over the first.
    await press(page, platform === 'android' ? 'Add or Choose address' : 'Home,')
    await press(page, 'Work')
    await see(page, 'Work,')
    await press(page, 'Change Slot')
    await page.getByTestId('slot').filter({ hasText: '4 PM - 6 PM' }).first().click()
    await see(page, 'Tomorrow, 4 PM - 6 PM')
    await press(page, 'Pay on delivery')

    await see(page, 'We have your order')
    await see(page, 'Tomorrow, 4 PM - 6 PM')
    await see(page, /Tower B, 5th Floor/)
    assert.deepEqual(await shop.grocer.cart(customer), {})
    await comeBackAfter(page, 100)
    await see(page, 'Your order is on the way')

    await page.getByTestId('backButton').filter({ visible: true }).click()
    await press(page, 'Continue shopping')
    await found.getByTestId('atcButton').waitFor()
    assert.equal(await page.getByText('View Cart').filter({ visible: true }).count(), 0)

    await openFromHome(page, 'OrderHistory')
    await see(page, 'On the way')
    await comeBackAfter(page, 100)
    await press(page, 'Repeat')
    await see(page, 'Chicken Curry Cut (Small Pieces)')
    await see(page, 'Pay on delivery')
    assert.deepEqual(await shop.grocer.cart(customer), { 101110: 2 })
  })
}

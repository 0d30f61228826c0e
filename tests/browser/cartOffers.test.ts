import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { hostCalls, openShop } from './shop'

const shop = openShop()

type Opening = Parameters<typeof shop.open>[1] & { customer?: string }

const openCart = ({ customer = 'customer-small', config, ...opening }: Opening = {}) =>
  shop.open('cartPage', {
    config: { orvantaIntrusivebannerEnabled: false, ...config },
    props: { data: { customerKey: customer } },
    ...opening,
  })

const expectTotal = (page: Page, total: number) =>
  page.getByTestId('billTotal').getByText(`₹${total}`, { exact: true }).waitFor()

const openTray = async (page: Page) => {
  await page.getByText('View all coupons').click()
  return page.getByTestId('couponTray')
}

for (const platform of ['android', 'ios'] as HostPlatform[]) {
  test(`a coupon is typed wrong, then right, and taken off again on ${platform}`, async () => {
    const page = await openCart({ platform })
    const tray = await openTray(page)
    const apply = tray.getByText('Apply', { exact: true }).first()
    await page.getByTestId('couponInput').fill('NOPE')
    await apply.click()
    await page.getByTestId('couponRefusal').getByText('does not exist').waitFor()
    await page.getByTestId('couponInput').fill('FRESH50')
    await page.getByTestId('couponRefusal').waitFor({ state: 'detached' })
    await apply.click()
    await page.getByTestId('couponSuccess').getByText('You save ₹50').waitFor()
    await page.getByText('YAY!').click()
    await tray.waitFor({ state: 'detached' })
    await expectTotal(page, 338)

    await page.getByTestId('offersAndBenefitsSection').getByText('Remove').click()
    await expectTotal(page, 388)
  })
}

test('the wallet pays as long as it is switched on, and says when it could not be', async () => {
  const page = await openCart()
  const wallet = page.getByRole('switch')
  await wallet.click()
  await expectTotal(page, 388 - 325)
  await wallet.click()
  await expectTotal(page, 388)

  await page.route(/v2\/wallet/, (route) => route.abort())
  await wallet.click()
  await page.getByText('Something went wrong').waitFor()
  assert.equal(await wallet.getAttribute('aria-checked'), 'false')
})

test('a membership among the coupons can be taken back at once', async () => {
  const page = await openCart()
  const strip = (await openTray(page)).getByTestId('orvantaStrip')
  await strip.getByText('Add for ₹99').click()
  await strip.getByText('Added').waitFor()
  await page.getByTestId('confetti').waitFor()
  await strip.getByRole('button', { name: 'Remove' }).click()
  await strip.getByText('Add for ₹99').waitFor()
  const statuses = await hostCalls(page, 'setOrvantaStatus')
  assert.deepEqual(
    statuses.map(({ args }) => args[0]),
    [true, false],
  )
})

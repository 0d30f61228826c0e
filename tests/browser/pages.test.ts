import assert from 'node:assert/strict'
import { test } from 'node:test'
import { pages } from '../../preview/pages'
import { hostCalls, openShop } from './shop'

const shop = openShop()

for (const platform of ['android', 'ios'] as const) {
  test(`every page opens on ${platform}`, async () => {
    const names = new Set(Object.values(pages).flatMap((group) => group.map(({ page }) => page)))
    await Promise.all(
      [...names].map(async (name) => {
        const page = await shop.open(name, { platform })
        await page.locator('#root > * *').first().waitFor({ state: 'attached' })
      }),
    )
  })
}

test('a hardware back press on the first page closes the host screen', async () => {
  const page = await shop.open('OrderHistory')
  await page.locator('#root > * *').first().waitFor()
  await page.keyboard.press('Escape')

  assert.equal((await hostCalls(page, 'finishReactActivity')).length, 1)
})

test('a page that finds no connection when the customer returns loads as soon as there is one', async () => {
  for (const [name, sight] of [
    ['cartPage', 'Your cart awaits your next meal'],
    ['OrderTracking', 'Ramesh is bringing your order'],
  ] as const) {
    const page = await shop.open(name)
    await page.getByText(sight).waitFor()
    await page.context().setOffline(true)
    await page.evaluate(() => {
      for (const state of ['onDisappear', 'onAppear']) (window as any).host.lifecycle(state)
    })
    await page.getByTestId('retry').waitFor()
    await page.getByText(sight).waitFor({ state: 'detached' })
    await page.context().setOffline(false)
    await page.getByText(sight).waitFor()
  }
})

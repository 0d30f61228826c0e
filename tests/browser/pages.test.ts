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

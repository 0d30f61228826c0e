/*
 * Has the launcher show both phones and checks that a page chosen there is addressed and drawn in
 * each frame.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openShop } from './shop'

const shop = openShop()

test('the launcher opens a page in both phones', async () => {
  const page = await shop.visit('/', { width: 1280, height: 900 })
  await page.getByText('Both').click()
  await page.getByRole('link', { name: 'Order history' }).click()

  for (const platform of ['android', 'ios']) {
    const address = await page
      .locator(`iframe[name=${platform}]`)
      .evaluate((frame) => (frame as HTMLIFrameElement).contentWindow!.location.search)
    assert.equal(address, `?page=OrderHistory&platform=${platform}`)
    // The address proves just the link; an element nested inside the root shows that something was
    // drawn.
    await page.frameLocator(`iframe[name=${platform}]`).locator('#root > * *').first().waitFor()
  }
})

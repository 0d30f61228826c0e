/*
 * Opens the pages listed in the preview through one shop shared by the tests and waits for signs
 * that they work. Each page has to draw on both platforms, a back press on the first page has to
 * reach the host, and a page that failed has to recover when the connection returns.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { pages } from '../../preview/pages'
import { hostCalls, openShop } from './shop'

const shop = openShop()

for (const platform of ['android', 'ios'] as const) {
  test(`every page opens on ${platform}`, async () => {
    // The same page may be listed under several titles, so the set opens each name once per
    // platform.
    const names = new Set(Object.values(pages).flatMap((group) => group.map(({ page }) => page)))
    for (const name of names) {
      const page = await shop.open(name, { platform })
      // The element has to lie at least two levels below the root, so a lone empty wrapper doesn't
      // count as an open page.
      await page.locator('#root > * *').first().waitFor({ state: 'attached' })
      await page.close()
    }
  })
}

test('a hardware back press on the first page closes the host screen', async () => {
  const page = await shop.open('OrderHistory')
  await page.locator('#root > * *').first().waitFor()
  await page.keyboard.press('Escape')

  assert.equal((await hostCalls(page, 'finishReactActivity')).length, 1)
})

const failures = [
  [
    'cartPage',
    { service: 'Checkout', path: '/checkout-service/checkout' },
    'technical hiccup',
    'Your cart awaits',
  ],
  [
    'OrderTracking',
    { service: 'PostOrderBFF', path: '/bff/api/v3' },
    'Something went wrong',
    'Ramesh is bringing',
  ],
  ['RmListing', { service: 'DiscoveryBFF', path: '/api/v1/filter' }, 'Something went wrong', 'Katla'],
  [
    'ProductListing',
    { service: 'DiscoveryBFF', path: '/api/v2/filter' },
    'Something went wrong',
    'Previously bought',
  ],
] as const

test('a page that has failed loads as soon as a lost connection is back', async () => {
  for (const [name, request, failure, sight] of failures) {
    // Queued before the page opens, as the page sends this request while it loads.
    await shop.grocer.next({ ...request, status: 500, body: {} })
    const { props } = pages.Browse!.find(({ title }) => title === 'All cuts of one fish')!
    const page = await shop.open(name, name === 'ProductListing' ? { props } : {})
    await page.getByText(failure).waitFor()
    // Nothing presses a retry: losing and regaining the connection is all that happens between the
    // failure and the content.
    await page.context().setOffline(true)
    await page.waitForTimeout(100)
    await page.context().setOffline(false)
    await page.getByText(sight).first().waitFor()
  }
})

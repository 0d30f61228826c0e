/*
 * Opens and closes the rows of the category page and measures where their headers end up on the
 * screen. The tests tap a row, let place wait for the page to settle and compare positions from
 * before and after. The last one swaps the list of categories beneath an open row.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openShop } from './shop'

const shop = openShop()

const open = async (platform: 'android' | 'ios', height: number) => {
  const page = await shop.open('AllCategoriesPage', { platform, width: 360, height })
  await page.getByTestId('L0category').first().waitFor()
  return page
}

/** Where a row's header stands once nothing moves any more. */
async function place(page: Page, row: number) {
  const header = page.getByTestId('L0category').nth(row)
  // Compares readings 400 ms apart and returns when two are equal. A header that never came to
  // rest would keep the loop going.
  let last: number | undefined
  for (;;) {
    await page.waitForTimeout(400)
    const { y, height } = (await header.boundingBox())!
    if (y === last) return { top: Math.round(y), bottom: Math.round(y + height) }
    last = y
  }
}

const tap = (page: Page, row: number) => page.getByTestId('L0category').nth(row).click()

for (const platform of ['android', 'ios'] as const) {
  test(`every category opens in sight and closes again on ${platform}`, async () => {
    const page = await open(platform, 640)
    // The distance between the first and the last header does not depend on scrolling, and it
    // grows by what is open between them.
    const distance = async () => (await place(page, 7)).top - (await place(page, 0)).top
    const allClosed = await distance()

    for (let row = 0; row < 8; row += 1) {
      await tap(page, row)
      const { top, bottom } = await place(page, row)
      assert.ok(top >= 40 && bottom <= 640, `row ${row} stands from ${top} to ${bottom}`)
    }
    // Row 7 is still open from the loop, so this tap closes it. The next one opens row 0, which
    // pushes the last header away.
    await tap(page, 7)
    await tap(page, 0)
    assert.ok((await distance()) > allClosed)
    await tap(page, 0)
    assert.equal(await distance(), allClosed)
  })
}

test('a row opens where it was tapped although the open row above it closes', async () => {
  const page = await open('android', 560)
  await tap(page, 2)
  await place(page, 2)
  await page.mouse.move(180, 300)
  await page.mouse.wheel(0, 420)
  const before = await place(page, 4)

  await tap(page, 4)
  assert.deepEqual(await place(page, 4), before)
})

test('it hardly moves where less was scrolled away than the closing row takes', async () => {
  const page = await open('android', 640)
  await tap(page, 1)
  await place(page, 1)
  await page.mouse.move(180, 300)
  await page.mouse.wheel(0, 250)
  const before = await place(page, 4)

  await tap(page, 4)
  // The page cannot scroll back beyond its top, so the closing row is not made up for in full; a
  // shift of less than 60 pixels is accepted.
  assert.ok(before.top - (await place(page, 4)).top < 60)
})

test('the open category stays the open one when another hub has fewer above it', async () => {
  const page = await open('android', 780)
  const inMutton = page.getByTestId('L1category').filter({ hasText: 'Goat Curry Cuts' })
  await tap(page, 2)
  // A trial click checks that the element could be clicked, without doing it. So it proves the
  // category is open and changes nothing.
  await inMutton.click({ trial: true })
  await page.route(/category\/tree/, async (route) => {
    const response = await route.fetch()
    const { data, ...answer } = await response.json()
    // Dropping the first category moves the others up by one. A page that remembered the open row
    // by its position would now open a different one.
    await route.fulfill({ response, json: { ...answer, data: data.slice(1) } })
  })
  await page.evaluate(() => {
    const { host } = window as any
    host.memory.hubId = '77'
    host.lifecycle('onAppear')
  })
  await page.getByTestId('L0category').filter({ hasText: 'Chicken' }).waitFor({ state: 'detached' })
  await place(page, 1)
  await inMutton.click({ trial: true })
})

/*
 * Checks how the header of the product listing behaves while the list under it scrolls, and what
 * choices made in it ask of the server. The tests measure positions on the screen before and after
 * wheel turns or drags, with short pauses so that movement has come to rest. Where a touch could
 * have an unwanted effect, the requests that the grocer received are compared too.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { dragUp, hostSigns, openShop } from './shop'

const shop = openShop()

test('the filter bar goes with the scrolling and comes back with it', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  const filters = page.getByTestId('filter')
  const top = async () => (await filters.boundingBox())!.y
  // Splits the distance into ten wheel turns with a pause after each, so that the header can
  // follow as it would under a finger: 600 becomes ten turns of 60.
  const scroll = async (distance: number) => {
    for (let step = 0; step < 10; step++) {
      await page.mouse.wheel(0, distance / 10)
      await page.waitForTimeout(30)
    }
  }
  await page.getByTestId('categoryName').click()
  await page.getByRole('button', { name: 'Mutton' }).click()
  await page.getByText('Goat Curry Cut').first().waitFor()
  await page.waitForTimeout(700)
  // Measured only after the category has changed and the page has settled, since every later
  // position is compared with it.
  const atRest = await top()

  await page.mouse.move(180, 600)
  await scroll(100)
  // The bar has to move with the list pixel for pixel. Two pixels of rounding are allowed.
  assert.ok(Math.abs(atRest - 100 - (await top())) < 2)
  await scroll(600)
  assert.ok((await top()) < 48)
  await scroll(-600)
  // The list is still 100 pixels down at this point, as 700 went down and 600 came back. The bar
  // must be fully back nonetheless, without the list reaching its top.
  assert.equal(await top(), atRest)
})

test('filters chosen in the sheet are counted, then asked for, and show on the bar', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 }, platform: 'ios' })
  await page.getByTestId('filter').click()
  await page.getByRole('tab', { name: 'Offers' }).click()
  await page.getByRole('checkbox', { name: '15% off or more' }).click()
  await page.getByRole('button', { name: /^View \d+ items?$/ }).click()
  await page
    .getByTestId('filter')
    .getByText('1')
    .or(page.getByText('1', { exact: true }))
    .first()
    .waitFor()

  const asked = (await shop.grocer.requests()).filter(({ path }) => path.startsWith('/api/v1/filter?'))
  // Three requests are expected: the first load without filters, the count while the sheet is
  // still open, and the listing itself once the sheet is confirmed.
  assert.deepEqual(
    asked.map(({ body }) => body.filter),
    [[], [{ id: 2, sub_id: [201] }], [{ id: 2, sub_id: [201] }]],
  )
})

test('a drag that begins on the header moves the list and presses nothing', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 } })
  const card = page.getByTestId('productCard').first()
  const top = async () => (await card.boundingBox())!.y
  await page.getByRole('checkbox', { name: 'On offer' }).waitFor()
  await page.waitForTimeout(500)
  const atRest = await top()

  // A bare point without size, so that the same sum for the middle serves it as well as the
  // measured boxes.
  const pictures = { x: 100, y: 130, width: 0, height: 0 }
  const strip = (await page.getByRole('tab', { name: 'Curry Cuts' }).boundingBox())!
  const chip = (await page.getByRole('checkbox', { name: 'On offer' }).boundingBox())!
  for (const { x, y, width, height } of [pictures, strip, chip]) {
    await dragUp(page, x + width / 2, y + height / 2)
    await page.waitForTimeout(700)
    assert.ok((await top()) < atRest - 80, `a drag from ${y} moved the list`)
    await page.mouse.move(180, 600)
    // Returns the list to its top, because each drag is measured against the same resting
    // position.
    await page.mouse.wheel(0, -2000)
    await page.waitForTimeout(400)
  }
  const asked = (await shop.grocer.requests()).filter(({ path }) => path.startsWith('/api/v1/filter?'))
  // Only the first load may have asked for products. A drag taken for a tap on the tab or the chip
  // would have sent another request.
  assert.equal(asked.length, 1)
})

test('another category shows its parts from the first on', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 }, width: 360 })
  const all = page.getByRole('tab', { name: 'All', exact: true })
  await page.getByTestId('productTitle').first().waitFor()
  await page.waitForTimeout(300)
  const { x, y } = (await all.boundingBox())!
  await page.mouse.move(x + 30, y + 30)
  await page.mouse.wheel(400, 0)
  await page.waitForTimeout(300)
  // Makes sure that the strip really moved sideways. Otherwise the last check would pass without
  // proving anything.
  assert.ok((await all.boundingBox())!.x < 0)

  await page.getByTestId('categoryName').click()
  await page.getByRole('button', { name: 'Mutton', exact: true }).click()
  await page.getByText('Goat Curry Cut').first().waitFor()
  await page.waitForTimeout(500)
  assert.ok((await all.boundingBox())!.x >= 0)
})

test('a reload that fails further down shows its error right under the whole header', async () => {
  const page = await shop.open('ProductListing', { props: { categoryId: 10 }, width: 360, height: 640 })
  await page.getByTestId('productTitle').first().waitFor()
  await page.mouse.move(180, 600)
  // Goes 500 pixels down, 150 up and 150 down again, so that the reload finds the list and the
  // header away from their resting places.
  for (const distance of [50, -15, 15]) {
    for (let step = 0; step < 10; step++) {
      await page.mouse.wheel(0, distance)
      await page.waitForTimeout(30)
    }
  }
  await shop.grocer.next({ service: 'DiscoveryBFF', path: '/api/v1/filter?', status: 502, body: {} })
  // A change of customer is what makes the listing load again, and that load meets the 502
  // prepared above.
  await hostSigns(page, 'customer-2')
  await page.getByText('Oops! Something went wrong.').waitFor()
  await page.waitForTimeout(500)
  const places = () =>
    Promise.all([page.getByTestId('filter').boundingBox(), page.getByText('Oops!').boundingBox()])
  const failed = await places()
  await page.mouse.wheel(0, -2000)
  await page.waitForTimeout(500)
  // Scrolling to the very top must change neither position, which shows that the error was already
  // laid out as it is at the top.
  assert.deepEqual(failed, await places())
})

/*
 * Presses for two toasts in quick succession and checks that the second waits for the first to go.
 * The window opens wide and is turned upright before the presses, so a place worked out from the
 * old size would show in the measured edge.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openShop } from './shop'

const shop = openShop()

test('toasts of both looks show one after the other, in a window that has turned as well', async () => {
  const page = await shop.open('Toasts', { width: 844, height: 390 })
  await page.getByText('Banner').waitFor()
  await page.setViewportSize({ width: 390, height: 844 })
  await page.getByText('Banner').click()
  await page.getByText('Pill, error').click()

  const toast = page.getByRole('alert')
  await toast.filter({ hasText: 'Failed to reorder' }).waitFor()
  // Gives the toast time to come to rest, since its box is measured next: its lower edge has to
  // lie at 150.
  await page.waitForTimeout(500)
  const banner = await toast.boundingBox()
  assert.equal(Math.round(banner!.y + banner!.height), 150)
  // The second toast was asked for before this line, so its absence means that it is queued.
  assert.equal(await page.getByText('Unable to Apply Coupon').count(), 0)

  await toast.filter({ hasText: 'Unable to Apply Coupon' }).waitFor()
  assert.equal(await page.getByText('Failed to reorder').count(), 0)
})

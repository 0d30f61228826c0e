/*
 * Drives the wallet, gift and question pages in a browser and checks what they show together with
 * the calls they make on the host app. Where a test needs a failure or a special answer, it queues
 * one with `shop.grocer.next` before the step that is to meet it. `reopen` stays in the same
 * browser page, so the recorded host calls add up over a test and later counts include the earlier
 * closings.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { hostCalls, openShop } from './shop'

const shop = openShop()

const back = (page: Page) => page.keyboard.press('Escape')
const countOf = async (page: Page, method: string) => (await hostCalls(page, method)).length

/** Closes the page and opens one in the same runtime, which takes a host app a moment. */
async function reopen(page: Page, name: string, props: object = {}) {
  await page.waitForTimeout(300)
  // The function runs in the browser, where the variables of this module do not exist, so name and
  // props travel as its argument.
  await page.evaluate(([name, props]) => (window as any).host.open(name, props), [name, props] as const)
}

const asked = async (service: string, part: string) =>
  (await shop.grocer.requests()).filter(
    (request) => request.service === service && request.path.includes(part),
  )

test('the wallet is read again when the customer comes back, and is no other customer’s', async () => {
  const page = await shop.open('BrenmarWallet')
  await page.getByText('250', { exact: true }).waitFor()
  await page.getByText('Add Money Brenmar Wallet').click()
  // Queued once the 250 is on screen, so that the first reading can not use it up.
  await shop.grocer.next({ service: 'L2', body: { wallet: { transactional_balance: 750 } } })
  await page.evaluate(() => {
    for (const state of ['onDisappear', 'onAppear']) (window as any).host.lifecycle(state)
  })
  await page.getByText('750', { exact: true }).waitFor()
  await back(page)
  await back(page)
  // Two steps back may add up to just one closing call.
  assert.equal(await countOf(page, 'finishReactActivity'), 1)

  // The second of delay keeps the progress bar up long enough to be seen. The wallet without a
  // balance must then come out as 0, not as the 750 of the customer before.
  await shop.grocer.next({ service: 'L2', delayMs: 1000, body: { wallet: {} } })
  await reopen(page, 'BrenmarWallet', { data: { phone: '9000000000' } })
  await page.getByRole('progressbar').waitFor()
  await page.getByText('0', { exact: true }).first().waitFor()
  await back(page)
  assert.equal(await countOf(page, 'finishReactActivity'), 2)
})

test('a wallet that can not be read says so', async () => {
  // Nine failures, so that a repeated reading does not find a good answer too soon.
  await shop.grocer.next({ service: 'L2', status: 500, body: {}, times: 9 })
  const page = await shop.open('BrenmarWallet', { platform: 'ios' })
  await page.getByText('Something went wrong').waitFor()
})

test('a gift is refused, then taken, changed and taken along', async () => {
  const page = await shop.open('giveawaySelectionPage')
  const choose = page.getByRole('button', { name: 'Choose' }).first()
  // No error status is set here: the empty body alone has to count as a refusal.
  await shop.grocer.next({ service: 'Promotion', path: '/promotion-bff/v1/selection/stamp', body: {} })
  await choose.click()
  await page.getByText('Something went wrong').waitFor()

  await choose.click()
  await page.getByText('Your gift is in the cart').waitFor()
  await back(page)
  await page.getByText('Pick your free gift').waitFor()
  // Going back from the confirmation returns to the choice, so the host must not have been asked
  // to close yet.
  assert.equal(await countOf(page, 'finishReactActivity'), 0)

  await choose.click()
  await page.getByText('Continue shopping').click()
  assert.equal(await countOf(page, 'finishReactActivity'), 1)
  assert.equal((await asked('Cart', '/checkout/v3/cart')).length, 3)

  // Four failures and a wait of eight seconds leave room for repeated tries. After them the page
  // must still have its heading and still close.
  await shop.grocer.next({ service: 'Promotion', status: 500, body: {}, times: 4 })
  await reopen(page, 'giveawaySelectionPage')
  await page.waitForTimeout(8000)
  await page.getByText('Pick your free gift').waitFor()
  await back(page)
  assert.equal(await countOf(page, 'finishReactActivity'), 2)
  // The closing is expected as the last event sent; the slice drops those before it.
  const [close] = (await asked('EventBus', '')).slice(-1)
  assert.equal(close!.body.clickName, 'giftselectionpageclose')
})

const answer = async (page: Page, option: string, next: string) => {
  await page.getByRole('checkbox', { name: option }).click()
  await page.getByRole('button', { name: next }).click()
}

test('questions are answered one by one and sent until they are taken, then comes the reward', async () => {
  const page = await shop.open('BottomSheet')
  await shop.grocer.next({ service: 'Duskward', status: 503, body: {} })
  const start = page.getByRole('button', { name: 'Tell us what you like' })
  await start.click()
  // The first click uses up the 503, so the button has to be there still and work the second time.
  await start.click()
  await page.getByRole('checkbox', { name: 'Mutton' }).click()
  await answer(page, 'Chicken', 'Next (1/3)')
  await answer(page, 'Boneless', 'Next (2/3)')
  // Queued after the questions have loaded, so that it meets the first submission. The second
  // press of Submit repeats that one.
  await shop.grocer.next({ service: 'Duskward', status: 500, body: { widget: {} } })
  await answer(page, 'Weekly', 'Submit')
  await page.getByRole('button', { name: 'Submit' }).click()

  await page.getByRole('checkbox').first().waitFor({ state: 'detached' })
  const sent = await asked('Duskward', '/v2/questionnaire/meat%20preference/submit-response')
  // One request was refused and one taken. The second must carry the answers to all three
  // questions again, not just the last.
  assert.equal(sent.length, 2)
  assert.deepEqual(sent[1]!.body, {
    status: 'DONE',
    customerKey: 'customer-1',
    data: [
      { itemId: 'meats', response: [{ value: 'MUTTON' }, { value: 'CHICKEN' }] },
      { itemId: 'cut', response: [{ value: 'BONELESS' }] },
      { itemId: 'frequency', response: [{ value: 'WEEKLY' }] },
    ],
  })
  await back(page)
  await back(page)
  assert.equal(await countOf(page, 'finishActivity'), 1)
})

test('a credit is told of, and its button closes the view once, the next time as well', async () => {
  const props = {
    bottomSheet: { usage: 'SERVICE_RECOVERY', widgetData: { title: 'Sorry', ctaText: 'Got it' } },
  }
  const page = await shop.open('BottomSheet', { platform: 'ios', props: { ...props, identifier: 'one' } })
  await page.getByText('Got it').click()
  await reopen(page, 'BottomSheet', { ...props, identifier: 'two' })
  await page.getByTestId('sheetClose').click()
  const closed = (await hostCalls(page, 'dismissOrPopRNVC')).map(({ args }) => args)
  // Comparing the whole list catches a view that closes twice as well as a closing that still
  // carries the identifier of the view before.
  assert.deepEqual(closed, [['one'], ['two']])
})

test('a tablet shows gifts and questions whole, also when it lies on its side', async () => {
  for (const [width, height] of [
    [800, 1200],
    [1200, 800],
  ] as const) {
    const isWithin = async (name: string, page: Page) => {
      const { y, height: own } = (await page.getByRole('button', { name }).first().boundingBox())!
      // The box is measured from the top of the screen: at 1200 × 800 a button at 760 with a
      // height of 48 ends at 808 and fails.
      assert.ok(y + own <= height, `${name} is below a screen of ${width} × ${height}`)
    }
    const gifts = await shop.open('giveawaySelectionPage', { width, height })
    await gifts.getByText('Pick your free gift').waitFor()
    await isWithin('Choose', gifts)
    await gifts.getByRole('button', { name: 'Choose' }).first().click()
    const gift = gifts.getByText('150 g').last()
    await gifts.getByText('Continue shopping').waitFor()
    const top = (await gifts.getByRole('button', { name: 'Continue shopping' }).boundingBox())!.y
    const weight = (await gift.boundingBox())!
    assert.ok(weight.y + weight.height < top, 'the buttons cover the gift')

    const questions = await shop.open('BottomSheet', { width, height })
    await questions.getByRole('button', { name: 'Tell us what you like' }).click()
    await questions.getByRole('checkbox').first().click()
    await questions.waitForTimeout(300)
    await isWithin('Next (1/3)', questions)
  }
})

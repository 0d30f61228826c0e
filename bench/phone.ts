import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { chromium, type BrowserContext, type CDPSession, type Page } from 'playwright-core'
import { findChromium } from '../tests/browser/chromium'
import type { Request } from './bare/ask'
import type { CopiedPage } from './bare/Copy'

const SLOWDOWN = 4

const tooLong = (path: string) =>
  setTimeout(120_000, undefined, { ref: false }).then(() => {
    throw new Error(`${path} took more than two minutes`)
  })

export type OpenPage = { page: Page; devtools: CDPSession }

export type Visit = {
  /** For the bare page to show, and for the page's measurement to look for. */
  copiedPage?: CopiedPage
  /** How long each answer of the grocer takes. */
  delayMs?: number
}

const createPhone = (browser: BrowserContext, origin: string) => ({
  /** Tells the grocer how to answer. */
  steer: (path: string, body: object) =>
    fetch(`${origin}/grocer/-/${path}`, { method: 'POST', body: JSON.stringify(body) }),

  /** What the page on show has asked the grocer for. What it only reports is left out. */
  async contentRequests() {
    const requests: Request[] = await (await fetch(`${origin}/grocer/-/requests`)).json()
    return requests.filter(({ service }) => service !== 'EventBus')
  },

  /** Shows a page, measures it and closes it again. */
  async visit<Result>(
    path: string,
    measure: (opened: OpenPage) => Promise<Result>,
    { copiedPage, delayMs = 0 }: Visit = {},
  ) {
    await this.steer('reset', {})
    if (delayMs) await this.steer('next', { delayMs, times: 1000 })
    const page = await browser.newPage()
    await page.addInitScript((copied) => Object.assign(window, { copiedPage: copied }), copiedPage)
    const devtools = await browser.newCDPSession(page)
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await page.goto(origin + path, { waitUntil: 'commit' })
    const result = await Promise.race([measure({ page, devtools }), tooLong(path)])
    await page.close()
    return result
  },
})

export type Phone = ReturnType<typeof createPhone>

/**
 * Measures in a new browser on a slow processor. It keeps what it has fetched, as the apps have their bundle on the
 * device, and compiled what the first pages in it have run: each measurement has one of its own.
 */
export async function onPhone<Result>(origin: string, measure: (phone: Phone) => Promise<Result>) {
  const profile = await mkdtemp(join(tmpdir(), 'bench-'))
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: findChromium(),
    // Left alone, it forgets compiled functions now and then, and one side starts slower than the other.
    args: ['--no-sandbox', '--js-flags=--no-flush-bytecode'],
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  })
  for (const name of ['looks', 'touches', 'fling']) {
    await browser.addInitScript({ path: join(__dirname, `inPage/${name}.js`) })
  }
  try {
    return await measure(createPhone(browser, origin))
  } finally {
    await browser.close()
    await rm(profile, { recursive: true })
  }
}

/** Where the preview opens a page of the shop. */
export const shopPage = (page: string, props: object) =>
  `/?page=${page}&platform=android&props=${encodeURIComponent(JSON.stringify(props))}`

/** The listing of that many products, and the bare list of the same. */
export function listings(products: 20 | 500) {
  const categoryId = products === 20 ? 9020 : 9500
  return { ours: shopPage('ProductListing', { categoryId }), bare: `/bare?categoryId=${categoryId}` }
}

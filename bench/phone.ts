import { mkdtemp, rm } from 'node:fs/promises'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { chromium, type CDPSession, type Page } from 'playwright-core'
import { findChromium } from '../tests/browser/chromium'
import { createBenchServer } from './site'

const SLOWDOWN = 4

const tooLong = (path: string) =>
  setTimeout(120_000, undefined, { ref: false }).then(() => {
    throw new Error(`${path} took more than two minutes`)
  })

export type OpenPage = { page: Page; devtools: CDPSession }

/** Milliseconds from the start of the navigation until products, with their pictures, fill the screen. */
export const screenFilled = ({ page }: OpenPage) =>
  page.evaluate((): Promise<number> => (window as any).bench.screenFilled)

/**
 * A browser on a slow processor, and the shop that it visits. It keeps what it has fetched, as the apps have their
 * bundle on the device: both sides start with their scripts compiled.
 */
export async function startPhone() {
  const server = createBenchServer()
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`

  const profile = await mkdtemp(join(tmpdir(), 'bench-'))
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: findChromium(),
    // Left alone, it forgets compiled functions now and then, and one side starts slower than the other.
    args: ['--no-sandbox', '--js-flags=--no-flush-bytecode'],
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  })
  await browser.addInitScript({ path: join(__dirname, 'inPage/measure.js') })

  const steer = (path: string, body: object) =>
    fetch(`${origin}/grocer/-/${path}`, { method: 'POST', body: JSON.stringify(body) })

  return {
    steer,
    requests: async (): Promise<{ service: string; path: string; at: number }[]> =>
      (await fetch(`${origin}/grocer/-/requests`)).json(),

    /** Shows a page, measures it and closes it again. */
    async visit<Result>(
      path: string,
      measure: (opened: OpenPage) => Promise<Result>,
      initScript?: string,
    ): Promise<Result> {
      await steer('reset', {})
      const page = await browser.newPage()
      if (initScript) await page.addInitScript({ path: join(__dirname, 'inPage', initScript) })
      const devtools = await browser.newCDPSession(page)
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
      await page.goto(origin + path, { waitUntil: 'commit' })
      const result = await Promise.race([measure({ page, devtools }), tooLong(path)])
      await page.close()
      return result
    },

    async close() {
      await browser.close()
      server.closeAllConnections()
      server.close()
      await rm(profile, { recursive: true })
    },
  }
}

export type Phone = Awaited<ReturnType<typeof startPhone>>

/** The listing of the grocer's benchmark category with that many products, and the bare list of the same. */
export const shopListing = (products: 20 | 500) => {
  const props = JSON.stringify({ categoryId: products === 20 ? 9020 : 9500 })
  return `/?page=ProductListing&platform=android&props=${encodeURIComponent(props)}`
}
export const bareListing = (products: 20 | 500) => `/bare?products=${products}`

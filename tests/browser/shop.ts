import assert from 'node:assert/strict'
import type { AddressInfo } from 'node:net'
import { after, afterEach, before } from 'node:test'
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import type { Intervention } from '../../preview/grocer/interventions'
import type { HostCall } from '../../preview/host/pretendHost'
import { buildSite } from '../../preview/server/build'
import { builtPages, createPreviewServer } from '../../preview/server/server'
import { findChromium } from './chromium'

export type Opening = {
  platform?: HostPlatform
  props?: object
  config?: object
  /** What the host app knows of the customer. */
  host?: object
  /** Opens the pages that this one asks the host app for, too. */
  follows?: boolean
  width?: number
  height?: number
  /** The test moves the page's clock on. */
  ownClock?: boolean
}

type Received = { service: string; method: string; path: string; body: any; headers: Record<string, string> }

/** Where the preview shows a page as the host app opens it. */
export function addressOf(page: string, opening: Opening = {}) {
  const { platform = 'android', props = {}, config = {}, host = {}, follows } = opening
  const query = new URLSearchParams({
    page,
    platform,
    props: JSON.stringify(props),
    config: JSON.stringify(config),
    host: JSON.stringify(host),
    ...(!follows && { alone: 'yes' }),
  })
  return `/?${query}`
}

/** Gives the tests of one file a shop and a browser of their own, so that files can run side by side. */
export function openShop() {
  const server = createPreviewServer(builtPages(process.env.SITE ?? buildSite()))
  let browser: Browser
  let contexts: BrowserContext[] = []
  let errors: string[] = []

  const url = (path: string) => `http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`

  const steer = async (path: string, body?: object) => {
    const response = await fetch(url(`/grocer/-/${path}`), {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
    })
    return response.json()
  }

  before(async () => {
    await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
    browser = await chromium.launch({ executablePath: findChromium() })
  })

  afterEach(async () => {
    await Promise.all(contexts.map((context) => context.close()))
    await steer('reset', {})
    const seen = errors
    contexts = []
    errors = []
    assert.deepEqual(seen, [], 'the page threw')
  })

  after(async () => {
    await browser.close()
    server.closeAllConnections()
    server.close()
  })

  /** Any address of the preview, in a window of that size. */
  async function visit(path: string, { width = 390, height = 844, ownClock }: Opening = {}) {
    const context = await browser.newContext({ viewport: { width, height }, hasTouch: true })
    contexts.push(context)
    const page = await context.newPage()
    page.setDefaultTimeout(20_000)
    page.on('pageerror', (error) => errors.push(error.message))
    if (ownClock) await page.clock.install()
    await page.goto(url(path))
    return page
  }

  return {
    visit,
    /** A page as the host app opens it. */
    open: (page: string, opening: Opening = {}) => visit(addressOf(page, opening), opening),
    grocer: {
      next: (intervention: Intervention): Promise<unknown> => steer('next', intervention),
      requests: (): Promise<Received[]> => steer('requests'),
      /** What lies in a customer's cart: how many of each product. */
      async cart(customer: string): Promise<Record<string, number>> {
        const response = await fetch(url(`/grocer/Cart/external/v2/carts?customer_key=${customer}`))
        const { data } = await response.json()
        return Object.fromEntries(
          data.products.map(({ product_id, quantity }: any) => [product_id, quantity]),
        )
      },
      /** What the checkout answers for that customer, to be changed by a test. */
      async load(customer: string): Promise<{ data: any[] }> {
        const response = await fetch(
          url(`/grocer/Checkout/checkout-service/checkout/v3/load?customerKey=${customer}`),
        )
        return response.json()
      },
      /** Turns a customer's cart into an order, as the host app's payment does. */
      async pay(customer_key: string, total: number) {
        const body = JSON.stringify({ customer_key, total })
        const response = await fetch(url('/grocer/L2/api/order/create/v4'), { method: 'POST', body })
        assert.equal((await response.json()).status, 'CREATED_WITH_SUCCESS')
      },
      /** Lets that much time pass for the orders placed. */
      wait: (minutes: number): Promise<unknown> => steer('wait', { minutes }),
    },
  }
}

/** What the page called of the host app so far, all or by one method's name. */
export const hostCalls = async (page: Page, method?: string): Promise<HostCall[]> => {
  const calls = await page.evaluate(() => JSON.stringify((window as any).host.calls))
  return JSON.parse(calls).filter((call: HostCall) => !method || call.method === method)
}

/** A finger that moves up the page from there. */
export async function dragUp(page: Page, x: number, y: number) {
  const devtools = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x, y })
  for (let moved = 10; moved <= 120; moved += 10) await touch('touchMove', { x, y: y - moved })
  await touch('touchEnd')
}

/** Somebody signs in in the host app, or out, while the page waits below. */
export const hostSigns = (page: Page, customerId: string) =>
  page.evaluate((customerId) => {
    const { host } = window as any
    const isIn = customerId !== ''
    const isIos = location.search.includes('platform=ios')
    host.lifecycle('onDisappear')
    Object.assign(host.memory, { customerId, isMember: isIn })
    host.emit(isIn ? 'onUserLoggedIn' : 'onUserLoggedOut', isIos ? isIn : { is_logged_in: isIn })
    host.lifecycle('onAppear')
  }, customerId)

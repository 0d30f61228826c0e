import { mkdirSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import type { Browser, Page } from 'playwright-core'
import { builtPages, createPreviewServer } from '../../preview/server/server'
import { addressOf } from '../browser/shop'
import type { Visit } from './visits'
import { weathers } from './weathers'

export type Case = {
  name: string
  visit: Visit
  request?: string
  weather?: string
}

/** Every case leaves a picture here of how it ended. */
export const pictures = join(__dirname, '../../dist/weather')

/** More than any page has patience for, in steps that let it ask and wait again. Gives all that was to be read. */
async function letTimePass(page: Page) {
  const texts = [await page.innerText('body')]
  for (let step = 0; step < 8; step++) {
    await page.clock.fastForward(8000)
    await page.waitForTimeout(150)
    texts.push(await page.innerText('body'))
  }
  return texts
}

const isLoaderInSight = () =>
  [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some((loader) => {
    const { top, bottom, left, right } = loader.getBoundingClientRect()
    return bottom > top && bottom > 0 && top < innerHeight && right > 0 && left < innerWidth
  })

/** Bars at the top and at the bottom are no page yet. */
const isAnythingToRead = () =>
  [...document.querySelectorAll('#root *, [aria-modal=true] *')].some((element) => {
    const { top, height } = element.getBoundingClientRect()
    const isText = element.childElementCount === 0 && element.textContent!.trim() !== ''
    // A page must tell more than its title and its lowest button do. A sheet may be a picture with a button.
    const isInside = top > innerHeight * 0.1 && top < innerHeight * 0.85
    return isText && height > 0 && (isInside || element.closest('[data-testid=sheetBody]') !== null)
  })

/** Refusals are reported in words of our own, slips in the code in the engine's. */
const isSlip = (report: string) => /^(Cannot|undefined|null)|is not (a|an|iterable|defined)\b/.test(report)

/** A grocer and a window of its own, so that cases can be played side by side. */
export async function openStation(browser: Browser, site: string) {
  const server = createPreviewServer(builtPages(site))
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  const home = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })
  await context.addInitScript(() => localStorage.clear())
  mkdirSync(pictures, { recursive: true })

  /** Plays a case to its end. Gives what a customer would call broken, and the requests that bad weather can meet. */
  return async ({ name, visit, request, weather }: Case) => {
    const { act, shows, success } = visit
    const faults = new Set<string>()
    const requests = new Set<string>()
    let isBad = !act
    let hasMet = false
    let lastAsked = 0
    let clearUp = () => {}
    const later = new Promise<void>((resolve) => (clearUp = resolve))

    const page = await context.newPage()
    page.setDefaultTimeout(60_000)
    page.on('pageerror', (error) => faults.add(error.message))
    await page.route(/\/grocer\/\w/, async (route) => {
      const { pathname } = new URL(route.request().url())
      const asked = `${route.request().method()} ${pathname.replace('/grocer/', '')}`
      lastAsked = Date.now()
      if (isBad) requests.add(asked)
      const isMet = isBad && asked === request
      if (isMet) hasMet = true
      const answer = isMet ? weathers[weather!]!(route, later) : route.continue()
      // The page may have gone by then.
      await answer.catch(() => {})
    })

    const open = async () => {
      await page.goto(home + addressOf(visit.page, visit))
      await page.locator('#root > * *').first().waitFor({ state: 'attached' })
      await page.waitForTimeout(1000)
    }
    /** Figures alone: words may still be there, out of sight. */
    const readFigures = async () => {
      const texts = await Promise.all(shows!(page).map((place) => place.innerText()))
      return texts.join(' ').replace(/\D+/g, ' ').trim()
    }

    await page.clock.install()
    await open()
    if (act) {
      // What the opening still asks for is no part of what the customer does.
      while (Date.now() - lastAsked < 1000) await page.waitForTimeout(200)
      isBad = true
      // Bad weather may well keep the customer from going on.
      if (request) page.setDefaultTimeout(15_000)
      await act(page).catch((error) => {
        if (!request) throw error
      })
    }
    page.setDefaultTimeout(60_000)
    await page.clock.fastForward(8000)
    clearUp()
    const texts = await letTimePass(page)
    if (request && !hasMet) faults.add('never came to the request')
    await page.screenshot({ path: join(pictures, `${name.replace(/[^\w,]+/g, '-')}.jpg`), quality: 50 })

    const { calls, reports } = await page.evaluate(() => JSON.parse(JSON.stringify((window as any).host)))
    const hasClosed = calls.some(({ method }: { method: string }) => /^(finish|dismiss|goBack)/.test(method))
    reports.filter(isSlip).forEach((report: string) => faults.add(report))
    if (await page.evaluate(isLoaderInSight)) faults.add('still loads')
    if (!hasClosed && !(await page.evaluate(isAnythingToRead))) faults.add('nothing to read')

    const received = await (await fetch(`${home}/grocer/-/requests`)).json()
    const isDone = received.some(({ path }: { path: string }) => path.includes(success?.request ?? ''))
    if (success && !isDone && success.sign.test(texts.join() + JSON.stringify(calls)))
      faults.add('tells of a success that the grocer knows nothing of')

    isBad = false
    const retry = page.getByRole('button', { name: /^(Try again|Reload)$/ }).first()
    if (await retry.isVisible()) {
      await retry.click()
      await page.waitForTimeout(1500)
      if (await retry.isVisible()) faults.add('stays broken in fair weather')
    }

    if (shows) {
      const shown = await readFigures()
      await open()
      let held = await readFigures()
      for (let turn = 0; turn < 20 && held !== shown; turn++) {
        await page.waitForTimeout(250)
        held = await readFigures()
      }
      if (shown !== held) faults.add(`shows "${shown}" where the grocer has "${held}"`)
    }
    await page.close()
    await fetch(`${home}/grocer/-/reset`, { method: 'POST' })
    return { faults: [...faults], requests: [...requests] }
  }
}

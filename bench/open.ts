import type { CopiedPage } from './bare/Copy'
import { compare } from './compare'
import { copyScreen } from './copyScreen'
import { listings, type OpenPage, type Phone, type Visit } from './phone'

type Opening = Visit & { ours: string; bare: string; look: 'isListed' | 'isComplete' }

/** Milliseconds from the start of the navigation until the page looks finished. */
export const finished = ({ page }: OpenPage, look: Opening['look']) =>
  page.evaluate((look): Promise<number> => {
    const { bench } = window as any
    return bench.finished(bench[look])
  }, look)

async function compareOpenings(phone: Phone, name: string, { ours, bare, look, ...visit }: Opening) {
  /**
   * Lets the browser keep a page's scripts compiled, as the apps have theirs. It does so at the second visit, and only
   * with what the same tab has run at the first.
   */
  const compileAhead = (path: string) =>
    phone.visit(
      path,
      async (opened) => {
        for (let visits = 1; visits <= 3; visits++) {
          await finished(opened, look)
          await opened.page.goto(opened.page.url())
        }
      },
      visit,
    )
  const open = (path: string) => async () => ({
    [name]: await phone.visit(path, (opened) => finished(opened, look), visit),
  })
  await compileAhead(ours)
  await compileAhead(bare)
  return compare({ ours: open(ours), bare: open(bare) })
}

export const listingOpen = (phone: Phone) =>
  compareOpenings(phone, 'listing-open', { ...listings(20), look: 'isListed' })

/** The same where each answer of the grocer takes its time. */
export const listingOpenSlow = (phone: Phone) =>
  compareOpenings(phone, 'listing-open-slow', { ...listings(20), look: 'isListed', delayMs: 300 })

/** Opens a page of the shop beside a bare one that asks for and shows the same. */
export async function pageOpen(phone: Phone, name: string, path: string) {
  const copiedPage: CopiedPage = await phone.visit(path, async (opened) => ({
    parts: await copyScreen(opened),
    requests: await phone.contentRequests(),
  }))
  return compareOpenings(phone, name, { ours: path, bare: '/bare', look: 'isComplete', copiedPage })
}

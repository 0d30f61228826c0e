import type { CopiedPage } from './bare/Copy'
import { compare } from './compare'
import { copyScreen } from './copyScreen'
import { listings, onPhone, type OpenPage, type Phone, type Visit } from './phone'

type Look = 'isListed' | 'isComplete'

type Opening = { ours: string; bare: string; look: Look; copiedPage?: CopiedPage }

/** How long an answer takes on a phone network. */
const ANSWER_TIME = 300

/** Milliseconds from the start of the navigation until the page looks finished. */
export const finished = ({ page }: OpenPage, look: Look) =>
  page.evaluate((look): Promise<number> => {
    const { bench } = window as any
    return bench.finished(bench[look])
  }, look)

function compareOpenings(origin: string, { ours, bare, look, copiedPage }: Opening) {
  const visit = (phone: Phone, path: string, options?: Visit) =>
    phone.visit(path, (opened) => finished(opened, look), { copiedPage, ...options })

  /**
   * Makes a customer who comes back. The browser then has a page's scripts compiled too, as the apps have theirs: it
   * keeps them at the second visit, and only with what the same tab has run at the first.
   */
  const getToKnow = (phone: Phone, path: string) =>
    phone.visit(
      path,
      async (opened) => {
        for (let visits = 1; visits <= 3; visits++) {
          await finished(opened, look)
          await opened.page.goto(opened.page.url())
        }
      },
      { copiedPage },
    )

  return compare(origin, async (phone) => {
    const open = (path: string) => async () => ({
      'on a phone network': await visit(phone, path, { delayMs: ANSWER_TIME }),
      'without a network': await visit(phone, path),
    })
    await getToKnow(phone, ours)
    await getToKnow(phone, bare)
    return { ours: open(ours), bare: open(bare) }
  })
}

export const listingOpen = (origin: string) => compareOpenings(origin, { ...listings(20), look: 'isListed' })

/** Opens a page of the shop beside a bare one that asks for and shows the same. */
export async function pageOpen(origin: string, path: string) {
  const copiedPage = await onPhone(origin, (phone) =>
    phone.visit(path, async (opened) => ({
      parts: await copyScreen(opened),
      requests: await phone.contentRequests(),
    })),
  )
  return compareOpenings(origin, { ours: path, bare: '/bare', look: 'isComplete', copiedPage })
}

import { createContext, type PropsWithChildren, use, useState } from 'react'
import { isVlpGcNonFns, type Journey } from '@/shop/journeys/journeys'

type PageType = { journey: Journey | null; isGCPage: boolean | null }

const none: PageType = { journey: null, isGCPage: null }

export const PageTypeContext = createContext<PageType | null>(null)

/** Tells the cards on a page of which journey it is. The page stays what it was when it opened. */
export function PageTypeProvider({ value, children }: PropsWithChildren<{ value: PageType | null }>) {
  const [opened] = useState(value)
  return <PageTypeContext value={opened}>{children}</PageTypeContext>
}

export const usePageTypeContext = () => use(PageTypeContext) ?? none

export function useVlpPageType() {
  const { journey } = usePageTypeContext()
  return { journey, isNonFns: isVlpGcNonFns(journey) }
}

import { createContext, type PropsWithChildren, use, useState } from 'react'

/** How the search on show was begun: typed, or picked from one of the lists. Nothing draws again with it. */
function createSource() {
  let sourceInfo = ''
  return {
    getSource: () => sourceInfo,
    setSource: (info: string) => void (sourceInfo = info),
  }
}

const SearchContext = createContext<ReturnType<typeof createSource> | null>(null)

export function SearchProvider({ children }: PropsWithChildren) {
  const [source] = useState(createSource)
  return <SearchContext value={source}>{children}</SearchContext>
}

export function useSearchContext() {
  const source = use(SearchContext)
  if (!source) throw new Error('useSearchContext must be used within a SearchProvider')
  return source
}

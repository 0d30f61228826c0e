import { useRegisterPage } from '@/core/navigation/previousPage'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { usePage } from '@/framework/tracking/usePage'
import { type SearchParams, SearchScreen } from './SearchScreen'
import { SearchProvider } from './state/SearchProvider'

type Props = { route: { params?: SearchParams } }

/** The route "Search". */
export function SearchPage(props: Props) {
  const { renderScreen } = usePage({
    pageName: ScreenNames.search,
    pageProps: props,
    decider: () => 'search',
    screenFactory: ({ props: { route } }) => <Search {...route.params} />,
    // Search counts its views itself.
    options: { blockPageViewEvent: true },
  })
  return renderScreen()
}

function Search(params: SearchParams) {
  useRegisterPage({ pageName: 'search', extraData: '' })
  return (
    <SearchProvider>
      <SearchScreen {...params} />
    </SearchProvider>
  )
}

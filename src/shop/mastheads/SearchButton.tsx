import { Pressable } from 'react-native'
import { Search } from '@/components/icons/icons'
import type { Params } from '@/core/host/types'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { useEventProps } from '@/core/navigation/useEventProps'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'

type Props = { selectedCategoryId?: number; report: (eventProps: Params) => void }

/** Leads from a listing to the host's search. */
export function SearchButton({ selectedCategoryId = NO_CATEGORY, report }: Props) {
  const eventProps = useEventProps()

  function search() {
    report(eventProps)
    NavigationModule.goToSearch({
      previousPageSource: 'listingpage',
      previousPageSourceInfo: selectedCategoryId,
    })
  }

  return (
    <Pressable testID="searchIcon" accessibilityLabel="Search" role="button" hitSlop={10} onPress={search}>
      <Search />
    </Pressable>
  )
}

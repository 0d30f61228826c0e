import { useState } from 'react'
import { Pressable } from 'react-native'
import { Search } from '@/components/icons/icons'
import type { Params } from '@/core/host/types'
import { useEventProps } from '@/core/navigation/useEventProps'
import { createPressGate } from '@/core/utils/timing'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import { NavigationModule } from '@/shop/navigation/NavigationModule'

type Props = { selectedCategoryId?: number; report: (eventProps: Params) => void }

export function SearchButton({ selectedCategoryId = NO_CATEGORY, report }: Props) {
  const eventProps = useEventProps()
  const [isFirstPress] = useState(createPressGate)

  function search() {
    if (!isFirstPress()) return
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

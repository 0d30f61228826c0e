import { StyleSheet } from 'react-native'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { space } from '@/components/tokens/scales'
import { viewabilityConfig } from '@/framework/tracking/viewability/viewabilityConfig'
import { ViewableAccordianList } from './accordian/ViewableAccordianList'
import { AccordianShimmer } from './AccordianShimmer'
import { useEventCatBannerImpression } from './categoriesAnalytics'
import { CategoryBanner } from './CategoryBanner'
import { CategorySeparator } from './CategorySeparator'
import { SubCategoryBanner } from './SubCategoryBanner'
import type { CategoryPageResponse } from './useCategoryPageResponse'

type Props = { response: CategoryPageResponse; refetch: () => void }

export function CategoryList({ response, refetch }: Props) {
  const onViewableItemsChanged = useEventCatBannerImpression()

  if (response.status === 'loading') return <AccordianShimmer />
  if (response.status === 'error') return <ErrorScreen refetch={refetch} />
  return (
    <ViewableAccordianList
      data={response.data}
      HeaderComponent={CategoryBanner}
      ContentComponent={SubCategoryBanner}
      viewabilityConfigCallbackPairs={[{ viewabilityConfig, onViewableItemsChanged }]}
      ItemSeparatorComponent={CategorySeparator}
      ListEmptyComponent={AccordianShimmer}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space[5], paddingBottom: space[4] },
})

import { EventType } from '@/core/analytics/clickStream'
import { PLPAnalytics, PLPAnalyticsData } from '@/core/analytics/listingEvents'
import type { Params } from '@/core/host/types'
import type { SubCategoryChoice } from './sub-categories/subCategoryChoices'

const pageName = 'listingpage'

export const headerEvents = {
  searchPressed(eventProps: Params) {
    const { categoryName, categoryId } = PLPAnalyticsData.data
    PLPAnalytics(EventType.CLICKED, {
      ...eventProps,
      pageName,
      clickName: 'searchIcon',
      clickType: 'button',
      categoryName,
      categoryId,
      source: 'listingpage',
    })
  },

  subCategoryPressed(
    pressed: { subCategory: SubCategoryChoice; isSelected: boolean; isL1Category: boolean },
    eventProps: Params,
  ) {
    const { name: categoryName, id: categoryId } = pressed.subCategory
    PLPAnalytics(EventType.CLICKED, {
      ...pressed,
      pageName,
      categoryName,
      categoryId,
      clickName: 'L1cat',
      ...eventProps,
    })
  },
}

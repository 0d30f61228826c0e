import { EventType } from '@/framework/click-stream/clickStream'
import { listedCategory, PLPAnalytics } from '@/framework/click-stream/listingEvents'
import type { Params } from '@/core/host/types'
import type { SubCategoryChoice } from '../header/sub-categories/subCategoryChoices'

export const headerEvents = {
  searchPressed(eventProps: Params) {
    PLPAnalytics(EventType.CLICKED, {
      ...eventProps,
      pageName: 'listingpage',
      clickName: 'searchIcon',
      clickType: 'button',
      ...listedCategory(),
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
      pageName: 'listingpage',
      categoryName,
      categoryId,
      clickName: 'L1cat',
      ...eventProps,
    })
  },
}

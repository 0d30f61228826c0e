import { useEffect } from 'react'
import { type ClickStreamRecord, EventType, sendUserEvent } from '@/framework/click-stream/clickStream'
import { PreviousPageAndSourceModule } from '@/core/navigation/previousPage'
import { notify } from '@/core/reporting/notify'
import type { CategoryPageNode } from './useCategoryPageResponse'

const PAGE_NAME = 'allcategoriespage'

type CategoriesEvent =
  typeof EventType.PAGE_VIEWED | typeof EventType.WIDGET_VIEWED_EVENT_TYPE | typeof EventType.CLICKED

export function allCategoriesAnalytics(eventType: CategoriesEvent, fields: ClickStreamRecord) {
  sendUserEvent({ eventType, pageName: PAGE_NAME, ...fields })
}

/** Says where the customer came from, then makes this page the source of the next one. */
export async function getAndSendPageViewEvent() {
  try {
    const [source, sourceInfo] = await PreviousPageAndSourceModule.getPreviousSourceAndSourceInfo()
    allCategoriesAnalytics(EventType.PAGE_VIEWED, { source, sourceInfo })
    PreviousPageAndSourceModule.setPreviousPageAndPageSource({ source: PAGE_NAME, sourceInfo: 'bottomnav' })
  } catch (error) {
    notify(error)
  }
}

export function useEventCatPageViewed() {
  useEffect(() => {
    void getAndSendPageViewEvent()
  }, [])
}

export const useEventCatBannerImpression =
  () =>
  ({ id, dispName }: CategoryPageNode, index: number) => {
    const name = dispName ?? ''
    allCategoriesAnalytics(EventType.WIDGET_VIEWED_EVENT_TYPE, {
      source: PAGE_NAME,
      categoryId: Number(id),
      primaryIndex: index,
      sourceInfo: 'NA',
      categoryName: name,
      pageInfo: name,
    })
  }

type CategoryClick = Partial<
  Record<'sourceInfo' | 'categoryId' | 'pageInfo' | 'primaryIndex' | 'categoryName', string | number>
>

export function handleCategoryClickEvents(click: CategoryClick) {
  const { sourceInfo = '', categoryId = '', pageInfo = '', primaryIndex = '', categoryName = '' } = click
  allCategoriesAnalytics(EventType.CLICKED, {
    source: PAGE_NAME,
    clickName: 'widget',
    sourceInfo,
    categoryId,
    pageInfo,
    primaryIndex,
    categoryName,
  })
}

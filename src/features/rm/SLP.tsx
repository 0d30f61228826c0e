import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import type { Params } from '@/core/host/types'
import { useEventProps } from '@/core/navigation/useEventProps'
import { withoutNulls } from '@/core/utils/parsing'
import { readCategoryId } from '@/shop/categories/categoryTree'
import { useListingRegistration } from '@/shop/listing/useListingRegistration'
import { openSearch } from '@/shop/navigation/openSearch'
import { pageEvents } from './analytics/pageEvents'
import { type OpenedFor, openingFilter } from './data/quickFilters'
import { isFirstPress } from './state/isFirstPress'
import { useCategoryTitle } from './state/useCategoryTitle'
import { useRMResponse } from './state/useRMResponse'
import { EmptyRMListindicator } from './views/EmptyRMListindicator'
import { Main } from './views/Main'
import { LoadingPage } from './views/RMShimmer'

type RMParams = OpenedFor & { sectionTitle?: string; journey?: string; eventProps?: Params }

type Props = { route: { params?: RMParams } }

/** The route "RmListing": the raw materials of one category, each leading to its cuts. */
export function SLP({ route }: Props) {
  const params: RMParams = withoutNulls(route.params) ?? {}
  const categoryId = readCategoryId(params.categoryId || params.subCategoryId)
  return (
    <RMPage key={categoryId} categoryId={categoryId} params={params} eventProps={route.params?.eventProps} />
  )
}

type PageProps = { categoryId: number; params: RMParams; eventProps?: Params }

function RMPage({ categoryId, params, eventProps }: PageProps) {
  const { journey } = params
  const themeColor = journey ? '#FFFFFF' : '#FAF7F2'
  const { title, retry } = useCategoryTitle(params.sectionTitle, categoryId)
  const {
    page,
    isPageLoading,
    refresh: renew,
    ...response
  } = useRMResponse({
    categoryId,
    journey,
    filterQuery: openingFilter(params),
  })
  const givenId = params.categoryId || params.subCategoryId
  const opened = { categoryId, givenId, categoryName: title, journey }
  const routeProps = useEventProps()

  function refresh() {
    renew()
    retry()
  }

  useListingRegistration('rmlisting', categoryId)
  useFocusEffect(
    useCallback(() => {
      if (page) pageEvents.viewed(page, { categoryId, categoryName: title }, eventProps)
    }, [page, title, categoryId, eventProps]),
  )

  if (isPageLoading) return <LoadingPage journey={journey} themeColor={themeColor} />
  if (!page) {
    return (
      <EmptyRMListindicator
        categoryName={title}
        themeColor={themeColor}
        isRefreshing={response.isRefreshing}
        refresh={refresh}
      />
    )
  }
  return (
    <Main
      {...response}
      refresh={refresh}
      page={page}
      opened={opened}
      themeColor={themeColor}
      openSearch={() => {
        if (!isFirstPress()) return
        pageEvents.searchPressed(opened, routeProps)
        openSearch(opened, page.searchPlaceholders)
      }}
    />
  )
}

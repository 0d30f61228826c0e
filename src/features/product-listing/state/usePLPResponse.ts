import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { notify } from '@/core/reporting/notify'
import { useLatest } from '@/core/requests/useLatest'
import { useRenewed } from '@/core/utils/useRenewed'
import {
  type CategoryIds,
  categoryQuery,
  getCategoryFromId,
  NO_CATEGORY,
  useCategoryListQuery,
} from '@/shop/categories/categoryTree'
import { convertNativeFiltersToRN } from '../data/filters'
import { fetchProduct, haveSameProducts, type QueryPairs, subCategoryCriteria } from '../data/listing'
import {
  type CategoryRoute,
  placeInTree,
  selectedIn,
  withCategory,
  withSubCategory,
} from '../data/placeInTree'
import type { FilterCriterion, FilterSelection } from '../data/records'
import { filterQuery } from './useFilterList'

type Options = CategoryRoute & {
  selectedFilters?: unknown
  pageSize?: number
  /** `isElsewhere` once the customer has left the category that the page was opened for. */
  queryParam: (isElsewhere: boolean) => QueryPairs
}

/** What the customer wants to see. Each new object loads the first page anew. */
type Wanted = { filters: FilterSelection; chosen?: CategoryIds; isRefresh?: boolean }

type Request = { wanted: Wanted; ids: CategoryIds }

/** How long the products wait to hear from the tree where their category belongs. */
const TREE_PATIENCE = 4000

/** The products wait for the tree to say where their category belongs, but not for long. */
function useIsWaitingFor(isTreeLoading: boolean) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    if (!isTreeLoading) return
    const timer = setTimeout(() => setIsLate(true), TREE_PATIENCE)
    return () => {
      clearTimeout(timer)
      setIsLate(false)
    }
  }, [isTreeLoading])
  return isTreeLoading && !isLate
}

/** The products of the open category, and the customer's choice of category and filters. */
export function usePLPResponse({ selectedFilters, pageSize = 10, queryParam, ...route }: Options) {
  const [wanted, setWanted] = useState<Wanted>(() => ({ filters: convertNativeFiltersToRN(selectedFilters) }))
  const { filters, chosen } = wanted
  const isPlaced = route.subCategoryId !== NO_CATEGORY

  const queryClient = useQueryClient()
  const { data: tree, isFetchedAfterMount, isLoading: isTreeLoading } = useCategoryListQuery()
  const isCategoryLoading = !tree && !isFetchedAfterMount
  const opened = placeInTree(tree, route)
  const open = chosen ? { ...opened, ids: chosen } : opened
  const { selectedCategoryId, selectedSubCategoryId } = selectedIn(open)

  const fetchListing = (ids: CategoryIds, criteria: FilterCriterion[]) =>
    fetchProduct({
      categoryId: ids.l0CategoryId,
      filter: [...subCategoryCriteria(ids), ...criteria],
      size: pageSize,
      extraPairs: queryParam(chosen !== undefined),
    }).catch((error) => {
      notify(error)
      throw error
    })

  /** Where the tree has failed it gets another chance. */
  const loadMissingTree = () => void queryClient.prefetchQuery({ ...categoryQuery, staleTime: Infinity })

  const isWaiting = useIsWaitingFor(isTreeLoading) && !isPlaced && !chosen
  // A tree that puts the category elsewhere makes it another request.
  const request = useRenewed<Request | undefined>(
    () => (isWaiting ? undefined : { wanted, ids: open.ids }),
    (last) =>
      isWaiting
        ? !last || last.wanted === wanted
        : last?.wanted === wanted && haveSameProducts(last.ids, open.ids),
  )
  const { result, answered, isLoading, hasFailed } = useLatest(request, async ({ ids }) => {
    // The filters are to be there with the products.
    void queryClient.prefetchQuery(filterQuery(selectedCategoryId))
    const answer = await fetchListing(ids, Object.values(filters))
    loadMissingTree()
    return answer
  })
  const isAnswered = answered?.wanted.filters === filters && haveSameProducts(answered.ids, open.ids)
  const products = (isAnswered && result?.data?.products?.data) || []

  // Both stay the same functions, so that the list isn't drawn again with the page.
  const reFetch = () => {
    loadMissingTree()
    setWanted((now) => ({ ...now, isRefresh: true }))
  }
  const reFetchUnfiltered = () => {
    loadMissingTree()
    setWanted((now) => {
      const isFiltered = Object.keys(now.filters).length > 0
      return { filters: isFiltered ? {} : now.filters, chosen: now.chosen, isRefresh: true }
    })
  }

  return {
    productData: result,
    products,
    isLoading,
    isRefetching: isLoading && Boolean(wanted.isRefresh),
    hasError: hasFailed && products.length === 0,
    categoryData: open.categoryTree,
    isL1Category: open.isL1Category,
    isCategoryLoading,
    selectedCategory: getCategoryFromId(open.categoryTree, selectedCategoryId),
    selectedCategoryId,
    selectedSubCategoryId,
    /** No category until it is sure which one the page shows. */
    filterCategoryId: isCategoryLoading && !isPlaced ? NO_CATEGORY : selectedCategoryId,
    filters,
    /** The category that the customer has chosen instead of the one that the page was opened for. */
    chosen,

    setFilters: (next: FilterSelection) => setWanted({ filters: next, chosen }),

    /** Another category starts without the filters of the one before. */
    setSelectedCategoryId(id: number) {
      const isOther = id !== selectedCategoryId
      if (!isOther && selectedSubCategoryId === NO_CATEGORY) return
      setWanted({ filters: isOther ? {} : filters, chosen: withCategory(open, id) })
    },

    setSelectedSubCategoryId(id: number) {
      if (id !== selectedSubCategoryId) setWanted({ filters, chosen: withSubCategory(open, id) })
    },

    reFetch,
    reFetchUnfiltered,

    /** How many products the criteria would leave on the page. Fails when the service doesn't tell. */
    async productCountFetch(criteria: FilterCriterion[]) {
      const answer = await fetchListing(open.ids, criteria)
      return answer?.data?.products?.data?.length ?? 0
    },
  }
}

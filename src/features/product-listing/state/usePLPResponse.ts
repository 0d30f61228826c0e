import { hashKey, keepPreviousData, useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useDropEventProps } from '@/core/navigation/useEventProps'
import { usePageQuery } from '@/core/requests/usePageQuery'
import {
  type CategoryIds,
  categoryQuery,
  getCategoryFromId,
  NO_CATEGORY,
  readCategoryId,
  useCategoryListQuery,
} from '@/shop/categories/categoryTree'
import type { ListingItem } from '@/shop/product/records'
import { convertNativeFiltersToRN } from '../data/filters'
import { fetchProduct, type ListingRequest, subCategoryCriteria } from '../data/listing'
import { placeInTree, selectedIn, withCategory, withSubCategory } from '../data/placeInTree'
import type { FilterCriterion, FilterSelection, PlpParams } from '../data/records'
import { filterQuery } from './useFilterList'

/** What the customer wants to see. */
type Wanted = {
  filters: FilterSelection
  chosen?: CategoryIds
}

const none: ListingItem[] = []

/** How long the products wait to hear from the tree where their category belongs. */
const TREE_PATIENCE = 4000

/**
 * Each attempt waits once for the tree to say where the category belongs, and not for long. Nothing waits for a tree
 * that is asked again behind the products.
 */
function useIsWaitingFor(isTreeLoading: boolean, attempt: number) {
  const [settled, setSettled] = useState(-1)
  if (!isTreeLoading && settled !== attempt) setSettled(attempt)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(attempt), TREE_PATIENCE)
    return () => clearTimeout(timer)
  }, [attempt])
  return isTreeLoading && settled !== attempt
}

/** The products of the open category, and the customer's choice of category and filters. */
export function usePLPResponse({ productId, apiParams, ...params }: PlpParams) {
  const [wanted, setWanted] = useState<Wanted>(() => ({
    filters: convertNativeFiltersToRN(params.selectedFilters),
  }))
  const route = {
    categoryId: readCategoryId(params.categoryId),
    subCategoryId: readCategoryId(params.subCategoryId),
  }
  const { filters, chosen } = wanted
  const [attempt, setAttempt] = useState(0)
  const isPlaced = route.subCategoryId !== NO_CATEGORY

  const dropEventProps = useDropEventProps()
  const client = useQueryClient()
  const { data: tree, isFetchedAfterMount, isLoading: isTreeLoading } = useCategoryListQuery()
  const isCategoryLoading = !tree && !isFetchedAfterMount
  const opened = placeInTree(tree, route)
  const open = chosen ? { ...opened, ids: chosen } : opened
  const { selectedCategoryId, selectedSubCategoryId } = selectedIn(open)

  const requestFor = (criteria: FilterCriterion[]): ListingRequest => ({
    categoryId: open.ids.l0CategoryId,
    filter: [...subCategoryCriteria(open.ids), ...criteria],
    // Other categories know nothing of the one product that the page was opened for.
    productId: chosen ? undefined : productId,
    apiParams,
  })
  /** Where the tree has failed it gets another chance. */
  const loadMissingTree = () => void client.prefetchQuery({ ...categoryQuery(), staleTime: Infinity })

  const isWaiting = useIsWaitingFor(isTreeLoading, attempt) && !isPlaced && !chosen
  const request = requestFor(Object.values(filters))
  const listing = usePageQuery({
    queryKey: ['listing', request, attempt],
    async queryFn() {
      // The filters are to be there with the products.
      void client.prefetchQuery(filterQuery(selectedCategoryId))
      const answer = await fetchProduct(request)
      loadMissingTree()
      return answer
    },
    enabled: !isWaiting,
    placeholderData: keepPreviousData,
  })
  const { data: productData, isFetching, isPlaceholderData, refetch } = listing
  const products = (!isPlaceholderData && productData?.data?.products?.data) || none

  function reFetch() {
    if (tree) return void refetch({ cancelRefetch: false })
    loadMissingTree()
    setAttempt(attempt + 1)
  }

  function choose(next: Wanted) {
    dropEventProps()
    setWanted(next)
  }

  function setFilters(next: FilterSelection) {
    if (hashKey([next]) === hashKey([filters])) reFetch()
    else setWanted({ filters: next, chosen })
  }

  return {
    productData,
    products,
    isLoading: isWaiting || isFetching,
    isRefetching: isFetching && products.length > 0,
    hasError: listing.isError && products.length === 0,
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

    setFilters,

    /** Another category starts without the filters of the one before. */
    setSelectedCategoryId(id: number) {
      const isOther = id !== selectedCategoryId
      if (!isOther && selectedSubCategoryId === NO_CATEGORY) return
      choose({ filters: isOther ? {} : filters, chosen: withCategory(open, id) })
    },

    setSelectedSubCategoryId(id: number) {
      if (id !== selectedSubCategoryId) choose({ filters, chosen: withSubCategory(open, id) })
    },

    reFetch,
    reFetchUnfiltered: () => setFilters({}),

    /** How many products the criteria would leave on the page. Fails when the service doesn't tell. */
    async productCountFetch(criteria: FilterCriterion[]) {
      const answer = await fetchProduct(requestFor(criteria))
      return answer?.data?.products?.data?.length ?? 0
    },
  }
}

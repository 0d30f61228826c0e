import {
  infiniteQueryOptions,
  useInfiniteQuery,
  usePrefetchInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query'
import { useOpening } from '@/core/requests/usePageQuery'
import { getPageCount } from '@/core/utils/common'
import { fetchOrderHistory, PAGE_SIZE } from './orderHistory'
import type { HistoryShipment, OrderSection, ShipmentHistoryPage } from './records'

/** The first page brings the orders under way too. */
type HistoryPage = { ongoing?: ShipmentHistoryPage; past?: ShipmentHistoryPage }

const historyOf = (customerKey: string | undefined, opening: string) =>
  infiniteQueryOptions({
    queryKey: ['orderHistory', customerKey, opening],
    async queryFn({ pageParam: page, client, queryKey }): Promise<HistoryPage> {
      const [past, ongoing] = await Promise.all([
        fetchOrderHistory(customerKey, 'Past', PAGE_SIZE, page),
        page === 0 ? fetchOrderHistory(customerKey, 'Ongoing') : undefined,
      ])
      const lists = { past: dataOf(past), ongoing: dataOf(ongoing) }
      const isWhole = lists.past && (lists.ongoing || page > 0)
      // A list that is on show gives way to a whole one only, and half an answer can't say that there are no orders.
      const isEnough =
        !client.getQueryData(queryKey) && Object.values(lists).some((list) => list?.shipments?.length)
      if (!isWhole && !isEnough) throw new Error('No order history')
      return lists
    },
    initialPageParam: 0,
    getNextPageParam: (_, pages) => (pages.length < pageCountOf(pages[0]) ? pages.length : undefined),
    staleTime: Infinity,
    gcTime: 0,
  })

const dataOf = (answer?: Awaited<ReturnType<typeof fetchOrderHistory>>) =>
  answer?.status === 'success' ? answer.data : undefined

function pageCountOf({ past }: HistoryPage = {}) {
  const { totalRecords, limit } = past?.metadata ?? {}
  return past ? getPageCount(totalRecords || PAGE_SIZE, limit || PAGE_SIZE) : 0
}

/** An order that is delivered between two answers comes twice, and so do those that it moves on. */
function sectionsOf(pages: HistoryPage[]): OrderSection[] {
  const past = new Map(
    pages.flatMap((page) => page.past?.shipments ?? []).map((order) => [order.shipmentId ?? order, order]),
  )
  const ongoing = pages[0]?.ongoing?.shipments ?? []
  const isUnderWay = ({ shipmentId }: HistoryShipment) => !shipmentId || !past.has(shipmentId)
  return [
    { title: pages[0]?.ongoing?.subTitle, data: ongoing.filter(isUnderWay) },
    { title: pages[0]?.past?.subTitle, data: [...past.values()] },
  ].filter(({ data }) => data.length > 0)
}

/** The customer's shipments: those under way, and the past ones page by page. */
export function useOrderList(customerKey: string | undefined) {
  const history = historyOf(customerKey, useOpening())
  usePrefetchInfiniteQuery(history)
  const { data, isFetching, isFetchingNextPage, ...query } = useInfiniteQuery(history)
  const client = useQueryClient()

  return {
    orderList: sectionsOf(data?.pages ?? []),
    status: data ? 'success' : isFetching ? 'loading' : 'error',
    /** The list stays while it loads again. */
    isLoaderEnabled: Boolean(data) && isFetching && !isFetchingNextPage,
    paginationLoading: isFetchingNextPage,

    /** Starts over with the first page. */
    fetchData: () => void client.resetQueries(history),
    reload: () => void query.refetch(),
    fetchNextPage() {
      if (query.hasNextPage && !isFetching) void query.fetchNextPage()
    },
  }
}

import { useState } from 'react'
import { useLatest } from '@/core/requests/useLatest'
import { getPageCount } from '@/core/utils/common'
import { fetchOrderHistory, PAGE_SIZE } from './orderHistory'
import type { HistoryShipment, OrderSection, ShipmentHistoryPage } from './records'

type Load = { isRefresh?: boolean; isSilent?: boolean }

/** The first pages of both lists. */
type Lists = { ongoing?: ShipmentHistoryPage; past?: ShipmentHistoryPage }

/** A further page of past shipments, and those that it follows. */
type PastPage = { after: Lists; number: number; earlier: HistoryShipment[] }

const sectionOf = (title: string | undefined, data: HistoryShipment[] = []): OrderSection[] =>
  data.length > 0 ? [{ title, data }] : []

/** An order that is delivered between two answers would come twice, and so would those that it moves on. */
const withoutKnown = (known: HistoryShipment[], page: HistoryShipment[] = []) =>
  page.filter((order) => !known.some(({ shipmentId }) => shipmentId === order.shipmentId))

/** The customer's shipments: those under way, and the past ones page by page. */
export function useOrderList(customerKey: string | undefined) {
  const [load, setLoad] = useState<Load>({})
  const [wantedPage, setWantedPage] = useState<PastPage>()

  const lists = useLatest<Load, Lists>(load, async ({ isSilent }) => {
    const answers = await Promise.all([
      fetchOrderHistory(customerKey, 'Ongoing'),
      fetchOrderHistory(customerKey, 'Past'),
    ])
    const [ongoing, past] = answers.map((answer) => (answer.status === 'success' ? answer.data : undefined))
    const isWhole = Boolean(ongoing && past)
    const hasOrders = [ongoing, past].some((list) => list?.shipments?.length)
    // A list that is on show gives way to a whole one only, and half an answer can't say that there are no orders.
    if (isSilent && lists.result ? !isWhole : !isWhole && !hasOrders) throw new Error('No order history')
    return { ongoing, past }
  })

  const { result: shown, isLoading, hasFailed } = lists
  // What was asked for before a reload belongs to the list before.
  const nextPage = wantedPage?.after === shown ? wantedPage : undefined
  const further = useLatest(nextPage, async ({ number, earlier }) => {
    const answer = await fetchOrderHistory(customerKey, 'Past', PAGE_SIZE, number)
    if (answer.status === 'error') throw new Error(answer.message)
    return [...earlier, ...withoutKnown(earlier, answer.data.shipments)]
  })
  const paginationLoading = Boolean(nextPage) && further.isLoading

  const lastPage = further.answered?.after === shown ? further.answered?.number : undefined
  const past = lastPage === undefined ? shown?.past?.shipments : further.result
  const { totalRecords, limit } = shown?.past?.metadata ?? {}
  const pageCount = shown?.past ? getPageCount(totalRecords || PAGE_SIZE, limit || PAGE_SIZE) : 0

  const isSilent = Boolean(load.isSilent && shown)
  return {
    orderList: [
      ...sectionOf(shown?.ongoing?.subTitle, withoutKnown(past ?? [], shown?.ongoing?.shipments)),
      ...sectionOf(shown?.past?.subTitle, past),
    ],
    status: isSilent ? 'success' : isLoading ? 'loading' : hasFailed ? 'error' : 'success',
    isRefreshing: isLoading && Boolean(load.isRefresh),
    /** The list stays while it loads again. */
    isLoaderEnabled: isLoading && isSilent,
    paginationLoading,

    fetchData: (isRefresh = false, isSilentLoad = false) => setLoad({ isRefresh, isSilent: isSilentLoad }),
    refreshData: () => setLoad({ isRefresh: true }),
    fetchNextPage() {
      const number = (lastPage ?? 0) + 1
      if (isLoading || paginationLoading || number >= pageCount || !shown) return
      setWantedPage({ after: shown, number, earlier: past ?? [] })
    },
  }
}

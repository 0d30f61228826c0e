/*
 * Flattens the order sections into rows of three types, so that one recycling list can draw them
 * all. The same rows and keys also go to the impression tracking, which reports the order cards
 * that were seen and passes over titles and ends. Paging, refreshing and reordering are left to
 * the functions passed in.
 */
import { FlashList } from '@shopify/flash-list'
import { RefreshControl, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import { tokenStyles } from '@/components/tokens/tokens'
import { OrderCard } from './card/OrderCard'
import { sendCardSeen } from './historyEvents'
import type { HistoryShipment, HistoryShipmentItem, OrderSection } from './records'

type Row =
  | { type: 'title'; title?: string }
  | { type: 'order'; order: HistoryShipment; index: number }
  | { type: 'end'; title?: string }

/**
 * A section with two orders gives four rows: title, order 0, order 1, end. The index starts again
 * at 0 in each section, and an empty section still gets its title and end.
 */
const rowsOf = (sections: OrderSection[]): Row[] =>
  sections.flatMap(({ title, data }) => [
    { type: 'title', title },
    ...data.map((order, index): Row => ({ type: 'order', order, index })),
    { type: 'end', title },
  ])

/**
 * An order without a shipment id falls back on its place in the list. Title and end rows carry
 * their type in the key, or the two of one section would clash.
 */
const keyExtractor = (row: Row, place: number) =>
  row.type === 'order' ? `${row.order.shipmentId ?? place}` : `${row.type} ${row.title}`

type Props = {
  orderList: OrderSection[]
  fetchData: () => void
  fetchNextPage: () => void
  onReorder: (items?: HistoryShipmentItem[]) => void
}

export function OrderList({ orderList, fetchData, fetchNextPage, onReorder }: Props) {
  const rows = { data: rowsOf(orderList), keyExtractor }
  const impressions = useRowImpressions(rows, (row) => {
    if (row.type === 'order') sendCardSeen(row.order, row.index)
  })

  // Telling the row types apart keeps the list from reusing a title's view for a card. The
  // threshold of 1 asks for the next page one list height before the end.
  return (
    <FlashList
      {...rows}
      getItemType={({ type }) => type}
      renderItem={({ item: row }) => {
        // Each card has a boundary of its own, so that one failing to draw does not take the other
        // rows with it.
        if (row.type === 'order') {
          return (
            <ErrorBoundary subject={row.order}>
              <OrderCard {...row} onReorder={onReorder} />
            </ErrorBoundary>
          )
        }
        if (row.type === 'end') return <View style={styles.end} />
        return (
          <Text testID="orderTitle" variant="title5" style={styles.title}>
            {row.title}
          </Text>
        )
      }}
      viewabilityConfigCallbackPairs={[impressions]}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={1}
      refreshControl={
        <RefreshControl
          // The page shows by itself that it loads.
          refreshing={false}
          onRefresh={fetchData}
          tintColor={color.heartyRed}
          colors={[color.heartyRed]}
        />
      }
    />
  )
}

const styles = tokenStyles({
  title: { marginHorizontal: '$4', marginVertical: '$4' },
  end: { height: 6, marginVertical: '$2', backgroundColor: '$grey4' },
})

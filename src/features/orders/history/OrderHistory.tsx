/*
 * Puts the order history page together for the current customer. The list and its loading state
 * come from useOrderList, the steps of ordering again from useRepeatOrder. A card's reorder goes
 * up through OrderList into that second hook, which shares a ref with the sheet drawn at the end
 * of the page. Coming back to the page reads both the cart and the orders again.
 */
import { useRef } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { BackButton } from '@/components/header/BackButton'
import { BMHeader } from '@/components/header/BMHeader'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useCustomerKey } from '@/core/launch/customer'
import { useOnReturn } from '@/core/screens/HostScreen'
import { useCartQuery } from '@/shop/cart/useCart'
import { EmptyHistory } from './EmptyHistory'
import { HistoryShimmer } from './HistoryShimmer'
import { usePageViewed } from './historyEvents'
import { OrderList } from './OrderList'
import { RepeatOrderSheet } from './RepeatOrderSheet'
import { useOrderList } from './useOrderList'
import { useRepeatOrder } from './useRepeatOrder'

/** The customer's orders under way and past ones, to follow, rate or order again. */
export function OrderHistory() {
  const customerKey = useCustomerKey()
  // Another customer means another key, so React builds the page anew and drops the component
  // state and scroll position of the former one.
  return <OrdersOf key={customerKey} customerKey={customerKey} />
}

function OrdersOf({ customerKey }: { customerKey: string | undefined }) {
  const orders = useOrderList(customerKey)
  const sheet = useRef<BottomSheetHandle>(null)
  // The two flags steer the covers on this page; the rest are the handlers that the list and the
  // sheet receive.
  const { isReordering, isReadingCart, ...repeating } = useRepeatOrder(sheet)
  const cart = useCartQuery()

  // While loading, undefined is handed over instead of a list, so that "not known yet" differs
  // from "no orders".
  usePageViewed(orders.status === 'loading' ? undefined : orders.orderList, 'ordersMenu')
  // The cart's answer is not awaited, so both reads run side by side.
  useOnReturn(() => {
    void cart.refetch()
    orders.reload()
  })

  // The order of these checks matters: an empty list means that there are no orders only once
  // loading and failure are ruled out.
  const body = () => {
    if (orders.status === 'loading') return <HistoryShimmer />
    if (orders.status === 'error') return <ErrorScreen refetch={orders.fetchData} />
    if (orders.orderList.length === 0) return <EmptyHistory />
    return <OrderList {...orders} onReorder={repeating.onReorder} />
  }

  // There are two covers. Reordering lays a shimmer over the body alone and hides the list from
  // screen readers. The dark overlay spans the header too, and holds taps back only while the cart
  // is being read.
  return (
    <SafeAreaView style={styles.page}>
      <BMHeader
        barStyle="dark-content"
        backgroundColor="transparent"
        borderColor="$grey4"
        leading={<BackButton />}
        titlePosition="center"
        title={<Text variant="title6">Order History</Text>}
        trailing={<View style={styles.asWideAsBack} />}
      />
      <View style={styles.body}>
        <View aria-hidden={isReordering} style={styles.body}>
          {body()}
        </View>
        {/* The list stays below, where the customer left it. */}
        {isReordering && (
          <View style={styles.cover}>
            <HistoryShimmer />
          </View>
        )}
      </View>
      {orders.paginationLoading && (
        <View style={styles.fetching}>
          <Text variant="text2">fetching more...</Text>
          <ActivityIndicator size="small" color={color.heartyRed} />
        </View>
      )}
      {(orders.isLoaderEnabled || isReadingCart) && (
        <View
          testID="overlay"
          accessibilityLabel="Loading"
          // A slow reload keeps nobody from going back.
          style={[styles.overlay, !isReadingCart && styles.letsTapsThrough]}
        >
          <ActivityIndicator size="small" color={color.white} />
        </View>
      )}
      <RepeatOrderSheet ref={sheet} {...repeating} />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.grey6 },
  asWideAsBack: { width: 24 },
  body: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: color.grey6 },
  fetching: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 8 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  letsTapsThrough: { pointerEvents: 'none' },
})

import type { FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { RefreshControl, View, type ViewStyle } from 'react-native'
import { EmptyListComponent } from '@/components/empty-list/EmptyListComponent'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import LegacyColors from '@/components/tokens/LegacyColors'
import { screenHeight } from '@/core/utils/screen'
import { wait } from '@/core/utils/timing'
import { useEventProps } from '@/core/navigation/useEventProps'
import { runStepperModules } from '@/features/product-cards/atc/ATCExpandedView'
import { CART_BAR_HEIGHT } from '@/shop/cart-bar/CartBar'
import type { ListingItem } from '@/shop/product/records'
import { CompactProductTileShimmer } from '@/features/product-cards/tiles/CompactProductTileShimmer'
import { ProductTile } from '@/features/product-cards/tiles/ProductTile'
import { runCardModules } from '@/features/product-cards/tiles/runCardModules'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import { isVariantListingOn } from '@/shop/listing/hostSwitches'
import { listingPageEvents } from '../analytics/listingPageEvents'
import { useFilterList } from '../state/useFilterList'
import type { ListingProps } from './ListingProps'
import { PLPProductSkeleton } from './PLPProductSkeleton'

export type ProductListRef = FlashListRef<ListingItem>

type Props = ListingProps & {
  scrollRef?: Ref<ProductListRef>
  /** How far down the refresh spinner shows. */
  progressViewOffset?: number
  ListHeader: ReactElement
  ListFooter?: ReactElement
  style?: ViewStyle
  contentContainerStyle: ViewStyle
}

/** A product may be listed twice, and may lack its id. */
const keyOf = ({ products, rmDetails }: ListingItem, index: number) =>
  `${index}-${products?.[0]?.variantId ?? rmDetails?.productId}`

const none: ListingItem[] = []

/** How far beyond the screen products are drawn, once those on it are there. */
const ROOM_AHEAD = 500

export function ProductList({
  listing,
  switches,
  opened: { isCompactTileEnabled },
  scrollRef,
  progressViewOffset,
  ListHeader,
  ListFooter,
  style,
  contentContainerStyle,
}: Props) {
  const { products, isLoading, selectedCategoryId } = listing
  const { filterList } = useFilterList(listing.filterCategoryId, switches.excludedFilter)
  const list = useRef<ProductListRef>(null)
  const [isFirstScreenDrawn, setIsFirstScreenDrawn] = useState(false)
  useImperativeHandle(scrollRef, () => list.current!, [])
  useEffect(() => {
    const next = requestIdleCallback(runCardModules)
    return () => cancelIdleCallback(next)
  }, [])

  const eventProps = useEventProps()
  const rows = { data: isLoading ? none : products, keyExtractor: keyOf }
  const impressions = useRowImpressions(rows, (item, index) =>
    listingPageEvents.productSeen(item, index, filterList, eventProps),
  )
  const isVLPEnabled = isVariantListingOn()
  const nothing = listing.hasError ? (
    <View style={{ height: screenHeight / 2 }}>
      <ErrorScreen refetch={listing.reFetch} />
    </View>
  ) : (
    <EmptyListComponent height={screenHeight / 2} titleVariant="text1" />
  )
  const Skeleton = isCompactTileEnabled ? CompactProductTileShimmer : PLPProductSkeleton

  const prepareNextSteps = () => {
    setIsFirstScreenDrawn(true)
    runStepperModules()
  }

  return (
    <BrenmarList
      ref={list}
      {...rows}
      drawDistance={isFirstScreenDrawn ? ROOM_AHEAD : 0}
      onLoad={() => requestIdleCallback(prepareNextSteps)}
      getItemType={({ type }) => type}
      renderItem={({ item, index }) => (
        <ProductTile
          item={item}
          index={index}
          selectedCategoryId={selectedCategoryId}
          viewType={listing.productData?.data?.products?.viewType}
          isVLPEnabled={isVLPEnabled}
          isCompactTileEnabled={isCompactTileEnabled}
          isVLPAddonEnabled={switches.isVLPAddonEnabled}
          bringIntoSight={(row) => bringIntoSight(list.current, row, item)}
        />
      )}
      ListHeaderComponent={ListHeader}
      ListFooterComponent={ListFooter}
      ListEmptyComponent={isLoading ? <Skeleton /> : nothing}
      style={style}
      contentContainerStyle={contentContainerStyle}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      viewabilityConfigCallbackPairs={[impressions]}
      refreshControl={
        <RefreshControl
          refreshing={listing.isRefetching}
          onRefresh={listing.reFetchUnfiltered}
          progressViewOffset={progressViewOffset}
          tintColor={LegacyColors.HEARTY_RED}
          colors={[LegacyColors.HEARTY_RED]}
        />
      }
    />
  )
}

/**
 * Follows a row in which something opens until it has its full height: a slow phone is late to tell. By then the list
 * may show another category.
 */
async function bringIntoSight(list: ProductListRef | null, index: number, item: ListingItem) {
  for (let known: number | undefined; list?.props.data?.[index] === item; await wait(PAUSE)) {
    const height = list?.getLayout(index)?.height
    if (height === known) return
    known = height
    showRow(list, index)
  }
}

/** How long a row may seem to rest while it grows. */
const PAUSE = 150

/** Scrolls a row to the top of the list unless the customer sees all of it. Of one that is too high, the end shows. */
function showRow(list: ProductListRef | null, index: number) {
  const row = list?.getLayout(index)
  if (!list || !row) return
  const start = row.y + list.getFirstItemOffset()
  const room = list.getWindowSize().height - CART_BAR_HEIGHT
  const top = start - list.getAbsoluteLastScrollOffset()
  // Customers who have scrolled on meanwhile are not called back.
  if (top + row.height <= 0 || top >= room) return
  if (top >= 0 && top + row.height <= room) return
  if (row.height <= room) void list.scrollToIndex({ index, animated: true })
  else list.scrollToOffset({ offset: start + row.height - room, animated: true })
}

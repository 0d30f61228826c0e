import { type Ref, useState } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import { type ColumnHandle, TrackedColumn } from '@/framework/tracking/column/TrackedColumn'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { ImpressionType } from '@/framework/tracking/vocabulary'
import type { CheckoutApiResponse } from '../models/checkout'
import type { CheckoutResponseType } from '../models/sections'
import { createOffersWatch } from '../models/offersWatch'
import { getCheckoutComponent } from '../sections/registry'
import { getPolicies } from '../state/switches'
import { EmptyState } from './PageStates'
import { PrivacyPolicy } from './PrivacyPolicy'

type Props = {
  page: CheckoutApiResponse
  reload: () => void
  onOffersPassed: (arePassed: boolean) => void
  listRef: Ref<ColumnHandle>
}

/** The sections of the cart, one under the other. */
export const CheckoutList = withFrameworkContainer(function CheckoutList(props: Props) {
  const { page, reload, onOffersPassed, listRef } = props
  useContainer({ id: 'NA', type: 'NA', impressionType: ImpressionType.blockImpressionEvent })
  const { bottom } = useSafeAreaInsets()
  const scrollY = useSharedValue(0)
  const [watchOffers] = useState(() => createOffersWatch(onOffersPassed))
  const isEmpty = page.data.length === 0
  const doProductsFillScreen = Object.keys(page.productMap).length >= FULL_SCREEN
  const roomForDock = bottom + (host.platform === 'android' ? 180 : 150)

  return (
    <TrackedColumn
      ref={listRef}
      rows={page.data.map((section) => ({
        key: section.id,
        likelyHeight: likelyHeights[section.id],
        content: getCheckoutComponent(section),
      }))}
      firstRows={
        doProductsFillScreen ? page.data.findIndex(({ id }) => id === 'cartAndShipments') + 1 : undefined
      }
      scrollY={scrollY}
      onWhole={(inSight) =>
        watchOffers(
          page.data.map(({ id }) => id),
          inSight,
        )
      }
      scrollEnabled={!isEmpty}
      alwaysBounceVertical={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
      contentContainerStyle={{ paddingBottom: roomForDock }}
      style={page.checkProductOOS ? styles.white : styles.list}
    >
      {isEmpty && <EmptyState />}
      {!isEmpty && !page.checkProductOOS && <PrivacyPolicy policies={getPolicies()} />}
    </TrackedColumn>
  )
})

/** So many products leave no room for the sections below them. */
const FULL_SCREEN = 5

/** Of the sections full of pictures, which wait until the customer comes near. */
const likelyHeights: { [Id in CheckoutResponseType]?: number } = {
  liquidationDeals: 324,
  crossSellProductsV2: 534,
  crossSellProductsV3: 534,
}

const styles = StyleSheet.create({
  list: { backgroundColor: color.grey5 },
  white: { backgroundColor: color.white },
})

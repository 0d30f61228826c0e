import type { FlashListRef } from '@shopify/flash-list'
import { type Ref, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { ImpressionType } from '@/framework/tracking/vocabulary'
import type { CheckoutApiResponse } from '../models/checkout'
import type { CheckoutResponseData } from '../models/sections'
import { createOffersWatch } from '../models/offersWatch'
import { getCheckoutComponent } from '../sections/registry'
import { getPolicies } from '../state/switches'
import { EmptyState } from './PageStates'
import { PrivacyPolicy } from './PrivacyPolicy'

type Props = {
  page: CheckoutApiResponse
  reload: () => void
  onOffersPassed: (arePassed: boolean) => void
  listRef: Ref<FlashListRef<CheckoutResponseData>>
}

/** The sections of the cart, one under the other. */
export const CheckoutList = withFrameworkContainer(function CheckoutList(props: Props) {
  const { page, reload, onOffersPassed, listRef } = props
  useContainer({ id: 'NA', type: 'NA', impressionType: ImpressionType.blockImpressionEvent })
  const { bottom } = useSafeAreaInsets()
  const [offersInView] = useState(() => createOffersWatch(onOffersPassed))
  const isEmpty = page.data.length === 0
  const roomForDock = bottom + (host.platform === 'android' ? 180 : 150)

  return (
    <BrenmarList
      ref={listRef}
      data={page.data}
      keyExtractor={({ id }) => id}
      getItemType={({ id }) => id}
      renderItem={({ item }) => getCheckoutComponent(item)}
      scrollEnabled={!isEmpty}
      alwaysBounceVertical={false}
      viewabilityConfigCallbackPairs={[offersInView]}
      refreshing={false}
      onRefresh={reload}
      ListEmptyComponent={EmptyState}
      ListFooterComponent={
        isEmpty || page.checkProductOOS ? null : <PrivacyPolicy policies={getPolicies()} />
      }
      contentContainerStyle={{ paddingBottom: roomForDock }}
      style={page.checkProductOOS ? styles.white : styles.list}
    />
  )
})

const styles = StyleSheet.create({
  list: { backgroundColor: color.grey5 },
  white: { backgroundColor: color.white },
})

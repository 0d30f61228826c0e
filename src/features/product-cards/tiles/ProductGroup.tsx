import { FlashList } from '@shopify/flash-list'
import { StyleSheet, View } from 'react-native'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import { cardEvents } from '../analytics/cardEvents'
import type { ListingItem, ListingVariant } from '@/shop/product/records'
import { GroupHeader } from './GroupHeader'
import { VariantProductTile } from './VariantProductTile'

type Props = { group: ListingItem; index: number; selectedCategoryId?: number }

const keyOf = ({ variantId }: ListingVariant, place: number) => `${place}-${variantId}`

/** Products that belong together, in a rail of their own. */
export function ProductGroup({ group, index, selectedCategoryId }: Props) {
  const eventProps = useEventProps()
  const rail = { data: group.products ?? [], keyExtractor: keyOf }
  const impressions = useRowImpressions(rail, (member, place) =>
    cardEvents.memberSeen(member, place, eventProps),
  )
  return (
    <View style={styles.group}>
      <GroupHeader {...group} />
      <FlashList
        // A list reuses its rows: another group starts at its first product.
        key={group.id}
        horizontal
        {...rail}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rail}
        ItemSeparatorComponent={Gap}
        viewabilityConfigCallbackPairs={[impressions]}
        renderItem={({ item, index: secondaryIndex }) => (
          <VariantProductTile
            data={item}
            index={index}
            secondaryIndex={secondaryIndex}
            groupDetails={group}
            selectedCategoryId={selectedCategoryId}
          />
        )}
      />
    </View>
  )
}

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  group: { paddingBottom: 16 },
  rail: { paddingHorizontal: AppConstants.pagePadding },
  gap: { width: 12 },
})

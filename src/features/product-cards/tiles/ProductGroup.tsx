import { FlashList } from '@shopify/flash-list'
import { StyleSheet, View } from 'react-native'
import { viewabilityConfig } from '@/core/analytics/viewabilityConfig'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { cardEvents } from '../analytics/cardEvents'
import type { ListingItem } from '../data/records'
import { GroupHeader } from './GroupHeader'
import { VariantProductTile } from './VariantProductTile'

type Props = { group: ListingItem; index: number; selectedCategoryId?: number }

/** Products that belong together, in a rail of their own. */
export function ProductGroup({ group, index, selectedCategoryId }: Props) {
  const eventProps = useEventProps()
  return (
    <View style={styles.group}>
      <GroupHeader {...group} />
      <FlashList
        horizontal
        data={group.products}
        keyExtractor={({ variantId }, position) => variantId ?? String(position)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rail}
        ItemSeparatorComponent={Gap}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={({ changed }) =>
          changed
            .filter(({ isViewable }) => isViewable)
            .forEach(({ item, index: position }) => cardEvents.memberSeen(item, position ?? 0, eventProps))
        }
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

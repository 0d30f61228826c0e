import { FlashList } from '@shopify/flash-list'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import type { ListingItem, ListingVariant } from '@/shop/product/records'
import { cardEvents } from '../analytics/cardEvents'
import { VariantProductTile } from './VariantProductTile'

type Props = {
  group: ListingItem
  index: number
  selectedCategoryId?: number
  bringIntoSight?: (row: number) => void
}

const keyOf = ({ variantId }: ListingVariant, place: number) => `${place}-${variantId}`

export function ProductGroup({ group, ...place }: Props) {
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
          <VariantProductTile data={item} secondaryIndex={secondaryIndex} groupDetails={group} {...place} />
        )}
      />
    </View>
  )
}

const Gap = () => <View style={styles.gap} />

const GroupHeader = ({ groupImg, merchandiseName, uspDescription }: ListingItem) => (
  <View style={styles.row}>
    {!!groupImg && <Image source={groupImg} style={styles.picture} />}
    <View style={styles.words}>
      <PlainText style={Typography.title5} testID="itemGroupTitle">
        {merchandiseName}
      </PlainText>
      {!!uspDescription && (
        <PlainText style={[Typography.text2, Typography.textGrey]}>{uspDescription}</PlainText>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  group: { paddingBottom: 16 },
  rail: { paddingHorizontal: AppConstants.pagePadding },
  gap: { width: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: AppConstants.pagePadding,
  },
  picture: { width: 52, height: 52, borderRadius: 8 },
  words: { flex: 1 },
})

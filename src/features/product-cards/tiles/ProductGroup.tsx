import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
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

export const ProductGroup = ({ group, ...place }: Props) => (
  <View style={styles.group}>
    <GroupHeader {...group} />
    <BrenmarList
      // A list reuses its rows: another group starts at its first product.
      key={group.id}
      horizontal
      data={group.products ?? []}
      keyExtractor={keyOf}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.rail}
      ItemSeparatorComponent={Gap}
      renderItem={({ item, index: secondaryIndex }) => (
        <Member data={item} secondaryIndex={secondaryIndex} groupDetails={group} {...place} />
      )}
    />
  </View>
)

function Member(card: ComponentProps<typeof VariantProductTile> & { secondaryIndex: number }) {
  const eventProps = useEventProps()
  useOnSeen(() => cardEvents.memberSeen(card.data, card.secondaryIndex, eventProps))
  return <VariantProductTile {...card} />
}

const Gap = () => <View style={styles.gap} />

const GroupHeader = ({ groupImg, merchandiseName, uspDescription }: ListingItem) => (
  <View style={styles.row}>
    {!!groupImg && <Picture source={groupImg} style={styles.picture} />}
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

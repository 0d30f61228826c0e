/*
 * Shows similar raw materials as a horizontal rail under an optional title. Each entry becomes a
 * `SimilarRMItem`, which draws a picture, the names, the number of cuts, the unit price and the
 * availability from its own record. The wording comes from the same components as the main card,
 * so both read alike.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { screenWidth } from '@/core/utils/screen'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { aliasText } from '@/shop/product/aliasText'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { RMDetails } from '@/shop/product/records'
import { ProductDeliveryType } from '@/shop/vocabulary'
import { isAllSoldOut } from './QuantityMap'
import { CutCountSection, UnitPrice } from './RMWords'

export function SimilarRMList({ similarRMs }: Pick<RMDetails, 'similarRMs'>) {
  if (!similarRMs) return null
  // An entry without a product id falls back to its position as the key, which holds as long as
  // the order of the list does not change.
  return (
    <View style={styles.list}>
      {!!similarRMs.title && <PlainText style={Typography.title6}>{similarRMs.title}</PlainText>}
      <FlatList
        horizontal
        data={similarRMs.products}
        keyExtractor={({ rmDetails }, index) => rmDetails?.productId ?? String(index)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rail}
        renderItem={({ item }) => <SimilarRMItem rmDetails={item.rmDetails} />}
      />
    </View>
  )
}

function SimilarRMItem({ rmDetails }: { rmDetails?: RMDetails }) {
  // An entry can come without details; it then draws nothing, though the rail still has a place
  // for it.
  if (!rmDetails) return null
  const { media, merchandiseName, alias, variations, nextAvailableBy, icon } = rmDetails
  // Takes the first picture as the list stands, without regard to `displayOrder`. If there is
  // none, the picture and its chevron are both left out.
  const picture = media?.fgMedia?.[0]?.url
  // The availability is hidden when all cuts are sold out. A missing list of cuts still shows it,
  // while an empty one hides it, because `isAllSoldOut` is true for an empty list.
  return (
    <View style={styles.item}>
      {!!picture && (
        <View>
          <ProductPicture url={picture} style={styles.picture} />
          <View style={styles.corner}>
            <ChevronRight size={16} color={LegacyColors.HEARTY_RED} />
          </View>
        </View>
      )}
      <PlainText style={Typography.title6} numberOfLines={1}>
        {merchandiseName}
      </PlainText>
      <PlainText style={[Typography.title12, styles.alias]} numberOfLines={1}>
        {aliasText(alias, ' / ')}
      </PlainText>
      <View style={styles.cuts}>
        <CutCountSection {...rmDetails} />
      </View>
      <View style={styles.line}>
        <UnitPrice {...rmDetails} />
      </View>
      {!(variations && isAllSoldOut(variations)) && (
        <AvailabilityModule
          deliveryType={ProductDeliveryType.rm}
          title={nextAvailableBy}
          iconUrl={icon}
          containerStyle={styles.line}
        />
      )}
    </View>
  )
}

/**
 * On a screen 400 wide an item takes 240, so part of the next one stays in view and hints at
 * scrolling. The `bottom` of 16 in `corner` counts the 8 of margin under the picture, which leaves
 * the chevron 8 from its lower edge, as from its right.
 */
const styles = StyleSheet.create({
  list: { marginTop: 12, gap: 8 },
  rail: { gap: 12 },
  item: { width: screenWidth * 0.6 },
  picture: { width: '100%', aspectRatio: 104 / 51, marginBottom: 8, borderRadius: 8 },
  corner: {
    position: 'absolute',
    right: 8,
    bottom: 16,
    padding: 2,
    borderRadius: 4,
    backgroundColor: LegacyColors.WHITE,
  },
  alias: { marginTop: 4, color: LegacyColors.SMOKEY_GREY_LIGHT },
  cuts: { marginTop: 6 },
  line: { marginTop: 8 },
})

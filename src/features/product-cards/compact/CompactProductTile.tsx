import { StyleSheet, View } from 'react-native'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useIsMemberPriceOffered } from '@/shop/membership/OrvantaProvider'
import { openProduct } from '@/shop/navigation/openProduct'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { ListingVariant } from '@/shop/product/records'
import { availabilityOf, isSoldOut } from '@/shop/product/stock'
import { ButtonType } from '../atc/ATCButton'
import { CardControl } from '../price/CardControl'
import { CompactPicture } from './CompactPicture'
import { OrvantaPrice, RegularPriceModule } from './CompactPrice'
import { CompactDescription, CompactWeight } from './CompactWords'
import { type StripUse, useCompactTile, useTileSwitches } from './useCompactTile'

type Props = StripUse & {
  data: ListingVariant
  index: number
  selectedCategoryId?: number
  /** The listing was opened with compact tiles, which have no room for a description. */
  isCompactTileEnabled?: boolean
}

/** A product as a row: words on the left, the picture with its control on the right. */
export function CompactProductTile({
  data,
  index,
  selectedCategoryId,
  isCompactTileEnabled,
  ...strip
}: Props) {
  const switches = useTileSwitches()
  const isMemberPriceOffered = useIsMemberPriceOffered(data, { isCompact: true })
  const operations = useCompactTile(data, index, strip)
  const { merchandiseName = '', deliveryType } = data
  const description = data.productDescriptors?.uspDescription
  const hasDescription = switches.showDescription && !!description && !isCompactTileEnabled

  return (
    <AnimatedPressable
      style={styles.tile}
      pressedScale={0.98}
      onPress={() =>
        openProduct(data.variantId ?? '', {
          previousPageSourceInfo: selectedCategoryId,
          isRNPDPEnabled: switches.isRNPDPEnabled,
        })
      }
      testID="compactProductTile"
    >
      <View style={styles.words}>
        <Text variant="title8" style={styles.name} numberOfLines={4}>
          {/* Some names come as a number. */}
          {String(merchandiseName).trim()}
        </Text>
        {hasDescription ? <CompactDescription text={description} /> : <View style={styles.noDescription} />}
        <CompactWeight data={data} {...switches} />
        <View style={styles.prices}>
          {isMemberPriceOffered ? <OrvantaPrice item={data} /> : <RegularPriceModule {...data} />}
        </View>
        {switches.showdeliveryTAT && (
          <AvailabilityModule
            {...availabilityOf(data)}
            notifiedText={operations.notifiedText || undefined}
            defaultNotifiedText="Sold Out"
          />
        )}
      </View>
      <View style={styles.side}>
        <CompactPicture data={data} showTags={switches.showTags} />
        <AnimatedPressable style={styles.control} hitSlop={10}>
          <CardControl
            item={data}
            {...operations}
            type={isSoldOut(deliveryType) ? ButtonType.NOTIFY : ButtonType.ADD}
          />
        </AnimatedPressable>
      </View>
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    backgroundColor: color.white,
  },
  words: { flex: 1 },
  name: { fontSize: 15 },
  noDescription: { height: 4 },
  prices: { marginVertical: 8 },
  side: { alignItems: 'center', justifyContent: 'center' },
  control: { marginTop: -12 },
})

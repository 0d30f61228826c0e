import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Pressable, View } from 'react-native'
import { ChevronUp } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { ListingVariant } from '@/shop/product/records'
import { addOnEvents } from '../addOnEvents'
import { useAddons } from '../AddonProvider'
import { ProductRail } from '../rail/ProductRail'
import { StripFrame, useStrip } from '../StripFrame'
import { ThumbnailCards } from './ThumbnailCards'
import { VariantListingAddonProduct } from './VariantListingAddonProduct'

const width = screenWidth - 2 * AppConstants.pagePadding
const HEIGHT = (width * 265) / 329
const FOLDED_HEIGHT = (width * 57) / 329

type Props = {
  /** The product that the strip belongs to. */
  variantId: string
  title?: string
  /** Called when the customer has unfolded the strip. */
  onUnfold?: () => void
}

/** What goes with a compact tile's product, joined to the tile. A tap on its header folds it to a preview. */
export function AddonContainer({ variantId, title = 'Frequently bought together', onUnfold }: Props) {
  const { register } = useAddons()
  const strip = useStrip(variantId)
  const eventProps = useEventProps()
  if (!strip) return null

  const { products, phase } = strip
  const fold = async () => {
    if (await register.toggle(variantId)) onUnfold?.()
  }

  return (
    <StripFrame key={variantId} row={variantId} strip={strip} height={HEIGHT} foldedHeight={FOLDED_HEIGHT}>
      <LinearGradient colors={['#FFEFE6', '#FFFFFF']} style={StyleSheet.absoluteFill} />
      <AddonHeader
        title={title}
        isFolded={phase === 'folded'}
        products={products}
        height={FOLDED_HEIGHT}
        onPress={fold}
      />
      <ProductRail
        products={products}
        gap={12}
        onSeen={(product, index) => addOnEvents.seenInStrip(product, index, undefined, eventProps)}
        renderCard={(product, index) => (
          <VariantListingAddonProduct
            product={product}
            variantId={variantId}
            index={index}
            width={products.length === 1 ? width : screenWidth}
          />
        )}
      />
    </StripFrame>
  )
}

type HeaderProps = {
  title: string
  isFolded: boolean
  products: ListingVariant[]
  height: number
  onPress: () => void
}

const AddonHeader = ({ title, isFolded, products, height, onPress }: HeaderProps) => (
  <Pressable
    testID="addon-container-header"
    role="button"
    aria-expanded={!isFolded}
    onPress={onPress}
    style={[styles.row, { height }]}
  >
    <View>
      <Text variant="title8" style={styles.title}>
        {title}
      </Text>
      {isFolded && (
        <Text variant="text2" style={styles.hint} testID="addon-container-header-subtext">
          Explore Handpicked Options for you
        </Text>
      )}
    </View>
    {isFolded ? <ThumbnailCards products={products.slice(0, 3)} /> : <ChevronUp size={20} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  title: { color: color.smokeyGreyDark },
  hint: { color: color.grey1 },
})

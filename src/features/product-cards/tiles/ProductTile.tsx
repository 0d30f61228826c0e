import { StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import type { ListingItem } from '@/shop/product/records'
import { ProductListType } from '@/shop/vocabulary'
import { stripRow } from '../add-ons/AddonRegister'
import { FBTStrip } from '../add-ons/FBTProducts'
import { AddonContainer } from '../add-ons/listing-strip/AddonContainer'
import { CompactProductTile } from '../compact/CompactProductTile'
import type { StripUse } from '../compact/useCompactTile'
import { RMProductTile } from '../raw-material/RMProductTile'
import { ProductGroup } from './ProductGroup'
import { VariantProductTile } from './VariantProductTile'

type Props = StripUse & {
  item: ListingItem
  index: number
  selectedCategoryId?: number
  /** "CONDENSED" asks for compact tiles, which the host must allow as well. */
  viewType?: string
  isVLPEnabled?: boolean
  isCompactTileEnabled?: boolean
}

/** One row of a listing. Its type decides which card draws it. */
export const ProductTile = (props: Props) => (
  <ErrorBoundary subject={props.item}>
    <Row {...props} />
  </ErrorBoundary>
)

function Row({ item, viewType, isVLPEnabled, isCompactTileEnabled, isVLPAddonEnabled, ...place }: Props) {
  const [product] = item.products ?? []
  switch (item.type) {
    case ProductListType.VARIANT:
      if (!product) return null
      return viewType === 'CONDENSED' && isVLPEnabled ? (
        <View style={styles.row}>
          <View style={styles.compact}>
            <CompactProductTile
              data={product}
              isCompactTileEnabled={isCompactTileEnabled}
              isVLPAddonEnabled={isVLPAddonEnabled}
              {...place}
            />
            {isVLPAddonEnabled && (
              <AddonContainer
                variantId={product.variantId ?? ''}
                onUnfold={() => place.bringIntoSight?.(place.index)}
              />
            )}
          </View>
        </View>
      ) : (
        <>
          <View style={styles.row}>
            <VariantProductTile data={product} {...place} />
          </View>
          <FBTStrip row={stripRow(product)} />
        </>
      )
    case ProductListType.GROUP:
      return (
        <>
          <ProductGroup group={item} {...place} />
          <FBTStrip row={stripRow(undefined, item)} />
        </>
      )
    case ProductListType.RM:
      return (
        <View style={styles.row}>
          <RMProductTile productData={item.rmDetails} />
        </View>
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: AppConstants.pagePadding, paddingBottom: 16 },
  compact: { borderRadius: 12, borderWidth: 1, borderColor: color.grey4, overflow: 'hidden' },
})

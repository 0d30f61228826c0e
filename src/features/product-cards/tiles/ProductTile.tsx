import { StyleSheet, View } from 'react-native'
import { AppConstants } from '@/core/utils/CommonConstants'
import { ProductListType } from '@/core/utils/vocabulary'
import { stripRow } from '../add-ons/AddonRegister'
import { FBTStrip } from '../add-ons/bought-together/FBTStrip'
import type { ListingItem } from '../data/records'
import { ProductGroup } from './ProductGroup'
import { VariantProductTile } from './VariantProductTile'

type Props = {
  item: ListingItem
  index: number
  selectedCategoryId?: number
}

/** One row of a listing. Its type decides which card draws it. */
export function ProductTile({ item, ...place }: Props) {
  switch (item.type) {
    case ProductListType.VARIANT:
      return (
        <>
          <View style={styles.row}>
            <VariantProductTile data={item.products?.[0]} {...place} />
          </View>
          <FBTStrip row={stripRow(item.products?.[0])} />
        </>
      )
    case ProductListType.GROUP:
      return (
        <>
          <ProductGroup group={item} {...place} />
          <FBTStrip row={stripRow(undefined, item)} />
        </>
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: AppConstants.pagePadding, paddingBottom: 16 },
})

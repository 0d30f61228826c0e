import { StyleSheet } from 'react-native'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { ListingVariant } from '@/shop/product/records'
import { isSoldOut, stockMessage } from '@/shop/product/stock'
import { openProduct } from '@/shop/product/openProduct'
import { ProductTag } from '../picture/ProductTag'
import { CardPictures } from './CardPictures'
import { DescriptionBox } from './DescriptionBox'
import { type CardPlace, useVariantCard } from './useVariantCard'

type Props = CardPlace & { data?: ListingVariant; selectedCategoryId?: number }

export function VariantProductTile({ data, ...props }: Props) {
  return data ? <Card data={data} {...props} /> : null
}

/** The full card of a product, as wide as the page or, in a group, a little narrower. */
function Card({ data, selectedCategoryId, ...place }: Props & { data: ListingVariant }) {
  const operations = useVariantCard(data, place)
  const isGroupProduct = !!place.groupDetails
  const width = isGroupProduct ? MEMBER_WIDTH : CARD_WIDTH
  const tag = data.primaryTag?.imageUrl
  return (
    <AnimatedPressable
      style={[styles.card, { width }]}
      pressedScale={0.98}
      onPress={() => openProduct(data.variantId ?? '', { previousPageSourceInfo: selectedCategoryId })}
      testID="productCard"
    >
      <CardPictures data={data} width={width - 2 * BORDER} isGroupProduct={isGroupProduct} />
      <DescriptionBox item={data} isGroupProduct={isGroupProduct} {...operations} />
      {!!tag && !isSoldOut(data.deliveryType) && (
        <ProductTag imageUrl={tag} top={stockMessage(data.deliveryType) ? BELOW_STOCK_MESSAGE : undefined} />
      )}
    </AnimatedPressable>
  )
}

const BORDER = 1
const BELOW_STOCK_MESSAGE = 38
const CARD_WIDTH = screenWidth - 2 * AppConstants.pagePadding
const MEMBER_WIDTH = screenWidth * 0.8

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: BORDER,
    borderColor: color.grey7,
    backgroundColor: color.white,
  },
})

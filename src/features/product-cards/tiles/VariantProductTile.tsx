import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { color } from '@/components/tokens/color'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { type ListedCategory, listingSourceInfo } from '@/framework/click-stream/listingEvents'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import { openProduct } from '@/shop/navigation/openProduct'
import type { ListingVariant, ListingItem } from '@/shop/product/records'
import { isSoldOut, stockMessage } from '@/shop/product/stock'
import { stripRow } from '../add-ons/AddonRegister'
import { useAddOnOffer } from '../add-ons/useAddOnOffer'
import { cardEvents } from '../analytics/cardEvents'
import { CardPictures } from './CardPictures'
import { DescriptionBox } from './DescriptionBox'
import { useCardOperations } from './useCardOperations'

type Props = CardPlace & { data: ListingVariant; selectedCategoryId?: number }

/** The full card of a product, as wide as the page or, in a group, a little narrower. */
export function VariantProductTile({ data, selectedCategoryId, ...place }: Props) {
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

type CardPlace = {
  index: number
  /** The group that the card belongs to, and its place in there. */
  groupDetails?: ListingItem
  secondaryIndex?: number
  /** Scrolls a row of the listing to where the customer sees all of it. */
  bringIntoSight?: (row: number) => void
}

function useVariantCard(data: ListingVariant, place: CardPlace) {
  const eventProps = useEventProps()
  const row = stripRow(data, place.groupDetails)
  const offerAddOns = useAddOnOffer(row)
  return useCardOperations(data, {
    row,
    async onAdded(quantity, listed) {
      tellHost(data, place, listed)
      cardEvents.added(data, quantity, eventProps, listed)
      if (await offerAddOns(data, listed)) place.bringIntoSight?.(place.index)
    },
  })
}

const tellHost = (
  { variantId = '', hasAddOns }: ListingVariant,
  { index, secondaryIndex, groupDetails }: CardPlace,
  listed: ListedCategory,
) =>
  saveAddedProductInfo({
    productId: variantId,
    source: 'listingpage',
    sourceInfo: listingSourceInfo(listed),
    position: index + 1,
    secondaryPosition: secondaryIndex === undefined ? undefined : secondaryIndex + 1,
    hasAddon: hasAddOns,
    isGroupedProduct: !!groupDetails,
    groupId: groupDetails?.id,
    groupName: groupDetails?.merchandiseName,
  })

type TagProps = { imageUrl: string; top?: number }

/** A label over a card's corner, such as "Bestseller", as wide as its picture makes it. */
const ProductTag = ({ imageUrl, top = 12 }: TagProps) => (
  <View style={[styles.tag, { top }]}>
    <Picture
      source={imageUrl}
      style={StyleSheet.absoluteFill}
      contentFit="contain"
      contentPosition="left"
      testID="productTag"
    />
  </View>
)

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: BORDER,
    borderColor: color.grey7,
    backgroundColor: color.white,
  },
  tag: { position: 'absolute', left: 0, width: 160, height: 20, pointerEvents: 'none' },
})

import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { isSoldOut } from '@/shop/product/stock'
import type { VLPVariant } from '../../data/records'

/** The picture of a card, with a label over its upper edge. */
export function VariantPicture({ variant }: { variant: VLPVariant }) {
  const { media, deliveryType, primaryTag, mediaTags } = variant
  const isOut = isSoldOut(deliveryType)
  const Frame = isOut ? GrayScale : View
  const tag = primaryTag?.imageUrl || mediaTags?.[0]?.imageUrl
  return (
    <View style={styles.frame}>
      <Frame>
        <ProductPicture
          url={media?.prImage}
          contentFit="cover"
          style={styles.picture}
          testID="product-card-image"
        />
        {!!tag && (
          <Picture
            source={tag}
            contentFit="contain"
            contentPosition={primaryTag?.imageUrl ? 'right' : 'center'}
            style={[styles.tag, primaryTag?.imageUrl ? styles.right : styles.centre]}
            testID="product-card-tag-image"
          />
        )}
      </Frame>
      {isOut && (
        <View style={styles.soldOut}>
          <Text variant="text2" lineHeight={16} color="$white">
            Sold Out
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 },
  tag: { position: 'absolute', top: 0, width: '78.46%', aspectRatio: 50 / 11 },
  right: { right: 0 },
  centre: { left: '10.77%' },
  soldOut: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(13, 13, 14, 0.75)',
  },
})

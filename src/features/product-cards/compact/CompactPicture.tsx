import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { ProductPicture } from '@/shop/product/ProductPicture'

type Props = { data: ListingVariant; showTags?: boolean }

export function CompactPicture({ data: { media, deliveryType, primaryTag }, showTags }: Props) {
  const picture = <ProductPicture url={media?.prImage} style={styles.picture} />
  if (isSoldOut(deliveryType)) {
    return (
      <View style={styles.frame}>
        <GrayScale>{picture}</GrayScale>
        <View style={styles.soldOut}>
          <Text variant="text2" color="$white">
            Sold Out
          </Text>
        </View>
      </View>
    )
  }
  return (
    <View style={styles.frame}>
      {picture}
      {showTags && !!primaryTag?.imageUrl && (
        <Picture
          source={primaryTag.imageUrl}
          style={styles.tag}
          contentFit="contain"
          contentPosition="right"
          testID="productTag"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden' },
  picture: { width: 134, aspectRatio: 104 / 71 },
  soldOut: {
    position: 'absolute',
    top: 0,
    width: 134,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${color.brenmarBlack}BF`,
  },
  tag: { position: 'absolute', top: 0, right: 0, width: 134, height: 22 },
})

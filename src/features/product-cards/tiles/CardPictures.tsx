import { StyleSheet, View } from 'react-native'
import type { ListingVariant } from '../data/records'
import { OverlayModel } from '../picture/OverlayModel'
import { ProductPicture } from '../picture/ProductPicture'

type Props = { data: ListingVariant; isGroupProduct: boolean }

export function CardPictures({ data: { media, deliveryType }, isGroupProduct }: Props) {
  const [url] = (isGroupProduct ? undefined : media?.images) ?? [media?.thumbnail]
  return (
    <View style={styles.area}>
      <OverlayModel deliveryType={deliveryType}>
        <ProductPicture url={url} style={styles.picture} />
      </OverlayModel>
    </View>
  )
}

const styles = StyleSheet.create({
  area: {
    aspectRatio: 104 / 71,
    overflow: 'hidden',
    borderTopLeftRadius: 11,
    borderTopRightRadius: 11,
  },
  picture: { flex: 1 },
})

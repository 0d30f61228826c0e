/*
 * Shows the pictures of a raw material in a carousel, in the order that `picturesInOrder` gives.
 * When `stockMessage` has something to say about the delivery type, its overlay lies on each
 * picture.
 */
import { View } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { picturesInOrder } from '@/shop/product/picturesInOrder'
import type { RMDetails } from '@/shop/product/records'
import { stockMessage } from '@/shop/product/stock'
import { OverlayModel } from '../picture/OverlayModel'
import { ProductPicture } from '@/shop/product/ProductPicture'

const width = screenWidth - 2 * AppConstants.pagePadding
/**
 * A page 410 wide is 200 high.
 */
const size = { width, height: width / 2.05 }

export function RMPictures({ productId, media, deliveryType }: RMDetails) {
  // Without pictures the carousel gets one empty address, so there is still a page to carry the
  // overlay.
  const images = picturesInOrder(media)
  return (
    <View style={size}>
      <Carousel
        // A list reuses its rows: the next raw material starts at its first picture as well.
        key={productId}
        images={images.length > 0 ? images : ['']}
        containerWidth={size.width}
        renderItem={({ item }) => (
          <View>
            <ProductPicture url={item} style={size} />
            {stockMessage(deliveryType) && <OverlayModel deliveryType={deliveryType} />}
          </View>
        )}
      />
    </View>
  )
}

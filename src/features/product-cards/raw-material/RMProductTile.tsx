/*
 * Puts together the card of a raw material: pictures, names, cuts, number of cuts and footer, with
 * a list of similar products that can open below. The tile owns the open state, and `RMFooter`
 * shows the toggle and calls back to change it. The other parts draw straight from the record they
 * are given.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Carousel from '@/components/carousel/Carousel'
import Divider from '@/components/divider/Divider'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { picturesInOrder } from '@/shop/product/picturesInOrder'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { RMDetails } from '@/shop/product/records'
import { stockMessage } from '@/shop/product/stock'
import { OverlayModel } from '../tiles/CardPictures'
import { OutOfStock, QuantityMap } from './QuantityMap'
import { RMFooter } from './RMFooter'
import { CutCountSection, RMName } from './RMWords'
import { SimilarRMList } from './SimilarRMList'

export function RMProductTile({ productData }: { productData?: RMDetails }) {
  // Keeps the record that was opened rather than a flag. When a list reuses this tile for another
  // product, the comparison below fails and the similar ones are closed without any reset. A new
  // object for the same product closes them too.
  const [opened, setOpened] = useState<RMDetails>()
  // Must stay after `useState`, since hooks have to run on every render, and before the
  // comparison, where two undefined values would count as open.
  if (!productData) return null
  const isSimilarOpen = opened === productData
  return (
    <View>
      <View style={styles.card}>
        <RMPictures {...productData} />
        <View style={styles.words}>
          <RMName {...productData} />
          <View style={styles.cuts}>
            <QuantityMap variants={productData.variations} />
            <OutOfStock data={productData.variations} />
          </View>
          <CutCountSection availableVariations={productData.availableVariations} />
          <Divider />
          <RMFooter
            productData={productData}
            isSimilarOpen={isSimilarOpen}
            onToggleSimilar={() => setOpened(isSimilarOpen ? undefined : productData)}
          />
        </View>
      </View>
      {isSimilarOpen && <SimilarRMList similarRMs={productData.similarRMs} />}
    </View>
  )
}

const width = screenWidth - 2 * AppConstants.pagePadding
const size = { width, height: width / 2.05 }

function RMPictures({ productId, media, deliveryType }: RMDetails) {
  // An empty list is replaced below by one empty address, which leaves a page for the stock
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

/**
 * `overflow: 'hidden'` clips the pictures to the rounded corners, and the similar list therefore
 * stands outside the card. The gap of 10 and the `cuts` margin of 6 leave 16 above the cuts,
 * enough for the chips that rise 9 over them.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.grey7,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  words: { gap: 10, padding: 12 },
  cuts: { marginTop: 6 },
})

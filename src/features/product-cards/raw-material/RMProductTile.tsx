import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/tokens/color'
import Divider from '@/components/divider/Divider'
import type { RMDetails } from '@/shop/product/records'
import { CutCountSection } from './CutCountSection'
import { OutOfStock } from './OutOfStock'
import { QuantityMap } from './QuantityMap'
import { RMFooter } from './RMFooter'
import { RMName } from './RMName'
import { RMPictures } from './RMPictures'
import { SimilarRMList } from './SimilarRMList'

/** The card of a raw material, a fish that is sold by the cut. */
export function RMProductTile({ productData }: { productData?: RMDetails }) {
  const [opened, setOpened] = useState<RMDetails>()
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

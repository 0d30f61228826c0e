/*
 * Builds the card of one offer: picture, tag and details, with the chef's message on top if there
 * is one. A message also squares the card's upper corners and adds the pointer, so that the two
 * read as one piece. The list snaps by the step exported here, which has to stay the width plus
 * the margin that the column uses.
 */
import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { horizontalScale, phoneWidth, screenHeight, screenWidth } from '@/core/utils/screen'
import { cardShadow, GiftPicture, GiftTag } from './giftParts'
import { InfluencerMessageBox } from './InfluencerMessageBox'
import { Pointer } from './pictures'
import { type ProductCardProps, ProductDetails } from './ProductDetails'

const WIDTH = phoneWidth - 50
const MARGIN = horizontalScale(16)
/** From one card to the next. */
export const CARD_STEP = WIDTH + MARGIN

export function ProductCard({ item, ...details }: ProductCardProps) {
  // When oos changes, the wrapper around this changes too, so React mounts the picture afresh and
  // it shimmers again.
  const picture = <GiftPicture url={item.productImage} />
  const hasMessage = !!item.message
  return (
    <View style={styles.column}>
      {hasMessage && <InfluencerMessageBox {...item} />}
      <View style={[cardShadow, hasMessage && styles.joined]}>
        <View style={[styles.card, hasMessage && styles.joined]}>
          <View>
            {item.oos ? <GrayScale>{picture}</GrayScale> : picture}
            {hasMessage && (
              <View style={styles.pointer}>
                <Pointer />
              </View>
            )}
            <GiftTag tag={item.tag} style={styles.tag} />
          </View>
          <ProductDetails item={item} {...details} />
        </View>
      </View>
    </View>
  )
}

/**
 * The card clips its content to the round corners, and on iOS that would cut off its own shadow,
 * so the shadow is on the view around it.
 */
const styles = StyleSheet.create({
  column: { width: WIDTH, marginLeft: MARGIN, marginBottom: 20 },
  joined: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  card: { borderRadius: 16, overflow: 'hidden' },
  pointer: { position: 'absolute', top: 0, left: 44 },
  tag: { position: 'absolute', bottom: 0, left: screenWidth * 0.04, height: screenHeight * 0.03 },
})

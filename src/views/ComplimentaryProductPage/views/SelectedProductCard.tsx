/*
 * Shows the gift that was chosen, with its picture, tag, title, price and weight, and nothing to
 * tap. The parts are those of the offer's card, but here the details are centred and of a fixed
 * height.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { horizontalScale, phoneWidth, scaleFontSize, verticalScale } from '@/core/utils/screen'
import type { ChosenGift } from '../data/records'
import { cardShadow, FreeBadge, GiftPicture, GiftTag, MrpAndWeight } from './giftParts'

/**
 * Any price that is falsy, such as 0 or undefined, shows the free badge. An offer's card differs:
 * it shows no price at all then.
 */
export const SelectedProductCard = ({ productDetails }: { productDetails: ChosenGift }) => {
  const { productImage, productTitle, tag, price, mrp, grammage } = productDetails
  return (
    <View style={styles.shadow}>
      <View style={styles.card}>
        <GiftPicture url={productImage} />
        <View style={styles.details}>
          <GiftTag tag={tag} style={styles.tag} />
          <PlainText numberOfLines={1} style={styles.title}>
            {productTitle}
          </PlainText>
          <View style={styles.row}>
            {price ? (
              <PlainText style={styles.title}>₹{price}</PlainText>
            ) : (
              <FreeBadge height={verticalScale(34)} />
            )}
            <MrpAndWeight mrp={mrp} grammage={grammage} />
          </View>
        </View>
      </View>
    </View>
  )
}

/**
 * Used both as the tag's height and as its offset upwards, so that its lower edge meets the top of
 * the details and it lies over the picture. It has to stand above the styles, which read it as the
 * module loads.
 */
const TAG_HEIGHT = verticalScale(17)

/**
 * With a phone width of 360 and an unscaled margin of 24 the card is 312 wide.
 */
const styles = StyleSheet.create({
  shadow: {
    ...cardShadow,
    width: phoneWidth - 2 * horizontalScale(24),
    marginTop: verticalScale(38),
    alignSelf: 'center',
  },
  card: { borderRadius: 16, overflow: 'hidden' },
  details: {
    height: verticalScale(81),
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: color.white,
  },
  tag: { position: 'absolute', top: -TAG_HEIGHT, left: horizontalScale(16), height: TAG_HEIGHT },
  title: { fontFamily: fonts.bold.family, fontSize: scaleFontSize(16), color: color.brenmarBlack },
  row: { flexDirection: 'row', alignItems: 'center' },
})

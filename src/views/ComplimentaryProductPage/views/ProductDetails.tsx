/*
 * Shows an offer's title, price, weight and what can be done with it. The offer's own fields
 * choose the price and the action, but isLoading comes from outside and overrides the action on
 * each card that gets it. A tap hands the whole offer back to handleProductSelection.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Spinner } from '@/components/spinner/Spinner'
import { PlainText } from '@/components/text/PlainText'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { horizontalScale, scaleFontSize, verticalScale } from '@/core/utils/screen'
import type { Offer } from '../data/records'
import { FreeBadge, MrpAndWeight } from './giftParts'

/**
 * All but the item is the same for each card of a list, so the carousel takes this type without
 * it.
 */
export type ProductCardProps = {
  item: Offer
  outOfStockMessage?: string
  ctaText?: string
  /** A choice is on its way into the cart, of whichever card. */
  isLoading: boolean
  /**
   * Called from the button alone, so never for an offer that is out of stock or while a choice is
   * loading.
   */
  handleProductSelection: (offer: Offer) => void
}

export const ProductDetails = ({ item, ...action }: ProductCardProps) => (
  <View style={styles.details}>
    <PlainText numberOfLines={1} style={styles.title}>
      {item.productTitle}
    </PlainText>
    <View style={styles.row}>
      <View style={[styles.row, styles.price]}>
        <Price {...item} />
        <MrpAndWeight mrp={item.mrp} grammage={item.grammage} isGrey={item.oos} />
      </View>
      <Action item={item} {...action} />
    </View>
  </View>
)

/**
 * A missing, empty or zero price shows nothing. "Free" in any case becomes a badge, and 49 becomes
 * ₹49.
 */
function Price({ priceText, oos }: ProductCardProps['item']) {
  if (!priceText) return null
  // The price may be a number, which has no toLowerCase, hence String.
  if (String(priceText).toLowerCase() !== 'free')
    return <PlainText style={styles.title}>₹{priceText}</PlainText>
  // In stock the badge is animated; out of stock it is a still, grey one.
  if (!oos) return <FreeBadge height={verticalScale(36)} />
  return (
    <View style={styles.greyBadge}>
      <PlainText style={styles.greyWords}>FREE</PlainText>
    </View>
  )
}

/**
 * Loading is checked first, so that during a choice there is no button left to tap a second time.
 */
function Action({ item, outOfStockMessage, ctaText, isLoading, handleProductSelection }: ProductCardProps) {
  if (isLoading) {
    return (
      <View style={styles.spinner}>
        <Spinner size={verticalScale(32)} />
      </View>
    )
  }
  if (item.oos) return <PlainText style={[styles.title, styles.red]}>{outOfStockMessage}</PlainText>
  return (
    <Pressable role="button" style={styles.button} onPress={() => handleProductSelection(item)}>
      <PlainText style={[styles.title, styles.white]}>{ctaText}</PlainText>
    </Pressable>
  )
}

/**
 * The spinner's box is as high as the button, so the row keeps its height when they change places.
 * The price group may shrink and wrap, which leaves room for the action beside a long weight.
 */
const styles = StyleSheet.create({
  details: {
    minHeight: verticalScale(86),
    justifyContent: 'space-between',
    paddingHorizontal: horizontalScale(16),
    paddingTop: verticalScale(10),
    paddingBottom: verticalScale(12),
    backgroundColor: color.white,
  },
  title: {
    fontFamily: fonts.bold.family,
    fontSize: scaleFontSize(16),
    lineHeight: scaleFontSize(22.4),
    color: color.brenmarBlack,
  },
  red: { flex: 1, textAlign: 'right', color: color.heartyRed },
  white: { color: color.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { flexShrink: 1, flexWrap: 'wrap', justifyContent: 'flex-start', marginRight: 8 },
  greyBadge: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 8, backgroundColor: color.grey1 },
  greyWords: { fontFamily: fonts.bold.family, fontSize: scaleFontSize(14), color: color.white },
  spinner: { width: horizontalScale(75), height: verticalScale(32), alignItems: 'center' },
  button: {
    height: verticalScale(32),
    justifyContent: 'center',
    paddingHorizontal: horizontalScale(12),
    borderRadius: 8,
    backgroundColor: color.heartyRed,
  },
})

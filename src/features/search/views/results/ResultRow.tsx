/*
 * Lays out one search result: name, prices and availability on the left, picture and cart control
 * on the right. Whether the product is sold out decides most of the variations, from the greyed
 * picture to the notice that replaces the delivery promise. Members also get a price line of their
 * own while the product is available. The row only calls onPress, and leaves opening and tracking
 * to its owner.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, View } from 'react-native'
import { Crown } from '@/components/icons/icons'
import { GrayScale } from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { across, color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'
import { screenWidth } from '@/core/utils/screen'
import type { OrvantaDetails } from '@/shop/membership/types'
import { notifyPages, useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import { inRupees, toNumber } from '@/shop/price/rupees'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { availabilityOf, isSoldOut } from '@/shop/product/stock'
import type { SearchProduct } from '../../data/searchResults'
import { ATCFrame } from './ATCFrame'
import { PriceLine } from './PriceLine'

/**
 * index and searchText are not shown. They pass through to the cart control.
 */
type Props = {
  product: SearchProduct
  index: number
  searchText: string
  isOrvantaMember: boolean
  orvantaDetails?: OrvantaDetails
  onPress: () => void
}

/**
 * The cart control is keyed by product id. A list such as FlashList reuses rows for other
 * products, and the key makes the control start afresh then, so no state of the former product
 * stays behind.
 */
export function ResultRow({ product, index, searchText, isOrvantaMember, orvantaDetails, onPress }: Props) {
  const { productId, name, media, deliveryType } = product
  // Read once for the whole row, so the picture, the band, the member price and the notice cannot
  // disagree.
  const isGone = isSoldOut(deliveryType)
  // Built once and placed in one of two spots below, bare or inside GrayScale, so both looks share
  // the same address and size.
  const picture = <ProductPicture url={media?.prImage} contentFit="cover" style={styles.picture} />
  return (
    <Pressable
      // iOS would read it out as one, and never come to the button on it.
      accessible={host.platform === 'android'}
      onPress={onPress}
      style={styles.row}
      testID="searchResult"
    >
      <View style={styles.words}>
        <Text
          variant="title8"
          color="$charcoalgrey"
          numberOfLines={2}
          style={styles.name}
          testID="searchResultName"
        >
          {name}
        </Text>
        <PriceLine product={product} />
        {isOrvantaMember && !isGone && <MemberPrice product={product} orvantaDetails={orvantaDetails} />}
        <View style={isOrvantaMember ? styles.lowerAvailability : styles.availability}>
          {isGone ? (
            <NotifyMeGradient productId={productId} />
          ) : (
            <AvailabilityModule {...availabilityOf(product)} />
          )}
        </View>
      </View>
      <View style={styles.side}>
        {isGone ? <GrayScale>{picture}</GrayScale> : picture}
        {isGone && (
          <View style={styles.soldOut}>
            <Text variant="text2" color="$white">
              Sold Out
            </Text>
          </View>
        )}
        <View style={styles.control}>
          <ATCFrame key={productId} product={product} index={index} searchText={searchText} />
        </View>
      </View>
    </Pressable>
  )
}

/**
 * The id of the one icon among the membership icons that stands before the member price.
 */
const BADGE = 2

/**
 * The price and the cashback are shown together or not at all, as the line names both.
 */
function MemberPrice({ product, orvantaDetails }: Pick<Props, 'product' | 'orvantaDetails'>) {
  const { orvantaPrice, orvantaCashbackPrice } = product
  // A missing value and a 0 both hide the line, so it never offers a price of nothing.
  if (!toNumber(orvantaPrice) || !toNumber(orvantaCashbackPrice)) return null
  // The match is strict, so an id that arrives as the string "2" does not count. Without a match,
  // or without an address on it, the crown is drawn instead.
  const icon = orvantaDetails?.icons?.find(({ id }) => id === BADGE)?.url
  return (
    <View style={styles.memberLine}>
      {icon ? (
        <Picture source={icon} contentFit="contain" style={styles.badge} />
      ) : (
        <Crown size={14} color={color.maroon3} />
      )}
      <Text variant="title11">Your Price</Text>
      <Text variant="title10" color="$maroon3" style={styles.memberPrice}>
        {inRupees(orvantaPrice)}
      </Text>
      <Text variant="title11" color="$maroon3">
        Via {inRupees(orvantaCashbackPrice)} Cashback
      </Text>
    </View>
  )
}

/** The place of the delivery promise, for a product that can't be delivered. */
function NotifyMeGradient({ productId }: { productId: string }) {
  // Only shows the state and has no press of its own, so a tap on it goes to the row.
  const { notifiedText } = useNotifyMe(productId, { page: notifyPages.search })
  // Tests for undefined and not for emptiness: any text, even an empty one, means that the request
  // has been made.
  const isNotified = notifiedText !== undefined
  // Green once notified and grey before. Both gradients keep their colour and fade to full
  // transparency, so they blend into whatever lies behind.
  return (
    <LinearGradient
      colors={
        isNotified
          ? ['rgba(152, 255, 169, 0.25)', 'rgba(152, 255, 169, 0)']
          : ['rgba(133, 133, 141, 0.15)', 'rgba(133, 133, 141, 0)']
      }
      {...across}
      style={styles.notice}
    >
      <Text variant="title11" textAlign="center" color={isNotified ? '$leafGreen1' : '$charcoalgrey'}>
        {notifiedText ?? 'Get notified when available'}
      </Text>
    </LinearGradient>
  )
}

/**
 * The 138 is the side column of 106 and 32 for the margins: on a screen 390 wide the words get
 * 252, and 252 + 106 + 32 = 390. Changing the picture's width therefore means changing the words
 * as well. The control's negative margin pulls it 12 up over the lower edge of the picture, and
 * the badge comes out 18 wide from 14 * 9 / 7.
 */
const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: '$4' },
  words: { width: screenWidth - 138 },
  name: { maxWidth: screenWidth - 142 },
  availability: { marginTop: '$1' },
  lowerAvailability: { marginTop: '$2' },
  side: { width: 106, alignItems: 'center' },
  picture: { width: 106, height: 72, borderRadius: 12 },
  soldOut: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    borderTopLeftRadius: '$12',
    borderTopRightRadius: '$12',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  control: { marginTop: -12 },
  memberLine: { flexDirection: 'row', alignItems: 'center', gap: '$1' },
  badge: { height: 14, aspectRatio: 9 / 7 },
  memberPrice: { paddingHorizontal: '$1', borderRadius: 4, backgroundColor: '$orvantaBackground' },
  notice: { paddingVertical: '$1', borderRadius: 4 },
})

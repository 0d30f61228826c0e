import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { inRupees, toNumber } from '@/shop/price/rupees'
import type { Amount } from '@/shop/product/records'

type Props = {
  /** One of 0 reads "FREE", one that is not known as nothing. */
  price?: Amount
  /** What it was before. Not shown where that is the same. */
  struckPrice?: Amount
  /** What makes up a price for members, told below it. */
  cashback?: Amount
  isMemberPrice?: boolean
}

/** The price on a small card, with what it was before. */
export const QuickAddPrice = ({ price, struckPrice, cashback, isMemberPrice = false }: Props) => (
  <View>
    <View style={styles.row}>
      {price === undefined ? null : toNumber(price) > 0 ? (
        <Text
          variant="title8"
          color={isMemberPrice ? '$maroon2' : '$brenmarBlack'}
          style={[styles.chip, isMemberPrice && styles.memberChip]}
          testID="quickAddPrice"
        >
          {inRupees(price)}
        </Text>
      ) : (
        <Text variant="title8" color="$leafGreen1" style={styles.chip} testID="quickAddPrice">
          FREE
        </Text>
      )}
      {!!struckPrice && toNumber(struckPrice) !== toNumber(price) && (
        <Text variant="text2" color="$grey3" striked>
          {inRupees(struckPrice)}
        </Text>
      )}
    </View>
    {isMemberPrice && toNumber(cashback) !== 0 && (
      <LinearGradient
        colors={[color.orvantaBackground, color.white]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.strip}
      >
        <Svg width={14} height={12} viewBox="0 0 18 16">
          <Path d="M1 14L3 4L7 8L9 2L11 8L15 4L17 14Z" fill={color.maroon3} />
        </Svg>
        <Text variant="title11" color="$maroon3">
          {inRupees(cashback)} Cashback
        </Text>
      </LinearGradient>
    )}
  </View>
)

const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  chip: { paddingHorizontal: '$1', marginLeft: -4, borderRadius: 4 },
  memberChip: { marginLeft: 0, backgroundColor: '$orvantaBackground' },
  strip: { flexDirection: 'row', alignItems: 'center', gap: '$1', marginTop: 2, padding: 2, borderRadius: 4 },
})

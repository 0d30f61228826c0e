/*
 * Lists what the membership brings to this order, as a gradient head and one row for each detail.
 * It only draws: OfferAndBenefitSection decides whether it is shown.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { across, color, gradients } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { inRupees } from '@/shop/price/rupees'
import type { OrvantaWidget } from '../../models/offers'

/**
 * A free detail shows its value as it is, in green; any other goes through inRupees. With a value
 * of 'FREE' and a waivedValue of 30, the row reads 30 struck through and then FREE. Without the
 * free flag, a value of 20 is shown as a price in grey. The double negation turns a waived 0 into
 * false, as React Native cannot draw a bare number outside a Text. The titles are the React keys,
 * so they have to differ within one list.
 */
export const OrvantaBenefitsApplied = ({ benefits }: { benefits: OrvantaWidget }) => (
  <View>
    <LinearGradient colors={gradients.orvantaMarron} {...across} style={styles.head}>
      <Picture source={benefits.orvantaIcon} contentFit="contain" style={styles.logo} />
      <View style={styles.title}>
        <Text variant="text2" color="$creamyWhite">
          {benefits.title}
        </Text>
        <Picture source={benefits.checkIcons} contentFit="contain" style={styles.check} />
      </View>
    </LinearGradient>
    <View style={styles.body}>
      {benefits.details.map(({ title, value, waivedValue, isFree }) => (
        <View key={title} style={styles.line}>
          <Text variant="text2" flex={1}>
            {AppConstants.bulletPoint} {title}
          </Text>
          {!!waivedValue && (
            <Text variant="text3" color="$grey2" striked>
              {inRupees(waivedValue)}
            </Text>
          )}
          <Text variant="title10" color={isFree ? '$leafGreen1' : '$smokeyGreyDark'}>
            {isFree ? value : inRupees(value)}
          </Text>
        </View>
      ))}
    </View>
  </View>
)

/**
 * The head and the body form one card: the head rounds the top, the body the bottom, and the body
 * leaves out its top border so that no line shows where they meet.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 38.67,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  logo: { width: 47.59, height: 18.67 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  check: { width: 16, height: 16 },
  body: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: color.grey4,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: color.creamyWhite,
  },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
})

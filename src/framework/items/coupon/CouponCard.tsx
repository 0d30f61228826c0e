import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { Accordion } from '@/components/accordion/Accordion'
import { ChevronDown } from '@/components/icons/icons'
import { GrayScale } from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import type { TrayCoupon } from '@/framework/containers/checkout/models/offers'
import couponSign from '@assets/images/coupon.png'
import { CouponCode } from './CouponCode'
import { CouponFrame } from './CouponFrame'
import { CouponHead } from './CouponHead'

type Props = {
  coupon: TrayCoupon
  /** What lies behind the card. */
  ground: string
  onApply: () => void
  onRemove: () => void
}

/** One of the coupons to choose from, with its terms. */
export function CouponCard({ coupon, ground, onApply, onRemove }: Props) {
  const { title, subTitle, iconPath, couponCode, longtnc = [], availability, isOfferApplied } = coupon
  const isDisabled = !availability
  const [isOpen, setIsOpen] = useState(false)
  const Icon = isDisabled ? GrayScale : View

  return (
    <CouponFrame
      type={isDisabled ? 'disabled' : isOfferApplied ? 'applied' : 'notApplied'}
      ground={ground}
      header={
        <CouponHead
          icon={
            <Icon>
              <Picture
                source={iconPath || couponSign}
                placeholder={couponSign}
                contentFit="contain"
                style={styles.icon}
              />
            </Icon>
          }
          title={title}
          subTitle={subTitle}
          subTitleColor={isDisabled ? '$yolkYellow1' : '$leafGreen1'}
          isApplied={isOfferApplied}
          isDisabled={isDisabled}
          onApply={onApply}
          onRemove={onRemove}
        />
      }
    >
      <View style={styles.body}>
        <Accordion
          isOpen={isOpen}
          header={
            <View style={styles.row}>
              <CouponCode text={couponCode} variant={isDisabled ? 'disabled' : 'normal'} />
              {longtnc.length > 0 && (
                <Pressable
                  role="button"
                  aria-expanded={isOpen}
                  hitSlop={8}
                  onPress={() => setIsOpen(!isOpen)}
                  style={styles.terms}
                >
                  <Text variant="title10" color="$grey1">
                    T&C
                  </Text>
                  <Animated.View
                    style={[motion.turn, { transform: [{ rotate: isOpen ? '-180deg' : '0deg' }] }]}
                  >
                    <ChevronDown size={16} color={color.grey1} />
                  </Animated.View>
                </Pressable>
              )}
            </View>
          }
        >
          <Text variant="title10" color="$smokeyGreyLight" marginTop="$3" marginBottom="$1">
            Terms & Conditions
          </Text>
          {longtnc.map((term, index) => (
            <View key={index} style={styles.term}>
              <Text variant="text3">{AppConstants.bulletPoint}</Text>
              <Text variant="text2" color="$smokeyGreyLight" flex={1}>
                {term.trim()}
              </Text>
            </View>
          ))}
        </Accordion>
      </View>
    </CouponFrame>
  )
}

const motion = css.create({ turn: { transitionProperty: 'transform', transitionDuration: 300 } })

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  body: { padding: 12, paddingTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  term: { flexDirection: 'row', gap: 4 },
})

/*
 * Shows the order's coupon in one of three forms, chosen by the coupon's own flags: empty, applied
 * or not applied. The empty form is a single button to the tray of coupons; the other two share a
 * frame with a head to apply or remove and a link to that tray. Whether a coupon is applied is
 * read from the prop and never kept here. Presses within the frame send an interaction event
 * before they act.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { Lottie } from '@/components/media/Lottie'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { across, color } from '@/components/tokens/color'
import { CouponFrame } from '@/framework/items/coupon/CouponFrame'
import { CouponHead } from '@/framework/items/coupon/CouponHead'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { AnalyticsContainerType } from '@/framework/tracking/vocabulary'
import couponAnimation from '@assets/animations/coupon.json'
import type { ActiveCoupon } from '../../models/offers'
import { useCheckoutOperations } from '../../state/CheckoutContext'

/** The coupon of this order, the best one for it, or the way to them all. */
export const CouponSelecter = withFrameworkItem(function CouponSelecter({
  coupon,
}: {
  coupon: ActiveCoupon
}) {
  const { title, subTitle, couponCode = '', iconPath, isOfferApplied } = coupon
  const { applyCoupon, removeCoupon, openSheet } = useCheckoutOperations()
  // Called ahead of the branch for the empty coupon, so that both paths run the same hooks. The
  // coupon's name and code are given once here instead of with each event.
  const { itemAnalytics } = useItem({
    id: '9',
    type: AnalyticsContainerType.item.coupon,
    baseContextValues: {
      widget: { widgetId: '9', widgetName: 'coupon' },
      coupon: { name: title, code: couponCode },
    },
  })
  // Makes a press handler and runs nothing yet. The event goes out before the action, so it
  // records the press and not its outcome. The action is called without arguments, which keeps the
  // press event from reaching removeCoupon.
  const reported = (interactionName: string, action: () => unknown) => () => {
    itemAnalytics.sendInteractionEvent({ interactionName })
    void action()
  }
  const openTray = () => openSheet('couponTray')

  // Comes before the frame because an empty coupon has nothing to apply or remove. Its press opens
  // the tray directly, without an interaction event.
  if (coupon.isEmptyCoupon) return <EmptyCoupon title={title} subTitle={subTitle} onPress={openTray} />
  return (
    <CouponFrame
      type={isOfferApplied ? 'applied' : 'notApplied'}
      header={
        <CouponHead
          icon={isOfferApplied ? <Picture source={iconPath} style={styles.icon} /> : sign}
          title={title}
          subTitle={subTitle}
          subTitleColor="$grey1"
          isApplied={isOfferApplied}
          onApply={reported('applyCoupon', () => applyCoupon(couponCode))}
          onRemove={reported('removeCoupon', removeCoupon)}
        />
      }
    >
      <Pressable role="button" onPress={reported('viewAllCoupon', openTray)} style={styles.all}>
        <Text variant="title10">View all coupons</Text>
        <ChevronRight size={16} color={color.heartyRed} />
      </Pressable>
    </CouponFrame>
  )
})

type EmptyProps = { title: string; subTitle?: string; onPress: () => void }

/**
 * The border is the gradient itself, showing through a padding of 1 around the white button. The
 * inner radius of 11 is the outer 12 less that padding, which keeps the two curves parallel.
 */
const EmptyCoupon = ({ title, subTitle, onPress }: EmptyProps) => (
  <LinearGradient colors={['#26955D', '#B2EABB', '#26955D']} {...across} style={styles.border}>
    <Pressable role="button" onPress={onPress} style={styles.empty}>
      {sign}
      <Text variant="title8" flex={1}>
        {title}
      </Text>
      {!!subTitle && (
        <Text variant="title10" color="$leafGreen1">
          {subTitle}
        </Text>
      )}
      <ChevronRight size={16} color={color.leafGreen1} />
    </Pressable>
  </LinearGradient>
)

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  all: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    padding: 10,
    paddingTop: 4,
  },
  border: { padding: 1, borderRadius: 12 },
  empty: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 11,
    backgroundColor: color.white,
  },
})

/**
 * Shared by the empty form and the head of a coupon not yet applied. It is built on load and reads
 * styles, so it must stay below them; the components above use it only when they render.
 */
const sign = (
  <View style={styles.icon}>
    <Lottie source={couponAnimation} style={styles.icon} />
  </View>
)

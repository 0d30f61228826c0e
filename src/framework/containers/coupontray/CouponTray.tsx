import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import BottomSheet, { BottomSheetScrollView } from '@/components/bottom-sheet/BottomSheet'
import { GrabBar } from '@/components/bottom-sheet/GrabBar'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { screenHeight } from '@/core/utils/screen'
import { CouponCard } from '@/framework/items/coupon/CouponCard'
import type { SheetHandle } from '../checkout/sheets/createSheets'
import { usePayload } from '../checkout/sheets/usePayload'
import { useCheckoutOperations } from '../checkout/state/CheckoutContext'
import { CouponEntry } from './CouponEntry'
import { OrvantaStrip } from './OrvantaStrip'

/** All coupons of the cart, a field for the code of another, and what a member would save besides. */
export function CouponTray({ ref }: { ref?: Ref<SheetHandle<undefined>> }) {
  const { sheet, close } = usePayload(ref)
  const { page, applyCoupon, removeCoupon } = useCheckoutOperations()
  const { bottom } = useSafeAreaInsets()
  const coupons = page?.coupon?.tray?.couponList ?? []

  return (
    <BottomSheet
      ref={sheet}
      height={screenHeight * 0.8}
      duration={400}
      showCloseIcon={false}
      containerStyle={styles.sheet}
    >
      <View style={styles.head}>
        <GrabBar />
        <Text variant="title4">Apply Coupon</Text>
      </View>
      <BottomSheetScrollView
        testID="couponTray"
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 50 }]}
      >
        <CouponEntry onApply={applyCoupon} />
        {page?.trayOrvantaWidget && <OrvantaStrip widget={page.trayOrvantaWidget} />}
        {coupons.length === 0 && <EmptyView />}
        {coupons.map((coupon, index) => (
          <CouponCard
            key={coupon.couponCode ?? index}
            coupon={coupon}
            ground={LegacyColors.WHISPER_BLUE}
            onApply={() => {
              close()
              void applyCoupon(coupon.couponCode ?? '')
            }}
            onRemove={() => void removeCoupon()}
          />
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

const EmptyView = () => (
  <View style={styles.empty}>
    <Svg width={174} height={148} viewBox="0 0 174 148" fill="none">
      <Circle cx={87} cy={74} r={70} fill={color.grey4} />
      <Path
        d="M34 50H140V66A10 10 0 0 0 140 86V102H34V86A10 10 0 0 0 34 66Z"
        fill={color.white}
        stroke={color.grey2}
        strokeWidth={2}
      />
      <Path d="M72 64V90M102 66L86 88" stroke={color.grey3} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={86} cy={68} r={4} fill={color.grey3} />
      <Circle cx={102} cy={86} r={4} fill={color.grey3} />
    </Svg>
    <Text variant="title8" color="$grey1" textAlign="center">
      Uh-oh, no coupons available!
    </Text>
    <Text variant="text1" color="$grey1" textAlign="center">
      If you have a coupon code, type it in the input-box above & unlock savings.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  sheet: { backgroundColor: LegacyColors.WHISPER_BLUE },
  head: {
    gap: 10,
    paddingHorizontal: 16,
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderColor: color.grey5,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: color.white,
  },
  content: { gap: 10, paddingTop: 20, paddingHorizontal: 16 },
  empty: { alignItems: 'center', gap: 20, marginTop: 50 },
})

/*
 * Gathers the coupon, the membership's benefits and the wallet under one title, handing each part
 * of the section's value to its own component.
 */
import { StyleSheet, View } from 'react-native'
import SectionTitle from '@/components/section-title/SectionTitle'
import { color } from '@/components/tokens/color'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { ImpressionType } from '@/framework/tracking/vocabulary'
import type { SectionProps } from '../../models/sections'
import { BrenmarWallet } from './BrenmarWallet'
import { CouponSelecter } from './CouponSelecter'
import { OrvantaBenefitsApplied } from './OrvantaBenefitsApplied'

/** Everything that makes the order cheaper. */
export const OfferAndBenefitSection = withFrameworkContainer(function OfferAndBenefitSection({
  section: { value },
}: SectionProps<'offersAndBenefits'>) {
  // Kept above the return so that the hook runs on every render.
  useContainer({ id: 'NA', type: 'NA', impressionType: ImpressionType.blockImpressionEvent })
  const { coupon, orvanta, wallet } = value ?? {}
  // Hides the section only when a value came with none of the three parts. With no value at all,
  // the title and an empty wallet row are still drawn.
  if (value && !coupon && !orvanta && !wallet) return null

  // The wallet row is always there, while the other two need their data.
  return (
    <View testID="offersAndBenefitsSection" style={styles.section}>
      <SectionTitle title="Offers & Benefits" orientation="left" size="large" />
      {coupon && <CouponSelecter coupon={coupon.activeCoupon} />}
      {orvanta?.showOrvanta && <OrvantaBenefitsApplied benefits={orvanta} />}
      <BrenmarWallet wallet={wallet ?? {}} />
    </View>
  )
})

const styles = StyleSheet.create({
  section: { gap: 16, marginTop: 12, padding: 16, backgroundColor: color.white },
})

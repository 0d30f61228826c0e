import { StyleSheet, View } from 'react-native'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Picture } from '@/components/media/Picture'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { MembershipOffer, Benefit } from '../types'
import { formatSubtext, type TextLine } from './formatSubtext'
import { JoinButton } from './JoinButton'

type Props = { offer: MembershipOffer; imageUrl: string; onJoined: () => void }

export function Offer({ offer, imageUrl, onJoined }: Props) {
  const [firstLine, secondLine] = formatSubtext(offer.displayText)
  const [subtext] = formatSubtext(offer.displaySubText)
  return (
    <View style={styles.offer}>
      <View style={styles.grabBar} />
      <View style={styles.product}>
        <ProductPicture url={imageUrl} style={styles.picture} />
        <View style={styles.words}>
          <View>
            <Headline line={firstLine} />
            <Headline line={secondLine} />
          </View>
          <View style={styles.subtextRow}>
            <Picture source={offer.icon} contentFit="contain" style={styles.icon} />
            <PlainText style={styles.subtext}>{Object.values(subtext!).join('').trim()}</PlainText>
          </View>
        </View>
      </View>
      <View style={styles.divider} />
      <View style={styles.programme}>
        <Picture source={offer.logo} contentFit="contain" style={styles.logo} />
        <PlainText style={[Typography.text3, Typography.textWhite]}>{offer.tag}</PlainText>
      </View>
      <View style={styles.benefits}>
        {offer.benefits?.map((benefit, index) => (
          <BenefitsItem key={index} item={benefit} />
        ))}
      </View>
      <JoinButton membershipId={offer.variantId ?? ''} text={offer.ctaText} onJoined={onJoined} />
    </View>
  )
}

const Headline = ({ line }: { line?: TextLine }) => (
  <PlainText style={styles.headline}>
    {line?.firstSegment}
    <PlainText style={styles.gold}>{line?.priceSegment}</PlainText>
    {line?.lastSegment}
  </PlainText>
)

const gold = LegacyColors.YELLOW[400]

const BenefitsItem = ({ item: { icon, title, subTitle } }: { item: Benefit }) => (
  <View style={styles.tile}>
    <View style={styles.benefitTitle}>
      <Picture source={icon} contentFit="contain" style={styles.benefitIcon} />
      <GradientText colors={['#F7EDB6', '#F6CB91', '#E2A663']}>
        <PlainText style={Typography.title6}>{title}</PlainText>
      </GradientText>
    </View>
    <PlainText style={[Typography.title12, Typography.textWhite]}>{subTitle}</PlainText>
  </View>
)

const styles = StyleSheet.create({
  offer: { gap: 16, paddingHorizontal: 16, paddingTop: 8 },
  grabBar: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(255,255,255,0.3)',
  },
  product: { flexDirection: 'row', gap: 24 },
  picture: { width: 111, aspectRatio: 1.3875, borderRadius: 8 },
  words: { flex: 1, justifyContent: 'space-between' },
  headline: {
    ...Typography.title9,
    color: LegacyColors.WHITE,
    fontWeight: '700',
    lineHeight: 18.9,
    minHeight: 19,
  },
  gold: { color: gold },
  subtextRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 18, height: 16 },
  subtext: { ...Typography.title5, flexShrink: 1, color: gold, lineHeight: 22 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: gold },
  programme: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  logo: { width: 61, height: 24 },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
    borderColor: LegacyColors.YELLOW[400],
  },
  benefitTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  benefitIcon: { width: 16, height: 12 },
})

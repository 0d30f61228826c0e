import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextSegment } from '@/components/text/TextSegment'
import { across } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { OrvantaPrice } from '@/features/product-cards/compact/CompactPrice'
import { useIsMemberPriceOffered } from '@/shop/membership/OrvantaProvider'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { availabilityOf, isSoldOut } from '@/shop/product/stock'
import type { SectionSettings } from '../../data/experiment'
import { factsOf } from '../../data/facts'
import type { VLPSection, VLPVariant } from '../../data/records'
import { useListing } from '../../state/ListingContext'
import { DescriptionBox } from './DescriptionBox'
import { RegularPrice } from './RegularPrice'
import { SpicePill, TagPill } from './Pills'

type Props = {
  variant: VLPVariant
  section: VLPSection
  settings?: SectionSettings
  notifiedText?: string
}

/** All that a card says of its product, beside the picture. */
export function VariantWords({ variant, section, settings = {}, notifiedText }: Props) {
  const { kind } = useListing()
  const isMemberPriceOffered = useIsMemberPriceOffered(variant)
  const switches = { ...kind.cardSwitches, ...settings.visibilityConfig }
  const { title, shortMerchandiseName, headerTag, spiceLevel } = variant

  return (
    <View style={styles.words}>
      <View style={styles.block}>
        {switches.isRmSizeHeader && !!title && (
          <Text variant="text2" color="$smokeyGreyDark" numberOfLines={4} testID="product-card-title">
            {title}
          </Text>
        )}
        <TextSegment
          text={shortMerchandiseName}
          variant="title8"
          fontSize={15}
          numberOfLines={4}
          testID="product-name"
        />
        <View style={styles.pills}>
          {switches.isMiniDescriptionTag && !!headerTag && <TagPill text={headerTag} />}
          {switches.isSpicynessIndex && <SpicePill level={spiceLevel} />}
        </View>
        <DescriptionBox facts={factsOf(variant, section, settings.configurable, switches)} />
      </View>
      <View style={styles.block}>
        {isMemberPriceOffered && switches.isOrvantaPriceComparison ? (
          <OrvantaPrice item={variant} isHighlighted />
        ) : (
          <RegularPrice variant={variant} isCohortPriceComparison={switches.isCohortPriceComparison} />
        )}
        {isSoldOut(variant.deliveryType) ? (
          <GetNotifiedBox notifiedText={notifiedText} />
        ) : (
          <AvailabilityModule {...availabilityOf(variant)} />
        )}
      </View>
    </View>
  )
}

/** Invites customers to be told when the product is back, and says so once they will be. */
const GetNotifiedBox = ({ notifiedText }: { notifiedText?: string }) => (
  <LinearGradient
    colors={
      notifiedText
        ? ['rgba(168, 230, 155, 0.15)', 'rgba(168, 230, 155, 0)']
        : ['rgba(133, 133, 141, 0.15)', 'rgba(133, 133, 141, 0)']
    }
    {...across}
    style={styles.notice}
  >
    <Text
      variant="title11"
      lineHeight={14}
      color={notifiedText ? '$leafGreen1' : '$textPrimary'}
      textAlign="center"
    >
      {notifiedText || 'Get notified when available'}
    </Text>
  </LinearGradient>
)

const styles = tokenStyles({
  words: { flex: 1, justifyContent: 'space-between', gap: '$2', paddingRight: '$3' },
  block: { gap: '$1' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: '$1' },
  notice: { paddingVertical: 4, borderRadius: 4 },
})

/*
 * Closes the card of a raw material with its unit price and what can be done next. While it is in
 * stock, the availability and a "Choose" box are shown. Once it is sold out, they give way to a
 * toggle for similar products, provided there are some. The open state belongs to the parent, and
 * the footer just reflects it and reports presses.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronDown, ChevronRight, ChevronUp } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import type { RMDetails } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { ProductDeliveryType } from '@/shop/vocabulary'
import { boxes } from '../atc/sizes'
import { UnitPrice } from './RMWords'

type Props = { productData: RMDetails; isSimilarOpen: boolean; onToggleSimilar: () => void }

export function RMFooter({ productData, isSimilarOpen, onToggleSimilar }: Props) {
  const { deliveryType, nextAvailableBy, icon, expressType, similarRMs } = productData
  // False for a missing record, a missing list and an empty list alike. It has to be a boolean,
  // because a bare 0 before `&&` would be rendered, and React Native does not allow text outside a
  // text component.
  const hasSimilar = !!similarRMs?.products?.length
  // Full slots do not count as sold out: `All_SLOTS_FULL` goes on to the availability and "Choose"
  // below.
  if (isSoldOut(deliveryType)) {
    const Chevron = isSimilarOpen ? ChevronUp : ChevronDown
    return (
      <View style={styles.row}>
        <UnitPrice {...productData} />
        {hasSimilar && (
          <Pressable
            style={styles.toggle}
            onPress={onToggleSimilar}
            hitSlop={8}
            role="button"
            aria-expanded={isSimilarOpen}
          >
            <PlainText style={[Typography.title8, Typography.textRed]}>Similar fishes</PlainText>
            <Chevron size={16} color={LegacyColors.HEARTY_RED} />
          </Pressable>
        )}
      </View>
    )
  }
  // The "Choose" box has no press handler of its own, so it is a plain picture of a button within
  // the card.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <UnitPrice {...productData} />
        <AvailabilityModule
          deliveryType={ProductDeliveryType.rm}
          title={nextAvailableBy}
          iconUrl={icon}
          expressType={expressType}
        />
      </View>
      <View style={[boxes.REGULAR, styles.choose]}>
        <PlainText style={[Typography.title8, Typography.textWhite]}>Choose</PlainText>
        <ChevronRight size={14} color={LegacyColors.WHITE} />
      </View>
    </View>
  )
}

/**
 * `words` takes the width that is left, which keeps a long availability text from pushing the
 * "Choose" box out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  words: { flex: 1, gap: 8 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  choose: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: LegacyColors.HEARTY_RED,
  },
})

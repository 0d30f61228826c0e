/*
 * Lays out the membership plan in two rows: the programme with its prices, then the benefits with
 * the Add button. It keeps no state and touches no cart, as both presses go back to the card that
 * renders it.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ChevronDown } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { replaceHtmlTag } from '@/core/utils/parsing'
import { inRupees } from '@/shop/price/rupees'
import type { OrvantaWidgetValue } from '../../models/sections'
import { ExpiredBadge } from './StatusTag'

type Props = {
  /**
   * Must be there, though it may be empty: AddOrvantaCard puts {} in place of a missing one.
   */
  widget: NonNullable<OrvantaWidgetValue['widget']>
  onAdd: () => void
  /**
   * Called from the whole area of logo and tag, not from the arrow alone.
   */
  onKnowMore: () => void
}

/** The plan on offer: what it costs, and what it brings. */
export function OrvantaBody({ widget, onAdd, onKnowMore }: Props) {
  // The state matters only when it is exactly 'Expired', which puts a badge above the tag; the Add
  // button stays the same.
  const { logo, tag, plan = {}, benefitsMsg = '', state } = widget
  // Holds one benefit per line of the message. 'Free delivery\n\nExtra deals' gives three entries,
  // and the blank one is dropped while drawing, which leaves two bullets. A missing message gives
  // a single blank entry and so no bullets. Each text also serves as its React key, so the lines
  // are expected to differ.
  const benefits = benefitsMsg.split('\n').map((line) => replaceHtmlTag(line).trim())

  return (
    <View style={styles.body}>
      <View style={styles.row}>
        <Pressable role="button" onPress={onKnowMore} style={styles.programme}>
          <Picture source={logo} contentFit="contain" style={styles.logo} />
          <View style={styles.tag}>
            {state === 'Expired' && <ExpiredBadge />}
            <View style={styles.more}>
              <Text variant="title10" color="$smokeyGreyLight">
                {tag}
              </Text>
              <ChevronDown size={12} color={color.grey1} />
            </View>
          </View>
        </Pressable>
        <View style={styles.plan}>
          <Text variant="title10">{plan.name}</Text>
          <View style={styles.prices}>
            <Text variant="text3" color="$grey2" striked>
              {inRupees(plan.basePrice)}
            </Text>
            <Text variant="title10">{inRupees(plan.discountedPrice)}</Text>
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.benefits}>
          {benefits.filter(Boolean).map((benefit) => (
            <Text key={benefit} variant="text2" color="$smokeyGreyDark">
              {AppConstants.bulletPoint} {benefit}
            </Text>
          ))}
        </View>
        <Button size="small" gradient="orvanta" text="Add" onPress={onAdd} />
      </View>
    </View>
  )
}

/**
 * The benefits take the width that the Add button leaves, so a long line wraps beside the button.
 */
const styles = StyleSheet.create({
  body: { gap: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  programme: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 72, height: 34 },
  tag: { justifyContent: 'flex-end' },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  plan: { alignItems: 'flex-end' },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  benefits: { flex: 1, gap: 2 },
})

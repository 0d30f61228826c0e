/*
 * Draws a banner of one or two lines whose colours are looked up by the nudge state. Apart from
 * the drawing, it watches that same state and opens the confetti sheet when it turns to LOYALTY.
 * Without any message there is no banner, but the watching goes on.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { across, color, gradients } from '@/components/tokens/color'
import type { Color } from '@/components/tokens/tokens'
import { useOnChange } from '@/core/utils/useOnChange'
import type { SectionProps } from '../../models/sections'
import { useCheckoutOperations } from '../../state/CheckoutContext'

type NudgeStyle = { ground: readonly [string, string]; title: Color; subTitle: Color }

/**
 * The same colour at both ends makes the gradient flat, so every look can go through one
 * LinearGradient.
 */
const plain = (ground: string, title: Color): NudgeStyle => ({
  ground: [ground, ground],
  title,
  subTitle: '$smokeyGreyLight',
})
const good = plain(color.leafGreen7, '$leafGreen1')

/**
 * The undefined in the type makes each lookup deal with a state that is not listed.
 */
const looks: Record<string, NudgeStyle | undefined> = {
  LOYALTY: { ground: gradients.orvantaMarron, title: '$white', subTitle: '$white' },
  COUPON_APPLICABLE: good,
  BENEFITS_APPLICABLE: good,
  COUPON_APPLIED: good,
  COUPON_NOT_APPLICABLE: plain(color.yolkYellow4, '$brenmarBlack'),
}

/** How the cart stands with the offers, at its very top. Whoever becomes a member here is celebrated. */
export function TopNudge({ section }: SectionProps<'promotionNudge'>) {
  const { nudgeState = '', productSavingMessage, nudgeMessage, iconUrl } = section.value?.cart ?? {}
  const { openSheet } = useCheckoutOperations()
  // Has to stay above the return for a missing title: hooks must run on every render, and the
  // celebration does not depend on a message. Leaving LOYALTY passes false and opens nothing.
  useOnChange(nudgeState === 'LOYALTY', (isMember) => isMember && openSheet('confetti'))
  // The saving comes first and moves the nudge to the second line. With only a nudge, that becomes
  // the title and the second line stays away.
  const title = productSavingMessage || nudgeMessage
  const subTitle = productSavingMessage && nudgeMessage
  if (!title) return null

  // An unlisted or missing state gets dark text on a transparent ground.
  const look = looks[nudgeState] ?? plain(color.transparent, '$brenmarBlack')
  return (
    <LinearGradient colors={look.ground} {...across} style={styles.banner}>
      <View testID="top-nudge-container" style={styles.row}>
        {!!iconUrl && (
          <Picture
            source={iconUrl}
            contentFit="contain"
            style={[styles.icon, nudgeState === 'COUPON_NOT_APPLICABLE' && styles.narrow]}
          />
        )}
        <Text testID="top-nudge-title" variant="title8" color={look.title} flexShrink={1}>
          {title}
        </Text>
      </View>
      {!!subTitle && (
        <Text testID="top-nudge-subtitle" variant="text2" color={look.subTitle}>
          {subTitle}
        </Text>
      )}
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  banner: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 30, height: 20 },
  narrow: { width: 20 },
})

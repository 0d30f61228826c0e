/*
 * Draws a floating survey prompt with an animation, a question and two ways out. Rate hands the
 * survey to the host's own screen, while the cross calls back to the owner. The card keeps no
 * state, so it stays until the owner stops rendering it.
 */
import { View } from 'react-native'
import { Close } from '@/components/icons/icons'
import { Lottie } from '@/components/media/Lottie'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'
import type { Survey } from '../data/records'
import { INGRESS } from '../state/useNpsDetails'

type Props = { npsData: Survey; callback: () => void }

/** Floats over the page and asks whether the customer would recommend the shop. */
export function NPSNudgeView({ npsData, callback }: Props) {
  // Without meta info there is no asset either, so the card draws nothing. With an asset but no
  // question it does appear, yet pressing Rate does nothing, as the host needs a question to open.
  const { surveyId = 0, question, nudgeMetaInfo } = npsData.surveyMetaInfo ?? {}
  if (!nudgeMetaInfo?.asset) return null
  return (
    <View testID="npsNudge" style={styles.card}>
      <Lottie source={nudgeMetaInfo.asset} style={styles.animation} />
      <Text variant="title8" color="$smokeyGreyLight" numberOfLines={2} style={styles.question}>
        How Likely are you to recommend Brenmar?
      </Text>
      <AnimatedPressable
        role="button"
        hitSlop={5}
        onPress={() => question && host.openSurvey({ surveyId, ingress: INGRESS, question, survey: npsData })}
      >
        <Text variant="title8" color="$heartyRed">
          Rate
        </Text>
      </AnimatedPressable>
      <View style={styles.rule} />
      <AnimatedPressable
        accessibilityLabel="Close"
        role="button"
        hitSlop={{ top: 20, bottom: 20, left: 4, right: 20 }}
        onPress={callback}
      >
        <Close size={16} color={color.grey8} />
      </AnimatedPressable>
    </View>
  )
}

/**
 * Absolute placement lifts the card out of the page's layout, so nothing moves when it comes or
 * goes. Left and right together set its width.
 */
const styles = tokenStyles({
  card: {
    position: 'absolute',
    right: '$4',
    bottom: '$4',
    left: '$4',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$3',
    padding: '$3',
    borderRadius: '$16',
    backgroundColor: '$white',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  animation: { width: 62, height: 60 },
  question: { flex: 1, maxWidth: 160, marginRight: 'auto' },
  rule: { width: 1, height: 29.5, backgroundColor: '$grey5' },
})

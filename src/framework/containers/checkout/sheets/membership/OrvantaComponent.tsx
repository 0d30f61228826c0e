import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import Divider, { fadeIn } from '@/components/section-title/Divider'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { color, diagonal } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { replaceHtmlTag } from '@/core/utils/parsing'
import { Benefits } from './Benefits'
import { getSelectedVariant, type Plan, type Plans, type SubscriptionInfo } from './plans'
import { gold, Variants } from './Variants'

type Props = { offer: Plans; productId?: string; benefitsMessage?: string; onAdd: (plan: Plan) => void }

/** What the membership brings, and its plans to choose from. */
export function OrvantaComponent({ offer, productId, benefitsMessage, onAdd }: Props) {
  const { plans, subscriptionInfo, cta } = offer
  const [selected, setSelected] = useState(() => getSelectedVariant(plans, productId))
  const isExpired = subscriptionInfo.state === 'Expired'
  const title = isExpired ? subscriptionInfo.benefitsMsg : selected?.productDescriptors?.uspDescription
  const message = isExpired ? subscriptionInfo.persuasionMessage : benefitsMessage

  return (
    <View testID="orvantaPlans" style={styles.body}>
      <View style={styles.title}>
        <Picture source={selected?.media?.logo} contentFit="contain" style={styles.logo} />
        <GradientText colors={gold} {...diagonal}>
          <Text variant="title11">{replaceHtmlTag(title ?? '')}</Text>
        </GradientText>
      </View>
      <Benefits benefits={selected?.benefits ?? []} />
      <Savings savings={subscriptionInfo.savings} isExpired={isExpired} />
      {!!message && (
        <View style={styles.message}>
          <Divider colors={fadeIn} />
          <GradientText colors={gold}>
            <Text variant="title10">{replaceHtmlTag(message)}</Text>
          </GradientText>
          <Divider />
        </View>
      )}
      <Variants plans={plans} selected={selected} onSelect={setSelected} />
      <Button
        size="large"
        gradient="orvanta_secondary"
        color="$maroon2"
        text={cta}
        marginVertical="$3"
        onPress={() => selected && onAdd(selected)}
      />
    </View>
  )
}

type SavingsProps = { savings: SubscriptionInfo['savings']; isExpired: boolean }

/** What members save; for whoever was one, what it has been so far. */
function Savings({ savings, isExpired }: SavingsProps) {
  if (!savings?.savingMessage) return null
  const [flank, trailing] = savings.icons ?? []
  const icon = (source?: string) => !!source && <Picture source={source} style={styles.icon} />

  if (!isExpired) {
    return (
      <View style={styles.savings}>
        <DashedLine color="#F7EDB6" thickness={0.8} dash={3} />
        <View>
          <MarkupText markup={savings.savingMessage} style={styles.words} looks={looks} />
          <MarkupText markup={savings.savingsSubText} style={styles.words} looks={looks} />
        </View>
        <DashedLine color="#E2A663" thickness={0.8} dash={3} />
      </View>
    )
  }
  return (
    <View style={styles.savings}>
      <View style={styles.centred}>
        {icon(flank?.imageUrl)}
        <MarkupText markup={savings.savingMessage} style={styles.words} looks={looks} />
        {icon(flank?.imageUrl)}
      </View>
      {!!savings.savingAmountTag && (
        <View style={[styles.centred, styles.amount]}>
          <Text variant="title10" color="$white">
            {replaceHtmlTag(savings.savingAmountTag)}
          </Text>
          {icon(trailing?.imageUrl)}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  body: { gap: 6, paddingHorizontal: 16, paddingTop: 12 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, height: 40 },
  logo: { width: 78, height: 28 },
  savings: { gap: 8, marginTop: 4 },
  words: {
    fontFamily: fonts.medium.family,
    fontSize: 10,
    lineHeight: 20,
    color: color.white,
    textAlign: 'center',
  },
  stressed: { fontFamily: fonts.bold.family, color: color.white },
  centred: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  amount: {
    alignSelf: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: '#ffffff0d',
  },
  message: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
})

const looks = { font: { style: styles.stressed } }

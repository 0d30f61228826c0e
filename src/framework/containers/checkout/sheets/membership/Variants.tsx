import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Check } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color, diagonal } from '@/components/tokens/color'
import { inRupees } from '@/shop/price/rupees'
import type { Plan } from './plans'

export const gold = ['#F7EDB6', '#F6CB91', '#E2A663'] as const

type Props = { plans: Plan[]; selected?: Plan; onSelect: (plan: Plan) => void }

export const Variants = ({ plans, selected, onSelect }: Props) => (
  <View role="radiogroup" style={styles.row}>
    {plans.map((plan, index) => (
      <OrvantaOptionSelect
        key={plan.id ?? index}
        plan={plan}
        isSelected={plan.id === selected?.id}
        onPress={() => onSelect(plan)}
      />
    ))}
  </View>
)

type OptionProps = { plan: Plan; isSelected: boolean; onPress: () => void }

const OrvantaOptionSelect = ({ plan, isSelected, onPress }: OptionProps) => (
  <Pressable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.option}>
    <LinearGradient colors={isSelected ? gold : ['transparent', 'transparent']} style={styles.border}>
      <View style={styles.chip}>
        <View style={styles.prices}>
          <Text variant="title10" color="$white">
            {inRupees(plan.discountedPrice, { gap: ' ' })}
          </Text>
          <Text variant="text3" fontSize={8} color="$grey3" striked>
            {inRupees(plan.basePrice, { gap: ' ' })}
          </Text>
        </View>
        <Text variant="title10" color="$grey2">
          {plan.productDescriptors?.productShortname}
        </Text>
        <GradientText colors={gold} {...diagonal}>
          <Text variant="title11">{plan.persuasionMsg}</Text>
        </GradientText>
      </View>
    </LinearGradient>
    {isSelected && (
      <View style={styles.check}>
        <Check size={12} color={color.maroon2} />
      </View>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: { flexGrow: 1, flexBasis: 0, minWidth: 100, marginTop: 14 },
  border: { padding: 1, borderRadius: 12 },
  chip: {
    minHeight: 62,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 11,
    backgroundColor: '#551036',
  },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  check: {
    position: 'absolute',
    top: -10,
    right: 4,
    padding: 4,
    borderRadius: 10,
    backgroundColor: '#F6CB91',
  },
})

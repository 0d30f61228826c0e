import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimatedPressable } from '../pressable/AnimatedPressable'
import { Text } from '../text/Text'
import type { TextVariant } from '../text/variants'
import { tokenStyles } from '../tokens/tokens'

type Props = {
  label?: string
  variant?: TextVariant
  icon?: ReactNode
  isSelected: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** A filter that one tap switches on or off. */
export function FilterChip({ label, variant = 'title8', icon, isSelected, style, ...props }: Props) {
  return (
    <AnimatedPressable
      role="checkbox"
      aria-checked={isSelected}
      hitSlop={6}
      style={[styles.chip, isSelected && styles.selected, style]}
      {...props}
    >
      {icon}
      <Text variant={variant} color="$smokeyGreyDark" textAlign="center" flexShrink={1}>
        {label}
      </Text>
    </AnimatedPressable>
  )
}

const styles = tokenStyles({
  chip: {
    height: '$8',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$1',
    paddingHorizontal: '$3',
    borderWidth: 1,
    borderRadius: 24,
    borderColor: '$grey4',
    backgroundColor: '$white',
  },
  selected: { borderColor: '$heartyRed' },
})

import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { Check } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'

type Props = {
  title: string
  isChecked?: boolean
  onStateChange: (isChecked: boolean) => void
  containerStyle?: StyleProp<ViewStyle>
}

export function CheckBox({ title, isChecked = false, onStateChange, containerStyle }: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      hitSlop={5}
      style={[styles.row, containerStyle]}
      onPress={() => onStateChange(!isChecked)}
    >
      <View style={[styles.box, isChecked && styles.ticked]}>
        {isChecked && <Check size={12} color={LegacyColors.WHITE} />}
      </View>
      <PlainText
        style={[isChecked ? Typography.title6 : Typography.title7, Typography.textDarkGrey, styles.title]}
      >
        {title}
      </PlainText>
    </Pressable>
  )
}

const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    borderWidth: 1,
    borderColor: LegacyColors.GREY[200],
    backgroundColor: LegacyColors.WHITE,
  },
  ticked: { borderWidth: 0, backgroundColor: LegacyColors.HEARTY_RED },
  title: { flexShrink: 1, lineHeight: 20 },
})

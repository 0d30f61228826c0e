import { ActivityIndicator, Pressable } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'

type Props = {
  title: string
  onPress: () => void
  isActive: boolean
  isLoading: boolean
}

export function PrimaryButton({ title, onPress, isActive, isLoading }: Props) {
  return (
    <Pressable
      role="button"
      disabled={!isActive}
      style={[styles.button, isActive && styles.active]}
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator color={LegacyColors.WHITE} />
      ) : (
        <PlainText style={[Typography.title6, Typography.textWhite]}>{title}</PlainText>
      )}
    </Pressable>
  )
}

const styles = tokenStyles({
  button: {
    width: '50%',
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: LegacyColors.GREY[200],
  },
  active: { backgroundColor: LegacyColors.HEARTY_RED },
})

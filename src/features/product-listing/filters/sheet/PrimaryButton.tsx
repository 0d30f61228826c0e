import { ActivityIndicator, type DimensionValue, Pressable } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'

type Props = {
  title: string
  onPress: () => void
  height?: number
  width?: DimensionValue
  borderRadius?: number
  isActive?: boolean
  isLoading?: boolean
}

export function PrimaryButton({
  title,
  onPress,
  height,
  width,
  borderRadius = 8,
  isActive = true,
  isLoading = false,
}: Props) {
  return (
    <Pressable
      role="button"
      disabled={!isActive}
      style={[styles.button, isActive && styles.active, { height, width, borderRadius }]}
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
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: LegacyColors.GREY[200] },
  active: { backgroundColor: LegacyColors.HEARTY_RED },
})

import { Pressable, type PressableProps } from 'react-native'
import { host } from '@/core/host/host'
import { NavigationService } from '@/core/navigation/NavigationService'
import { createPressGate } from '@/core/utils/timing'
import { BackArrow } from '../icons/icons'
import { IOSBackArrow } from '../icons/IOSBackArrow'
import { color } from '../tokens/color'

type Props = PressableProps & { iconColor?: string }

export const BackIcon = (props: { color: string }) =>
  host.platform === 'android' ? <BackArrow {...props} /> : <IOSBackArrow {...props} />

/** One for all pages: the second half of a double tap may meet the arrow of the page below, and must not leave that too. */
const isFirstPress = createPressGate()

export function BackButton({
  onPress = () => NavigationService.goBack(),
  iconColor = color.brenmarBlack,
  children,
  ...props
}: Props) {
  return (
    <Pressable
      testID="backButton"
      accessibilityLabel="Back"
      role="button"
      hitSlop={5}
      onPress={(event) => isFirstPress() && onPress?.(event)}
      {...props}
    >
      {children ?? <BackIcon color={iconColor} />}
    </Pressable>
  )
}

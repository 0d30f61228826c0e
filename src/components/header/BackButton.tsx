import { useState } from 'react'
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

export function BackButton({
  onPress = () => NavigationService.goBack(),
  iconColor = color.brenmarBlack,
  children,
  ...props
}: Props) {
  // The page takes a moment to go, in which another tap would leave the one below it too.
  const [isFirstPress] = useState(createPressGate)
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

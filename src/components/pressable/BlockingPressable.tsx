import { Pressable, type PressableProps } from 'react-native'

type Props = PressableProps & { isEnabled?: boolean }

/** A button on a card that can itself be pressed: a tap on it is none on the card. */
export function BlockingPressable({ isEnabled = true, ...props }: Props) {
  return <Pressable role="button" hitSlop={5} disabled={!isEnabled} {...props} />
}

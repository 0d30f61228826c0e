/*
 * Draws a small red text button that hands its press to the caller, with a touch area 5 points
 * wider all round.
 */
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'

export const Help = ({ openHelpHandler }: { openHelpHandler: () => void }) => (
  <AnimatedPressable testID="HelpBox" role="button" hitSlop={5} onPress={openHelpHandler}>
    <Text testID="Help" variant="title6" color="$heartyRed">
      Help
    </Text>
  </AnimatedPressable>
)

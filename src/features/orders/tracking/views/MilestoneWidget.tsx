/*
 * Draws a rewards animation that opens the host's shipment campaign when pressed.
 */
import { Lottie } from '@/components/media/Lottie'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { space } from '@/components/tokens/scales'
import { host } from '@/core/host/host'

type Props = { bgLottie?: string; bgLottieAspectRatio?: number }

/**
 * The animation fills the width and the ratio sets its height: at 300 points wide, a ratio of 2
 * gives 150, the default 1 a square.
 */
export const MilestoneWidget = ({ bgLottie = '', bgLottieAspectRatio = 1 }: Props) => (
  <AnimatedPressable
    testID="milestoneWidget"
    accessibilityLabel="Your rewards"
    role="button"
    style={{ marginTop: space[5] }}
    onPress={() => host.openCampaign('SHIPMENT')}
  >
    <Lottie source={bgLottie} style={{ width: '100%', aspectRatio: bgLottieAspectRatio }} />
  </AnimatedPressable>
)

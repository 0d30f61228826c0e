import { Lottie } from '@/components/media/Lottie'
import { horizontalScale } from '@/core/utils/screen'
import freeBadge from '@assets/animations/freeBadge.json'

export const FreeBadge = ({ height }: { height: number }) => (
  <Lottie source={freeBadge} style={{ width: horizontalScale(96), height }} />
)

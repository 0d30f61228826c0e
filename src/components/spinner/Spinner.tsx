import onboardingLoader from '@assets/animations/onboardingLoader.json'
import { Lottie } from '../media/Lottie'

/** The red ring that turns while something loads. */
export const Spinner = ({ size }: { size: number }) => (
  <Lottie source={onboardingLoader} style={{ width: size, height: size }} />
)

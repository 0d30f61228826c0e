import onboardingLoader from '@assets/animations/onboardingLoader.json'
import { View } from 'react-native'
import { Lottie } from '../media/Lottie'

/** The red ring that turns while something loads. */
export const Spinner = ({ size }: { size: number }) => (
  <View role="progressbar">
    <Lottie source={onboardingLoader} style={{ width: size, height: size }} />
  </View>
)

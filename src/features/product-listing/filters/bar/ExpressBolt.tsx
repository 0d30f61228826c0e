import Svg, { Path } from 'react-native-svg'
import { color } from '@/components/tokens/color'

/** The sign of the fastest delivery. */
export function ExpressBolt() {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path d="M9.5 1L3 9H7L6.5 15L13 7H9Z" fill={color.yolkYellow1} />
    </Svg>
  )
}

import Svg, { Circle, Path } from 'react-native-svg'

/** Says that a picture is a video at rest. */
export const PlayIcon = ({ size = 36 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 36 36">
    <Circle cx={18} cy={18} r={17} fill="#00000073" stroke="#fff" strokeWidth={1.5} />
    <Path d="M14 11.5L25 18L14 24.5Z" fill="#fff" stroke="#fff" strokeWidth={2} strokeLinejoin="round" />
  </Svg>
)

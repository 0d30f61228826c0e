import Svg, { Circle, Path, Text as SvgText } from 'react-native-svg'
import { color as palette } from '../tokens/color'
import { fonts } from '../tokens/fonts'

type Props = { width: number; height: number; color?: string }

/** The name of the shop behind a fish on a plate. */
export const BrandLogo = ({ width, height, color = palette.heartyRed }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 150 60" accessibilityLabel="Brenmar" role="img">
    <Circle cx={22} cy={30} r={22} fill={color} />
    <Path
      d="M8 30C13 21 26 20 32 28L38 23V37L32 32C26 40 13 39 8 30Z"
      fill={color === palette.white ? palette.heartyRed : palette.white}
    />
    <Circle cx={16} cy={28.5} r={2} fill={color} />
    <SvgText x={50} y={39} fontFamily={fonts.black.family} fontSize={26} letterSpacing={-0.6} fill={color}>
      brenmar
    </SvgText>
  </Svg>
)

import Svg, { Circle, Path, Text as SvgText } from 'react-native-svg'
import { color as palette } from '../tokens/color'
import { fonts } from '../tokens/fonts'

type Props = { width: number; height: number; color?: string }

/** The name of the shop behind a fish on a plate. */
export const BrandLogo = ({ width, height, color = palette.heartyRed }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 150 60" accessibilityLabel="Brenmar" role="img">
    <Circle cx={24} cy={30} r={18} fill={color} />
    <Path
      d="M13 30C17 23 27 22 32 28L37 24V36L32 32C27 38 17 37 13 30Z"
      fill={color === palette.white ? palette.heartyRed : palette.white}
    />
    <Circle cx={19} cy={29} r={1.5} fill={color} />
    <SvgText x={47} y={39} fontFamily={fonts.black.family} fontSize={26} letterSpacing={-0.6} fill={color}>
      brenmar
    </SvgText>
  </Svg>
)

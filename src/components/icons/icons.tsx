import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { color as palette } from '../tokens/color'

type IconProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> }

/** An icon of one line, drawn on a field of 24 by 24. */
const line = (path: string, strokeWidth = 2) =>
  function Icon({ size = 24, color = palette.brenmarBlack, style }: IconProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={style}>
        <Path
          d={path}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    )
  }

export const BackArrow = line('M20 12H4M11 5L4 12L11 19')
export const Close = line('M6 6L18 18M18 6L6 18')
export const ChevronDown = line('M6 9L12 15L18 9')
export const ChevronUp = line('M6 15L12 9L18 15')
export const ChevronRight = line('M9 6L15 12L9 18')
export const Plus = line('M12 5V19M5 12H19')
export const Check = line('M5 12.5L10 17.5L19 7', 3)
export const CheckCircle = line('M3 12A9 9 0 1 0 21 12A9 9 0 1 0 3 12M8 12.5L11 15.5L16.5 9.5')
export const Retry = line('M20 4V9H15M19.5 9A8.5 8.5 0 1 0 20.5 13')
export const Search = line('M4 10.5A6.5 6.5 0 1 0 17 10.5A6.5 6.5 0 1 0 4 10.5M15.5 15.5L20.5 20.5')
export const Filter = line('M4 7H20M7 12H17M10 17H14')
export const Bell = line(
  'M6 9A6 6 0 0 1 18 9C18 15 20 17 20 17H4C4 17 6 15 6 9M10 20.5A2.2 2.2 0 0 0 14 20.5',
)
export const Lock = line('M6 11H18V20H6V11M8.5 11V8A3.5 3.5 0 0 1 15.5 8V11')
export const Calendar = line(
  'M4 7A2 2 0 0 1 6 5H18A2 2 0 0 1 20 7V18A2 2 0 0 1 18 20H6A2 2 0 0 1 4 18ZM4 10H20M8 3V6M16 3V6',
)
export const Fish = line(
  'M3 7L6 12L3 17C6 17 7 15 8 14C11 18 17 18 21 12C17 6 11 6 8 10C7 9 6 7 3 7M16.5 11V11.1',
)
export const FishSteak = line(
  'M4 12C4 7 8 4 13 5C18 6 21 10 20 14C19 18 14 20 9 19C6 18 4 16 4 12M9 12H15M12 10V14',
)
export const Spoons = line(
  'M8 4C6 4 5 6 5 8.5S6 12 8 12S11 11 11 8.5S10 4 8 4M8 12V20M16 4V20M13.5 4V9H18.5V4',
)
export const Info = line('M3 12A9 9 0 1 0 21 12A9 9 0 1 0 3 12M12 11V16.5M12 7.5V7.6')
export const Alert = line('M12 4L21.5 20H2.5ZM12 10V14.5M12 17.2V17.3')
export const Phone = line(
  'M5 4H9L11 9L8.5 10.5A11 11 0 0 0 13.5 15.5L15 13L20 15V19A1.5 1.5 0 0 1 18.5 20.5A15.5 15.5 0 0 1 3.5 5.5A1.5 1.5 0 0 1 5 4Z',
)
export const Pin = line(
  'M12 21C12 21 5 15 5 10A7 7 0 0 1 19 10C19 15 12 21 12 21ZM9.5 10A2.5 2.5 0 1 0 14.5 10A2.5 2.5 0 1 0 9.5 10',
)
export const Person = line('M8 8A4 4 0 1 0 16 8A4 4 0 1 0 8 8M4.5 20.5A7.5 7.5 0 0 1 19.5 20.5')
export const Receipt = line('M6 3H18V21L15 19L12 21L9 19L6 21ZM9 8H15M9 12H15')
export const Card = line(
  'M3 7A2 2 0 0 1 5 5H19A2 2 0 0 1 21 7V17A2 2 0 0 1 19 19H5A2 2 0 0 1 3 17ZM3 10H21M6.5 15H10',
)
export const Home = line('M4 11L12 4L20 11M6 9.5V20H18V9.5M10 20V14H14V20')
export const Work = line('M4 8H20V19H4V8M9 8V5H15V8M4 13H20')
export const Edit = line('M5 19L6 15L16 5L19 8L9 18L5 19M14 7L17 10')
export const More = line('M12 5V5.1M12 12V12.1M12 19V19.1', 3)
export const Trash = line('M4 7H20M9 7V4H15V7M6 7L7 20H17L18 7M10 11V16M14 11V16')
export const Clock = line('M3 12A9 9 0 1 0 21 12A9 9 0 1 0 3 12M12 7V12L15.5 14')
export const Trend = line('M3 17L9.5 10.5L13.5 14.5L21 7M15.5 7H21V12.5')
export const Crown = line('M4 18L3 7L8 11L12 5L16 11L21 7L20 18Z')

/*
 * Small pictures drawn as SVG in the app's colours. Each path is written in the units of its
 * viewBox, so the width and height can change without touching the path.
 */
import Svg, { Circle, Path } from 'react-native-svg'
import { color } from '@/components/tokens/color'
import { horizontalScale, verticalScale } from '@/core/utils/screen'

/** A gift that lost its bow. */
export const ErrorPicture = () => (
  <Svg width={60} height={60} viewBox="0 0 60 60" fill="none">
    <Circle cx={30} cy={30} r={30} fill={color.backgroundRed} />
    <Path d="M16 28H44V44H16ZM14 21H46V28H14ZM30 21V44" stroke={color.heartyRed} strokeWidth={2} />
    <Path d="M25 12L30 17L35 12M30 17V21" stroke={color.grey2} strokeWidth={2} strokeLinecap="round" />
  </Svg>
)

/** Joins a chef's message to the picture under it. */
export const Pointer = () => (
  <Svg width={horizontalScale(15)} height={verticalScale(17)} viewBox="0 0 15 17">
    <Path d="M0 0H15L4 17Z" fill={color.creamyWhite} />
  </Svg>
)

/**
 * Both sides scale horizontally to keep it square. The dot of the "i" is a line only 0.1 long,
 * which its round caps turn into a dot 2 wide.
 */
export const InfoPicture = () => (
  <Svg width={horizontalScale(21)} height={horizontalScale(21)} viewBox="0 0 21 21" fill="none">
    <Circle cx={10.5} cy={10.5} r={9} stroke={color.brenmarBlack} strokeWidth={1.8} />
    <Path d="M10.5 9.5V15M10.5 6V6.1" stroke={color.brenmarBlack} strokeWidth={2} strokeLinecap="round" />
  </Svg>
)

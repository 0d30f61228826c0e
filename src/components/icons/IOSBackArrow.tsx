import Svg, { Path } from 'react-native-svg'

export function IOSBackArrow({ color }: { color: string }) {
  return (
    <Svg width={30} height={30} viewBox="0 0 17 16" fill="none" style={{ transform: [{ translateX: -5 }] }}>
      <Path
        d="M10.5 12L6.5 8L10.5 4"
        stroke={color}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}

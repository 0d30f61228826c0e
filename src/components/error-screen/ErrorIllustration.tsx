import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg'
import { color } from '../tokens/color'

/** A shopping bag that came back empty-handed. */
export function ErrorIllustration() {
  return (
    <Svg width={220} height={160} viewBox="0 0 220 160" fill="none">
      <Path
        d="M31 96C22 62 47 25 88 22C118 20 132 8 160 20C194 35 205 74 189 103C172 134 42 137 31 96Z"
        fill={color.backgroundRed}
      />
      <Ellipse cx={110} cy={148} rx={58} ry={5} fill={color.grey4} />
      <G stroke={color.secondaryStroke} strokeWidth={2.5} strokeLinecap="round">
        <Path d="M40 54H58M30 62H50M164 44H184M172 52H196" />
        <Path d="M52 108V116M48 112H56M176 88V96M172 92H180" />
      </G>
      <G fill={color.blue2} stroke={color.brenmarBlack} strokeWidth={2.5} strokeLinejoin="round">
        <Path d="M118 66C116 48 122 36 134 27C132 20 134 13 139 8C142 13 146 16 151 17C156 18 161 17 165 14C165 22 160 29 152 31C153 45 148 57 140 66Z" />
        <Path
          d="M139 8C141 14 142 20 141 26M165 14C160 19 154 23 147 25"
          strokeWidth={1.5}
          strokeLinecap="round"
        />
      </G>
      <Path
        d="M86 66V54A14 14 0 0 1 114 54V66"
        stroke={color.brenmarBlack}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Path
        d="M68 62H152L146 142C146 145 143 147 140 147H80C77 147 74 145 74 142Z"
        fill={color.heartyRed}
        stroke={color.brenmarBlack}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Path d="M137 64H151L145 142C145 144 143 146 140 146H132Z" fill={color.maroon3} opacity={0.25} />
      <G fill={color.white}>
        <Circle cx={93} cy={96} r={5} />
        <Circle cx={121} cy={96} r={5} />
      </G>
      <Circle cx={94} cy={98} r={2.5} fill={color.brenmarBlack} />
      <Circle cx={122} cy={98} r={2.5} fill={color.brenmarBlack} />
      <Path d="M97 120C101 113 113 113 117 120" stroke={color.white} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  )
}

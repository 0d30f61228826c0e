import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import { across, color } from '@/components/tokens/color'

const green = ['#26955D', '#B2EABB', '#26955D'] as const
const white = ['#FFFFFF', '#FFFFFF'] as const

const looks = {
  applied: { border: green, body: ['#F6FEF8', '#F9FEFB', '#FBFDFB'], dashes: color.leafGreen3 },
  notApplied: { border: green, body: white, dashes: color.leafGreen3 },
  disabled: { border: [color.grey4, color.grey4], body: white, dashes: '#E5E5E5' },
} as const

type Props = {
  type: keyof typeof looks
  header: ReactNode
  /** What lies behind the frame, and shows in its notches. */
  ground?: string
  children: ReactNode
}

/** A ticket: two parts with a perforated line between them. */
export function CouponFrame({ type, header, ground = color.white, children }: Props) {
  const { border, body, dashes } = looks[type]
  const notch = { backgroundColor: ground, borderColor: border[0] }
  return (
    <LinearGradient colors={border} {...across} style={styles.frame}>
      <LinearGradient colors={body} start={{ x: 1, y: 0 }} end={{ x: 0, y: 0 }} style={styles.body}>
        {header}
        <View style={styles.divider}>
          <DashedLine color={dashes} />
          <View style={[styles.notch, styles.left, notch]} />
          <View style={[styles.notch, styles.right, notch]} />
        </View>
        {children}
      </LinearGradient>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: 10, overflow: 'hidden' },
  body: { borderRadius: 9 },
  divider: { justifyContent: 'center', height: 12, paddingHorizontal: 12 },
  notch: { position: 'absolute', width: 14, height: 12, borderWidth: 1, borderRadius: 6 },
  left: { left: -8 },
  right: { right: -8 },
})

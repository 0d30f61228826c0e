import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { host } from '@/core/host/host'
import { Lottie } from '../media/Lottie'
import { Picture } from '../media/Picture'
import { color } from '../tokens/color'

type Props = {
  /** What lies behind the content beside the gradient: "image", "lottie", or nothing. */
  type?: string
  source?: string
  gradientColors?: readonly [string, string, ...string[]]
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Paints what is behind a section. */
export const SectionWrapper = ({
  type,
  source,
  gradientColors = [color.grey11, color.grey11],
  containerStyle,
  children,
}: Props) => (
  <LinearGradient colors={gradientColors} style={containerStyle} testID="section-wrapper-gradient">
    {type === 'image' && (
      <Picture
        source={source}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        testID="section-wrapper-image"
      />
    )}
    {type === 'lottie' && !!source && (
      <Lottie
        source={source}
        fit="cover"
        style={[styles.motion, motionShape()]}
        testID="section-wrapper-lottie"
      />
    )}
    {children}
  </LinearGradient>
)

/** The animations are drawn for each platform's own player. */
const motionShape = () => ({ aspectRatio: host.platform === 'android' ? 0.33088235294117646 : 0.72 })

const styles = StyleSheet.create({ motion: { position: 'absolute', top: 0, width: '100%' } })

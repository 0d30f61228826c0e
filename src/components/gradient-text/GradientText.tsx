import MaskView from '@react-native-masked-view/masked-view'
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import type { ReactElement } from 'react'
import { View } from 'react-native'

export type GradientTextProps = Pick<LinearGradientProps, 'colors' | 'start' | 'end' | 'style'> & {
  children: ReactElement
}

export function GradientText({ children, ...gradient }: GradientTextProps) {
  return (
    <MaskView maskElement={children}>
      <LinearGradient {...gradient}>
        <View style={{ opacity: 0 }}>{children}</View>
      </LinearGradient>
    </MaskView>
  )
}

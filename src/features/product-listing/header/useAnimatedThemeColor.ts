import { useEffect } from 'react'
import { processColor } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'

type Options = {
  /** Comes from the server, so it may be missing or no colour at all. */
  backgroundColor?: string
  baseColor: string
}

/** The page's colour, and the same colour fading to each new one. */
export function useAnimatedThemeColor({ backgroundColor, baseColor }: Options) {
  const isColor = Boolean(backgroundColor) && processColor(backgroundColor) != null
  const themeColor = isColor ? backgroundColor! : baseColor
  const animatedColor = useSharedValue(themeColor)

  useEffect(() => {
    animatedColor.set(withTiming(themeColor, { duration: 400 }))
  }, [animatedColor, themeColor])

  return { themeColor, animatedColor }
}

import { useEffect } from 'react'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { isColor } from '@/components/tokens/isColor'

/** The service's colour for a page, unless it gives none or one that is no colour at all. */
export const themeColorOf = (backgroundColor: string | undefined, baseColor: string) =>
  isColor(backgroundColor) ? backgroundColor : baseColor

/** The page's colour, and the same colour fading to each new one. */
export function useAnimatedThemeColor(options: { backgroundColor?: string; baseColor: string }) {
  const themeColor = themeColorOf(options.backgroundColor, options.baseColor)
  const animatedColor = useSharedValue(themeColor)

  useEffect(() => {
    animatedColor.set(withTiming(themeColor, { duration: 400 }))
  }, [animatedColor, themeColor])

  return { themeColor, animatedColor }
}

import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { AnimatedPlainText, type PlainTextProps } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'

const OUT_OF_SIGHT = 50
const slide = { duration: 200 }
const jump = { duration: 5 }

type Props = Omit<PlainTextProps, 'children'> & { count: number; isLoading: boolean; spinnerColor?: string }

/** A number that rolls to its new value once it has loaded. The view around it clips the roll. */
export function AnimatedCounter({
  count,
  isLoading,
  spinnerColor = LegacyColors.GREY[100],
  style,
  ...props
}: Props) {
  const [last, setLast] = useState({ count, isLoading })
  const [leavingCount, setLeavingCount] = useState<number>()
  if (count !== last.count || isLoading !== last.isLoading) {
    setLast({ count, isLoading })
    if (!last.isLoading) setLeavingCount(isLoading ? last.count : undefined)
  }

  const shownCount = leavingCount ?? count
  const offset = useSharedValue(0)
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  const showNewCount = () => setLeavingCount(undefined)
  const roll = useEffectEvent(() => {
    const exit = shownCount <= count ? -OUT_OF_SIGHT : OUT_OF_SIGHT
    const leave = withTiming(exit, slide, (isFinished) => {
      if (isFinished) scheduleOnRN(showNewCount)
    })
    offset.set(withSequence(leave, withTiming(-exit, jump), withTiming(0, slide)))
  })
  useEffect(() => {
    if (!isLoading) roll()
  }, [isLoading])

  if (isLoading) return <ActivityIndicator size="small" color={spinnerColor} />
  return (
    <AnimatedPlainText {...props} style={[style, motion]}>
      {shownCount || ''}
    </AnimatedPlainText>
  )
}

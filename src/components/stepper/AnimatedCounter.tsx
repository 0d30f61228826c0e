import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, type TextStyle } from 'react-native'
import { css, type CSSStyle } from 'react-native-reanimated'
import { AnimatedPlainText } from '../text/PlainText'
import { noteMotion } from './watchedMotion'

/** It slides out of sight, jumps to the other side and slides back in. */
const SLIDE = 200
const JUMP = 5
const ROLL = SLIDE + JUMP + SLIDE
/** An animation starts a few frames after the view that brings it. */
const DELAY = 50

type Look = {
  digits?: StyleProp<TextStyle>
  spinnerColor?: string
  /** A count rolls in when it's first drawn too, not only when it has changed. */
  rollsIntoPlace?: boolean
}

export type AnimatedCounterProps = Look & {
  count: number
  /** What the count was before it changed. */
  countBefore: number
  isLoading: boolean
}

/** A number that rolls to its new value once it has loaded. The view around it clips the roll. */
export const AnimatedCounter = ({
  count,
  countBefore,
  isLoading,
  spinnerColor,
  ...look
}: AnimatedCounterProps) =>
  isLoading ? (
    <ActivityIndicator size="small" color={spinnerColor} />
  ) : (
    <RollingCount from={countBefore} to={count} {...look} />
  )

/** Rolls once, when it is first drawn. */
function RollingCount({ from, to, digits, rollsIntoPlace }: Look & { from: number; to: number }) {
  // A row that scrolls into sight rolls its count too, but nobody waits for that.
  const [isNew] = useState(from !== to)
  const [motion] = useState(from === 0 ? motions.appear : from <= to ? motions.rise : motions.fall)
  const [isOldShown, setIsOldShown] = useState(from > 0)

  useEffect(() => {
    if (isNew) noteMotion(ROLL + DELAY)
  }, [isNew])
  useEffect(() => {
    if (!isOldShown) return
    const timer = setTimeout(() => setIsOldShown(false), SLIDE)
    return () => clearTimeout(timer)
  }, [isOldShown])

  return (
    <AnimatedPlainText style={[digits, (isNew || rollsIntoPlace) && motion]}>
      {(isOldShown ? from : to) || ''}
    </AnimatedPlainText>
  )
}

const OUT_OF_SIGHT = 50

const at = (translateY: number) => ({ transform: [{ translateY }] })

const roll = (start: number, exit: number): CSSStyle<TextStyle> => ({
  animationName: css.keyframes({
    from: at(start),
    [`${(SLIDE / ROLL) * 100}%`]: at(exit),
    [`${((SLIDE + JUMP) / ROLL) * 100}%`]: at(-exit),
    to: at(0),
  }),
  animationDuration: ROLL,
  animationTimingFunction: 'ease-in-out',
})

const motions = {
  rise: roll(0, -OUT_OF_SIGHT),
  fall: roll(0, OUT_OF_SIGHT),
  appear: roll(-OUT_OF_SIGHT, -OUT_OF_SIGHT),
}

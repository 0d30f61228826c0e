import { useLayoutEffect, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Bell, Check, Lock, Plus } from '@/components/icons/icons'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import { LockedStepper, StepperFrame, type StepperLook } from '@/components/stepper/StepperFrame'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { Typography } from '@/components/tokens/Typography'
import { createBurst } from './burst'
import { useRollingCount } from './useCart'

/** Asks the owner for the quantity after the step. True when the cart took it. Tells the customer itself if not. */
type Step = (quantity: number) => Promise<boolean>

export type Steps = { addToCart: Step; removeFromCart: Step }

type Props = Steps & {
  /** How many the cart holds. The control shows nothing else. */
  quantity: number
  /** White and without words, for the corner of a picture. */
  isIcon?: boolean
  /** There can be no more of it. */
  isFull?: boolean
  onFullPress?: () => void
  /** Takes the place of the count while the product can't be changed. */
  onLockPress?: () => void
  /** Takes the place of the count of a sold-out product. True when the customer will be told. */
  onNotifyPress?: () => Promise<boolean>
}

/** The add-to-cart control of products that stand in the cart's own data, or are offered beside it. */
export function CartStepper({ onLockPress, onNotifyPress, ...props }: Props) {
  const { quantity, isIcon } = props
  const control = () => {
    if (onNotifyPress) return <NotifyMe isIcon={isIcon} onPress={onNotifyPress} />
    if (!onLockPress) return <AtcButton {...props} />
    if (quantity > 0) {
      return (
        <View style={styles.stepper}>
          <LockedStepper look={look} onPress={onLockPress} />
        </View>
      )
    }
    return <Face sign={Lock} word="Add" isIcon={isIcon} accessibilityLabel="Locked" onPress={onLockPress} />
  }
  return <View style={isIcon ? styles.iconRoom : styles.room}>{control()}</View>
}

function AtcButton({ quantity, isIcon, isFull, onFullPress, addToCart, removeFromCart }: Props) {
  const [{ more, less }] = useState(() => ({ more: createBurst(), less: createBurst() }))
  const [underway, setUnderway] = useState(0)
  const { count, countBefore, isBusy } = useRollingCount(quantity, underway > 0)
  const latest = useRef(quantity)
  useLayoutEffect(() => {
    latest.current = quantity
  })

  async function ask(change: Step, difference: 1 | -1) {
    setUnderway((steps) => steps + 1)
    await change(latest.current + difference)
    setUnderway((steps) => steps - 1)
  }
  const plus = () => more(() => (isFull ? onFullPress?.() : void ask(addToCart, 1)))

  if (count === 0) {
    return (
      <Face sign={Plus} word="Add" isIcon={isIcon} isPrimary={!isIcon} isLoading={isBusy} onPress={plus} />
    )
  }
  return (
    <View style={styles.stepper}>
      <StepperFrame
        count={count}
        countBefore={countBefore}
        isLoading={isBusy}
        isFull={isFull}
        look={look}
        onMinus={() => less(() => void ask(removeFromCart, -1))}
        onPlus={plus}
      />
    </View>
  )
}

function NotifyMe({ isIcon, onPress }: { isIcon?: boolean; onPress: () => Promise<boolean> }) {
  const [state, setState] = useState<'asked' | 'notified'>()
  const ask = async () => {
    setState('asked')
    setState((await onPress()) ? 'notified' : undefined)
  }
  const isNotified = state === 'notified'
  return (
    <Face
      sign={isNotified ? Check : Bell}
      word="Notify"
      isIcon={isIcon && !isNotified}
      isLoading={state === 'asked'}
      isDone={isNotified}
      onPress={ask}
    />
  )
}

type FaceProps = {
  sign: typeof Plus
  word: string
  isIcon?: boolean
  isPrimary?: boolean
  isLoading?: boolean
  /** There is nothing left to press for. */
  isDone?: boolean
  accessibilityLabel?: string
  onPress: () => void
}

/** The control while it has nothing to count. */
function Face({ sign: Sign, word, isIcon, isPrimary, isLoading, isDone, ...button }: FaceProps) {
  const ink = isPrimary ? color.white : isDone ? color.grey1 : color.heartyRed
  return (
    <BlockingPressable
      accessibilityLabel={word}
      {...button}
      isEnabled={!isDone && !isLoading}
      style={[styles.face, isPrimary && styles.primary, isIcon && styles.icon]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <>
          {!isIcon && (
            <Text variant="title10" style={{ color: ink }}>
              {word}
            </Text>
          )}
          <Sign size={isIcon ? 18 : 14} color={ink} />
        </>
      )}
    </BlockingPressable>
  )
}

const look: StepperLook = {
  frame: { borderRadius: 6 },
  middle: { backgroundColor: color.creamyWhite },
  digits: Typography.title10,
  spinnerColor: color.heartyRed,
  disabledColor: color.grey3,
}

const box = {
  width: 72,
  height: 28,
  borderRadius: 6,
  backgroundColor: color.white,
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.3,
  shadowRadius: 2,
  elevation: 1,
}

const styles = StyleSheet.create({
  room: { width: 72, height: 28, alignItems: 'flex-end' },
  /** What is wider grows over what stands to its left. */
  iconRoom: { width: 32, height: 28, alignItems: 'flex-end' },
  stepper: box,
  face: { ...box, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 32 },
  primary: { backgroundColor: color.heartyRed },
})

import { useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import { Sign } from '@/components/stepper/StepperFrame'
import LegacyColors from '@/components/tokens/LegacyColors'
import { type OnStep, useCart, useIsInCart } from '@/shop/cart/useCart'
import { AddButton } from './AddButton'
import { ATCExpandedView } from './ATCExpandedView'
import { NotifyButton, type NotifyButtonProps } from './NotifyButton'
import { boxes, ButtonSize, ButtonType, isCompact, raised } from './sizes'

export { ButtonSize, ButtonType }

type CounterProps = {
  productId: string
  onStep?: OnStep
  size?: ButtonSize
  /** How wide the compact control is while the cart holds nothing of the product. */
  initialCompactWidth?: number
  atcButtonStyle?: StyleProp<ViewStyle>
}

type Props = CounterProps &
  Omit<NotifyButtonProps, 'size' | 'containerStyle'> & {
    type?: ButtonType
    notifyButtonStyle?: StyleProp<ViewStyle>
  }

/** Adds a product to the cart, counts it, or offers to tell when it is back. */
export function ATCButton({
  productId,
  onStep,
  type = ButtonType.ADD,
  size = ButtonSize.REGULAR,
  initialCompactWidth,
  atcButtonStyle,
  notifyButtonStyle,
  ...notify
}: Props) {
  // A list reuses its cells: a tap must never count for the next product.
  if (type === ButtonType.NOTIFY) {
    return <NotifyButton key={productId} {...notify} size={size} containerStyle={notifyButtonStyle} />
  }
  return <Counter key={productId} {...{ productId, onStep, size, initialCompactWidth, atcButtonStyle }} />
}

function Counter({
  productId,
  onStep,
  size = ButtonSize.REGULAR,
  initialCompactWidth = 32,
  atcButtonStyle,
}: CounterProps) {
  const steps = useCart(productId, onStep)
  const [isOpen, setIsOpen] = useState(false)
  const isInCart = useIsInCart(productId, isOpen)
  if (isInCart && !isOpen) setIsOpen(true)

  if (isOpen) {
    return (
      <ATCExpandedView
        {...steps}
        productId={productId}
        size={size}
        collapsedWidth={initialCompactWidth}
        style={atcButtonStyle}
      />
    )
  }

  // The stepper is drawn while the tap waits for more of them: under the face, or at this width to grow from it.
  const takeTap = () => {
    setIsOpen(true)
    steps.addToCart()
  }
  if (isCompact(size)) {
    return (
      <BlockingPressable
        testID="addToCart"
        accessibilityLabel="Add"
        onPress={takeTap}
        style={[boxes[size], styles.lonePlus, { width: initialCompactWidth }, atcButtonStyle, styles.white]}
      >
        <Sign symbol="+" />
      </BlockingPressable>
    )
  }
  return <AddButton testID="addToCart" size={size} onPress={takeTap} style={atcButtonStyle} />
}

const styles = StyleSheet.create({
  lonePlus: {
    ...raised,
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { backgroundColor: LegacyColors.WHITE },
})

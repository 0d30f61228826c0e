import { useState, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import LegacyColors from '@/components/tokens/LegacyColors'
import { AddButton } from './AddButton'
import { ATCExpandedView } from './ATCExpandedView'
import { BlockingPressable } from '@/components/pressable/BlockingPressable'
import { createStepper, type Steps } from '@/shop/stepper/stepper'
import { NotifyButton, type NotifyButtonProps } from './NotifyButton'
import { Sign } from '@/components/stepper/StepperFrame'
import { boxes, ButtonSize, ButtonType, isCompact, raised } from './sizes'

export { ButtonSize, ButtonType }

type Props = Steps &
  Omit<NotifyButtonProps, 'size' | 'containerStyle'> & {
    /** What the cart holds of the product. */
    quantity?: number
    type?: ButtonType
    size?: ButtonSize
    /** How wide the compact control is while the cart holds nothing of the product. */
    initialCompactWidth?: number
    atcButtonStyle?: StyleProp<ViewStyle>
    notifyButtonStyle?: StyleProp<ViewStyle>
  }

/**
 * Adds a product to the cart, counts it, or offers to tell when it is back. A list that reuses its cells gives each
 * product's control a key, so that a tap never counts for the next product.
 */
export function ATCButton({
  quantity = 0,
  type = ButtonType.ADD,
  size = ButtonSize.REGULAR,
  initialCompactWidth = 32,
  atcButtonStyle,
  notifyButtonStyle,
  addToCart,
  removeFromCart,
  ...notify
}: Props) {
  const [stepper] = useState(() => createStepper(quantity))
  const isOpen = useSyncExternalStore(stepper.subscribe, () => stepper.getState().isOpen)

  if (type === ButtonType.NOTIFY) {
    return <NotifyButton {...notify} size={size} containerStyle={notifyButtonStyle} />
  }
  if (isOpen || quantity > 0) {
    return (
      <ATCExpandedView
        stepper={stepper}
        quantity={quantity}
        size={size}
        collapsedWidth={initialCompactWidth}
        style={atcButtonStyle}
        addToCart={addToCart}
        removeFromCart={removeFromCart}
      />
    )
  }

  // The stepper is drawn while the tap waits for more of them: under the face, or at this width to grow from it.
  const takeTap = () => {
    stepper.open()
    stepper.plus(addToCart)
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

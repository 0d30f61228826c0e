/*
 * Draws the bottom sheet with two ways on: to the checkout with the cart as it is, or clearing it
 * to repeat the order. The sheet keeps no state; its owner controls it through the ref and passes
 * in both actions. Each button reports its click before it acts.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { handleClickEvent } from './historyEvents'

/**
 * Neither button closes the sheet in here; the handlers receive no arguments, so the owner must
 * remember which order is to be repeated.
 */
type Props = {
  ref: Ref<BottomSheetHandle>
  goToCheckout: () => void
  clearCartAndReOrder: () => void
}

/** Asks whether an earlier order may take the place of what the cart holds. */
export function RepeatOrderSheet({ ref, goToCheckout, clearCartAndReOrder }: Props) {
  // A window up to 389 wide gets the smaller buttons, since the two share one row.
  const size = useWindowDimensions().width > 389 ? 'large' : 'medium'
  return (
    <BottomSheet ref={ref} height={215} showCloseIcon={false} swipeDownToClose={false}>
      <View style={styles.content}>
        <Text variant="title4">Items already added in cart</Text>
        <Text variant="title7" color="$grey1">
          Proceeding with Repeat Order will clear your existing cart items
        </Text>
        <View style={styles.buttons}>
          <Button
            text="Existing Cart"
            hierarchy="secondary"
            size={size}
            flex={1}
            onPress={() => {
              // The index is the button's place in the row, counted from 0.
              handleClickEvent({ clickName: 'ExistingCart', clickType: 'button', index: 0 })
              goToCheckout()
            }}
          />
          <Button
            text="Repeat"
            size={size}
            flex={1}
            onPress={() => {
              handleClickEvent({ clickName: 'RepeatOrder', clickType: 'button', index: 1 })
              clearCartAndReOrder()
            }}
          />
        </View>
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: 20, gap: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto' },
})

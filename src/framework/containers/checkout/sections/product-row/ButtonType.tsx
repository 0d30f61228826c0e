/*
 * Picks the control for one cart line by testing its delivery type and product type in a fixed
 * order, where the first match wins: nothing, a word to press, a small button, or else the full
 * stepper. Changes to the cart go through the reported steps, while the plain actions serve the
 * presses on a locked, full or sold-out line.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { NativePage } from '@/core/host/NativePage'
import type { useItem } from '@/framework/tracking/useItem'
import { CartStepper, type Steps } from '@/shop/cart/CartStepper'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { asNumber } from '@/shop/price/rupees'
import { type Product, ProductDeliveryType, ProductType } from '@/shop/product/cartProduct'

const { OOS, ALL_SLOTS_FULL, MCV_ERROR } = ProductDeliveryType
const { DIGITAL, SAMPLING, COMPLEMENTARY } = ProductType

export type RowActions = {
  /** Changes the cart to that many of the product. True when it did. */
  addToCart: (quantity: number) => Promise<boolean>
  removeProduct: (quantity: number) => Promise<boolean>
  /** True when the customer will be told that it is back. */
  notifyProduct: () => Promise<boolean>
  onOrvantaIngressPress: () => void
  onLockPress: () => void
  onDisablePress: () => void
}

type Props = {
  product: Product
  actions: RowActions
  /** The actions that change the cart, reported. */
  steps: Steps
  itemAnalytics: ReturnType<typeof useItem>['itemAnalytics']
}

/** The control at the end of a line of the cart: what it is depends on what the line is. */
export function ButtonType({ product, actions, steps, itemAnalytics }: Props) {
  const { deliveryType, productType, cta, surplusAvailable } = product
  // The steps take the new total and not the difference, so the buttons below send one more or one
  // less than this: from 1, adding sends 2 and removing sends 0.
  const quantity = asNumber(product.quantity) ?? 0
  const isUnavailable = deliveryType === MCV_ERROR || deliveryType === ALL_SLOTS_FULL
  // Stands ahead of the product types, so a membership or a gift that cannot be delivered has no
  // control either.
  if (isUnavailable || productType === COMPLEMENTARY) return null

  if (productType === DIGITAL) {
    const remove = () => {
      itemAnalytics.sendInteractionEvent({
        interactionName: 'RemoveOrvanta',
        widget: { widgetName: 'Orvanta' },
        product: { rfcSuccess: true },
      })
      void steps.removeFromCart(quantity - 1)
    }
    return <WordButton text="Remove" onPress={remove} />
  }
  // Must come before the check of cta, or a sold-out gift with a cta would offer Add or Remove
  // instead of another choice.
  if (productType === SAMPLING && deliveryType === OOS) {
    return <WordButton text="Change" onPress={chooseGift} />
  }
  if (productType === SAMPLING && cta) {
    // Any action but REMOVE leads to Add. Only the Remove button takes its label from the cta.
    return cta.action === 'REMOVE' ? (
      <Button
        size="small"
        hierarchy="tertiary"
        text={cta.text || 'Remove'}
        onPress={() => void steps.removeFromCart(quantity - 1)}
      />
    ) : (
      <Button
        size="small"
        hierarchy="secondary"
        text="Add"
        buttonStyle={styles.add}
        onPress={() => void steps.addToCart(quantity + 1)}
      />
    )
  }
  // Also reached by a gift that is in stock and has no cta. The line is full when the quantity
  // equals the surplus, such as 3 of 3. The notify and lock handlers are passed only when they
  // apply.
  return (
    <CartStepper
      {...steps}
      quantity={quantity}
      isFull={asNumber(surplusAvailable) === quantity}
      onFullPress={actions.onDisablePress}
      onNotifyPress={deliveryType === OOS ? actions.notifyProduct : undefined}
      onLockPress={product.locked ? actions.onLockPress : undefined}
    />
  )
}

const chooseGift = () =>
  NavigationModule.navigateTo({
    pageName: NativePage.giveAwayPage,
    context: { previousPageSource: 'cartpage', previousPageSourceInfo: '' },
    iosParams: 'type=giveawaySelectionPage',
  })

/**
 * The hit slop widens the touch area by 8 on each side, since a single word is a small target.
 */
const WordButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={8} onPress={onPress}>
    <Text variant="title10" color="$heartyRed">
      {text}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  add: {
    width: 72,
    height: 26,
    paddingHorizontal: 0,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.3,
    shadowRadius: 2,
    elevation: 1,
  },
})

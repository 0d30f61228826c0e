import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { type StepperLook, StepperFrame } from '@/components/stepper/StepperFrame'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AddButton } from '@/features/product-cards/atc/AddButton'
import { NotifyButton } from '@/features/product-cards/atc/NotifyButton'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import { useCart, useCartCount } from '@/shop/cart/useCart'
import { notifyPages, useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import { isSoldOut } from '@/shop/product/stock'
import { searchEvents } from '../../analytics/searchEvents'
import type { SearchProduct } from '../../data/searchResults'

type Props = { product: SearchProduct; index: number; searchText: string }

/** Adds a result to the cart, or asks that the customer is told when it is back. */
export const ATCFrame = (props: Props) =>
  isSoldOut(props.product.deliveryType) ? <NotifyMe product={props.product} /> : <Steps {...props} />

/** Shows no count that the cart hasn't confirmed, and takes no press meanwhile. */
function Steps({ product, index, searchText }: Props) {
  const { productId } = product
  const eventProps = useEventProps()
  const { count, countBefore, isBusy } = useCartCount(productId)
  const isStepping = useRef(false)

  const { addToCart, removeFromCart } = useCart(productId, async ({ kind, quantity: seen, end }) => {
    isStepping.current = true
    const { status, quantity } = await end
    isStepping.current = false
    if (status !== 'taken') return
    const isFirst = kind === 'add' && seen === 1
    const sourceInfo = isFirst ? searchText : undefined
    saveAddedProductInfo({ productId, source: 'search', sourceInfo, position: index + 1 })
    // A removal tells how many there were.
    searchEvents.cartChanged(product, kind === 'add' ? quantity : quantity + 1, eventProps)
  })
  const press = (step: () => void) => () => {
    if (!isStepping.current) step()
  }

  if ((isBusy ? countBefore : count) === 0) {
    return (
      <AddButton
        size="REGULAR"
        testID="atcButton"
        isLoading={isBusy}
        onPress={press(addToCart)}
        style={styles.button}
      />
    )
  }
  return (
    <View style={styles.stepper}>
      <StepperFrame
        count={count}
        countBefore={countBefore || count}
        isLoading={isBusy}
        onMinus={press(removeFromCart)}
        onPlus={press(addToCart)}
        look={look}
      />
    </View>
  )
}

function NotifyMe({ product }: Pick<Props, 'product'>) {
  const eventProps = useEventProps()
  const { notifiedText, getNotified } = useNotifyMe(product.productId, {
    page: notifyPages.search,
    onAsked: (isNew) => isNew && searchEvents.notified(product, eventProps),
  })
  return (
    <NotifyButton
      size="REGULAR"
      isAlreadyNotified={notifiedText !== undefined}
      notifyWhenAvailable={getNotified}
      containerStyle={[styles.button, styles.notify]}
    />
  )
}

const styles = StyleSheet.create({
  button: { width: 88, gap: 8 },
  stepper: { width: 88, height: 32 },
  notify: {
    borderWidth: 2,
    borderColor: color.grey7,
    borderRadius: 8,
    shadowOpacity: 0,
    elevation: 0,
  },
})

const look: StepperLook = {
  frame: {
    borderWidth: 1,
    borderColor: color.grey7,
    borderRadius: 6,
    backgroundColor: color.white,
  },
  middle: { backgroundColor: color.backgroundRed },
  digits: Typography.title8,
  spinnerColor: LegacyColors.HEARTY_RED,
}

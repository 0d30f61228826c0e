import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type StepperLook, StepperFrame } from '@/components/stepper/StepperFrame'
import { color } from '@/components/tokens/color'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { HapticEffect } from '@/core/utils/HapticEffect'
import { AddButton } from '@/features/product-cards/atc/AddButton'
import { NotifyButton } from '@/features/product-cards/atc/NotifyButton'
import { saveAddedProductInfo } from '@/shop/cart/saveAddedProductInfo'
import { useCartQuantity } from '@/shop/cart/useCart'
import { notifyPages, useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import { isSoldOut } from '@/shop/product/stock'
import { searchEvents } from '../../analytics/searchEvents'
import type { SearchProduct } from '../../data/searchResults'
import { useSearchCart } from '../../state/useSearchCart'

type Props = { product: SearchProduct; index: number; searchText: string }

/** Adds a result to the cart, or asks that the customer is told when it is back. */
export const ATCFrame = (props: Props) =>
  isSoldOut(props.product.deliveryType) ? <NotifyMe product={props.product} /> : <Steps {...props} />

/** One unit at a time. The count is the cart's own, so each press waits for the cart. */
function Steps({ product, index, searchText }: Props) {
  const { productId } = product
  const eventProps = useEventProps()
  const changeCart = useSearchCart()
  const count = useCartQuantity(productId)
  const [isLoading, setIsLoading] = useState(false)
  const [countBefore, setCountBefore] = useState(count)

  async function step(difference: 1 | -1) {
    if (isLoading) return
    HapticEffect.trigger('impactMedium')
    setCountBefore(count)
    setIsLoading(true)
    if (await changeCart(productId, difference)) {
      const sourceInfo = count === 0 ? searchText : undefined
      saveAddedProductInfo({ productId, source: 'search', sourceInfo, position: index + 1 })
      searchEvents.cartChanged(product, Math.max(count, count + difference), eventProps)
    }
    setIsLoading(false)
  }

  if (count === 0) {
    return (
      <AddButton
        size="REGULAR"
        testID="atcButton"
        isLoading={isLoading}
        onPress={() => void step(1)}
        style={styles.button}
      />
    )
  }
  return (
    <View style={styles.stepper}>
      <StepperFrame
        count={count}
        countBefore={countBefore || count}
        isLoading={isLoading}
        onMinus={() => void step(-1)}
        onPlus={() => void step(1)}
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
    flexGrow: 0,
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

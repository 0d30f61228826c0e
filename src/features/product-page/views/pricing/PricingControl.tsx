import { StyleSheet, View } from 'react-native'
import { ATCButton, ButtonSize, ButtonType } from '@/features/product-cards/atc/ATCButton'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { useOrvanta } from '@/shop/membership/OrvantaProvider'
import { useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import { isSoldOut } from '@/shop/product/stock'
import { barStep, onceAnswered, pricedProduct } from '../../analytics/pdpEvents'
import type { PricingInfo } from '../../data/records'

type Props = { productId: string; productName?: string; pricingInfo?: PricingInfo }

/** Adds the page's product to the cart, counts it, or offers to tell when it is back. */
export const PricingControl = withFrameworkItem(({ productId, productName, pricingInfo = {} }: Props) => {
  const { isOrvantaMember } = useOrvanta()
  const { itemAnalytics } = useItem({
    id: 'NA',
    type: 'widget',
    impressionType: 'blockImpressionEvent',
    baseContextValues: {
      product: { productId, productName, ...pricedProduct(pricingInfo, isOrvantaMember) },
    },
  })
  const onStep = onceAnswered((step) => {
    const event = barStep(step)
    itemAnalytics.sendInteractionEvent(event)
    itemAnalytics.sendInteractionEvent(event, { forceProductInteractionSchema: true })
  })
  const { notifiedText, getNotified } = useNotifyMe(productId)

  return (
    <View>
      <ATCButton
        productId={productId}
        onStep={onStep}
        size={ButtonSize.NARROW}
        type={isSoldOut(pricingInfo.deliveryType) ? ButtonType.NOTIFY : ButtonType.ADD}
        notifyWhenAvailable={getNotified}
        isAlreadyNotified={notifiedText !== undefined}
        notifyButtonStyle={styles.notify}
      />
    </View>
  )
})

const styles = StyleSheet.create({ notify: { width: 86 } })

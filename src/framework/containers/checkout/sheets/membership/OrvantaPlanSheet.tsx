import { useQuery } from '@tanstack/react-query'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import {
  AnalyticsContainerType,
  ImpressionType,
  ProductInteractionType,
  ViewType,
} from '@/framework/tracking/vocabulary'
import { asNumber } from '@/shop/price/rupees'
import { ProductType } from '@/shop/product/cartProduct'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { tell } from '../../state/tell'
import { CartSheet } from '../CartSheet'
import type { SheetHandle } from '../createSheets'
import type { SheetPayloads } from '../payloads'
import { maroonSheet } from './maroonSheet'
import { OrvantaComponent } from './OrvantaComponent'
import { type Plan, plansQuery } from './plans'

type Payload = SheetPayloads['orvantaPlan']

export const OrvantaPlanSheet = withFrameworkContainer(function OrvantaPlanSheet({
  ref,
}: {
  ref?: Ref<SheetHandle<Payload>>
}) {
  const { addToCart } = useCheckoutOperations()
  const sheet = useRef<BottomSheetHandle>(null)
  const [payload, setPayload] = useState<Payload>({})
  const { data: offer, refetch } = useQuery(plansQuery())
  const { containerAnalytics } = useContainer({
    id: '6',
    type: AnalyticsContainerType.container.popup,
    impressionType: ImpressionType.blockImpressionEvent,
    baseContextValues: { widget: { widgetId: '6', widgetName: 'OrvantaBottom' } },
  })
  const close = () => sheet.current?.hideSheet()

  useImperativeHandle(ref, () => ({
    open(next) {
      setPayload(next)
      const show = (hasPlans: boolean) => (hasPlans ? sheet.current?.showSheet() : tell())
      // What could not be loaded with the page may be there now.
      if (offer?.plans.length) show(true)
      else void refetch().then(({ data }) => show(Boolean(data?.plans.length)))
      return true
    },
    close,
  }))

  const add = async ({ variantId, productId = 'NA', basePrice, discountedPrice }: Plan) => {
    const isAdded = await addToCart({
      productId: variantId,
      quantity: 1,
      productType: ProductType.DIGITAL,
    })
    if (!isAdded) return
    containerAnalytics.sendInteractionEvent({
      interactionName: 'ATC',
      product: {
        productId,
        price: asNumber(basePrice),
        discountedPrice: asNumber(discountedPrice),
        productInteractionType: ProductInteractionType.ATC,
      },
    })
    close()
  }

  return (
    <CartSheet
      ref={sheet}
      {...maroonSheet}
      barOpacity={0.3}
      onOpen={() => containerAnalytics.sendImpressionEvent({ impressionType: ViewType.popup_opened })}
      onClose={() => containerAnalytics.sendImpressionEvent({ impressionType: ViewType.popup_closed })}
    >
      {offer && <OrvantaComponent offer={offer} {...payload} onAdd={add} />}
    </CartSheet>
  )
})

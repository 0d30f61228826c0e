import { useEffect, useEffectEvent } from 'react'
import { useEventProps } from '@/core/navigation/useEventProps'
import type { AssociatedVariantGroup, ListingVariant } from '@/shop/product/records'
import { priceContext } from '../../analytics/cardEvents'
import { addOnEvents } from '../addOnEvents'
import { AssociatedItemPricingMessageView } from './AssociatedItemPricingMessageView'
import { AssociatedItemView } from './AssociatedItemView'

type Props = { associatedVariant: AssociatedVariantGroup; index: number }

/** One row of the list, for the first product of its group. */
export function AssociateItem({ associatedVariant: { products, pricingId }, index }: Props) {
  const [product] = products ?? []
  return product ? <Row product={product} pricingId={pricingId} index={index} /> : null
}

function Row({
  product,
  pricingId = 'NA',
  index,
}: {
  product: ListingVariant
  pricingId?: string
  index: number
}) {
  const eventProps = useEventProps()
  const seen = useEffectEvent(() => addOnEvents.seenInSheet(product, index, eventProps))
  useEffect(() => seen(), [])

  if (product.pricingMessaging) {
    const context = { ...priceContext(product), price_id: pricingId }
    return (
      <AssociatedItemPricingMessageView
        product={product}
        onAdd={(quantity) => addOnEvents.added(product, quantity, eventProps, context)}
      />
    )
  }
  return (
    <AssociatedItemView
      product={product}
      onAdd={(quantity) => {
        addOnEvents.tellHost(product, index)
        addOnEvents.added(product, quantity, eventProps)
      }}
    />
  )
}

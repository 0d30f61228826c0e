import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import type { ListingVariant } from '../../data/records'
import { useVlpPageType } from '../../pageType'
import { addOnEvents } from '../addOnEvents'
import { useAddons } from '../AddonProvider'
import { TallRailCard } from '../rail/RailCard'

type Props = {
  product: ListingVariant
  /** The product that the strip belongs to. */
  variantId: string
  index: number
  /** The room that the strip gives its cards. */
  width: number
}

export function VariantListingAddonProduct({ product, variantId, index, width }: Props) {
  const { register } = useAddons()
  const { journey } = useVlpPageType()
  const eventProps = useEventProps()
  const { variantId: addOnId = '' } = product
  return (
    <TallRailCard
      product={product}
      width={(width - 36) / 2.32}
      pictureRatio={3 / 2}
      nameStyle={Typography.title10}
      onAdd={(quantity) => {
        addOnEvents.tellHost(product, index)
        addOnEvents.added(product, quantity, eventProps, { journey })
        register.take(variantId, addOnId)
      }}
      onRemove={() => register.putBack(variantId, addOnId)}
    />
  )
}

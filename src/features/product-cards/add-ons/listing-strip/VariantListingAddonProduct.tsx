import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import type { ListingVariant } from '@/shop/product/records'
import { priceDecision } from '@/shop/price/priceDecision'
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
  const { variantId: addOnId = '', media, weightAndPieces } = product
  const pictureWidth = (width - 60) / 2.32
  return (
    <TallRailCard
      product={product}
      pictureUrl={media?.prImage}
      prices={priceDecision(product)}
      weightLine={{
        weight: weightAndPieces?.displayWeight?.value,
        others: [weightAndPieces?.pieces && `${weightAndPieces.pieces} Pieces`],
        bar: ' • ',
      }}
      width={(width - 36) / 2.32}
      pictureSize={{ width: pictureWidth, height: (pictureWidth * 3) / 4 }}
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

import { useEventProps } from '@/core/navigation/useEventProps'
import { notify } from '@/core/reporting/notify'
import { type ListedCategory, listingSourceInfo } from '@/framework/click-stream/listingEvents'
import type { ListingVariant, VariantAssociation } from '@/shop/product/records'
import { addOnEvents } from './addOnEvents'
import { useAddons } from './AddonProvider'
import { getAddOns } from './data/addOns'
import { fetchFBT } from './data/boughtTogether'

const productsOf = (associations: VariantAssociation[] = []) =>
  associations.flatMap(({ associatedVariant = [] }) =>
    associatedVariant.flatMap(({ products }) => products ?? []),
  )

/**
 * Offers what goes with a product that the cart has just taken: in the sheet, or in the strip under the row. True once
 * the strip stands open.
 */
export function useAddOnOffer(row: string) {
  const { addonRef, register } = useAddons()
  const eventProps = useEventProps()

  async function openSheet(product: ListingVariant, listed: ListedCategory) {
    const answer = await getAddOns(product.variantId ?? '')
    // The customer may have gone on to another category of the page.
    if (register.isDropped(row) || listingSourceInfo(listed) !== listingSourceInfo()) return false
    addOnEvents.sheetOpened(product, eventProps)
    addonRef.current?.showAddOns(product, answer?.data?.associationData)
    return false
  }

  return (product: ListingVariant, listed: ListedCategory) => {
    const { variantId = '', hasAddOns } = product
    const offering = hasAddOns
      ? openSheet(product, listed)
      : fetchFBT(variantId).then((products) => register.open(row, variantId, products))
    return offering.catch((error) => {
      notify(error)
      return false
    })
  }
}

/** Opens the strip of add-ons under a compact tile, and closes those that nobody used. */
export function useListingAddOns(variantId: string) {
  const { register } = useAddons()
  return {
    /** Before the product goes into the cart. */
    makeRoom: () => register.makeRoomFor(variantId),

    /** After the cart took it. True once the strip stands open. */
    async showAddon() {
      try {
        const answer = await getAddOns(variantId)
        if (!register.isLatestAdd(variantId)) return false
        return await register.open(variantId, variantId, productsOf(answer?.data?.associationData))
      } catch (error) {
        notify({ name: 'fetch addon error', message: error })
        return false
      }
    },
  }
}

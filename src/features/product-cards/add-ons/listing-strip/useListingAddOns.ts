import { notify } from '@/core/reporting/notify'
import type { VariantAssociation } from '@/shop/product/records'
import { useAddons } from '../AddonProvider'
import { getAddOns } from '../data/getAddOns'

const productsOf = (associations: VariantAssociation[] = []) =>
  associations.flatMap(({ associatedVariant = [] }) =>
    associatedVariant.flatMap(({ products }) => products ?? []),
  )

/** Opens the strip of add-ons under a compact tile, and closes those that nobody used. */
export function useListingAddOns(variantId: string) {
  const { register } = useAddons()
  return {
    /** Before the product goes into the cart. */
    makeRoom: () => register.makeRoomFor(variantId),

    /** After the cart took it. Done when the strip stands open; gives whether it does. */
    async showAddon() {
      try {
        const answer = await getAddOns(variantId)
        const products = productsOf(answer?.data?.associationData)
        if (products.length === 0 || register.isDropped(variantId)) return false
        await register.open(variantId, variantId, products)
        return true
      } catch (error) {
        notify({ name: 'fetch addon error', message: error })
        return false
      }
    },
  }
}

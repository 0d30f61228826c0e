import { useEventProps } from '@/core/navigation/useEventProps'
import { notify } from '@/core/reporting/notify'
import type { ListingVariant } from '@/shop/product/records'
import { addOnEvents } from './addOnEvents'
import { useAddons } from './AddonProvider'
import { fetchFBT } from './data/boughtTogether'
import { getAddOns } from './data/getAddOns'

/** Offers what goes with a product that the cart has just taken: in the sheet, or in the strip under the row. */
export function useAddOnOffer(row: string) {
  const { addonRef, register } = useAddons()
  const eventProps = useEventProps()

  async function openSheet(product: ListingVariant) {
    const answer = await getAddOns(product.variantId ?? '')
    if (register.isDropped(row)) return
    addOnEvents.sheetOpened(product, eventProps)
    addonRef.current?.showAddOns(product, answer?.data?.associationData)
  }

  async function openStrip({ variantId = '' }: ListingVariant) {
    const products = await fetchFBT(variantId)
    if (products.length > 0 && !register.isDropped(row)) await register.open(row, variantId, products)
  }

  return (product: ListingVariant, cartQuantity: number) =>
    (product.hasAddOns ? openSheet({ ...product, cartQuantity }) : openStrip(product)).catch(notify)
}

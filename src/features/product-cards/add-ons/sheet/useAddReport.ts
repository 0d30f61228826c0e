import { useEventProps } from '@/core/navigation/useEventProps'
import type { ListingVariant } from '../../data/records'
import { addOnEvents } from '../addOnEvents'

/** Reports an add from the sheet, with the place of the product in its list. */
export function useAddReport() {
  const eventProps = useEventProps()
  return (product: ListingVariant, index: number, context?: object) => (quantity: number) => {
    addOnEvents.tellHost(product, index)
    addOnEvents.added(product, quantity, eventProps, context)
  }
}

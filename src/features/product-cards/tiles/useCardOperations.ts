import { host } from '@/core/host/host'
import { useEventProps } from '@/core/navigation/useEventProps'
import { type ListedCategory, PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import { useAddons } from '../add-ons/AddonProvider'
import { cardEvents } from '../analytics/cardEvents'
import type { OnStep } from '@/shop/cart/useCart'
import type { ListingVariant } from '@/shop/product/records'
import { type NotifyMeOptions, notifyPages, useNotifyMe } from '@/shop/notify-me/useNotifyMe'
import type { CardOperations } from '../price/CardControl'

type Surroundings = {
  /** The card's row, as the list's strips know it. */
  row: string
  /** Follows each add that the cart took, and tells which listing was on show when the customer pressed. */
  onAdded: (quantity: number, listed: ListedCategory) => void
  onBeforeAdd?: () => void
  /** How the card lets customers ask to be told, where it isn't that of the classic listing. */
  notifyMe?: NotifyMeOptions
}

export function useCardOperations(
  data: ListingVariant,
  { row, onAdded, onBeforeAdd, notifyMe }: Surroundings,
): CardOperations {
  const { variantId = '' } = data
  const { register } = useAddons()
  const eventProps = useEventProps()
  const inListing: NotifyMeOptions = {
    page: host.platform === 'android' ? notifyPages.androidListing : undefined,
    onAsked: () => cardEvents.notified(data, eventProps),
  }
  const notice = useNotifyMe(variantId, notifyMe ?? inListing)

  const onStep: OnStep = async ({ kind, quantity, end }) => {
    if (kind === 'remove') {
      if (quantity === 0) register.drop(row)
      return
    }
    const listed = PLPAnalyticsData.data
    register.pickUp(row)
    onBeforeAdd?.()
    const { status, quantity: added } = await end
    if (status === 'taken') onAdded(added, listed)
  }
  return { ...notice, onStep }
}

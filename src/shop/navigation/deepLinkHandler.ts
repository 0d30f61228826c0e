import type { Params } from '@/core/host/types'
import { NavigationType } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { openListing } from './openListing'

type DeepLink = { url?: string; eventProps?: Params; additionalProps?: Params }

/** Opens the listing that a category link names. Any other link leaves the customer where they are. */
export function deepLinkHandler({ url, eventProps, additionalProps }: DeepLink) {
  if (!url) return
  const link = new URLSearchParams(url)
  if (link.get('type') !== 'category') return

  const id = link.get('categoryid') || link.get('category_id')
  const categoryId = id ? Number(id) : undefined
  try {
    openListing({
      name: ScreenNames.plpScreen,
      params: {
        categoryId,
        listingType: link.get('listing_type') ?? '',
        sectionTitle: link.get('screenTitle') ?? '',
        productId: link.get('productId') ?? '',
        journey: link.get('journey') ?? '',
        eventProps: { categoryId, ...eventProps },
        ...additionalProps,
      },
      type: NavigationType.navigate,
    })
  } catch {
    // A link that can't be followed is no concern of the customer's.
  }
}

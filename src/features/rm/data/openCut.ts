import { createPressGate } from '@/core/utils/timing'
import { deepLinkHandler } from '@/shop/navigation/deepLinkHandler'
import { openCuts } from '@/shop/navigation/openCuts'
import type { Listed } from '../analytics/pageEvents'
import type { GroupCard, RMItem } from './records'

const source = 'storelistingpage'

/** Of presses that follow each other at once, on whichever cards, only the first opens a page. */
export const isFirstPress = createPressGate()

export function openCut({ rmDetails = {}, version }: RMItem, { categoryName, journey }: Listed) {
  const { productId, merchandiseName, archetype, availableVariations } = rmDetails
  openCuts(rmDetails, {
    name: merchandiseName || categoryName,
    eventProps: {
      source,
      sourceInfo: productId,
      sourceType: 'Rmlisting',
      archeType: archetype,
      cuts_available: availableVariations?.options,
    },
    params: { pageType: 'vlpv2', vlpVersion: version || 'v1', journey },
  })
}

export const openWidget = (deepLink?: string) =>
  deepLinkHandler({
    url: deepLink,
    eventProps: {
      source,
      impressionSource: 'listingpage',
      pageName: 'listingpage',
      sourceType: 'Rmlisting',
      sourceInfo: 'BCBP',
    },
    additionalProps: { isCompactTileEnabled: true },
  })

export const openGroupCard = ({ name, deepLinkUrl }: GroupCard) =>
  deepLinkHandler({
    url: deepLinkUrl,
    eventProps: { sourceType: 'click', source, pageInfo: name, sourceInfo: name, categoryName: name },
    additionalProps: { isCompactTileEnabled: true, sectionTitle: name, isNavigatedViaWidget: true },
  })

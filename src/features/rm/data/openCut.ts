import { deepLinkHandler } from '@/core/navigation/deepLinkHandler'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { isNumeric, stringToBoolean } from '@/core/utils/parsing'
import { createPressGate } from '@/core/utils/timing'
import type { Listed } from '../analytics/pageEvents'
import type { GroupCard, RMItem } from './records'

const source = 'storelistingpage'

/** Of presses that follow each other at once, on whichever cards, only the first opens a page. */
export const isFirstPress = createPressGate()

/** A cut's own category travels in its short description. */
export const categoryOf = ({ rmDetails }: RMItem) =>
  isNumeric(rmDetails?.shortDescription) ? Number(rmDetails?.shortDescription) : 0

/** Opens the listing of all the cuts of a raw material: here, or in the host where it keeps its own. */
export function openCut(item: RMItem, listed: Listed) {
  const { productId, nextAvailableBy, archetype, availableVariations, ...details } = item.rmDetails ?? {}
  const categoryId = categoryOf(item)
  if (!stringToBoolean(String(getPlatformValues().getValue('isRNPLPEnabled')))) {
    void NavigationModule.navigateToPLP({ categoryId })
    return
  }
  const name = details.merchandiseName || listed.categoryName
  NavigationService.navigate({
    name: ScreenNames.plpScreen,
    params: {
      categoryId,
      isL1Category: true,
      parentCategoryTree: [],
      sectionTitle: name,
      isCompactTileEnabled: true,
      productId,
      pageType: 'vlpv2',
      vlpVersion: item.version || 'v1',
      journey: listed.journey,
      eventProps: {
        categoryId,
        categoryName: name,
        source,
        impressionSource: 'listingpage',
        impressionSourceInfo: productId,
        sourceInfo: productId,
        secondaryIndex: 0,
        pageName: 'listingpage',
        pageInfo: name,
        deliverySlot: nextAvailableBy,
        sourceType: 'Rmlisting',
        archeType: archetype,
        cuts_available: availableVariations?.options,
      },
    },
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

/*
 * Decides what the top of a listing shows: the wide masthead media and the row of filters below
 * it. Both functions combine the page's data with its kind and the switches, and give undefined
 * for a part that is not to be drawn.
 */
import { validateMastheadData } from '@/shop/mastheads/full-bleed/mastheadData'
import type { VLPExperiment } from './experiment'
import type { PageKind } from './pageKind'
import type { VLPPageData } from './records'
import type { Switches } from '../state/useSwitches'

/** What the masthead shows as wide as the screen, if there is anything to show. */
export function mastheadMediaOf(
  { fullBleedMastHead: medium, fullBleedMastHeadCarousel: carousel }: VLPPageData,
  { masthead, isReadyToCook }: PageKind,
  { isCollectionMastheadEnabled }: Switches,
) {
  // One valid item is enough to return the whole carousel, including items that fail the check.
  if (masthead === 'carousel') return carousel?.some(validateMastheadData) ? carousel : undefined
  const isAllowed = masthead === 'medium' && (isReadyToCook || isCollectionMastheadEnabled)
  return isAllowed && medium?.backgroundImage && validateMastheadData(medium) ? medium : undefined
}

export function filterRowOf(
  { filters, quickFilters, widgets }: VLPPageData,
  { filterRow }: PageKind,
  { areSizesEnabled, areCollectionFiltersEnabled }: Switches,
  { isQuickFilterEnabled, isSizeFilterEnabled, showSectionTitleList }: VLPExperiment,
) {
  const hasTabs = filterRow === 'tabs'
  // Governs the sizes and the pills. Tabs do not depend on it, only on `showSectionTitleList` and
  // on sections that have products and ask for a tab.
  const isOn = hasTabs ? areSizesEnabled : areCollectionFiltersEnabled && isQuickFilterEnabled
  return {
    sizes: isOn && isSizeFilterEnabled ? filters?.[0] : undefined,
    tabs:
      hasTabs && showSectionTitleList
        ? widgets.filter(({ count, showOnTabsEnabled }) => count && showOnTabsEnabled)
        : undefined,
    pills: !hasTabs && isOn && quickFilters.length > 0 ? quickFilters : undefined,
  }
}

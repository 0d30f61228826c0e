import { type Ref, useEffect, useEffectEvent, useState } from 'react'
import type { Params } from '@/core/host/types'
import { useJourney } from '@/shop/journeys/useJourney'
import { mastheadEvents } from '../mastheadEvents'
import { MastHeadMediaCarousel } from './MastHeadMediaCarousel'
import { type FullBleedMastHeadData, validateMastheadData } from './mastheadData'
import { MediaTile } from './MediaTile'
import type { BannerPress, MediaTileHandle } from './useMediaTile'

/** How long an entry must show to count as viewed. */
const VIEW_TIME = 300

type Props = {
  /** One medium, or several to swipe through. */
  mastHeadData: FullBleedMastHeadData | FullBleedMastHeadData[]
  /** Named in the event that tells of the masthead. */
  category: Params & { categoryId: number; categoryName?: string }
  /** Drives the medium where there is only one. */
  ref?: Ref<MediaTileHandle>
  autoPlay?: boolean
  plays?: number
  /** Without it an animation plays on and on. */
  onMediaEnd?: () => void
  /** How far above the lower edge the dots of several media stand. */
  dotsBottom?: number
  onBannerViewed?: (entry: FullBleedMastHeadData) => void
  onBannerPress?: (press: BannerPress) => void
}

/** The square of media at the top of a listing. */
export function FullBleedMastHead({
  mastHeadData,
  category: { categoryId, categoryName },
  dotsBottom,
  onMediaEnd,
  onBannerViewed,
  onBannerPress,
  ...tile
}: Props) {
  const entries = [mastHeadData].flat().filter(validateMastheadData)
  const [page, setPage] = useState(0)
  const journey = useJourney()
  const shown = entries[page]

  const tellSeen = useEffectEvent(() =>
    mastheadEvents.fullBleedViewed(entries[0]?.type, { categoryId, categoryName, journey }),
  )
  useEffect(() => tellSeen(), [mastHeadData, categoryId, categoryName])

  const tellViewed = useEffectEvent(() => {
    if (shown) onBannerViewed?.(shown)
  })
  useEffect(() => {
    const timer = setTimeout(() => tellViewed(), VIEW_TIME)
    return () => clearTimeout(timer)
  }, [page])

  if (!entries[0]) return null
  return Array.isArray(mastHeadData) ? (
    <MastHeadMediaCarousel
      entries={entries}
      dotsBottom={dotsBottom}
      onPageChange={setPage}
      onBannerPress={onBannerPress}
    />
  ) : (
    <MediaTile
      {...tile}
      entry={entries[0]}
      isLooping={!onMediaEnd}
      onMediaEnd={onMediaEnd}
      onBannerPress={onBannerPress}
    />
  )
}

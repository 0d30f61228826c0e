import { useRef } from 'react'
import { Pressable } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { RestWhenScrolledAway } from '@/components/media/RestWhenScrolledAway'
import { MastHeadHeader } from '@/shop/mastheads/full-bleed/MastHeadHeader'
import type { MediaTileHandle } from '@/shop/mastheads/full-bleed/useMediaTile'
import { useAnimatedTransition } from '@/shop/mastheads/full-bleed/useAnimatedTransition'
import { RMList } from '../list/RMList'
import type { ListingProps } from './ListingProps'
import { mastheadDistances } from './distances'
import { FullBleedFrame } from './FullBleedFrame'

export type FullBleedProps = ListingProps & { masthead: NonNullable<ListingProps['page']['masthead']> }

/** The list under a medium as wide as the screen, which the scrolling moves away and turns white. */
export function FullBleedListing({ masthead, search, chips, scrollY, drag, ...list }: FullBleedProps) {
  const { page, listed } = list
  const { top } = useSafeAreaInsets()
  const { height, scrolledAway } = mastheadDistances(page, top)
  const { animatedHeightStyle, animatedWrapperStyle, ...header } = useAnimatedTransition(
    scrollY,
    scrolledAway,
  )
  const medium = useRef<MediaTileHandle>(null)

  return (
    <>
      <RMList
        {...list}
        header={<Pressable accessible={false} style={{ height }} onPress={() => medium.current?.press()} />}
        spinnerOffset={height}
      />
      <RestWhenScrolledAway scrollY={scrollY} distance={scrolledAway}>
        <FullBleedFrame
          drag={drag}
          search={search}
          chips={chips}
          media={{ ref: medium, mastHeadData: masthead.media, category: listed, plays: masthead.plays }}
          height={height}
          slide={animatedHeightStyle}
          veil={animatedWrapperStyle}
        />
      </RestWhenScrolledAway>
      <MastHeadHeader headerName={listed.categoryName} {...header} />
    </>
  )
}

import { Pressable } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Journey } from '@/shop/journeys/journeys'
import { useJourney } from '@/shop/journeys/useJourney'
import { MastHeadHeader } from '@/shop/mastheads/full-bleed/MastHeadHeader'
import { useCondensing } from '../../state/useCondensing'
import { RMList } from '../list/RMList'
import { CondensedBanner } from './CondensedBanner'
import { mastheadDistances } from './distances'
import { FullBleedFrame } from './FullBleedFrame'
import type { FullBleedProps } from './FullBleedListing'

/** The list under a video or an animation, which makes way for it after its plays and leaves a strip to bring it back. */
export function CondensingListing({ masthead, search, chips, scrollY, drag, ...list }: FullBleedProps) {
  const { page, listed } = list
  const { media, plays } = masthead
  const { top } = useSafeAreaInsets()
  const distances = mastheadDistances(page, top)
  const startsCondensed = useJourney() === Journey.RTC && page.isRepeatCustomer
  const { isCondensed, medium, condense, expand, styles } = useCondensing(scrollY, distances, startsCondensed)

  return (
    <>
      <RMList
        {...list}
        header={
          <Pressable accessible={false} onPress={() => !isCondensed && medium.current?.press()}>
            <Animated.View style={styles.room} />
          </Pressable>
        }
        spinnerOffset={styles.room.height}
      />
      <FullBleedFrame
        drag={drag}
        search={search}
        chips={chips}
        strip={isCondensed && <CondensedBanner mastHeadData={media} onPress={expand} />}
        media={{
          ref: medium,
          mastHeadData: media,
          category: listed,
          plays,
          autoPlay: !startsCondensed,
          onMediaEnd: condense,
        }}
        height={distances.height}
        slide={[styles.slide, styles.following]}
        veil={styles.veil}
      />
      <MastHeadHeader headerName={listed.categoryName} {...styles.header} />
    </>
  )
}

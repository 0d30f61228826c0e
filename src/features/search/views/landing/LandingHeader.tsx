import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { Clock, Trend } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { countsAsOn, RemoteConfig, useRemoteConfig } from '@/core/config/RemoteConfig'
import { HapticEffect } from '@/core/utils/HapticEffect'
import { screenWidth } from '@/core/utils/screen'
import noListing from '@assets/images/no_listing.png'
import { searchEvents, type Suggested } from '../../analytics/searchEvents'
import { isCategory } from '../../data/searchResults'
import { useRecentSearches } from '../../state/useSuggestedSearches'

const { is_recent_search_enabled, is_popular_search_enabled } = RemoteConfig.keys
const switches = [is_recent_search_enabled, is_popular_search_enabled]

type Props = {
  searchText: string
  /** Nothing was found for the text. */
  noResults: boolean
  categoryId?: number
  popularSearches: string[]
  onPick: (text: string, from: Suggested) => void
}

/** Searches to begin with, under a word of regret where the last one found nothing. */
export function LandingHeader({ searchText, noResults, categoryId, popularSearches, onPick }: Props) {
  const [isRecentOn, isPopularOn] = useRemoteConfig(switches, (valueOf) =>
    switches.map((key) => countsAsOn(key, valueOf(key))),
  )
  const recentSearches = useRecentSearches(searchText)
  const common = { readAlong: recentSearches, onPick }
  return (
    <>
      {noResults && <EmptyState message={searchText} />}
      {isRecentOn && !isCategory(categoryId) && (
        <Suggestions
          {...common}
          title="Recent Searches"
          testID="recentSearchTitle"
          from="recentsearches"
          searches={recentSearches}
          icon={<Clock size={16} color={color.grey1} />}
        />
      )}
      {isPopularOn && (
        <Suggestions
          {...common}
          title="Popular Searches"
          testID="popularSearchTitle"
          from="popularsearches"
          searches={popularSearches}
          icon={<Trend size={16} color={color.grey1} />}
        />
      )}
    </>
  )
}

const EmptyState = ({ message }: { message: string }) => (
  <View style={styles.empty} testID="searchEmpty">
    <Picture source={noListing} style={styles.illustration} contentFit="contain" />
    <Text textAlign="center" style={styles.regret}>
      Can’t find any
    </Text>
    <Text textAlign="center" style={styles.regret}>{`search results for "${message}"`}</Text>
    <Text variant="text2" color="$grey2" textAlign="center">
      Try a different search or explore from the below categories
    </Text>
  </View>
)

type SuggestionsProps = {
  title: string
  testID: string
  from: Suggested
  searches: string[]
  /** With each new reading of the recent searches both lists count as seen again. */
  readAlong: string[]
  icon: ReactNode
  onPick: Props['onPick']
}

/** Two rows of pills. What has no room there is cut off. */
function Suggestions({ title, testID, from, searches, readAlong, icon, onPick }: SuggestionsProps) {
  const report = useEffectEvent(() => {
    if (searches.length > 0) searchEvents.suggestionsSeen(from)
  })
  useEffect(() => report(), [searches, readAlong])

  if (searches.length === 0) return null
  return (
    <View style={styles.section}>
      <Text variant="title6" testID={testID}>
        {title}
      </Text>
      <View style={styles.pills}>
        {searches.map((search, index) => (
          <AnimatedPressable
            key={search}
            role="button"
            testID="recentPopularSearchItems"
            style={styles.pill}
            onPress={() => {
              onPick(search, from)
              searchEvents.suggestionPicked(from, index)
              HapticEffect.trigger('selection')
            }}
          >
            {icon}
            <Text
              variant="title9"
              color="$pillBlackText"
              numberOfLines={1}
              style={[styles.search, from === 'popularsearches' && styles.capitalized]}
            >
              {search}
            </Text>
          </AnimatedPressable>
        ))}
      </View>
    </View>
  )
}

const styles = tokenStyles({
  empty: { alignItems: 'center', paddingTop: '$4' },
  illustration: { height: 130, aspectRatio: 1.375, marginBottom: '$2' },
  regret: { width: screenWidth / 2 },
  section: { marginTop: '$4', gap: '$2' },
  pills: { maxHeight: '$19', flexDirection: 'row', flexWrap: 'wrap', columnGap: '$2', overflow: 'hidden' },
  pill: {
    height: 30,
    maxWidth: screenWidth - 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: '$1',
    paddingHorizontal: '$3',
    borderWidth: 0.5,
    borderColor: '$grey1',
    borderRadius: 23,
  },
  search: { flexShrink: 1 },
  capitalized: { textTransform: 'capitalize' },
})

/*
 * Draws a titled grid of cards, three to a row, with a "See more" button under it. Its one
 * state-like duty is tracking: when it mounts it reports each card with its position, and each
 * press is reported before the matching screen is opened. A card leads to openCuts with its own
 * details, while the button leads to the listing of the group's category. All sizes derive from
 * the screen width, so the card, the picture and the grid have to be changed together.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useEffectEvent } from 'react'
import { Pressable, View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { listOf } from '@/core/utils/parsing'
import { screenWidth } from '@/core/utils/screen'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import { openCuts } from '@/shop/navigation/openCuts'
import { openListing } from '@/shop/navigation/openListing'
import { searchEvents, searchResultspage as source } from '../../analytics/searchEvents'
import type { GroupedCardItem, GroupedCards } from '../../data/searchResults'

/**
 * Goes out with both kinds of press, so that a card and the button report the same type of source.
 */
const sourceType = 'search'

/**
 * canNavigate changes nothing here. It is handed on as isBottomBarVisible to whichever screen a
 * press opens.
 */
type Props = { group: GroupedCards; searchText: string; canNavigate?: boolean }

/** Raw materials that the text may stand for, each with all its cuts behind it. */
export function GroupedCardList({ group, searchText, canNavigate }: Props) {
  // The default keeps the title a string, because it is reported as the pressed name when "See
  // more" is tapped.
  const { title = '', catId } = group
  const cards = listOf(group.groupedCardDetails)
  // An effect event reads the props of the latest render, so the effect below can use the text and
  // the cards without listing them as dependencies. Positions count from 0.
  const report = useEffectEvent(() =>
    cards.forEach(({ merchandiseName }, index) =>
      searchEvents.groupCardSeen(searchText, merchandiseName, index),
    ),
  )
  // The empty list makes this run on mount only: new text or new cards in a mounted list are not
  // reported again. It has to stay above the early return, since hooks must run in the same order
  // on every render.
  useEffect(() => report(), [])
  // An empty group takes no room at all, title and button included. The effect above still runs
  // then, but it has no card to report.
  if (cards.length === 0) return null

  return (
    <LinearGradient colors={[color.blue1, color.white]} style={styles.group} testID="groupedCards">
      <Text variant="title6" color="$smokeyGreyDark">
        {title}
      </Text>
      <View style={styles.grid}>
        {cards.map((card, index) => (
          <CardItem
            key={index}
            card={card}
            onPress={() => {
              // The index tells a card's press apart from one on "See more", which is reported
              // without it.
              searchEvents.groupPressed(searchText, card.merchandiseName, index)
              // A card without details still opens, with an empty object in their place and no
              // name.
              openCuts(card.rmDetails ?? {}, {
                name: card.rmDetails?.merchandiseName,
                eventProps: { source, sourceInfo: card.rmDetails?.merchandiseName, sourceType },
                params: { isBottomBarVisible: canNavigate },
              })
            }}
          />
        ))}
      </View>
      <View style={styles.foot}>
        <View style={styles.hairline} />
        <Pressable
          role="button"
          style={styles.more}
          onPress={() => {
            // Here the group's title stands where a card's press gives the name of the card.
            searchEvents.groupPressed(searchText, title)
            // The category travels as an id, taken from the group and not from any one card.
            openListing({
              name: ScreenNames.rmListingScreen,
              params: {
                categoryId: catId,
                sectionTitle: 'Fish & Seafood',
                eventProps: { sourceInfo: 'groupedcardcta', source, sourceType },
                isBottomBarVisible: canNavigate,
              },
            })
          }}
        >
          <Text variant="title10" color="$heartyRed">
            See more
          </Text>
          <ChevronRight size={12} color={color.heartyRed} />
        </Pressable>
        <View style={styles.hairline} />
      </View>
    </LinearGradient>
  )
}

/**
 * The name is read from the card itself and the rest from its details, so a card without details
 * still shows its name, with no picture address and empty texts.
 */
const CardItem = ({ card, onPress }: { card: GroupedCardItem; onPress: () => void }) => {
  // Both levels may be missing. The fallback object lets the destructuring pass and leaves the two
  // values undefined.
  const { media, availableVariations } = card.rmDetails ?? {}
  return (
    <AnimatedPressable role="button" onPress={onPress} style={styles.card} testID="groupedCard">
      <CategoryPicture url={media?.fgMedia?.[0]?.url} style={styles.picture} />
      <View style={styles.words}>
        <Text variant="title10" numberOfLines={2} textAlign="center">
          {card.merchandiseName}
        </Text>
        <Text variant="text3" color="$grey12" numberOfLines={1}>
          {availableVariations?.infoText}
        </Text>
      </View>
      <Text variant="title11" style={styles.options}>
        {availableVariations?.options}
      </Text>
    </AnimatedPressable>
  )
}

/**
 * The 64 is 32 for the gaps between three cards and 32 left over beside the grid. A screen 376
 * wide gives (376 - 64) / 3 = 104 for each card. It is worked out once, when the module loads.
 */
const CARD_WIDTH = (screenWidth - 64) / 3
/**
 * Leaves 12 on either side of the centred picture: 104 - 24 = 80.
 */
const PICTURE_WIDTH = CARD_WIDTH - 24
/**
 * Half the width and 8 more: 80 / 2 + 8 = 48.
 */
const PICTURE_HEIGHT = PICTURE_WIDTH / 2 + 8
/** The words need no more of it on a tablet than on a phone. */
const CARD_HEIGHT = Math.min(CARD_WIDTH + PICTURE_HEIGHT / 2, PICTURE_HEIGHT + 100)

/**
 * The grid is exactly three cards and 32 wide, so a column gap above 16 would push the third card
 * to the next row. CARD_HEIGHT is only a minimum: at a card width of 104 it is min(104 + 24, 48 +
 * 100) = 128, and at 240 it is min(240 + 58, 116 + 100) = 216. A taller text still makes its card
 * grow.
 */
const styles = tokenStyles({
  group: { alignItems: 'center', gap: '$3', marginBottom: '$3', paddingVertical: 20 },
  grid: { width: CARD_WIDTH * 3 + 32, flexDirection: 'row', flexWrap: 'wrap', columnGap: '$4', rowGap: '$2' },
  card: {
    width: CARD_WIDTH,
    minHeight: CARD_HEIGHT,
    alignItems: 'center',
    paddingTop: '$1',
    borderWidth: 1,
    borderColor: '$grey4',
    borderRadius: '$12',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  picture: { width: PICTURE_WIDTH, height: PICTURE_HEIGHT },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '$1' },
  options: { width: '100%', paddingVertical: 5, textAlign: 'center', backgroundColor: '$grey11' },
  foot: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: '$4' },
  hairline: { flex: 1, height: 1, backgroundColor: '$grey7' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$1',
    paddingHorizontal: 10,
    paddingVertical: '$2',
    borderRadius: 37,
    backgroundColor: '$white',
    boxShadow: '0 0 1px rgba(0, 0, 0, 0.3)',
  },
})

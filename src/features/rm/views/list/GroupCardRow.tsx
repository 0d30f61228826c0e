import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Media } from '@/components/media/Media'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { isColor } from '@/components/tokens/isColor'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { deepLinkHandler } from '@/shop/navigation/deepLinkHandler'
import { listEvents, type SeenWidget } from '../../analytics/listEvents'
import type { Listed } from '../../analytics/pageEvents'
import type { GroupEntry, RMEntry } from '../../data/entries'
import type { GroupCard as Card } from '../../data/records'
import { isFirstPress } from '../../state/isFirstPress'

const white = ['#ffffff', '#ffffff'] as const

type Props = { entry: RMEntry<GroupEntry>; listed: Listed }

/** A band of small cards across both columns. */
export function GroupCardRow({ entry, listed }: Props) {
  const { index, title, subTitle, background = {}, cards } = entry
  const [first, second, ...more] = (background.gradientColors ?? []).filter(isColor)

  function open({ name, deepLinkUrl }: Card, place: number) {
    if (!isFirstPress()) return
    listEvents.widgetPressed({ name, index, place }, listed)
    deepLinkHandler({
      url: deepLinkUrl,
      eventProps: {
        sourceType: 'click',
        source: 'storelistingpage',
        pageInfo: name,
        sourceInfo: name,
        categoryName: name,
      },
      additionalProps: { isCompactTileEnabled: true, sectionTitle: name, isNavigatedViaWidget: true },
    })
  }

  return (
    <LinearGradient colors={first && second ? [first, second, ...more] : white} testID="groupCardRow">
      {!!background.backgroundImageUrl && (
        <Picture source={background.backgroundImageUrl} style={StyleSheet.absoluteFill} contentFit="cover" />
      )}
      <View style={[styles.head, !!(title || subTitle) && styles.titled]}>
        {!!title && (
          <Text variant="title6" color="$smokeyGreyDark">
            {title}
          </Text>
        )}
        {!!subTitle && (
          <Text variant="text2" color="$grey1">
            {subTitle}
          </Text>
        )}
      </View>
      <BrenmarList
        horizontal
        data={cards}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index: place }) => (
          <GroupCard
            card={item}
            widget={{ name: item.name, index, place }}
            listed={listed}
            onPress={() => open(item, place)}
          />
        )}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    </LinearGradient>
  )
}

type CardProps = { card: Card; widget: SeenWidget; listed: Listed; onPress: () => void }

function GroupCard({ card: { name, mediaType, mediaUrl = '' }, widget, listed, onPress }: CardProps) {
  useOnSeen(() => listEvents.widgetSeen(widget, listed))
  return (
    <AnimatedPressable role="button" accessibilityLabel={name} style={styles.card} onPress={onPress}>
      <Media url={mediaUrl} type={mediaType} fit="cover" style={StyleSheet.absoluteFill} />
    </AnimatedPressable>
  )
}

const styles = tokenStyles({
  head: { paddingHorizontal: '$4', paddingBottom: '$3' },
  titled: { paddingTop: '$3' },
  cards: { paddingLeft: 16, paddingRight: 4, paddingBottom: 16 },
  // Three and a half of them show.
  card: { width: (screenWidth - 52) / 3.45, aspectRatio: 90 / 121, marginRight: '$3' },
})

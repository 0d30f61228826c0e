import { StyleSheet } from 'react-native'
import { Media } from '@/components/media/Media'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { color } from '@/components/tokens/color'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
import { deepLinkHandler } from '@/shop/navigation/deepLinkHandler'
import { listEvents } from '../../analytics/listEvents'
import type { Listed } from '../../analytics/pageEvents'
import type { RMEntry, WidgetEntry } from '../../data/entries'
import { isFirstPress } from '../../state/isFirstPress'

type Props = { entry: RMEntry<WidgetEntry>; listed: Listed }

/** A picture or an animation in the place of a product, which leads wherever merchandising wants. */
export function CardWidget({ entry: { index, deepLink, media }, listed }: Props) {
  const widget = { name: 'BCBP', index }
  useOnSeen(() => listEvents.widgetSeen(widget, listed))

  function open() {
    if (!isFirstPress()) return
    listEvents.widgetPressed(widget, listed)
    deepLinkHandler({
      url: deepLink,
      eventProps: {
        source: 'storelistingpage',
        impressionSource: 'listingpage',
        pageName: 'listingpage',
        sourceType: 'Rmlisting',
        sourceInfo: 'BCBP',
      },
      additionalProps: { isCompactTileEnabled: true },
    })
  }

  return (
    <AnimatedPressable
      testID="bcbpInSlp"
      role="button"
      pressedScale={0.97}
      style={styles.card}
      onPress={open}
    >
      <Media url={media.mediaUrl ?? ''} type={media.mediaType} fit="cover" style={StyleSheet.absoluteFill} />
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 280, overflow: 'hidden', backgroundColor: color.white },
})

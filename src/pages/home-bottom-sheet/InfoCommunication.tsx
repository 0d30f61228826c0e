/*
 * Draws one full-size card for the sheet: media behind, and the optional title, subtext and button
 * gathered at the bottom edge. The caller's `type` changes nothing in the drawing; it decides
 * which analytics events go out. Mounting sends an impression for the types that have a widget
 * name, and a press on the button sends an interaction for 'default' before control goes back to
 * the caller through `cta.onPress`.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Lottie } from '@/components/media/Lottie'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { variants } from '@/components/text/variants'
import { color } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { host } from '@/core/host/host'
import { getMediaType } from '@/core/utils/common'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, ImpressionType, ViewType } from '@/framework/tracking/vocabulary'

type Props = {
  type: 'default' | 'withReward' | 'brenmarCredit'
  backgroundMedia?: string
  /** Whether an animation starts over at its end. */
  loop?: boolean
  title?: string
  subtext?: string
  cta?: { text?: string; isBusy?: boolean; onPress: () => void }
}

/**
 * The name doubles as the switch for the impression: 'brenmarCredit' maps to undefined, so the
 * effect below returns before it sends anything. A new type needs an entry here, even if that is
 * undefined.
 */
const widgetNames = { default: 'Welcome Rewards', withReward: 'Claim Rewards', brenmarCredit: undefined }
const named = (name: string) => ({ widgetName: name, widgetTitle: name })

/** A picture or an animation that fills the sheet, with a few words and a button over it. */
export const InfoCommunication = withFrameworkContainer(function InfoCommunication({
  type,
  backgroundMedia,
  loop = true,
  title,
  subtext,
  cta,
}: Props) {
  const {
    containerAnalytics: { customEvent },
  } = useContainer({
    id: '5',
    type: AnalyticsContainerType.container.popup,
    impressionType: ImpressionType.blockImpressionEvent,
    baseContextValues: { widget: { widgetId: '5', widgetName: 'SlotChangeOptions' } },
  })

  // Runs on mount and again if `type` or `customEvent` changes. The widget is set after both
  // spreads, so it replaces whatever widget they bring along.
  useEffect(() => {
    const name = widgetNames[type]
    if (!name) return
    customEvent.sendCustomImpressionEvent(({ eventData, baseImpressionEventData }) => ({
      ...baseImpressionEventData,
      ...eventData,
      impressionType: ViewType.View,
      widget: named(name),
    }))
  }, [customEvent, type])

  // The event goes out first, as `onPress` may replace this card with the next step. For the other
  // types a press goes straight to the caller.
  function handlePress() {
    if (type === 'default') {
      customEvent.sendCustomInteractionEvent(({ eventData, baseInteractionEventData }) => ({
        ...baseInteractionEventData,
        ...eventData,
        pageName: 'homepage',
        screenName: 'usersignal',
        targetContainerType: 'NA',
        targetContainerId: 'NA',
        interactionType: 'Unlock Rewards',
        widget: named(widgetNames.default),
      }))
    }
    cta?.onPress()
  }

  // The media is positioned absolutely and comes first, so it takes no room in the column and lies
  // beneath the words. The `!!` turns an empty text into false; a bare empty string inside a View
  // is an error in React Native.
  return (
    <View style={styles.card}>
      {getMediaType(backgroundMedia) === 'LOTTIE' ? (
        <Lottie source={backgroundMedia!} loop={loop} fit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Picture source={backgroundMedia} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {!!title && <MarkupText markup={title} looks={titleLooks} style={styles.title} />}
      {!!subtext && <MarkupText markup={subtext} looks={subtextLooks} style={styles.subtext} />}
      {cta && (
        <Button
          text={cta.text}
          size="large"
          state={cta.isBusy ? 'loading' : 'default'}
          onPress={handlePress}
          style={styles.button}
        />
      )}
    </View>
  )
})

const titleLooks = { span: { style: variants.title3, attributes: ['color'] } } as const
const subtextLooks = { span: { style: variants.text1, attributes: ['color'] } } as const

/**
 * Worked out once, when the module loads, so the button's bottom margin is fixed from then on: 24
 * on iOS and 12 elsewhere.
 */
const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'flex-end' },
  title: {
    paddingHorizontal: 16,
    fontFamily: fonts.bold.family,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: color.brenmarBlack,
  },
  subtext: {
    paddingHorizontal: 16,
    fontFamily: fonts.regular.family,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: color.smokeyGreyLight,
  },
  button: { marginTop: 28, marginHorizontal: 16, marginBottom: host.platform === 'ios' ? 24 : 12 },
})

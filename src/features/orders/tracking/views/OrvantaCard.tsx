/*
 * Draws the membership card, with its message above and the logo, tag and action below. The
 * membership state picks the colours and decides whether the action leads anywhere. A press on an
 * inactive card reports the click and then opens the membership's landing page.
 */
import { View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { Lottie } from '@/components/media/Lottie'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import type { MembershipWidget } from '../data/records'
import { handleClickEvent } from '../trackingEvents'
import { parseFontTags } from './parseFontTags'
import { TrackingCard } from './TrackingCard'

type Props = { widgetDetails: MembershipWidget; shipmentId: string }

/** What the membership gives, or would have given, with this order. */
export function OrvantaCard({ widgetDetails, shipmentId }: Props) {
  const { state = '', icon, displayText, displaySubText, logo, tag, ctaText } = widgetDetails
  // Compared without regard to case, so 'ACTIVE' counts too. A missing state counts as inactive,
  // which leaves the action open to the customer.
  const isActive = state.toLowerCase() === 'active'

  // For an active member the button is still drawn, but as a mere label: this returns early, the
  // press does not shrink it and the arrow is left out.
  function onOrvantaActivation() {
    if (isActive) return
    // The state is sent as the service spelled it, not in lower case. The button's own text serves
    // as the source, in place of the page name that handleClickEvent would fill in.
    handleClickEvent({
      clickName: 'orvanta_ingress',
      fermoraStatus: state,
      index: 0,
      source: ctaText,
      context: JSON.stringify({ text1: displayText, text2: displaySubText }),
      sourceInfo: shipmentId,
    })
    NavigationModule.navigateTo({ pageName: 'ORVANTA_LANDING', context: {}, iosParams: 'type=orvanta' })
  }

  // The double negations matter: an empty string left by a bare && would be a text node outside
  // Text, which React Native does not accept in a View. The message and the tag pass through
  // parseFontTags, while the subtext is shown just as it came.
  return (
    <TrackingCard style={isActive ? styles.active : styles.inactive}>
      <View style={styles.row}>
        {!!icon && <Lottie testID="orvantaLottie" source={icon} style={styles.icon} />}
        <View style={styles.words}>
          {!!displayText && <Text testID="displayText">{parseFontTags(displayText)}</Text>}
          <Text testID="displaySubText" variant="title10">
            {displaySubText}
          </Text>
        </View>
      </View>
      <View style={[styles.row, styles.foot]}>
        {!!logo && <Picture source={logo} contentFit="contain" style={styles.logo} />}
        <Text variant="title10" style={styles.words}>
          {parseFontTags(tag ?? '', 'title10')}
        </Text>
        {!!ctaText && (
          <AnimatedPressable
            role="button"
            hitSlop={10}
            pressedScale={isActive ? 1 : 0.85}
            style={styles.action}
            onPress={onOrvantaActivation}
          >
            <Text variant="title8" color="$smokeyGreyLight">
              {ctaText}
            </Text>
            {!isActive && (
              <View style={styles.arrow}>
                <ChevronRight size={10} color={color.white} />
              </View>
            )}
          </AnimatedPressable>
        )}
      </View>
    </TrackingCard>
  )
}

/**
 * The lower row combines row and foot in that order, so the flex-end of foot replaces the centring
 * of row and lines the logo, tag and action up at the bottom.
 */
const styles = tokenStyles({
  active: { borderColor: '$leafGreen3', backgroundColor: '$leafGreen5' },
  inactive: { borderColor: '$grey4' },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  icon: { width: 43, height: 43 },
  words: { flex: 1 },
  foot: {
    alignItems: 'flex-end',
    marginTop: '$3',
    paddingTop: '$3',
    borderTopWidth: 1,
    borderTopColor: '$grey4',
  },
  logo: { width: 62, height: 24 },
  action: { flexDirection: 'row', alignItems: 'center', gap: '$1' },
  arrow: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$8',
    backgroundColor: '$heartyRed',
  },
})

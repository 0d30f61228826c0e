/*
 * Holds two separate banners that share no more than a style sheet: a gradient strip with a
 * picture on either side, and a framed card with an icon. Neither keeps state or checks whether it
 * should appear, so that is for the caller to decide. Pictures without an address are left out.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { Media } from '@/components/media/Media'
import { Picture } from '@/components/media/Picture'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { across } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { getMediaType } from '@/core/utils/common'
import { TrackingCard } from './TrackingCard'

type PriorityNudgeProps = { message?: string; leftImage?: string; rightImage?: string }

/**
 * The message is centred in the room the pictures leave, so with a single picture it sits off the
 * middle of the strip.
 */
export const PriorityNudge = ({ message, leftImage, rightImage }: PriorityNudgeProps) => (
  <LinearGradient colors={['#FFFCE1', '#FFEABC']} {...across} style={styles.priority}>
    {!!leftImage && <Picture source={leftImage} contentFit="contain" style={styles.sideImage} />}
    <MarkupText markup={message} style={styles.message} />
    {!!rightImage && <Picture source={rightImage} contentFit="contain" style={styles.sideImage} />}
  </LinearGradient>
)

type DelayTicketNudgeProps = { title?: string; message?: string; iconUrl?: string }

/**
 * The icon's kind is worked out from its address and told to Media. The title is drawn unchecked,
 * the message only when it has words.
 */
export const DelayTicketNudge = ({ title, message, iconUrl }: DelayTicketNudgeProps) => (
  <TrackingCard style={styles.ticket}>
    {!!iconUrl && <Media url={iconUrl} type={getMediaType(iconUrl)} style={styles.ticketIcon} />}
    <View style={styles.ticketWords}>
      <Text variant="title8">{title}</Text>
      {!!message && (
        <Text variant="text2" color="#000000">
          {message}
        </Text>
      )}
    </View>
  </TrackingCard>
)

/**
 * The priority strip isn't a TrackingCard, so it repeats that frame's outer margins to line up
 * with the other rows.
 */
const styles = tokenStyles({
  priority: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7.5,
    marginTop: '$5',
    marginHorizontal: '$4',
    padding: '$3',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '$yolkYellow4',
    borderRadius: '$12',
  },
  sideImage: { width: 24, height: 24 },
  message: { flex: 1, textAlign: 'center', fontFamily: '$medium', fontSize: '$14', color: '#AF4604' },
  ticket: { flexDirection: 'row', alignItems: 'center', gap: '$3', padding: '$3', borderColor: '#E5E5E6' },
  ticketIcon: { width: 36, height: 36 },
  ticketWords: { flex: 1, gap: '$1' },
})

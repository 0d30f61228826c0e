import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { screenWidth } from '@/core/utils/screen'
import { ImageWithTapToZoom } from '@/shop/mastheads/ImageWithTapToZoom'
import { InwardTextCallout } from '@/shop/mastheads/InwardTextComponent'
import { descriptionOf, RMDescription } from '@/shop/mastheads/RMDescription'
import { mastheadStoryEvents } from '../../analytics/mastheadStoryEvents'
import type { PlainListing } from '../../data/records'
import { useListing } from '../../state/ListingContext'
import { FishQualityPill } from './FishQualityPill'
import { VideoSection } from './VideoSection'

/** What the service sends to show how fresh the fish is. Of several media of a type the last one counts. */
function getMediaUrls(media: { type?: string; url?: string; label?: string }[] = []) {
  const last = (type: string) => media.findLast((medium) => medium.type === type)
  const animation = last('lottie')
  return {
    video: last('video')?.url,
    thumbnail: last('image')?.url,
    animation: animation?.url,
    label: animation?.label,
  }
}

/** The raw material at the head of its listing, which gives way to a video of how fresh it is. */
export function VLPHeaderWithVideo({ masthead }: { masthead: NonNullable<PlainListing['masthead']> }) {
  const { experienceType, productDetails = {} } = masthead
  const { merchandiseName = '', rmDetails = {} } = productDetails
  const { vlpMedia, mastheadMedia } = rmDetails
  const { experiment } = useListing()
  const story = getMediaUrls(mastheadMedia)
  const isExpanded = experienceType === 'NEW'
  const [run, setRun] = useState({ isOn: isExpanded, isAsked: false })
  const isVideoShown = run.isOn && !!story.video

  const picture = vlpMedia?.fgMedia?.[0]?.url
  const background = vlpMedia?.bgMedia?.[0]
  const inwardText = experiment.showMastheadInwardText ? rmDetails.inwardText : undefined

  function tellStory() {
    setRun({ isOn: true, isAsked: true })
    mastheadStoryEvents.pillPressed()
  }

  return (
    <View style={styles.masthead} testID="vlpHeaderWithVideo">
      {background?.type?.toLowerCase() === 'image' && !!background.url && (
        <Picture source={background.url} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      <View style={!isExpanded && !isVideoShown && styles.compact}>
        <View style={styles.words}>
          <RMDescription {...descriptionOf(productDetails)} />
        </View>
        {isVideoShown ? (
          <VideoSection
            url={story.video!}
            thumbnail={story.thumbnail}
            isGrowing={run.isAsked}
            onLoad={() => mastheadStoryEvents.viewed(merchandiseName)}
            onEnd={() => setRun({ isOn: false, isAsked: false })}
          />
        ) : (
          <View style={isExpanded ? styles.largePicture : styles.smallPicture}>
            {!!picture && <ImageWithTapToZoom source={{ uri: picture }} zoomFactor={isExpanded ? 1.5 : 1} />}
          </View>
        )}
      </View>
      {!isVideoShown && (
        <View style={styles.foot}>
          {!!story.video && (
            <FishQualityPill label={story.label} animation={story.animation} onPress={tellStory} />
          )}
          {!!inwardText && (
            <View style={styles.inward}>
              <InwardTextCallout inwardText={inwardText} />
            </View>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  masthead: { paddingBottom: 28, backgroundColor: '#F7F3EF' },
  compact: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 134, paddingRight: 16 },
  words: { flexShrink: 1 },
  smallPicture: { width: 160, aspectRatio: 40 / 27, marginTop: 26 },
  largePicture: { width: screenWidth - 80, aspectRatio: 28 / 19, marginTop: 26, alignSelf: 'center' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
    paddingHorizontal: 16,
  },
  // The words about the picture stand at the right, with a line up to it.
  inward: { flex: 1, height: 32, marginRight: -16, marginBottom: -36 },
})

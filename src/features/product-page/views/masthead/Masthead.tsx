import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { AppConstants } from '@/core/utils/CommonConstants'
import type { HeaderRecord, MastheadRecord } from '../../data/records'
import { MastheadPictures } from './MastheadPictures'

type Props = {
  header?: HeaderRecord
  masthead?: MastheadRecord
  /** The first picture has loaded, or can't be. */
  onFirstPicture: () => void
}

/** The product itself: its name and its pictures on a background of their own. */
export function Masthead({ header, masthead: { media = {}, inwardText } = {}, onFirstPicture }: Props) {
  const { images = [], backgroundMedia = [] } = media
  return (
    <View testID="pdpMasthead" style={[styles.masthead, images.length === 1 && styles.withoutDots]}>
      <BackgroundImage backgroundMedia={backgroundMedia} />
      {header && (
        <View>
          <Text variant="subHeading3" lineHeight={18} color="$smokeyGreyLight">
            {header.title}
          </Text>
          <Text variant="heading7" lineHeight={26} fontWeight="900" color="$smokeyGreyLight" role="heading">
            {header.merchandiseName}
          </Text>
          <Text fontFamily="$medium" lineHeight={20} color="$grey2">
            {header.uspDescription}
          </Text>
        </View>
      )}
      <MastheadPictures images={images} inwardText={inwardText} onFirstPicture={onFirstPicture} />
    </View>
  )
}

type Backgrounds = Required<NonNullable<MastheadRecord['media']>>['backgroundMedia']

/** Pictures one over the other: the one with the highest order is seen. */
const BackgroundImage = ({ backgroundMedia }: { backgroundMedia: Backgrounds }) =>
  backgroundMedia
    .filter(({ type, url }) => type === 'image' && url)
    .sort((one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0))
    .map(({ url }) => <Picture key={url} source={url} contentFit="cover" style={styles.background} />)

const styles = tokenStyles({
  masthead: { paddingHorizontal: AppConstants.pagePadding, paddingBottom: 40 },
  withoutDots: { paddingBottom: 15 },
  background: { ...StyleSheet.absoluteFill, borderBottomLeftRadius: 25, borderBottomRightRadius: 25 },
})

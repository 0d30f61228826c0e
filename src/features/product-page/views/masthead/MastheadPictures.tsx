import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import Carousel from '@/components/carousel/Carousel'
import { Text } from '@/components/text/Text'
import { Picture } from '@/components/media/Picture'
import LegacyColors from '@/components/tokens/LegacyColors'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'

type Props = { images: string[]; inwardText?: string; onFirstPicture: () => void }

/** The product's pictures to leaf through. The first one carries a few words about the delivery. */
export const MastheadPictures = ({ images, inwardText, onFirstPicture }: Props) => (
  <View style={styles.pictures}>
    <Carousel
      images={images}
      containerWidth={PAGE_WIDTH}
      expandingDotWidth={12}
      dotContainerStyle={{ bottom: 0 }}
      renderItem={({ item, index }) => (
        <View style={styles.page}>
          <Picture
            source={item}
            contentFit="contain"
            style={[styles.picture, index === 0 && styles.first]}
            testID="pdpPicture"
            {...(index === 0 && { onLoad: onFirstPicture, onError: onFirstPicture })}
          />
          {index === 0 && !!inwardText && <InwardText text={inwardText} />}
        </View>
      )}
    />
  </View>
)

const InwardText = ({ text }: { text: string }) => (
  <View style={styles.inwardText}>
    <View style={styles.words}>
      <Svg width={14} height={14.5} viewBox="0 0 14 14.5" fill="none" style={styles.clock}>
        <Path
          d="M1 7.2A6 6 0 1 0 13 7.2A6 6 0 1 0 1 7.2M7 4V7.5L9.3 9"
          stroke={LegacyColors.BLUE}
          strokeWidth={1.5}
          strokeLinecap="round"
        />
      </Svg>
      <Text variant="title10" style={styles.blue}>
        {text}
      </Text>
    </View>
    <Svg width={32} height={24} viewBox="0 0 32 24" fill="none" style={styles.pointer}>
      <Path
        d="M28 2C28 12 20 18 6 20M11 15L5 20L12 23"
        stroke={LegacyColors.BLUE}
        strokeWidth={1.3}
        strokeLinecap="round"
        strokeDasharray="3 3"
      />
    </Svg>
  </View>
)

const HEIGHT = 240
const PAGE_WIDTH = screenWidth - 2 * AppConstants.pagePadding

const styles = StyleSheet.create({
  pictures: { height: HEIGHT, marginTop: 16 },
  page: { width: PAGE_WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', aspectRatio: 24 / 13 },
  first: { aspectRatio: undefined, height: HEIGHT * 0.8, transform: [{ translateY: 9 }] },
  inwardText: { position: 'absolute', top: 0, right: '15%', width: screenWidth * 0.64 },
  words: { flexDirection: 'row', alignSelf: 'flex-end', gap: 4 },
  clock: { marginTop: 3 },
  blue: { flexShrink: 1, color: LegacyColors.BLUE },
  pointer: { marginLeft: '80%' },
})

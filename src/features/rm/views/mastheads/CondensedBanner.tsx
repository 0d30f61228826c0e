import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { ChevronRight } from '@/components/icons/icons'
import { PlayIcon } from '@/components/icons/PlayIcon'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { FullBleedMastHeadData } from '@/shop/mastheads/full-bleed/mastheadData'
import { ProductPicture } from '@/shop/product/ProductPicture'
import pattern from '@assets/images/condensed_pattern.png'

type Props = { mastHeadData: FullBleedMastHeadData; onPress: () => void }

/** What is left of a masthead that has made way for the list. It brings the masthead back. */
export const CondensedBanner = ({ mastHeadData, onPress }: Props) => {
  const { condensedText, condensedThumbnail } = mastHeadData
  return (
    <Animated.View entering={FadeIn.duration(1000)} exiting={FadeOut.duration(300)}>
      <AnimatedPressable
        testID="condensedBanner"
        role="button"
        accessibilityLabel={condensedText || 'Show the video again'}
        style={styles.card}
        onPress={onPress}
      >
        <Picture source={pattern} style={styles.pattern} contentFit="cover" />
        <View style={styles.words}>
          {!!condensedText && (
            <>
              <Text variant="title10" color="$smokeyGreyDark" numberOfLines={2}>
                {condensedText}
              </Text>
              <View style={styles.more}>
                <Text variant="title10" color="$heartyRed">
                  View more
                </Text>
                <ChevronRight size={14} color={color.heartyRed} />
              </View>
            </>
          )}
        </View>
        <View style={styles.thumbnail}>
          <ProductPicture url={condensedThumbnail} contentFit="cover" style={styles.picture} />
          <LinearGradient colors={['#F5FDFF', '#F5FDFF00']} start={[0, 0]} end={[1, 0]} style={styles.fade} />
          <View>
            <PlayIcon size={screenWidth / 15} />
          </View>
        </View>
      </AnimatedPressable>
    </Animated.View>
  )
}

const fill = { position: 'absolute', top: 0, bottom: 0, left: 0 } as const

const styles = tokenStyles({
  card: {
    height: CommonConstants.CONDENSED_MASTHEAD_HEIGHT,
    flexDirection: 'row',
    marginHorizontal: '$4',
    // So that scrolling takes the last of its border under the toolbar.
    marginBottom: 18,
    borderRadius: 8,
    borderWidth: 0.8,
    borderColor: '#D9D9D9',
    backgroundColor: '#F5FDFF',
    overflow: 'hidden',
  },
  pattern: { ...fill, right: 0 },
  words: { flex: 1, justifyContent: 'center', gap: '$1', padding: 10 },
  more: { flexDirection: 'row', alignItems: 'center' },
  thumbnail: { width: screenWidth * (62 / 153), alignItems: 'center', justifyContent: 'center' },
  picture: { ...fill, right: 0 },
  fade: { ...fill, width: 60 },
})

import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { PlayIcon } from '@/components/icons/PlayIcon'
import { Lottie } from '@/components/media/Lottie'
import { Picture } from '@/components/media/Picture'
import { VideoPlayer } from '@/components/media/VideoPlayer'
import { color } from '@/components/tokens/color'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { FullBleedMastHeadData } from './mastheadData'
import { type MediaTileOptions, useMediaTile } from './useMediaTile'

type Props = Omit<MediaTileOptions, 'type'> & { entry: FullBleedMastHeadData }

/** One medium of a masthead, as wide as the screen and as high. */
export function MediaTile({ entry, ...options }: Props) {
  const { type, foregroundImage, foregroundAssetURL = '', backgroundImage, mastHeadThumbnail } = entry
  const { autoPlay = true, isLooping = false } = options
  const { player, press, end, isResting } = useMediaTile({ ...options, type })
  const [isLoaded, setIsLoaded] = useState(type !== 'video')

  return (
    <Pressable
      onPress={press}
      style={styles.tile}
      accessibilityLabel={type === 'image' ? undefined : 'Play or pause'}
    >
      {/* The title and the way back are white: they must show where no picture comes. */}
      <LinearGradient colors={[color.grey1, color.grey4]} style={StyleSheet.absoluteFill} />
      {type !== 'video' && <Picture source={backgroundImage} style={StyleSheet.absoluteFill} />}
      {type === 'image' && (
        <Picture source={foregroundImage} style={styles.medium} contentFit="cover" testID="mastheadImage" />
      )}
      {type === 'lottie' && (
        <Lottie
          ref={player}
          source={foregroundAssetURL}
          fit="cover"
          autoPlay={autoPlay}
          loop={isLooping}
          onFinish={end}
          style={styles.medium}
        />
      )}
      {type === 'video' && (
        <VideoPlayer
          ref={player}
          url={foregroundAssetURL}
          autoPlay={autoPlay}
          resizeMode="cover"
          onLoad={() => setIsLoaded(true)}
          onEnd={end}
          style={styles.tile}
        />
      )}
      {!isLoaded && <Picture source={mastHeadThumbnail} style={StyleSheet.absoluteFill} />}
      {isLoaded && isResting && (
        <View style={styles.playIcon}>
          <PlayIcon />
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { width: screenWidth, height: screenWidth },
  medium: {
    position: 'absolute',
    bottom: CommonConstants.SEARCHBAR_HEIGHT,
    width: screenWidth,
    height: (screenWidth * 220) / 360,
  },
  playIcon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.9 },
})
